// What Palm Sunday and Easter morning are told by.
import { fused, k, type Piece, slot, stacked, stroke, taper } from '../../../drawing'

/** Folded of one long leaf; its end is loose. */
export const palmCross = (): Piece => {
  const fold = (x: number, y: number, lean = 1, rise = 2.8) =>
    slot(k`${x - 1.2 * rise * lean} ${y + rise}, ${x + 1.2 * rise * lean} ${y - rise}`, 2.6)
  return fused(
    k`7.5 -42 c, 7.5 -66 c, 11.5 -66 c, 11.5 -71 c, 32 -71 c, 44 -79 c, 32 -87 c, 11.5 -87 c, 11.5 -92 c,
      7.5 -92 c, 7.5 -105 c, 0 -117 c, -7.5 -105 c, -7.5 -92 c, -11.5 -92 c, -11.5 -87 c, -32 -87 c, -44 -79 c,
      -32 -71 c, -11.5 -71 c, -11.5 -66 c, -7.5 -66 c, -7.5 -42 c`,
    stroke(taper(17, 6), k`0 -60, 0 -30, 3 -14, 12 -3, 26 1`, 'butt', 'round'),
  )
    .whole()
    .holed(
      fold(0, -95),
      fold(0, -60),
      fold(0, -50),
      [20, 30].flatMap((x) => [fold(-x, -79, 1, 2.1), fold(x, -79, -1, 2.1)]),
      fold(-3.6, -79, -1, 3),
      fold(3.6, -79, -1, 3),
    )
}

/** Three crosses stand above the open doorway. */
export const emptyTomb = (): Piece[] => {
  const cross = (x: number, foot: number, height: number, arm: number) => [
    stroke(4.6, k`${x} ${foot + 4}, ${x} ${foot - height}`, 'butt'),
    stroke(4.4, k`${x - arm} ${foot - 0.72 * height}, ${x + arm} ${foot - 0.72 * height}`, 'butt'),
  ]
  return stacked([
    fused(
      k`-56 0 c, -52 -14, -44 -27, -30 -38, -12 -45, 4 -46, 22 -42, 38 -33, 50 -18, 56 0 c`,
      cross(-6, -44, 30, 9),
      cross(-27, -37, 22, 7),
      cross(15, -42, 22, 7),
    ).holed(k`-17 -4 c, -17.6 -18, -14 -26, -9 -28.5, -4 -26, -0.6 -18, -1 -4 c`, slot(k`-44 -15, -36 -24`)),
    k`12 0 c, 9 -10, 12 -21, 18 -27, 25 -28.5, 34 -26, 41 -18, 43 -8, 40 0 c`.holed(
      slot(k`20 -19, 27 -11`, 2.8),
      slot(k`31 -9, 35 -4.5`, 2.8),
    ),
  ])
}
