// Lemons, oranges and limes, whole and in slices.
import { arc, corner, half, k, type Node, type Piece, spot } from '../../../drawing'
import { leaf, stalk } from '../../../kits/food'
import { foodPen } from '../../../kits/pens'

const { slot } = foodPen

/**
 * The fruit is drawn lying flat about the origin; fruit and stalk are then lifted and turned
 * alike, so they stay joined.
 */
export const lemonWithLeaf = (): Piece[] =>
  [
    k`-47 -5 c, -38 -14, -21 -27, 0 -31, 21 -27, 36 -15, 44 -8, 51 -7, 55 0, 51 7, 44 8, 36 15, 21 27, 0 31,
      -21 27, -38 14, -47 5 c`.holed(slot(k`-26 12, -12 20, 6 21`, 3)),
    stalk(k`-45 0, -54 -1, -62 -5`, 4, leaf(42, 12.5, 12).at(-60, -4, 4)),
  ].map((piece) => piece.at(0, -40, 24))

/** The flesh between two skins: its point lies towards the middle of the fruit. */
const cell = (from: number, to: number, width = 1): Piece => {
  // The cell is widest near its outer end. From 13 to 29 it is 5.2 thick at 21.8 and 6.8 at 27.4,
  // then closes at 29.6.
  const belly = from + 0.55 * (to - from)
  return k`${from} 0 c, ${belly} ${-2.6 * width}, ${to - 1.6} ${-3.4 * width}, ${to + 0.6} 0,
    ${to - 1.6} ${3.4 * width}, ${belly} ${2.6 * width}`
}

export const lemonWedge = (): Piece =>
  half`0 -34, 27 -33, 54 -30 c, 46 -18, 30 -6, 12 0, 0 0`.holed(
    slot(k`-33 -18.5, -23 -12.2, -9 -8, 9 -8, 23 -12.2, 33 -18.5`, 3),
    [
      [28, 13, 29],
      [52, 11, 28],
      [76, 10, 24],
      [104, 10, 24],
      [128, 11, 28],
      [152, 13, 29],
    ].map(([turn, from, to]) => cell(from, to).at(0, -35, turn)),
  )

/**
 * The node at -79 lies 3.5 below the top of the circle, at -82.5, and makes the dimple in which
 * the stalk stands.
 */
export const orangeWithLeaves = (): Piece[] => [
  k`0 -79 c, ${arc(41, -80, 245, 13, 0, -41.5)}`.holed(slot(arc(29.5, 200, 236, 4, 0, -41), 3)),
  stalk(k`0 -81, 0.5 -88`, 3.6, leaf(34, 11, 9).at(0.5, -87, 46), leaf(27, 9.5, -7).at(0, -87, -38)),
]

/** The flesh between two rays from the origin, so far inside them; it starts and ends at a distance. */
const segment = (
  [start, end]: readonly [number, number],
  [from, to]: readonly [number, number],
  [first, last]: readonly [number, number],
): Piece => {
  // A positive aside moves clockwise from the ray. The start ray takes it as given and the end ray
  // negated, so both move inwards and the gap between neighbours keeps its width.
  const beside = (distance: number, turn: number, aside: number): Node => {
    const along = spot(distance, turn)
    const across = spot(aside, turn + 90)
    return corner({ x: along.x + across.x, y: along.y + across.y })
  }
  return k`${[
    beside(from, start, first),
    beside(to, start, first),
    spot(to + 1.4, (start + end) / 2),
    beside(to, end, -last),
    beside(from, end, -last),
  ]}`
}

export const orangeHalfWheel = (): Piece => {
  const segments = [0, 1, 2, 3, 4, 5].map((i) => {
    const isFirst = i === 0
    const isLast = i === 5
    // The outer segments keep 4.2 from the flat cut. With that margin their two sides would cross
    // at distance 10, so they begin at 17.
    const from = isFirst || isLast ? 17 : 10
    return segment([30 * i, 30 * i + 30], [from, 42], [isFirst ? 4.2 : 1.4, isLast ? 4.2 : 1.4])
  })
  return k`-52 0 c, 52 0 c, ${arc(52, 12, 156, 6)}`.holed(segments)
}

/** The slit, which sits on the rim of a glass, runs up to its middle. */
export const limeWheel = (): Piece => {
  // Starting at 87 degrees, the slit goes up to y 15 and back down to 93. The rim then continues
  // clockwise from 110 to 430, which is 70 degrees after a full turn.
  const slit = k`${[spot(46, 87)]}, 2 17 c, 0 15, -2 17 c, ${[spot(46, 93)]}`
  const flesh = k`11 0 c, 24 -6.6, 33 -11, 38 -8.6, 39.6 0, 38 8.6, 33 11, 24 6.6`
  const segments = Array.from({ length: 8 }, (_, i) => {
    const isBesideSlit = i % 7 === 0
    // Segments 0 and 7 flank the slit. They are thinner and moved 3 away from it, to 115.5 and
    // 64.5, both 25.5 from its middle at 90. Scaling comes before turning so that it affects the
    // thickness and not the length.
    return flesh.scaled(1, isBesideSlit ? 0.8 : 1).turned(112.5 + 45 * i + (isBesideSlit ? (i ? -3 : 3) : 0))
  })
  return k`${slit.nodes.map((node, i) => (i % 4 ? node : corner(node)))}, ${arc(46, 110, 430, 16)}`.holed(
    segments,
  )
}
