// Lemons, oranges and limes, whole and in slices.
import { arc, corner, half, k, type Node, type Piece, spot } from '../../../drawing'
import { leaf, stalk } from '../../../kits/food'
import { foodPen } from '../../../kits/pens'

const { slot } = foodPen

export const lemonWithLeaf = (): Piece[] =>
  [
    k`-53 0 c, -46 -6, -37 -16, -19 -24.5, 0 -27, 19 -24.5, 37 -16, 46 -6, 53 0 c, 46 6, 37 16, 19 24.5, 0 27,
      -19 24.5, -37 16, -46 6`.holed(slot(k`-22 -10, -7 -13.5, 8 -13`, 3)),
    stalk(k`-51 0, -58 -2.6, -64 -5.6`, 3.4, leaf(34, 11, -14, false).at(-58, -2.6, -40)),
  ].map((piece) => piece.at(0, -40, -22))

/** The flesh between two skins: its point lies towards the middle of the fruit. */
const cell = (from: number, to: number, width = 1): Piece => {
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

export const orangeWithLeaves = (): Piece[] => [
  k`0 -79 c, ${arc(41, -80, 245, 13, 0, -41.5)}`.holed(slot(arc(29.5, 200, 236, 4, 0, -41), 3)),
  stalk(k`0 -81, 0.5 -88`, 3.6, leaf(30, 9.5, 12).at(0.5, -87, 64), leaf(24, 8, -10).at(0, -87, -40)),
]

export const orangeHalfWheel = (): Piece => {
  const middle = [0, -52] as const
  const beside = (radius: number, turn: number, aside: number): Node => {
    const along = spot(radius, turn, ...middle)
    const across = spot(aside, turn + 90)
    return corner({ x: along.x + across.x, y: along.y + across.y })
  }
  const segments = [0, 1, 2, 3, 4, 5].map((i) => {
    const from = i === 0 || i === 5 ? 17 : 10
    const [first, last] = [i === 0 ? 4.2 : 1.4, i === 5 ? 4.2 : 1.4]
    const [start, end] = [30 * i, 30 * i + 30]
    return k`${[
      beside(from, start, first),
      beside(42, start, first),
      spot(43.4, start + 15, ...middle),
      beside(42, end, -last),
      beside(from, end, -last),
    ]}`
  })
  return k`-52 -52 c, 52 -52 c, ${arc(52, 12, 156, 6, ...middle)}`.holed(segments)
}

export const limeWheel = (): Piece => {
  const slit = [spot(46, 87.4), spot(26, 86.6), spot(24, 90), spot(26, 93.4), spot(46, 92.6)]
  const segments = Array.from({ length: 10 }, (_, i) => {
    const width = i === 0 || i === 9 ? 0.82 : 1
    return k`15 0 c, 23 ${-3.4 * width}, 30 ${-5.4 * width}, 34.6 0, 30 ${5.4 * width},
      23 ${3.4 * width}`.turned(108 + 36 * i)
  })
  return k`${slit.map((node, i) => (i === 2 ? node : corner(node)))}, ${arc(46, 110, 430, 16)}`
    .holed(segments)
    .at(0, -46)
}
