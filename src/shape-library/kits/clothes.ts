// Mittens, stockings, hats and boots, each with a gap between its cuff or sole and the rest.
import { box, disc, fused, half, k, layered, type Piece, slot, stroke } from '../drawing'

/** Its thumb is on the left. */
export const mitten = (): Piece[] =>
  [
    fused(
      k`-18 27 c, -19 12, -30 2, -42 -10, -42 -22, -31 -24, -19 -13, -18 -34, -8 -52, 7 -56, 24 -50, 32 -32,
        30 6, 28 27 c`,
    ),
    fused(box(-21, 34, 31, 55, 6)),
  ].map(shrunk)

/** Its toe points to the right. */
export const stocking = (): Piece[] =>
  [
    fused(k`-26 -30 c, 7 -30 c, 7 6, 20 17, 38 28, 43 42, 34 55, 14 57, -12 52, -25 38, -27 10`),
    fused(box(-32, -56, 13, -36, 6)),
  ].map(shrunk)

/** A knitted hat with its brim, and a bobble on top. */
export const bobbleHat = (): Piece[] =>
  [
    fused(half`0 -30, 22 -24, 34 -6, 37 22 c, 0 22 c`),
    fused(box(-44, 28, 44, 52, 8)),
    fused(disc(14, 24).at(0, -42)),
  ].map(shrunk)

/** A wellington boot; its toe points to the right. */
export const welly = (): Piece[] =>
  [
    fused(k`-30 -37 c, 5 -37 c, 5 0, 12 12, 34 18, 47 28, 47 40 c, -31 40 c, -29 10`),
    fused(box(-33, -56, 8, -43, 3)),
    fused(box(-32, 45, 49, 56, 4)),
  ].map(shrunk)

/** Its bobble hangs on the right. */
export const santaHat = (): Piece[] =>
  [
    fused(k`-40 24 c, -34 -6, -18 -34, 10 -45, 34 -40, 50 -20 c, 40 -17 c, 32 -24, 26 -18, 33 24 c`),
    fused(box(-48, 30, 42, 48, 8)),
    fused(disc(10, 18).at(48, -10)),
  ].map(shrunk)

/** From drawings of curves to straight-edged ones. */
const shrunk = (piece: Piece): Piece => piece.scaled(1 / 60)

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
