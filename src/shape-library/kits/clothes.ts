// Mittens, stockings, hats and boots, each with a gap between its cuff or sole and the rest.
import { k, layered, type Piece, rect, slot, stroke } from '../drawing'

/** Its thumb is on the left. */
export const mitten = (): Piece[] => [
  k`-0.26 0.44, -0.32 0.16, -0.62 -0.06, -0.68 -0.24, -0.56 -0.38, -0.4 -0.34, -0.23 -0.2, -0.22 -0.6,
    -0.06 -0.86, 0.18 -0.93,
    0.4 -0.82, 0.5 -0.56, 0.46 0.1, 0.42 0.44`,
  rect(0.42, 0.18).chamfered(0.07).at(0.08, 0.75),
]

/** Its toe points to the right. */
export const stocking = (): Piece[] => [
  k`-0.42 -0.5, 0.1 -0.5, 0.12 0.16, 0.42 0.3, 0.66 0.5, 0.66 0.76, 0.46 0.93, 0.1 0.93, -0.22 0.84,
    -0.42 0.6, -0.44 0.2`,
  rect(0.36, 0.17).chamfered(0.07).at(-0.16, -0.76),
]

/** A knitted hat with its brim, and a bobble on top. */
export const bobbleHat = (): Piece[] => [
  k`-0.6 0.36, -0.56 -0.06, -0.36 -0.38, 0 -0.5, 0.36 -0.38, 0.56 -0.06, 0.6 0.36`,
  rect(0.74, 0.2).chamfered(0.09).at(0, 0.66),
  rect(0.24).chamfered(0.15).at(0, -0.7),
]

/** A wellington boot; its toe points to the right. */
export const welly = (): Piece[] => [
  k`-0.5 -0.62, 0.08 -0.62, 0.08 0.02, 0.22 0.2, 0.62 0.32, 0.76 0.5, 0.78 0.66, -0.52 0.66`,
  rect(0.34, 0.11).at(-0.21, -0.83),
  rect(0.68, 0.09).chamfered(0.04).at(0.14, 0.84),
]

/** Its bobble hangs on the right. */
export const santaHat = (): Piece[] => [
  k`-0.66 0.4, -0.5 -0.1, -0.2 -0.56, 0.2 -0.74, 0.56 -0.66, 0.78 -0.34, 0.66 -0.3, 0.44 -0.42, 0.46 0,
    0.56 0.4`,
  rect(0.76, 0.15).chamfered(0.07).at(-0.05, 0.65),
  rect(0.16).chamfered(0.09).at(0.8, -0.16),
]

/** A scarf wound round a neck, of curves; its ends hang down with what is cut into them about their origin. */
export const woundScarf = (pattern: readonly Piece[]): Piece[] => {
  const end = (x: number, y: number, lean: number, length: number): Piece[] =>
    [
      k`-13 -10 c, 13 -10 c, 14 ${length} c, -14 ${length} c`.holed(
        pattern.map((hole) => hole.at(0, length - 16)),
      ),
      ...[-10, 0, 10].map((across) => stroke(5, k`${across} ${length - 3}, ${across} ${length + 13}`)),
    ].map((piece) => piece.at(x, y, lean))
  const loop = k`0 -66, 32 -60, 50 -42, 42 -20, 16 -6, 0 -5, -16 -6, -42 -20, -50 -42, -32 -60`.holed(
    k`0 -54, 22 -51, 33 -42, 22 -35, 0 -31, -22 -35, -33 -42, -22 -51`,
    slot(k`-36 -26, -18 -19, 2 -17`, 4),
  )
  return layered([loop, end(14, -8, -8, 60), end(-10, -8, 14, 44)], { gap: 4 })
}
