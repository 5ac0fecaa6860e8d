/*
 * Lists the designs of the fitness section, and holds no geometry itself. Each `design` ties an id
 * and a title to a string of search words and to a drawing function from a neighbouring module.
 * The functions are passed, not called, so nothing is drawn by the list's own code. The line art
 * and badges at the end bring no function; they name an earlier design by its id. The ids are thus
 * the link between entries, and a new drawing needs both an import and an entry here.
 */
import { badge, design, lineArt, section } from '../../../drawing'
import { foamRoller, gymBag, heartPulse, runningShoe, skippingRope, waterBottle, yogaMat } from './gear'
import { geoDumbbell, geoHeartPulse, geoKettlebell, geoPlate } from './geometric'
import { exerciseBike, rowingMachine, treadmill } from './machines'
import { downwardDog, lotusPose, runner, treePose, warriorPose, weightlifter } from './people'
import { barbell, dumbbellPair, kettlebell, medicineBall, weightBench, weightPlate } from './weights'

/**
 * An id that is changed here must also be changed where a variant names it: `fitKettlebell` is
 * used by a line art and a badge, `fitRunningShoe` by a line art and `fitWaterBottle` by a badge.
 * The search words are one string, parted by commas, and the geometric designs all carry
 * "geometric, logo" in it. Badges shrink their design to fit the frame: 0.7 for the kettlebell,
 * and 0.66 for the bottle, which sits in a shield.
 */
export const shapes = section(
  design(
    'fitDumbbellPair',
    'Pair of rubber dumbbells',
    'dumbbells, rubber dumbbell, weights, gym, strength',
    dumbbellPair,
  ),
  design('fitKettlebell', 'Kettlebell', 'kettlebell, weight, swing, gym, strength', kettlebell),
  design(
    'fitBarbell',
    'Barbell with plates and collars',
    'barbell, plates, weightlifting, gym, strength',
    barbell,
  ),
  design(
    'fitWeightPlate',
    'Weight plate with grip holes',
    'weight plate, bumper plate, weights, gym, strength',
    weightPlate,
  ),
  design('fitRunningShoe', 'Running shoe', 'running shoe, trainer, sneaker, running, jogging', runningShoe),
  design(
    'fitSkippingRope',
    'Speed skipping rope',
    'skipping rope, jump rope, speed rope, cardio, boxing training',
    skippingRope,
  ),
  design(
    'fitWaterBottle',
    'Sports water bottle',
    'water bottle, sports bottle, hydration, gym, drink',
    waterBottle,
  ),
  design('fitGymBag', 'Gym duffel bag', 'gym bag, duffel bag, kit bag, holdall, gym', gymBag),
  design('fitFoamRoller', 'Foam roller', 'foam roller, massage, recovery, stretching, gym', foamRoller),
  design(
    'fitMedicineBall',
    'Medicine ball with handles',
    'medicine ball, slam ball, core, gym, workout',
    medicineBall,
  ),
  design(
    'fitWeightBench',
    'Weight bench with a loaded bar',
    'weight bench, bench press, barbell rack, gym, strength',
    weightBench,
  ),
  design(
    'fitHeartPulse',
    'Heart with a pulse line',
    'heart rate, pulse, cardio, heartbeat, health',
    heartPulse,
  ),
  design('fitExerciseBike', 'Exercise bike', 'exercise bike, spin bike, cycling, cardio, gym', exerciseBike),
  design('fitTreadmill', 'Treadmill', 'treadmill, running machine, cardio, running, gym', treadmill),
  design(
    'fitRowingMachine',
    'Rowing machine',
    'rowing machine, rower, ergometer, cardio, gym',
    rowingMachine,
  ),
  design(
    'fitYogaMat',
    'Yoga mat half unrolled',
    'yoga mat, exercise mat, pilates, yoga, stretching',
    yogaMat,
  ),
  design('fitTreePose', 'Yoga tree pose', 'yoga, tree pose, vrikshasana, balance, wellness', treePose),
  design(
    'fitWarriorPose',
    'Yoga warrior pose',
    'yoga, warrior pose, virabhadrasana, lunge, wellness',
    warriorPose,
  ),
  design(
    'fitDownwardDog',
    'Yoga downward dog',
    'yoga, downward dog, adho mukha, stretch, wellness',
    downwardDog,
  ),
  design('fitLotusPose', 'Yoga lotus pose', 'yoga, lotus pose, meditation, padmasana, wellness', lotusPose),
  design('fitRunner', 'Runner mid-stride', 'runner, running, jogger, marathon, sprint', runner),
  design(
    'fitWeightlifter',
    'Weightlifter with the bar overhead',
    'weightlifter, weightlifting, barbell, strength, gym',
    weightlifter,
  ),
  design(
    'fitGeoKettlebell',
    'Kettlebell (geometric)',
    'kettlebell, weight, gym, geometric, logo',
    geoKettlebell,
  ),
  design(
    'fitGeoDumbbell',
    'Hex dumbbell (geometric)',
    'dumbbell, hex dumbbell, gym, geometric, logo',
    geoDumbbell,
  ),
  design('fitGeoPlate', 'Weight plate (geometric)', 'weight plate, weights, gym, geometric, logo', geoPlate),
  design(
    'fitGeoHeartPulse',
    'Heart with a pulse line (geometric)',
    'heart rate, pulse, cardio, geometric, logo',
    geoHeartPulse,
  ),
  lineArt('fitKettlebellLine', 'Kettlebell (line art)', 'fitKettlebell'),
  lineArt('fitRunningShoeLine', 'Running shoe (line art)', 'fitRunningShoe'),
  badge('fitKettlebellBadge', 'Kettlebell badge', 'fitKettlebell', { scale: 0.7 }),
  badge('fitWaterBottleShield', 'Water bottle shield badge', 'fitWaterBottle', {
    frame: 'shield',
    scale: 0.66,
  }),
)
