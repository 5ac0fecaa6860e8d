/*
 * Gathers the valentine drawings into one exported section. The sibling modules supply either
 * finished lists of entries, such as HEARTS and GIFTS, or bare drawing functions, such as those in
 * roses and keepsakes, which get their id, title and search words here. Two local lists hold the
 * entries made in this module, and the last statement spreads them together with the imported
 * lists. Some entries have no drawing of their own and point to another entry by its id.
 */
import { badge, design, figure, k, lineArt, lowPoly, places, section } from '../../../drawing'
import { fullHeart, pierced } from '../../../kits/holidays'
import { ARROWS } from './arrows'
import * as geometric from './geometric'
import { GIFTS } from './gifts'
import { HEARTS } from './hearts'
import * as keepsakes from './keepsakes'
import { MARKS } from './marks'
import { NATURE } from './nature'
import * as roses from './roses'

/**
 * The faceted heart names its points once, then lists the rim and the triangles by those names, so
 * a renamed point must be changed in all three strings. Eight rim points and three inner ones need
 * 2 * 3 + 8 - 2 = 12 triangles to fill the outline, and twelve are listed. Moving an inner point
 * keeps the shared edges together, because neighbouring triangles refer to the same name.
 */
const EMBLEMS = [
  design('valHeartFacet', 'Faceted heart', 'heart, faceted, low poly', () =>
    lowPoly(
      places`dip 0 -34, left -32 -56, right 32 -56, west -62 -28, east 62 -28, sw -40 18, se 40 18, tip 0 58,
        ll -28 -22, rr 28 -22, mid 0 10`,
      'dip right east se tip sw west left',
      'dip right rr, right east rr, east se rr, rr se mid, se tip mid, dip rr mid, dip ll mid, dip left ll, left west ll, west sw ll, ll sw mid, sw tip mid',
      { rim: 4.5, wall: 2.4, sharpest: 20 },
    ),
  ),
  figure('valArrowHeart', 'Arrow & heart', () =>
    pierced(fullHeart(0.66, 0.62).at(0, 0.02), k`-0.95 0.6, 0.95 -0.6`),
  ),
]

/**
 * The line art and the badge at the end take 'vltTeddyHeart' and 'vltSealedLetter' as their
 * sources. Those ids must stay the same as in the entries above.
 */
const KEEPSAKES = [
  design(
    'vltRoseLaid',
    'Single rose laid down',
    'rose, single rose, long stem, thorns, valentine, love',
    roses.roseLaidDown,
  ),
  design(
    'vltRoseBudVase',
    'Rose in a bud vase',
    'rose, bud vase, vase, single rose, valentine, flower',
    roses.roseInVase,
  ),
  design(
    'vltTeddyHeart',
    'Teddy bear holding a heart',
    'teddy bear, teddy, heart, bear, valentine, love',
    keepsakes.teddyWithHeart,
  ),
  design(
    'vltLoveLocks',
    'Love locks on a bridge railing',
    'love lock, padlock, heart, bridge, valentine, love',
    keepsakes.locksOnRailing,
  ),
  design(
    'vltSealedLetter',
    'Letter sealed with wax',
    'love letter, envelope, wax seal, letter, valentine, heart',
    keepsakes.sealedLetter,
  ),
  design(
    'vltChocolateBox',
    'Box of chocolates, opened',
    'chocolates, box of chocolates, sweets, gift, valentine, truffles',
    keepsakes.boxOfChocolates,
  ),
  design(
    'vltRoseHeartWreath',
    'Heart wreath of roses',
    'heart wreath, roses, wreath, heart, valentine, floral',
    roses.heartOfRoses,
  ),
  design(
    'vltDovesRibbon',
    'Two doves with a ribbon',
    'doves, ribbon, love birds, flying, valentine, wedding',
    keepsakes.dovesWithRibbon,
  ),
  design(
    'vltChampagneToast',
    'Champagne glasses toasting',
    'champagne, toast, glasses, celebration, valentine, cheers',
    keepsakes.champagneToast,
  ),
  design(
    'vltHeartBalloons',
    'Bunch of heart balloons',
    'heart balloons, balloons, bunch, party, valentine, love',
    keepsakes.heartBalloons,
  ),
  design(
    'vltGeoKey',
    'Skeleton key with a heart (geometric)',
    'key, skeleton key, heart, love, valentine, geometric',
    geometric.key,
  ),
  design(
    'vltGeoLoveLock',
    'Love lock (geometric)',
    'love lock, padlock, heart, lock, valentine, geometric',
    geometric.loveLock,
  ),
  design(
    'vltGeoHeartGarland',
    'Heart garland (geometric)',
    'heart garland, garland, hearts, bunting, valentine, geometric',
    geometric.garland,
  ),
  lineArt('vltTeddyHeartLine', 'Teddy bear holding a heart (line art)', 'vltTeddyHeart'),
  badge('vltSealedLetterBadge', 'Sealed love letter badge', 'vltSealedLetter', { scale: 0.68 }),
]

/**
 * A list counts only once it is spread here, and the order of the spreads is the order in which
 * entries are handed to section.
 */
export const shapes = section(...EMBLEMS, ...HEARTS, ...ARROWS, ...GIFTS, ...NATURE, ...MARKS, ...KEEPSAKES)
