// Plain figures of straight edges, from the front, as on a sign.
import type { Point } from '../../../../shared/geometry/point'
import { band, disc, joined, k, type Piece, rect, strip, trapezoid } from '../../../drawing'

/**
 * Builds standing sign figures from one recipe and sets them in rows. figureAt works up from the
 * ground at y 0 and scales its measures by size, keeping bodies apart from heads. inRow then joins
 * the bodies into shared outlines and adds the heads as pieces of their own. Holding hands needs
 * no extra shape: neighbours are given the same point, one as its right hand and the other as its
 * left, so their arms meet there.
 */
interface Figure {
  readonly body: readonly Piece[]
  readonly head: Piece
}

interface FigureOptions {
  readonly wearsSkirt?: true
  /** Where the hands are; else the arms hang. */
  readonly left?: Point
  readonly right?: Point
}

function figureAt(x: number, size: number, { wearsSkirt, left, right }: FigureOptions = {}): Figure {
  const top = -56 * size
  // Half the gap between the legs. The full gap never falls below 3.8, so small figures keep two
  // distinct legs: at size 0.6 it would be 2.4, but becomes 3.8, giving 1.9 on either side.
  const apart = Math.max(4 * size, 3.8) / 2
  const leg = (side: 1 | -1) =>
    k`${x + side * apart} ${top + 28 * size}, ${x + side * 7.6 * size} ${top + 28 * size}, ${x + side * 7.6 * size} 0,
      ${x + side * apart} 0`
  const arm = (
    side: 1 | -1,
    hand: Point = { x: x + side * (wearsSkirt ? 17 : 12.6) * size, y: top + 27 * size },
  ) => strip(4.6 * size, [{ x: x + side * 6 * size, y: top + 2.6 * size }, hand])
  return {
    body: [
      wearsSkirt
        ? trapezoid(7 * size, 12 * size, 17 * size).at(x, top + 17 * size)
        : rect(8 * size, 15 * size).at(x, top + 15 * size),
      leg(-1),
      leg(1),
      arm(-1, left),
      arm(1, right),
    ],
    head: disc(7.4 * size, 32).at(x, top - 2.8 - 7.4 * size),
  }
}

const inRow = (...figures: readonly Figure[]): Piece[] => [
  ...joined(...figures.flatMap(({ body }) => body)),
  ...figures.map(({ head }) => head),
]

export const family = () => {
  const [first, second, third] = k`-31 -34, -3 -22, 21 -23`
  return inRow(
    figureAt(-44, 1, { right: first }),
    figureAt(-17, 0.95, { wearsSkirt: true, left: first, right: second }),
    figureAt(10, 0.66, { left: second, right: third }),
    figureAt(33, 0.6, { wearsSkirt: true, left: third }),
  )
}

export const parentChild = () => {
  const spot = { x: 2, y: -24 }
  return inRow(figureAt(-14, 1, { wearsSkirt: true, right: spot }), figureAt(16, 0.64, { left: spot }))
}

export const couple = () => {
  const spot = { x: 0, y: -30 }
  // The heart's lowest point, 0 -60, lies midway between the two figures, who stand 22 to either
  // side.
  const heart = k`0 -79, 5.5 -84, 11 -79, 10 -72, 0 -60, -10 -72, -11 -79, -5.5 -84`
  return [
    ...inRow(figureAt(-22, 1, { right: spot }), figureAt(22, 0.95, { wearsSkirt: true, left: spot })),
    band(3.4, heart).straight(),
  ]
}
