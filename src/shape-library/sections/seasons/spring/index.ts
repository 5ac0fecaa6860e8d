/*
 * Collects the spring drawings into one exported section. Flowers, growth, weather, life and marks
 * arrive as finished lists, whereas branches, geometric, outdoors and wildlife supply bare builder
 * functions that get their ids, titles and keywords here. Those modules are imported as
 * namespaces, which also keeps geometric.tulip apart from the kit's tulip used by the first
 * emblem. A few scenes have no builder and instead refer to another scene by its id.
 */
import { badge, both, design, figure, k, lineArt, rect, section, strip, together } from '../../../drawing'
import { leaf, tulip } from '../../../kits/plants'
import { canopy } from '../../../kits/weather'
import { LIFE } from './animals'
import * as branches from './branches'
import { FLOWERS } from './flowers'
import * as geometric from './geometric'
import { GROWTH } from './growth'
import { MARKS } from './marks'
import * as outdoors from './outdoors'
import { WEATHER } from './weather'
import * as wildlife from './wildlife'

/**
 * Drawn in fractions of about one, unlike the scenes written in tens. The tulip's leaves start at
 * y 0.92, just above the stem's end at 0.95, and are mirrored as a pair. The umbrella's handle is
 * a single strip that runs down, turns left and comes back up to y 0.66 to form the hook.
 */
const EMBLEMS = [
  figure('springTulip', 'Tulip', { soft: true }, () => [
    tulip(),
    strip(0.11, k`0 -0.1, 0 0.95`),
    both(leaf(0.78, 0.3, 0.5).at(0.02, 0.92, 38)),
  ]),
  figure('springUmbrella', 'Umbrella', () => [
    together(canopy(0.92, 0.76), 0, 0.1),
    strip(0.1, k`0 -0.1, 0 0.78, -0.1 0.9, -0.26 0.9, -0.36 0.78, -0.36 0.66`),
    rect(0.05, 0.1).at(0, -0.74),
  ]),
]

/**
 * The line art and the two badges at the end name their source by id, not by builder, so renaming
 * an id such as spgKiteTail means changing the entry that points to it. The builders are passed
 * without being called, and a new one must be exported from its module before it can be listed.
 */
const SCENES = [
  design(
    'spgHyacinth',
    'Hyacinth in bloom',
    'hyacinth, spring flower, bulb, florets, spring, flower',
    branches.hyacinth,
  ),
  design(
    'spgMagnoliaBranch',
    'Magnolia branch with buds',
    'magnolia, branch, blossom, buds, spring, tree',
    branches.magnoliaBranch,
  ),
  design(
    'spgForsythia',
    'Forsythia spray',
    'forsythia, yellow flowers, spray, shrub, spring, blossom',
    branches.forsythia,
  ),
  design(
    'spgRobinPost',
    'Robin on a fence post',
    'robin, robin redbreast, bird, fence post, spring, garden',
    wildlife.robinOnPost,
  ),
  design('spgLambLeap', 'Lamb leaping', 'lamb, leaping, pronking, sheep, spring, farm', wildlife.lambLeaping),
  design(
    'spgHaresBoxing',
    'Hares boxing',
    'hares, boxing hares, hare, march hare, spring, wildlife',
    wildlife.haresBoxing,
  ),
  design(
    'spgNestBlossom',
    'Nest in a blossom branch',
    'nest, eggs, blossom, branch, spring, bird nest',
    branches.nestInBlossom,
  ),
  design('spgKiteTail', 'Kite with a bow tail', 'kite, kite tail, bows, wind, spring, flying', outdoors.kite),
  design(
    'spgCanTulips',
    'Tulips in a watering can',
    'tulips, watering can, flowers, vase, spring, garden',
    outdoors.canOfTulips,
  ),
  design(
    'spgAprilShower',
    'April shower over tulips',
    'april shower, rain, rain cloud, tulips, spring, weather',
    outdoors.aprilShower,
  ),
  design(
    'spgSeedPacket',
    'Seed packet with seedlings',
    'seed packet, seeds, seedlings, sowing, spring, garden',
    outdoors.seedPacket,
  ),
  design(
    'spgDucklings',
    'Duck and ducklings',
    'duck, ducklings, mother duck, baby animals, spring, farm',
    wildlife.duckFamily,
  ),
  design(
    'spgBlossomTree',
    'Blossom tree in full flower',
    'blossom tree, cherry blossom, tree, flowering, spring, sakura',
    branches.blossomTree,
  ),
  design(
    'spgSwallow',
    'Swallow swooping',
    'swallow, bird, flying, migration, spring, forked tail',
    wildlife.swallow,
  ),
  design(
    'spgGeoTulip',
    'Faceted tulip (geometric)',
    'tulip, flower, faceted, spring, geometric, logo',
    geometric.tulip,
  ),
  design(
    'spgGeoUmbrella',
    'Umbrella in the rain (geometric)',
    'umbrella, rain, raindrops, spring, geometric, logo',
    geometric.umbrella,
  ),
  design(
    'spgGeoCan',
    'Watering can (geometric)',
    'watering can, garden, faceted, spring, geometric, logo',
    geometric.wateringCan,
  ),
  lineArt('spgHyacinthLine', 'Hyacinth (line art)', 'spgHyacinth'),
  badge('spgKiteBadge', 'Kite badge', 'spgKiteTail', { scale: 0.78 }),
  badge('spgSwallowBadge', 'Spring swallow badge', 'spgSwallow', { scale: 0.72 }),
]

/**
 * The lists are spread, so the section receives individual entries in this order: emblems first,
 * scenes last. Adding a shape to one of the lists is enough to include it, but a new list has to
 * be added here.
 */
export const shapes = section(...EMBLEMS, ...FLOWERS, ...GROWTH, ...WEATHER, ...LIFE, ...MARKS, ...SCENES)
