// Knots and the life ring.
import { k, type Piece, rope, spot, stroke } from '../../../drawing'
import { besideRay } from './rays'

/** Two bights; the ends of each lie on the same side of the other, or it would be a granny knot. */
export function reefKnot(): Piece[] {
  const bight =
    k`-60 -13, -45 -10.4, -30 -7.8, -15 -8.6, 0 -14, 13 -19, 24 -15.6, 30.5 0, 24 15.6, 13 19, 0 14,
    -15 8.6, -30 7.8, -45 10.4, -60 13`.scaled(1, 1.45)
  return rope([bight, bight.turned(180)], {
    width: 5.4,
    gap: 2.4,
    isOver: [true, false, true, true, false, true],
  })
}

export const figureEight = (): Piece[] =>
  rope(
    [
      k`-53 47, -34 28, -13 4, -7 -17, 7 -34, 24 -42, 41 -33, 48 -8, 40 16, 24 25, 10 15, 0 0, -10 -15, -24 -25,
        -40 -16, -48 8, -41 33, -24 42, -7 34, 7 17, 13 -4, 34 -28, 53 -47`,
    ],
    { width: 5, gap: 2.4 },
  )

/** Part of the ring from one angle to another, less half of the gap to the next at each end. */
function segment(from: number, to: number): Piece {
  const steps = Math.max(2, Math.round((to - from) / 12))
  const between = Array.from({ length: steps - 1 }, (_, i) => from + ((to - from) * (i + 1)) / steps)
  return k`${[besideRay(40, from, 1.25)]}, ${between.map((degrees) => spot(40, degrees))},
    ${[besideRay(40, to, -1.25), besideRay(22, to, -1.25)]},
    ${between.toReversed().map((degrees) => spot(22, degrees))}, ${[besideRay(22, from, 1.25)]}`
}

export function lifeRing(): Piece[] {
  const bands = [-45, 45, 135, 225]
  return [
    ...bands.flatMap((band) => [segment(band - 11, band + 11), segment(band + 11, band + 79)]),
    ...bands.map((band) =>
      stroke(
        3.6,
        [
          spot(45, band + 5),
          spot(50.5, band + 25),
          spot(52.5, band + 45),
          spot(50.5, band + 65),
          spot(45, band + 85),
        ],
        'butt',
      ),
    ),
  ]
}
