/*
 * Ties the drawing functions of the five neighbouring modules to the entries of one section. Each
 * plain design gets an id, a title, a comma-separated string of words and the function that draws
 * it. The functions are handed over uncalled, so nothing is drawn in this module's own code; what
 * comes back may be one piece or a list of them. Line art and badges bring no drawing of their
 * own: they name the id of a design listed above them and so depend on that string staying the
 * same.
 */
import { badge, design, lineArt, section } from '../../../drawing'
import * as animals from './animals'
import * as gear from './gear'
import * as geometric from './geometric'
import * as range from './range'
import * as riders from './riders'

/**
 * The ids are plain strings that other entries repeat, so renaming one means following it through
 * the line art and badges at the end: 'wstCattlemanHat' is named again by 'wstCattlemanHatLine',
 * and 'wstSaguaroMesa' by its badge. A derived entry needs an id of its own, here the source's id
 * with Line or Badge added. The badge scales go with the width of the drawings: the ground under
 * the saguaro reaches 72 to each side, which at 0.68 comes to about 49, and the longhorn's horns
 * run out to 70, which at 0.72 comes to about 50. A wider drawing needs a smaller scale to keep
 * the same margin.
 */
export const shapes = section(
  design(
    'wstCattlemanHat',
    'Cattleman cowboy hat',
    'cowboy hat, hat, cattleman, western, stetson',
    gear.cattlemanHat,
  ),
  design(
    'wstRancherHat',
    'Low-crown rancher hat (side view)',
    'cowboy hat, rancher, hat, western, side view',
    gear.rancherHat,
  ),
  design('wstBootsPair', 'Pair of cowboy boots', 'cowboy boots, boots, pair, western, rodeo', gear.boots),
  design(
    'wstBootSpur',
    'Cowboy boot with its spur',
    'cowboy boot, spur, boot, western, rodeo',
    gear.bootAndSpur,
  ),
  design('wstSpur', 'Spur with its rowel', 'spur, rowel, cowboy, western, rodeo', gear.spur),
  design('wstLasso', 'Lasso coil', 'lasso, lariat, rope, cowboy, western', gear.lasso),
  design('wstLonghornSkull', 'Longhorn skull', 'longhorn, skull, steer, western, desert', range.longhorn),
  design(
    'wstWagonWheel',
    'Wagon wheel in the prairie grass',
    'wagon wheel, wheel, wagon, western, prairie',
    range.wagonWheel,
  ),
  design(
    'wstCoveredWagon',
    'Covered wagon',
    'covered wagon, wagon, pioneer, western, frontier',
    range.coveredWagon,
  ),
  design(
    'wstSaddleFence',
    'Western saddle on a fence rail',
    'saddle, fence, western, ranch, stirrup',
    gear.saddleOnFence,
  ),
  design(
    'wstWindmillPump',
    'Windmill water pump',
    'windmill, water pump, ranch, western, prairie',
    range.windmill,
  ),
  design(
    'wstSaguaroMesa',
    'Saguaro and a mesa at sunset',
    'saguaro, mesa, desert, sunset, western',
    range.desertSunset,
  ),
  design('wstBison', 'Bison standing', 'bison, buffalo, prairie, western, animal', animals.bison),
  design(
    'wstRattlesnake',
    'Rattlesnake raising its rattle on a rock',
    'rattlesnake, snake, desert, western, rock',
    animals.rattlesnake,
  ),
  design(
    'wstArmadillo',
    'Armadillo walking (western)',
    'armadillo, desert, texas, western, animal',
    animals.armadillo,
  ),
  design(
    'wstBrandingIron',
    'Branding iron with a rocking-diamond brand',
    'branding iron, brand, ranch, cattle, western',
    gear.brandingIron,
  ),
  design(
    'wstCampfireCoffee',
    'Campfire with its coffee pot',
    'campfire, coffee pot, fire, cowboy, western',
    range.campfire,
  ),
  design(
    'wstCowSkullFlowers',
    'Cow skull with flowers',
    'cow skull, skull, flowers, desert, western',
    range.skullAndFlowers,
  ),
  design(
    'wstCoyoteRock',
    'Coyote howling on a rock',
    'coyote, howling, moon, desert, western',
    animals.coyote,
  ),
  design(
    'wstHorseHeadBridle',
    'Horse head in a western bridle with its rein',
    'horse, bridle, rein, western, ranch',
    animals.bridledHorse,
  ),
  design(
    'wstHatBoots',
    'Cowboy hat resting on a pair of boots',
    'cowboy hat, cowboy boots, western, rodeo, cowgirl',
    gear.hatOnBoots,
  ),
  design(
    'wstRoadrunner',
    'Roadrunner running',
    'roadrunner, bird, desert, running, western',
    animals.roadrunner,
  ),
  design('wstRopeStrip', 'Twisted lariat rope strip', 'rope, lariat, border, strip, western', gear.ropeStrip),
  design('wstCowboyRiding', 'Cowboy on horseback', 'cowboy, horseback, horse, rider, western', riders.riding),
  design(
    'wstBroncoRider',
    'Bucking bronco and its rider',
    'bronco, bucking, rodeo, rider, western',
    riders.bronco,
  ),
  design(
    'wstGeoHorseshoe',
    'Horseshoe (geometric)',
    'horseshoe, luck, western, ranch, geometric',
    geometric.angularHorseshoe,
  ),
  design(
    'wstGeoBoot',
    'Low-poly cowboy boot (geometric)',
    'cowboy boot, boot, western, low poly, geometric',
    geometric.angularBoot,
  ),
  design(
    'wstGeoHat',
    'Low-poly cowboy hat (geometric)',
    'cowboy hat, hat, western, low poly, geometric',
    geometric.angularHat,
  ),
  design(
    'wstGeoLonghorn',
    'Low-poly longhorn skull (geometric)',
    'longhorn, skull, western, low poly, geometric',
    geometric.angularLonghorn,
  ),
  design(
    'wstGeoMesaSunset',
    'Mesas before a striped sun (geometric)',
    'mesa, sunset, desert, western, geometric',
    geometric.angularMesas,
  ),
  lineArt('wstCattlemanHatLine', 'Cattleman cowboy hat (line art)', 'wstCattlemanHat'),
  lineArt('wstBootsPairLine', 'Pair of cowboy boots (line art)', 'wstBootsPair'),
  badge('wstLonghornSkullBadge', 'Longhorn skull badge', 'wstLonghornSkull', { scale: 0.72 }),
  badge('wstSaguaroMesaBadge', 'Saguaro and mesa badge', 'wstSaguaroMesa', { scale: 0.68 }),
  badge('wstCowboyRidingBadge', 'Cowboy on horseback badge', 'wstCowboyRiding', { scale: 0.68 }),
)
