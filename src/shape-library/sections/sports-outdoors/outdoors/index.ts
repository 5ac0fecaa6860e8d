/*
 * Builds the catalogue of outdoor shapes by tying ids, labels and search words to the functions
 * that draw them. The drawing functions come from the neighbouring modules and are handed over
 * uncalled, so this table itself holds no geometry. Line art and badges take no function: they
 * name the id of a design in the same list and are derived from that drawing. A change to one
 * drawing function therefore reaches its plain shape and the variants based on it, while the
 * geometric versions have drawings of their own and stay as they are.
 */
import { badge, design, lineArt, section } from '../../../drawing'
import * as campfire from './campfire'
import * as gear from './gear'
import * as geometric from './geometric'
import { hiker } from './hiker'
import * as mountains from './mountains'
import * as tents from './tents'
import * as water from './water'

/**
 * The source id in a lineArt or badge entry is a plain string that repeats the first argument of a
 * design entry, so renaming a design means changing its variants too. For example, outSummitFlag
 * is the source of both outSummitFlagLine and outSummitFlagBadge. The id of a variant is its own
 * and has to differ from its source. Badges set a scale for each drawing, from 0.54 for the axe to
 * 0.66 for the peaks; two also choose a frame, shield or hexagon, and the others leave that choice
 * to badge.
 */
export const shapes = section(
  design(
    'outRidgeTent',
    'Ridge tent with its door open',
    'ridge tent, tent, camping, campsite, outdoors',
    tents.ridgeTent,
  ),
  design('outDomeTent', 'Dome tent', 'dome tent, tent, camping, backpacking, outdoors', tents.domeTent),
  design('outTipi', 'Tipi with crossed poles', 'tipi, teepee, tent, glamping, outdoors', tents.tipi),
  design(
    'outCampfirePot',
    'Campfire with a pot on a tripod',
    'campfire, cooking pot, tripod, camp cooking, outdoors',
    campfire.potOnTripod,
  ),
  design(
    'outKettleFire',
    'Camp kettle on a fire grill',
    'kettle, campfire, fire grill, camp cooking, outdoors',
    campfire.kettleOnGrill,
  ),
  design(
    'outPeakRange',
    'Mountain range with three snowy peaks',
    'mountains, mountain range, peaks, snowcap, outdoors',
    mountains.peakRange,
  ),
  design(
    'outSummitFlag',
    'Summit with a flag',
    'summit, mountain, flag, climbing, outdoors',
    mountains.summitFlag,
  ),
  design(
    'outBootPair',
    'Pair of laced hiking boots',
    'hiking boots, boots, hiking, trail, outdoors',
    gear.bootPair,
  ),
  design(
    'outBackpackBedroll',
    'Backpack with a bedroll',
    'backpack, rucksack, bedroll, hiking, outdoors',
    gear.backpack,
  ),
  design(
    'outHurricaneLantern',
    'Hurricane lantern with its wire handle',
    'hurricane lantern, lantern, oil lamp, camping, outdoors',
    gear.hurricaneLantern,
  ),
  design(
    'outAxeStump',
    'Axe in a tree stump',
    'axe, stump, firewood, woodcutting, outdoors',
    gear.axeInStump,
  ),
  design(
    'outCanoePaddles',
    'Canoe with crossed paddles',
    'canoe, paddles, canoeing, lake, outdoors',
    water.canoe,
  ),
  design('outHiker', 'Hiker with a trekking pole', 'hiker, hiking, trekking, walker, outdoors', hiker),
  design(
    'outSpinningRod',
    'Spinning rod and reel with a float',
    'fishing rod, reel, float, angling, outdoors',
    water.spinningRod,
  ),
  design(
    'outSpoonLure',
    'Spoon lure with a double hook',
    'spoon lure, lure, fishing hook, angling, fishing',
    water.spoonLure,
  ),
  design('outPlugLure', 'Diving plug lure', 'plug, crankbait, lure, angling, fishing', water.plugLure),
  design(
    'outCampChair',
    'Folding camp chair',
    'camp chair, folding chair, camping, festival, outdoors',
    gear.campChair,
  ),
  design(
    'outBinoculars',
    'Binoculars with a neck strap',
    'binoculars, birdwatching, field glasses, hiking, outdoors',
    gear.binoculars,
  ),
  design(
    'outBaseplateCompass',
    'Orienteering baseplate compass',
    'compass, orienteering, navigation, hiking, outdoors',
    gear.baseplateCompass,
  ),
  design(
    'outTrailMap',
    'Folded trail map with a route',
    'map, trail map, route, navigation, outdoors',
    gear.trailMap,
  ),
  design(
    'outVacuumFlask',
    'Vacuum flask with its cup',
    'vacuum flask, thermos, flask, hot drink, outdoors',
    campfire.flaskAndCup,
  ),
  design(
    'outSleepingBag',
    'Mummy sleeping bag',
    'sleeping bag, mummy bag, camping, backpacking, outdoors',
    tents.mummyBag,
  ),
  design(
    'outTeardropTrailer',
    'Teardrop camper trailer',
    'teardrop trailer, camper, caravan, road trip, outdoors',
    tents.teardropTrailer,
  ),
  design(
    'outFirForest',
    'Forest of three fir trees',
    'forest, fir trees, woods, pine, outdoors',
    mountains.firForest,
  ),
  design(
    'outMarshmallows',
    'Marshmallows on a forked toasting stick',
    'marshmallows, toasting stick, campfire, smores, outdoors',
    campfire.marshmallows,
  ),
  design(
    'outPocketKnife',
    'Pocket knife, blade open',
    'pocket knife, penknife, folding knife, bushcraft, outdoors',
    gear.pocketKnife,
  ),
  design(
    'outCarabinerRope',
    'Carabiner with a coil of rope',
    'carabiner, rope, climbing, coil, outdoors',
    gear.carabinerAndRope,
  ),
  design(
    'outPercolator',
    'Camp coffee percolator, steaming',
    'percolator, coffee pot, camp coffee, camp cooking, outdoors',
    campfire.percolator,
  ),
  design(
    'outSignpost',
    'Trail signpost with three arrows',
    'signpost, trail sign, direction, hiking, outdoors',
    mountains.signpost,
  ),
  design('outGeoTent', 'Tent (geometric)', 'tent, camping, geometric, logo, outdoors', geometric.facetedTent),
  design(
    'outGeoPeaks',
    'Mountain range, lit and shaded (geometric)',
    'mountains, peaks, shaded, geometric, outdoors',
    geometric.facetedPeaks,
  ),
  design(
    'outGeoFir',
    'Low-poly fir tree (geometric)',
    'fir tree, low poly, forest, geometric, outdoors',
    geometric.facetedFir,
  ),
  design(
    'outGeoCampfire',
    'Campfire (geometric)',
    'campfire, flames, logs, geometric, outdoors',
    geometric.facetedCampfire,
  ),
  design(
    'outGeoLantern',
    'Hurricane lantern (geometric)',
    'lantern, hurricane lantern, camping, geometric, outdoors',
    geometric.facetedLantern,
  ),
  design(
    'outGeoCompass',
    'Octagonal compass (geometric)',
    'compass, navigation, needle, geometric, outdoors',
    geometric.facetedCompass,
  ),
  design(
    'outGeoAxe',
    'Bearded axe (geometric)',
    'axe, woodcutting, lumberjack, geometric, outdoors',
    geometric.beardedAxe,
  ),
  lineArt('outSleepingBagLine', 'Mummy sleeping bag (line art)', 'outSleepingBag'),
  lineArt('outSummitFlagLine', 'Summit with a flag (line art)', 'outSummitFlag'),
  lineArt('outSignpostLine', 'Trail signpost (line art)', 'outSignpost'),
  lineArt('outPercolatorLine', 'Camp coffee percolator (line art)', 'outPercolator'),
  lineArt('outBaseplateCompassLine', 'Orienteering compass (line art)', 'outBaseplateCompass'),
  badge('outPeakRangeBadge', 'Mountain range badge', 'outPeakRange', { scale: 0.66 }),
  badge('outTipiShield', 'Tipi shield badge', 'outTipi', { frame: 'shield', scale: 0.6 }),
  badge('outSummitFlagBadge', 'Summit with a flag badge', 'outSummitFlag', { scale: 0.64 }),
  badge('outAxeStumpBadge', 'Axe in a stump hexagon badge', 'outAxeStump', { frame: 'hexagon', scale: 0.54 }),
)
