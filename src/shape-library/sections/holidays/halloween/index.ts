/*
 * Gathers the Halloween drawings into one exported section. Some sibling modules supply finished
 * lists of entries, which are spread in as they are; others supply bare drawing functions, which
 * get their id, title and search words here. Two entries are derived from others through an id
 * string, so those ids have to stay in step.
 */
import { badge, design, dot, figure, half, lineArt, section } from '../../../drawing'
import { jackOLantern, stalk } from '../../../kits/pumpkins'
import { BONES } from './bones'
import { CREATURES } from './creatures'
import * as geometric from './geometric'
import { GHOSTS } from './ghosts'
import * as haunts from './haunts'
import { MARKS } from './marks'
import { SCENE } from './night'
import * as night from './night-animals'
import { PUMPKINS } from './pumpkins'
import { TREATS } from './treats'
import { WITCH } from './witchcraft'

/**
 * The general pumpkin and bat, placed ahead of the more particular lists. The bat's body is a
 * mirrored half, while its eyes are cut afterwards as two separate dots at x -5.5 and 5.5.
 */
const EMBLEMS = [
  figure('hwPumpkin', 'Pumpkin', { soft: true, regular: true }, () => [jackOLantern('grin'), stalk()]),
  design('hwBat', 'Bat', 'bat, vampire bat', () =>
    half`0 -18, 4 -18 c, 11 -34 c, 14 -12 c, 22 -10 c, 34 -30 c, 56 -22, 72 10 c, 58 4, 46 14 c, 36 6,
      24 20 c, 14 14, 7 24 c, 0 34 c`.holed(dot(-5.5, -8, 2.6), dot(5.5, -8, 2.6)),
  ),
]

/**
 * The drawing functions are passed without being called. The last two entries draw nothing
 * themselves: the line art names `hlwBatHanging` and the boot badge names `hlwWitchBoot`, both
 * defined further up in this list. Renaming either id means changing it in both places; being
 * plain strings in this list, they are easy to miss.
 */
const HAUNTS = [
  design(
    'hlwRavenBranch',
    'Raven on a gnarled branch',
    'raven, crow, branch, bird, halloween, gothic',
    night.ravenOnBranch,
  ),
  design(
    'hlwCatTailUp',
    'Black cat prowling, tail up',
    'black cat, cat, prowling, tail up, halloween, spooky',
    night.catProwling,
  ),
  design(
    'hlwWolfMoon',
    'Wolf howling at the moon',
    'wolf, howling, moon, night, halloween, werewolf',
    night.wolfHowling,
  ),
  design(
    'hlwWitchBoot',
    "Witch's laced boot",
    'witch boot, boot, witch, laces, halloween, costume',
    haunts.witchBoot,
  ),
  design(
    'hlwPumpkinCart',
    'Cart of pumpkins',
    'pumpkins, cart, harvest, wagon, halloween, autumn',
    haunts.cartOfPumpkins,
  ),
  design(
    'hlwBatHanging',
    'Bat hanging asleep',
    'bat, hanging, sleeping, upside down, halloween, night',
    night.batAsleep,
  ),
  design(
    'hlwTreeCrow',
    'Gnarled tree with a crow',
    'spooky tree, dead tree, crow, gnarled, halloween, haunted',
    night.treeWithCrow,
  ),
  design(
    'hlwCauldronFire',
    'Cauldron on a log fire',
    'cauldron, potion, fire, witch, halloween, brew',
    haunts.cauldronOnFire,
  ),
  design(
    'hlwCandelabra',
    'Candelabra with three candles',
    'candelabra, candles, candlestick, gothic, halloween, flames',
    haunts.candelabra,
  ),
  design(
    'hlwMothCandle',
    'Moth drawn to a candle',
    'moth, candle, flame, night, halloween, insect',
    night.mothAndCandle,
  ),
  design(
    'hlwGeoKey',
    'Spooky old key (geometric)',
    'key, skeleton key, gothic, spooky, halloween, geometric',
    geometric.key,
  ),
  design(
    'hlwGeoHatMoon',
    "Witch's hat and moon (geometric)",
    'witch hat, moon, witch, crescent, halloween, geometric',
    geometric.hatAndMoon,
  ),
  design(
    'hlwGeoWebLantern',
    'Spider-web lantern (geometric)',
    'lantern, spider web, cobweb, spooky, halloween, geometric',
    geometric.webLantern,
  ),
  lineArt('hlwBatHangingLine', 'Bat hanging asleep (line art)', 'hlwBatHanging'),
  badge('hlwWitchBootBadge', "Witch's boot badge", 'hlwWitchBoot', { scale: 0.68 }),
]

/**
 * The lists are spread so that `section` receives single entries, in the order written here. A new
 * list has to be added to this call as well as imported, or its drawings stay out of `shapes`.
 * Within a list, the order is that of its own array.
 */
export const shapes = section(
  ...EMBLEMS,
  ...PUMPKINS,
  ...GHOSTS,
  ...CREATURES,
  ...WITCH,
  ...BONES,
  ...SCENE,
  ...TREATS,
  ...MARKS,
  ...HAUNTS,
)
