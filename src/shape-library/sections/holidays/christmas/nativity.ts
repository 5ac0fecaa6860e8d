// The stable and its guests.
import {
  band,
  both,
  design,
  disc,
  dot,
  figure,
  fused,
  joined,
  k,
  oval,
  type Piece,
  placed,
  rect,
  rhomb,
  S,
  star,
  strip,
  stroke,
  triangle,
} from '../../../drawing'
import { openWing } from '../../../kits/birds'
import { berries, hollyLeaf } from '../../../kits/holly'

/**
 * Body, wing and tail are fused into one outline first and the eye is cut afterwards, so that no
 * part can cover it. The sprig is a second piece of its own. Its two leaves start within a unit of
 * each other near 70 -30, close to the stem's end at 70 -28, and open at 20 and 112 degrees. Stem,
 * leaves and berries therefore have to move together.
 */
const dove = (): Piece[] => [
  fused(
    k`62 -50 c, 52 -45, 48 -34, 34 -24, 14 -22, -8 -28, -28 -32, -50 -20 c, -54 -30 c, -62 -34 c, -58 -43 c, -66 -50 c, -40 -52, -16 -54, 8 -58, 26 -62, 40 -67, 51 -63, 56 -56`,
    openWing({
      arm: k`14 -50, 4 -72, -14 -96`,
      thick: 13,
      feathers: 7,
      wide: 13,
      first: [34, 176],
      last: [36, 232],
    }),
    k`18 -54 c, 22 -74, 28 -94, 40 -112 c, 50 -100, 50 -78, 40 -62 c`,
  ).holed(dot(46, -58, 2.8)),
  fused(
    stroke(4.4, k`66 -46, 70 -36, 70 -28`),
    hollyLeaf(30, 10).at(70, -30, 20),
    hollyLeaf(30, 10).at(69, -30, 112),
    berries(k`64 -30, 66 -22, 72 -20`, 4.4),
  ).whole(),
]

/**
 * Builders may return one piece, as the two plain stars do, or a list. Holes are cut after a shape
 * has been placed, so they use final coordinates: the crown's three gems lie at y 0.54 because its
 * band does, and the tower's window is centred on the tower's own x of -0.56. The church's other
 * windows are drawn once round the origin and then set at three points. The crown's balls stand
 * 0.14 or 0.16 above its points with a radius of 0.1, which leaves a thin space under each. The
 * stable's roof uses S so that it ends at the frame's edge.
 */
export const NATIVITY = [
  figure('xmasStarBeth', 'Star of Bethlehem', { regular: true }, () => star(4, S, 0.16, { flat: 0.09 })),
  figure('xmasStarComet', 'Comet', () => [
    star(5, 0.5).at(0.42, -0.42),
    strip(0.11, k`0 -0.26, -0.86 0.36`),
    strip(0.11, k`0.18 0, -0.8 0.8`),
    strip(0.11, k`0.46 0.12, -0.2 0.84`),
  ]),
  figure('xmasStarBurst', 'Starburst', { regular: true }, () => star(8, S, 0.3)),
  figure('xmasStarFrame', 'Star frame', { regular: true }, () => [
    band(0.15, star(5, S, 0.46, { flat: 0.2 })),
    star(5, 0.36, 0.17, { flat: 0.1 }),
  ]),
  figure('xmasAngel', 'Angel', { soft: true }, () => [
    disc(0.19, 12).at(0, -0.5),
    band(0.06, oval(0.24, 0.1, 14).at(0, -0.85)),
    k`-0.1 -0.24, 0.1 -0.24, 0.46 0.8, 0.24 0.9, 0 0.84, -0.24 0.9, -0.46 0.8`,
    both(
      k`0.2 -0.2, 0.4 -0.46, 0.66 -0.56, 0.92 -0.5, 0.84 -0.28, 0.72 -0.2, 0.76 0, 0.56 0.06, 0.54 0.24,
        0.34 0.16`,
    ),
  ]),
  design('xmasDove', 'Dove carrying holly', 'dove, holly, christmas, peace, flying, bird', dove),
  figure('xmasManger', 'Manger', () => [
    k`-0.72 0.14, 0.72 0.14, 0.5 0.5, -0.5 0.5`,
    both(strip(0.1, k`0.46 0.4, 0.24 0.9`), strip(0.1, k`0.1 0.46, 0.6 0.9`)).slice(0, 4),
    disc(0.16, 11).at(-0.4, -0.1),
    k`-0.2 -0.04, 0 -0.16, 0.4 -0.1, 0.6 0.04, -0.2 0.04`,
    star(4, 0.3, 0.09).at(0, -0.62),
  ]),
  figure('xmasStable', 'Stable', () => [
    k`${-S} -0.02, 0 -0.66, ${S} -0.02, 0.86 0.12, 0 -0.44, -0.86 0.12`,
    both(rect(0.07, 0.42).at(0.7, 0.44)),
    rect(S, 0.06).at(0, 0.88),
    k`-0.3 0.44, 0.3 0.44, 0.2 0.66, -0.2 0.66`,
    strip(0.07, k`-0.2 0.84, 0.2 0.62`),
    strip(0.07, k`0.2 0.84, -0.2 0.62`),
    disc(0.1, 9).at(-0.12, 0.3),
    star(4, 0.28, 0.08).at(0, -0.86),
  ]),
  figure('xmasCrown', "King's crown", () => [
    k`-0.78 0.3, -0.9 -0.46, -0.46 -0.06, 0 -0.66, 0.46 -0.06, 0.9 -0.46, 0.78 0.3`,
    rect(0.78, 0.12)
      .at(0, 0.54)
      .holed(placed(rhomb(0.07, 0.06), k`-0.4 0.54, 0 0.54, 0.4 0.54`)),
    placed(disc(0.1, 8), k`-0.9 -0.6, 0 -0.82, 0.9 -0.6`),
  ]),
  figure('xmasChurch', 'Church', () => [
    rect(0.2, 0.66).at(-0.56, 0.24).holed(k`-0.63 0.1, -0.63 -0.1, -0.56 -0.18, -0.49 -0.1, -0.49 0.1`),
    triangle(0.28, 0.24).at(-0.56, -0.62),
    joined(rect(0.04, 0.14).at(-0.56, -0.92), rect(0.11, 0.04).at(-0.56, -0.94)),
    rect(0.5, 0.32)
      .at(0.24, 0.58)
      .holed(
        placed(k`-0.07 0.14, -0.07 -0.08, 0 -0.16, 0.07 -0.08, 0.07 0.14`, k`0 0.56, 0.28 0.56, 0.56 0.56`),
      ),
    k`-0.26 0.16, -0.1 -0.2, 0.66 -0.2, 0.84 0.16`,
  ]),
]
