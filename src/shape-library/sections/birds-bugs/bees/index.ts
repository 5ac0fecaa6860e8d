/*
 * Lists the bee drawings that the library offers and adds a few variants made from them. A design
 * pairs an id, a title and a string of search words with a function that draws; the functions come
 * from four sibling modules and are passed on uncalled. The entries at the end bring no drawing
 * function: lineArt and badge name a design by its id instead. That id is the only link between a
 * variant and its source, so the two have to be kept in step by hand.
 */
import { badge, design, lineArt, section } from '../../../drawing'
import * as figures from './figures'
import * as geometric from './geometric'
import * as honey from './honey'
import * as things from './on-things'

/**
 * honeybeeFromAbove and skep take optional settings, so they are wrapped in arrow functions that
 * call them with none; whatever design might pass cannot reach them, and the defaults hold. The
 * last three entries refer to 'beesHoneyPot', 'beesCuteRound' and 'beesQueen', so renaming one of
 * these designs means changing its variant as well. Both badges use a scale of 0.66, and only the
 * queen's names a frame.
 */
export const shapes = section(
  design(
    'beesHoneybeeFlight',
    'Honeybee in flight',
    'bee, honeybee, flying, insect, wings',
    figures.honeybeeFlying,
  ),
  design('beesHoneybeeTop', 'Honeybee (wings spread)', 'bee, honeybee, top view, insect, wings', () =>
    figures.honeybeeFromAbove(),
  ),
  design('beesCuteRound', 'Round cute bee', 'bee, cute, bumble, kawaii, insect', figures.roundBee),
  design('beesSkep', 'Skep (straw hive)', 'skep, beehive, hive, straw, honey', () => honey.skep()),
  design('beesHoneyPot', 'Honey pot', 'honey, honey pot, pot, drips, sweet', honey.honeyPot),
  design(
    'beesCombDripping',
    'Honeycomb dripping honey',
    'honeycomb, honey, comb, drip, hexagon',
    honey.drippingComb,
  ),
  design('beesDipper', 'Honey dipper', 'honey dipper, dipper, honey, drizzle, kitchen', honey.dipper),
  design('beesHiveBox', 'Hive box', 'beehive, hive box, apiary, beekeeping, honey', honey.hiveBox),
  design('beesOnFlower', 'Honeybee on a daisy', 'bee, honeybee, flower, daisy, pollen', things.onDaisy),
  design('beesQueen', 'Queen bee', 'queen bee, queen, bee, honeybee, insect', figures.queen),
  design('beesCuteFlying', 'Cute bee flying', 'bee, cute, flying, kawaii, buzz', figures.flyingBee),
  design('beesSkepBees', 'Skep with bees', 'skep, beehive, bees, swarm, honey', things.skepWithBees),
  design(
    'beesBumbleClover',
    'Bumblebee on clover',
    'bumblebee, bee, clover, meadow, insect',
    things.onClover,
  ),
  design('beesOnComb', 'Bee on a honeycomb', 'bee, honeycomb, comb, hexagon, honey', things.onComb),
  design('beesHoneyJar', 'Honey jar with dipper', 'honey jar, honey, jar, dipper, pantry', honey.jar),
  design('beesDripEdge', 'Honey drip edge', 'honey, drip, border, dripping, edge', honey.dripEdge),
  design(
    'beesKeeperHat',
    "Beekeeper's veiled hat",
    'beekeeper, hat, veil, apiary, beekeeping',
    honey.veiledHat,
  ),
  design('beesBabyFlower', 'Baby bee on a flower', 'bee, baby, cute, flower, kawaii', things.babyOnFlower),
  design('beesGeoBee', 'Bee (geometric)', 'bee, insect, geometric, low poly, logo', geometric.faceted),
  design(
    'beesGeoHexMark',
    'Bee in a hexagon (geometric)',
    'bee, hexagon, geometric, low poly, logo',
    geometric.inHexagon,
  ),
  design(
    'beesGeoHexWings',
    'Bee with hexagon wings (geometric)',
    'bee, hexagon, wings, geometric, low poly, logo',
    geometric.hexagonWings,
  ),
  design(
    'beesGeoCombCorner',
    'Honeycomb corner (geometric)',
    'honeycomb, corner, hexagon, geometric, low poly, logo',
    geometric.combCorner,
  ),
  lineArt('beesHoneyPotLine', 'Honey pot (line art)', 'beesHoneyPot'),
  badge('beesCuteRoundBadge', 'Round cute bee badge', 'beesCuteRound', { scale: 0.66 }),
  badge('beesQueenShield', 'Queen bee shield', 'beesQueen', { frame: 'shield', scale: 0.66 }),
)
