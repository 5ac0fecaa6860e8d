/*
 * Gathers the drawings of the neighbouring modules into one exported section, giving each an id, a
 * title, search words and the function that draws it. The functions are handed over uncalled, so
 * this module does no drawing itself. Line art and badges bring no function: they name an existing
 * design by its id and are derived from that. Importing each module under its own name matters,
 * because some exports share a name, such as hardHat in building and in geometric, or hydrant in
 * rescue and in geometric.
 */
import { badge, design, lineArt, section } from '../../../drawing'
import * as building from './building'
import * as food from './food'
import * as geometric from './geometric'
import * as health from './health'
import * as rescue from './rescue'
import * as service from './service'
import * as workshop from './workshop'

/**
 * Ids share the prefix trd, and those drawn by the geometric module start with trdGeo. A derived
 * entry refers to its source by a plain string, so renaming trdPlug also means changing the third
 * argument of trdPlugLine, and a badge such as trdHardHatShield depends on trdHardHat in the same
 * way. Where an entry leaves out wall, frame or its options altogether, the helper's own default
 * applies. The module a drawing comes from does not always match its trade: the gardener's spade
 * and fork are in food, and the joiner's mallet is in workshop.
 */
export const shapes = section(
  design(
    'trdStethoscope',
    'Stethoscope',
    'stethoscope, doctor, nurse, medical, healthcare',
    health.stethoscope,
  ),
  design(
    'trdRodAsclepius',
    'Rod of Asclepius, one snake on a staff',
    'rod of asclepius, snake, staff, medical, healthcare',
    health.rodOfAsclepius,
  ),
  design(
    'trdHeartPulse',
    'Heart with a heartbeat trace',
    'heart, pulse, heartbeat, cardiology, healthcare',
    health.heartPulse,
  ),
  design(
    'trdPillBottle',
    'Pill bottle and two tablets',
    'pharmacist, pill bottle, tablets, pharmacy, medicine',
    health.pillBottle,
  ),
  design(
    'trdVetPaw',
    'Paw print with a stethoscope',
    'vet, veterinary, paw, stethoscope, pets',
    health.vetPaw,
  ),
  design(
    'trdMolarBrush',
    'Molar tooth with a toothbrush',
    'tooth, molar, toothbrush, dentist, dental',
    health.molarBrush,
  ),
  design(
    'trdExtinguisher',
    'Fire extinguisher with its hose',
    'fire extinguisher, extinguisher, fire safety, firefighter, rescue',
    rescue.extinguisher,
  ),
  design(
    'trdHydrant',
    'Fire hydrant with side outlets',
    'fire hydrant, hydrant, firefighter, water, street',
    rescue.hydrant,
  ),
  design(
    'trdCrossedAxes',
    'Crossed fire axes',
    'fire axe, axes, crossed, firefighter, rescue',
    rescue.crossedAxes,
  ),
  design(
    'trdHoseCoil',
    'Coiled fire hose with its nozzle',
    'fire hose, hose, nozzle, firefighter, rescue',
    rescue.hoseCoil,
  ),
  design(
    'trdToqueUtensils',
    "Chef's toque with a crossed knife and fork",
    'chef, toque, knife and fork, cook, restaurant',
    food.toqueUtensils,
  ),
  design(
    'trdWheatPin',
    'Wheatsheaf with a rolling pin',
    'baker, wheat, rolling pin, bakery, bread',
    food.wheatPin,
  ),
  design(
    'trdScissorsComb',
    'Hairdressing scissors and a comb',
    'hairdresser, scissors, comb, salon, barber',
    service.scissorsComb,
  ),
  design(
    'trdHairdryer',
    'Hairdryer with its nozzle',
    'hairdryer, blow dryer, hairdresser, salon, styling',
    service.hairdryer,
  ),
  design(
    'trdBarberPole',
    "Barber's pole",
    'barber pole, barber, barbershop, stripes, grooming',
    service.barberPole,
  ),
  design(
    'trdCrossedSpanners',
    'Crossed open-ended spanners',
    'spanners, wrench, crossed, mechanic, garage',
    workshop.crossedSpanners,
  ),
  design(
    'trdPiston',
    'Engine piston and connecting rod',
    'piston, connecting rod, engine, mechanic, garage',
    workshop.piston,
  ),
  design(
    'trdCarJack',
    'Scissor car jack',
    'car jack, scissor jack, tyre change, mechanic, garage',
    workshop.carJack,
  ),
  design(
    'trdPlug',
    'Electric plug with its cable',
    'plug, electric, cable, electrician, power',
    workshop.plug,
  ),
  design(
    'trdBoltBulb',
    'Light bulb with a lightning bolt',
    'light bulb, lightning bolt, electrician, electric, power',
    workshop.boltBulb,
  ),
  design(
    'trdWrenchTap',
    'Pipe wrench beside a dripping tap',
    'plumber, pipe wrench, tap, faucet, plumbing',
    workshop.wrenchTap,
  ),
  design(
    'trdHardHat',
    'Hard hat with its peak',
    'hard hat, safety helmet, builder, construction, site',
    building.hardHat,
  ),
  design(
    'trdTrowelBricks',
    'Brick trowel on a stack of bricks',
    'bricklayer, trowel, bricks, builder, construction',
    building.trowelBricks,
  ),
  design(
    'trdMalletChisel',
    "Joiner's mallet and chisel crossed",
    'carpenter, mallet, chisel, joiner, woodwork',
    workshop.malletChisel,
  ),
  design(
    'trdRollerTray',
    'Paint roller resting in its tray',
    'painter, decorator, paint roller, paint tray, decorating',
    building.rollerTray,
  ),
  design(
    'trdSpadeFork',
    'Spade and garden fork crossed',
    'gardener, spade, garden fork, landscaper, gardening',
    food.spadeFork,
  ),
  design(
    'trdTeacherApple',
    'Apple with a crossed ruler and pencil',
    'teacher, apple, ruler, pencil, school',
    service.teacherApple,
  ),
  design(
    'trdSprayBottle',
    "Cleaner's trigger spray bottle",
    'cleaner, spray bottle, trigger spray, cleaning, housekeeping',
    building.sprayBottle,
  ),
  design(
    'trdSatchel',
    "Postal worker's satchel with a letter",
    'postal worker, postman, satchel, letter, mail',
    service.satchel,
  ),
  design(
    'trdPitchforkWheat',
    'Pitchfork with two ears of wheat',
    'farmer, pitchfork, wheat, harvest, farming',
    food.pitchforkWheat,
  ),
  design(
    'trdCleaverSteel',
    'Cleaver crossed over a sharpening steel',
    'butcher, cleaver, sharpening steel, meat, deli',
    food.cleaverSteel,
  ),
  design(
    'trdAnvilHammer',
    'Anvil with a hammer raised over it',
    'blacksmith, anvil, hammer, forge, farrier',
    workshop.anvilHammer,
  ),
  design(
    'trdSqueegeeWindow',
    'Squeegee across a four-paned window',
    'window cleaner, squeegee, window, cleaning, glass',
    building.squeegeeWindow,
  ),
  design('trdGavel', 'Gavel over its sound block', 'gavel, judge, lawyer, auctioneer, court', service.gavel),
  design(
    'trdGeoSpanner',
    'Open-ended spanner (geometric)',
    'spanner, wrench, mechanic, garage, geometric',
    geometric.spanner,
  ),
  design(
    'trdGeoHardHat',
    'Hard hat (geometric)',
    'hard hat, safety helmet, builder, construction, geometric',
    geometric.hardHat,
  ),
  design(
    'trdGeoTooth',
    'Molar tooth (geometric)',
    'tooth, molar, dentist, dental, geometric',
    geometric.tooth,
  ),
  design(
    'trdGeoHydrant',
    'Fire hydrant (geometric)',
    'fire hydrant, hydrant, firefighter, street, geometric',
    geometric.hydrant,
  ),
  design('trdGeoAnvil', 'Anvil (geometric)', 'anvil, blacksmith, forge, farrier, geometric', geometric.anvil),
  design(
    'trdGeoBarberPole',
    "Barber's pole (geometric)",
    'barber pole, barber, barbershop, grooming, geometric',
    geometric.barberPole,
  ),
  design(
    'trdGeoPlug',
    'Electric plug (geometric)',
    'plug, electric, electrician, power, geometric',
    geometric.plug,
  ),
  design(
    'trdGeoFlatBrush',
    "Decorator's flat brush (geometric)",
    'paintbrush, flat brush, decorator, painter, geometric',
    geometric.flatBrush,
  ),
  lineArt('trdPlugLine', 'Electric plug with its cable (line art)', 'trdPlug', { wall: 0.08 }),
  lineArt('trdHeartPulseLine', 'Heart with a heartbeat trace (line art)', 'trdHeartPulse'),
  lineArt('trdBarberPoleLine', "Barber's pole (line art)", 'trdBarberPole', { wall: 0.05 }),
  lineArt('trdSprayBottleLine', "Cleaner's trigger spray bottle (line art)", 'trdSprayBottle', {
    wall: 0.08,
  }),
  badge('trdHardHatShield', 'Hard hat shield badge', 'trdHardHat', { frame: 'shield', scale: 0.66 }),
  badge('trdAnvilHex', 'Anvil and hammer hexagon badge', 'trdAnvilHammer', { frame: 'hexagon', scale: 0.56 }),
  badge('trdPistonBadge', 'Piston and rod badge', 'trdPiston', { scale: 0.62 }),
  badge('trdBoltBulbBadge', 'Light bulb and bolt badge', 'trdBoltBulb', { scale: 0.62 }),
)
