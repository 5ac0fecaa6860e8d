// What drinks are served with: slices of citrus fruit, whipped cream, ice.
import { arc, box, k, type Piece, spot } from '../../../drawing'

/** The segments of a slice that are seen as windows, at so many angles about its middle. */
export const segments = (radius: number, ...turns: readonly number[]): Piece[] =>
  turns.map((turn) =>
    k`0.3 0 c, ${[spot(0.77, -20)]}, 0.8 0, ${[spot(0.77, 20)]}`.cornered().at(0, 0, turn, radius),
  )

/** A slice with the slit by which it sits on a rim. */
export const citrusSlice = (radius: number, ...turns: readonly number[]): Piece =>
  k`${k`${[spot(radius, 84)]}, 1.5 1, -1.5 1, ${[spot(radius, 96)]}`.cornered()},
    ${arc(radius, 110, 430, 20)}`.holed(segments(radius, ...turns))

/** Cream in three turns; its lower edge lies on the origin. */
export const whippedCream = (): Piece =>
  k`-26 0 c, -29.6 -6, -22 -12 c, -24.4 -18, -14 -22 c, -13 -29, -3 -31, 5 -36 c, 6.4 -29, 13 -22 c, 22 -19,
    22 -12 c, 29.6 -7, 26 0 c, 0 2`

export const iceCube = (x: number, y: number, degrees: number, size: number, rounding = 0): Piece =>
  box(-size / 2, -size / 2, size / 2, size / 2, rounding).at(x, y, degrees)
