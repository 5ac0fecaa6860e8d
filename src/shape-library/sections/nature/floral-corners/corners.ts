// Corners of a frame: an arm along the upper edge, its mirror image down the left one, and what grows between them.
import { k, type Piece, stroke, taper } from '../../../drawing'
import { ivyLeaf } from '../../../kits/foliage'
import { tiedBow } from '../../../kits/ribbons'
import { cherryBlossom, rose, wildRose } from './blooms'
import { berries, coinLeaf, leaf, narrowLeaf, ovateLeaf, rosebud, spike } from './greens'
import { arranged, bloomOn, bothEdges, on, type Spray, sprig } from './sprays'

/**
 * Runs just below the upper edge, away from the corner. The left arm is this one with x and y
 * exchanged, so 40 9 becomes 9 40.
 */
const ARM = k`13 13, 40 9, 64 11.4, 88 10.4, 112 8.5`
const ARM_WIDTH = taper(3.8, 2.9)

/** What grows out from the corner between its arms. */
const between = (to: number, top: Piece, growths: Parameters<typeof sprig>[2] = [], width = 3.2): Spray =>
  sprig(k`9 9, ${to} ${to}`, width, growths, top)

/**
 * Whatever must lie over the greens goes in as a bloom, since arranged fuses greens into one piece
 * and stacks blooms on it; the lavender bow uses this too.
 */
const bloom = (piece: Piece): Spray => ({ greens: [], blooms: [piece] })

/**
 * Both arms start at 13 13 and the middle twig at 9 9, all within the radius of 28 about 21 21, so
 * the large rose hides where they meet.
 */
export const roseCorner = (): Piece[] =>
  arranged([
    ...bothEdges(
      sprig(
        ARM,
        ARM_WIDTH,
        [
          on(0.4, -60, leaf(22), 10),
          on(0.44, 56, leaf(16), 8),
          on(0.58, -52, rosebud(0.95)),
          on(0.64, 54, leaf(16), 8),
          on(0.76, -54, leaf(19), 8),
          on(0.9, 50, leaf(12), 6),
        ],
        rosebud(0.9),
      ),
    ),
    between(60, rosebud(0.9), [on(0.8, 55, leaf(16), 6), on(0.8, -55, leaf(16), 6)]),
    bloom(rose(28, 39).at(21, 21)),
  ])

/**
 * The side bloom sits 20.7 from the middle of its twig: 19 of stalk and 1.7 to the twig's edge. At
 * a radius of 14 it lacks the ring of five stamens that the corner bloom of 25 has.
 */
export const wildRoseCorner = (): Piece[] =>
  arranged([
    ...bothEdges(
      sprig(
        ARM,
        ARM_WIDTH,
        [
          on(0.3, -58, ovateLeaf(18), 8),
          on(0.46, 54, ovateLeaf(15), 6),
          on(0.68, -54, ovateLeaf(18), 8),
          on(0.76, 52, ovateLeaf(14), 6),
          on(0.9, -52, rosebud(0.75)),
          bloomOn(0.5, -70, 19, wildRose(14, -102)),
        ],
        ovateLeaf(12),
      ),
    ),
    bloom(wildRose(25, 39).at(20, 20)),
  ])

/**
 * Its arm is thicker at the foot than the shared one, 5 against 3.8. Both blossom sizes, 16 and
 * 26, are large enough for notched petals.
 */
export const blossomCorner = (): Piece[] =>
  arranged([
    ...bothEdges(
      sprig(
        k`14 12, 38 8, 62 11, 86 9.5, 110 6`,
        taper(5, 3),
        [
          on(0.36, 50, leaf(15), 6),
          on(0.74, 50, leaf(14), 6),
          on(0.86, -52, rosebud(0.6)),
          bloomOn(0.54, -70, 20, cherryBlossom(16)),
        ],
        leaf(12),
      ),
    ),
    bloom(cherryBlossom(26, 45).at(21, 21)),
  ])

/**
 * The arms start on the edges themselves, at 0 9 and 9 0, so they cross near the corner, and the
 * bow lies over that crossing.
 */
export const lavenderCorner = (): Piece[] =>
  arranged([
    ...bothEdges(
      sprig(
        k`0 9, 24 8, 48 9.6, 72 8.5`,
        taper(3.2, 2.8),
        [
          on(0.3, 30, narrowLeaf(18, 2.5), 6),
          on(0.42, -18, spike({ length: 34, florets: 4, stalk: 22 }), -4),
        ],
        spike({ length: 42, florets: 6, stalk: 2 }),
      ),
    ),
    between(26, spike({ length: 34, florets: 5, stalk: 4 })),
    bloom(tiedBow().at(15, 13, 0, 0.78)),
  ])

/**
 * The short stroke from 10 10 to 25 25 carries the berries, whose stalks start at 24 24; without
 * it they would have no stem from the corner. The five stalks fan from -17.5 to 107.5 degrees,
 * every second one 11.7 long instead of 15.
 */
export const ivyCorner = (): Piece[] =>
  arranged([
    ...bothEdges(
      sprig(
        k`12 12, 38 8.4, 62 11, 88 9, 112 6`,
        taper(3.6, 2.6),
        [
          on(0.38, -60, ivyLeaf(26, 9), 8),
          on(0.46, 52, ivyLeaf(18, 7), 6),
          on(0.62, -58, ivyLeaf(21, 8), 6),
          on(0.8, 52, ivyLeaf(15, 6), 6),
        ],
        ivyLeaf(13, 5, 1.3),
      ),
    ),
    { greens: [stroke(3.4, k`10 10, 25 25`)] },
    berries(24, 24, 45, { count: 5, length: 15, radius: 3.3, spread: 125 }),
  ])

export const eucalyptusCorner = (): Piece[] => {
  // Place on the arm and leaf length; each row gives two leaves opposite each other, leaning 66
  // degrees to either side, and they get smaller outwards.
  const pairs = [
    [0.38, 23],
    [0.63, 20],
    [0.85, 15],
  ]
  // The last sprig runs backwards, from 14 14 to 8 8, so its leaf points out into the corner while
  // the one before it points inwards.
  return arranged([
    ...bothEdges(
      sprig(
        k`10 14, 40 11, 64 13, 88 12, 112 10`,
        taper(4.4, 3.4),
        pairs.flatMap(([at, length]) => [on(at, 66, coinLeaf(length)), on(at, -66, coinLeaf(length))]),
        coinLeaf(14),
      ),
    ),
    between(14, coinLeaf(22), [], 4.4),
    sprig(k`14 14, 8 8`, 4.4, [], coinLeaf(16)),
  ])
}
