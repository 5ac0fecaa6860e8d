// Mugs of curves, and the steam over them.
import { box, fused, k, oval, type Piece, stroke } from '../drawing'

/** Its handle is on the right; a pattern is cut out about its middle, at the origin. */
export const mug = (...pattern: readonly Piece[]): Piece[] => [
  box(-34, -32, 30, 36, 9).holed(pattern),
  stroke(8, k`28 -18, 48 -16, 52 2, 44 18, 28 20`),
]

/** So many wisps that rise from the origin. */
export const steam = (wisps: number, length = 28): Piece[] =>
  Array.from({ length: wisps }, (_, i) => {
    const x = 18 * (i - (wisps - 1) / 2)
    return stroke(5, k`${x} 0, ${x + 6} ${-0.3 * length}, ${x - 4} ${-0.66 * length}, ${x + 3} ${-length}`)
  })

/** What is poured over a pudding or a cake: it hangs down in drops. */
export const icing = (): Piece =>
  fused(
    k`-46 2 c, -42 -22, -22 -36, 0 -38, 22 -36, 42 -22, 46 2 c, 40 10, 33 4, 27 -2, 18 4, 12 16, 5 14, 0 2,
      -8 0, -14 6,
      -21 14, -28 8, -34 0, -41 8`,
  )

/** Its spout is on the right. */
export const teapot = (...pattern: readonly Piece[]): Piece[] => [
  fused(
    k`-30 -16 c, 26 -16 c, 36 -4, 38 0 c, 46 -6, 50 -24, 62 -30 c, 66 -22 c, 58 -14, 56 12, 36 28 c, 24 46,
      -26 46, -38 24,
      -40 0`,
  ).holed(pattern),
  stroke(7, k`-37 -4, -56 -10, -64 6, -54 24, -36 24`),
  k`-26 -20 c, -18 -31, 14 -31, 22 -20 c`,
  fused(oval(7, 6, 16).at(-2, -36)),
]
