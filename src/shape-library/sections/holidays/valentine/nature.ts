// Roses, and birds in love.
import {
  around,
  both,
  design,
  disc,
  dot,
  figure,
  fused,
  k,
  layered,
  type Piece,
  slot,
  stacked,
  strip,
  stroke,
  taper,
} from '../../../drawing'
import { fullHeart } from '../../../kits/holidays'
import { leaf, leafFrom } from '../../../kits/plants'
import { roseBud, roseOnStem } from './roses'
import { posy } from './tokens'

const lovebirds = (): Piece[] => {
  // The left bird only. Its beak stops at x -2, so the mirrored bird leaves a space of 4 between
  // them, and moving the beak changes that space by twice the amount.
  const bird =
    k`-2 -72 c, -5 -62 c, -10 -64 c, -10 -50, -14 -34, -26 -24 c, -42 10 c, -53 6 c, -46 -22 c, -52 -40, -48 -58, -36 -72, -30 -84, -16 -88, -6 -82`.holed(
      dot(-17, -75, 3),
      slot(k`-34 -62, -42 -46, -40 -30`, 3.6),
    )
  // The branch comes first and so lies behind. The tails reach down to about y 10, well past the
  // branch at -18, and cross in front of it with a clearance of 3.6.
  return [
    ...stacked(
      [
        fused(
          stroke(taper(8.4, 6.4), k`-82 -14, -30 -18, 30 -18, 82 -14`),
          k`54 -18 c, 62 -32, 76 -34 c, 72 -20, 58 -14 c`,
        ),
        ...both(bird).map((piece) => piece),
      ],
      { gap: 3.6 },
    ),
  ]
}

/** Their necks draw a heart. */
const swans = (): Piece[] => [
  ...both(
    k`-2.6 -63 c, -7 -66, -10 -71, -13 -73, -18 -74, -21 -68, -20 -58, -12 -46, -6 -34, -8 -18, -20 -7, -40 -5, -56 -9, -68 -18 c, -60 -24 c, -72 -34 c, -63 -40 c, -72 -52 c, -60 -55 c, -62 -66 c, -46 -60, -34 -50, -26 -40 c, -32 -54, -34 -66, -30 -78, -20 -85, -10 -82, -5 -74`.holed(
      dot(-13, -78, 2.2),
      slot(k`-52 -16, -36 -18, -26 -28`, 3.2),
    ),
  ),
  k`-74 0 c, -62 5, -50 0 c, -38 5, -26 0 c, -13 5, 0 0 c, 13 5, 26 0 c, 38 5, 50 0 c, 62 5, 74 0 c, 68 11 c, 0 12, -68 11 c`,
]

/**
 * In the rose, only the petals are layered, from the heart of the flower outwards. The stem and
 * leaves follow outside that call, so they are not cut by it and must keep clear by their
 * coordinates: the stem starts at y 14. The leaves spring from 1, 44 and 0, 52, which lie on the
 * stem's bend between 2, 36 and -2, 62; bending the stem means moving them. The heart flower turns
 * one petal by 90 degrees first, then repeats it five times, 72 degrees apart, around a centre
 * disc.
 */
export const NATURE = [
  design('valRose', 'Rose', 'rose, flower, love', () => [
    ...layered(
      [
        k`-12 -32, 2 -40, 14 -32, 12 -18, 0 -12, -11 -18`.holed(slot(k`-5 -28, 2 -32, 7 -26, 2 -21`, 3.4)),
        k`-30 -34 c, -22 -14, -4 -4, 10 -8 c, 2 10, -14 16, -28 6, -36 -14`,
        k`30 -34 c, 36 -14, 28 6, 10 18, -8 16 c, 12 2, 20 -16`,
        k`-24 -36, -14 -52, 6 -56, 24 -44, 28 -28, 0 -20`,
      ],
      { gap: 3 },
    ),
    stroke(5.5, k`0 14, 2 36, -2 62`),
    leafFrom(1, 44, -30, 36, 18),
    leafFrom(0, 52, -145, 36, 18),
  ]),
  design('valRoseStem', 'Rose & stem', 'rose, stem, thorns, flower, love', roseOnStem),
  design('valRoseBud', 'Rosebud', 'rosebud, rose, bud, flower, love', roseBud),
  design('valPosy', 'Posy', 'posy, bunch, bouquet, hearts, love', posy),
  figure('valFlowerHeart', 'Heart flower', { soft: true, regular: true }, () => [
    around(5, fullHeart(0.26, 0.32).at(0, 0, 90), { radius: 0.6 }),
    disc(0.26, 10),
  ]),
  design(
    'valLovebirds',
    'Lovebirds kissing on a branch',
    'lovebirds, kissing, heart, valentine, branch, love',
    lovebirds,
  ),
  design('valSwans', 'Courting swans, wings raised', 'swans, heart, courting, valentine, love, water', swans),
  figure('valHeartLeaf', 'Heart & leaves', () => [
    fullHeart(0.56, 0.54).at(0, -0.34),
    strip(0.1, k`0 0, 0 0.95`),
    both(leaf(0.62, 0.34).at(0, 0.82, 50)),
  ]),
]
