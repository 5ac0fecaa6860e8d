// Thread on its bobbin, floss in its skein, wool in its ball.
import { around, behind, box, dot, fused, half, k, layered, type Piece, slot, stroke } from '../../../drawing'

/** Seen from a little above, so that the flange shows its holes. */
export const bobbin = (): Piece[] => {
  const holes = around(6, dot(0, 0, 4.6), { radius: 27, first: -60 }).map((hole) => hole.scaled(1, 0.45))
  return layered([
    dot(0, -46, 44, 19).holed(
      dot(0, -46, 9, 5),
      holes.map((hole) => hole.at(0, -46)),
    ),
    fused(
      half`0 -46, 33 -46 c, 33 -10 c, 24 -1.6, 0 2`,
      stroke(3, k`30 -18, 42 -17, 52 -12, 55 -2, 62 5, 72 2`, 'butt', 'round'),
    ).holed(slot(k`-26 -16, 26 -8`), slot(k`-26 -7, 8 -3`)),
    half`0 -28, 30 -23, 44 -9, 44 -3, 30 9, 0 14`,
  ])
}

/** Strands in a long loop, held by two paper bands. */
export const flossSkein = (): Piece[] => {
  const bands = [box(-26, -15, -4, 15, 1), box(22, -14, 30, 14, 1)]
  const hank = fused(
    k`-56 0, -54 -8, -47 -12.6, -38 -12, -26 -9, -4 -9, 9 -10, 22 -9, 30 -9, 40 -12, 48 -12.6, 55 -8, 57 0,
      55 8, 48 12.6, 40 12, 30 9, 22 9, 9 10, -4 9, -26 9, -38 12, -47 12.6, -54 8`,
    stroke(3.4, k`46 10, 54 18, 63 18, 69 11`, 'butt', 'round'),
  ).holed(
    [k`0 -3.4, 9 -4, 18 -3.4`, k`0 3.4, 9 4, 18 3.4`].map((strand) => slot(strand, 2.6)),
    k`-49 0, -46 -4.6, -41 -5, -33.4 -2 c, -33.4 2 c, -41 5, -46 4.6`,
    k`50 0, 47 -4.6, 43 -5, 37.4 -2 c, 37.4 2 c, 43 5, 47 4.6`,
  )
  return [...behind(hank, bands, { gap: 2.8 }), ...bands].map((piece) => piece.turned(-14))
}

export const woolWithNeedles = (): Piece[] => {
  const ball = fused(dot(0, 0, 30), stroke(3.4, k`18 22, 30 34, 44 36, 54 30`, 'butt', 'round')).holed(
    [k`6 -8, 17 -4, 24 5`, k`-4 1, 9 7, 17 17`, k`-13 9, -1 14, 7 23`].map((wrap) => slot(wrap)),
  )
  const needle = (x0: number, y0: number, x1: number, y1: number) =>
    fused(stroke(3.6, k`${x0} ${y0}, ${x1} ${y1}`, 'point', 'butt'), dot(x1, y1, 4.4))
  return layered([needle(-34, 32, 30, -52), needle(-46, 4, 40, -44), ball])
}
