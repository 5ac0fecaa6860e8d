// Mortarboards and diplomas, and who wears them.
import {
  bent,
  blade,
  box,
  disc,
  dot,
  fused,
  half,
  k,
  layered,
  type Piece,
  slot,
  stroke,
  together,
} from '../../../drawing'
import { sparkle } from '../../../kits/festive'

/**
 * From the front backwards: its tassel, the board seen a little from above, and the crown. The cord of a small one is no
 * thinner.
 */
export const mortarboard = (x: number, y: number, degrees = 0, scale = 1): Piece[] => {
  // The whole cap is scaled afterwards, so the width is divided by the scale first: at 0.5 the
  // cord is 5.8 here and 2.9 once drawn. The button's radius grows with it, from 3.6 to 5.28, so
  // that it still stands out from the cord.
  const cord = Math.max(3, 2.9 / scale)
  const pieces = [
    fused(
      disc(0.6 * cord + 1.8, 10),
      stroke(cord, k`0 0, 16 1.6, 30 3.6, 33 8, 33 22`, 'butt'),
      k`30 20 c, 36 20 c, 39 38 c, 27 38 c`,
    ),
    k`0 -12 c, 38 0 c, 38 3.4 c, 0 15.4 c, -38 3.4 c, -38 0 c`,
    k`-22 4 c, 22 4 c, 23 18, 20 30 c, 10 33, 0 34, -10 33, -20 30 c, -23 18`,
  ]
  return together(pieces, x, y, degrees, scale)
}

/** A rolled sheet behind the bow that ties it. */
export const DIPLOMA: readonly Piece[] = [
  fused(
    stroke(7.4, k`0 -7, 0 0, 0 14`, 'round', 'butt'),
    k`-2 -6 c, -10 -20, -20 -24, -24 -16, -16 -8, -4 -2 c`,
    k`2 -6 c, 4 -2 c, 16 -8, 24 -16, 20 -24, 10 -20`,
    k`-4 4 c, -10 26 c, -6 23 c, -3 28 c, 1 6 c`,
    k`0 6 c, 8 28 c, 10 23 c, 15 25 c, 4 4 c`,
  ).holed(k`-10 -13 c, -16 -18.4, -18.4 -16, -14 -12.4`, k`10 -13 c, 14 -12.4, 18.4 -16, 16 -18.4`),
  k`-50 -10 c, 50 -10 c, 53 -6, 54 0, 53 6, 50 10 c, -50 10 c, -53 6, -54 0, -53 -6`.holed(
    dot(-46, 0, 2.2, 5.4),
    dot(46, 0, 2.2, 5.4),
  ),
]

/**
 * The raw pieces become cut layers here. owlCap takes the raw ones instead and passes the same
 * options, because it layers them together with the owl.
 */
const cap = (...place: Parameters<typeof mortarboard>): Piece[] =>
  layered(mortarboard(...place), { opening: 1.2, least: 30 })

const diploma = (x: number, y: number, degrees: number, scale = 1): Piece[] =>
  layered(together(DIPLOMA, x, y, degrees, scale))

export const capTassel = () => cap(0, -40)

/**
 * Each cap is layered by itself, so nothing here cuts one cap out of another; their positions must
 * keep them apart.
 */
export const capsTossed = () => [
  cap(-30, -40, -18, 0.62),
  cap(26, -66, 14, 0.62),
  cap(4, -12, 30, 0.5),
  sparkle(-6, -70, 6, 0, 0.36),
  sparkle(36, -26, 5, 15, 0.36),
  sparkle(-48, -78, 4.6, 0, 0.36),
]

export const diplomaScroll = () => diploma(0, -40, -24)

export const capDiploma = () => [cap(0, -70, -8, 0.9), diploma(4, -17, -12, 0.84)]

/** A closed book that lies flat: its spine is at the left, its pages show at the right. */
const book = (x: number, y: number, width: number, high: number, degrees = 0): Piece => {
  // For a height of 16, h is 8: the covers are 2.6 thick and the pages sit 3 in from their right
  // edge. The window needs a width above 22.2 and a height above 6, or its sides would cross.
  const [w, h] = [width / 2, high / 2]
  return k`${-w} ${-h} c, ${w} ${-h} c, ${w} ${2.6 - h} c, ${w - 3} ${2.6 - h} c, ${w - 3} ${h - 2.6} c,
    ${w} ${h - 2.6} c, ${w} ${h} c, ${-w} ${h} c, ${-w - 2.4} ${h / 2}, ${-w - 3} 0, ${-w - 2.4} ${-h / 2}`
    .holed(box(15.6 - w, 3 - h, w - 6.6, h - 3))
    .at(x, y, degrees)
}

/**
 * Books are placed by their middles. The lowest has its top at -17 and the next its bottom at
 * -20.5; that gap of 3.5 also absorbs the 2 degree tilt, which moves the ends by about 1.5.
 */
export const booksCap = () => [
  book(0, -9, 92, 16),
  book(-4, -28, 84, 15, -2),
  book(3, -47.4, 76, 15, 2),
  cap(2, -88.4, 0, 0.8),
]

/**
 * Given in shares, not units, so the same profile serves both the apple's large leaf and the small
 * laurel leaves.
 */
const LEAF = k`0.08 0.5, 0.3 0.92, 0.55 0.92, 0.8 0.52`

export const appleBooks = () => [
  book(0, -9, 92, 16),
  book(-3, -28, 82, 15, -2),
  half`0 -76 c, 8 -84, 22 -89, 36 -84, 45 -70, 48 -52, 45 -32, 37 -14, 25 -3, 12 0, 0 0`
    .holed(slot(k`-33 -68, -37 -58, -38.5 -47`, 4.6))
    .at(4, -39, 0, 0.56),
  fused(
    stroke(6.4, k`0 -78, 1.5 -89, 4.5 -100`, 'butt'),
    blade(30, 9.5, LEAF, { rib: false }).at(1.5, -91, 58, 1.07),
  ).at(4, -39, 0, 0.56),
]

export const laurelCap = () => {
  const stem = k`-4 -2, -14 -5, -24 -11, -33 -20, -40 -31, -44 -44, -44 -57, -41 -70, -37 -78`.nodes
  // Turns a share from 0 to 1 into a point on the stem and its heading. The nine nodes make eight
  // steps of equal share, whatever their length: 0.38 falls 0.04 into the fourth step, at about
  // -33.3, -20.4. The cap at 7 lets a share of 1 land on the last node instead of reading past it.
  // Adding 90 makes a stem that runs straight up count as 0 degrees.
  const station = (share: number) => {
    const i = Math.min(7, Math.floor(8 * share))
    const [from, to] = [stem[i], stem[i + 1]]
    const part = 8 * share - i
    return {
      x: from.x + (to.x - from.x) * part,
      y: from.y + (to.y - from.y) * part,
      degrees: (Math.atan2(to.y - from.y, to.x - from.x) * 180) / Math.PI + 90,
    }
  }
  const leaf = blade(15, 5, LEAF, { rib: false })
  // The side, -1 or 1, sets the direction of both bend and lean. With 0 the leaf follows the stem
  // and is a little larger, as the one at the tip.
  const grown = (share: number, side: number, lean = 56) => {
    const { x, y, degrees } = station(share)
    return bent(leaf, side * 6).at(x, y, degrees + side * lean, side ? 1 : 1.1)
  }
  const branch = fused(
    stroke(3.8, stem, 'butt'),
    [0.18, 0.38, 0.58, 0.78].flatMap((share) => [grown(share, -1), grown(share + 0.1, 1)]),
    grown(1, 0),
  )
  return [branch, branch.mirrored(), cap(0, -54, 0, 0.62)]
}
