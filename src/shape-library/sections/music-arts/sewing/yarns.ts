// Thread on its bobbin, floss in its skein, wool in its ball.
import { around, behind, box, dot, fused, half, k, layered, type Piece, slot, stroke } from '../../../drawing'

/** Seen from a little above, so that the flange shows its holes. */
export const bobbin = (): Piece[] => {
  // The ring of holes is squashed about the origin first and moved to y -46 afterwards. A hole at
  // 60 degrees drops from y 23.4 to about 10.5, which fits the flange's half height of 19;
  // squashing after the move would shift the ring as well.
  const holes = around(6, dot(0, 0, 4.6), { radius: 27, first: -60 }).map((hole) => hole.scaled(1, 0.45))
  // The list runs from front to back: upper flange, wound thread with its tail, lower flange.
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
  // The bands reach y 19 to 21, well past the hank, which is about 13 high on either side there.
  const bands = [box(-24, -21, -2, 21, 1), box(21, -19, 30, 19, 1)]
  const hank = fused(
    k`-54 0, -52 -12, -45 -18, -36 -17, -24 -13, -2 -13, 9 -14.4, 21 -13, 30 -13, 40 -17, 48 -18, 55 -12, 57 0,
      55 12, 48 18, 40 17, 30 13, 21 13, 9 14.4, -2 13, -24 13, -36 17, -45 18, -52 12`,
    stroke(3.6, k`46 14, 54 25, 64 26, 71 18`, 'butt', 'round'),
  ).holed(
    [k`2 -5, 10 -5.6, 17 -5`, k`2 5, 10 5.6, 17 5`].map((strand) => slot(strand, 3)),
    k`-47 0, -44.6 -8, -40 -10, -31.4 -4 c, -31.4 4 c, -40 10, -44.6 8`,
    k`50 0, 47.6 -8, 43.4 -10, 37.4 -4 c, 37.4 4 c, 43.4 10, 47.6 8`,
  )
  // The hank is cut with a gap of 2.8 round the bands, and the turn is applied to the finished
  // list, so bands and cuts stay aligned.
  return [...behind(hank, bands, { gap: 2.8 }), ...bands].map((piece) => piece.turned(-14))
}

export const woolWithNeedles = (): Piece[] => {
  // The tail starts at (18, 22), inside the ball, so it fuses with it.
  const ball = fused(dot(0, 0, 30), stroke(3.4, k`18 22, 30 34, 44 36, 54 30`, 'butt', 'round')).holed(
    [k`6 -8, 17 -4, 24 5`, k`-4 1, 9 7, 17 17`, k`-13 9, -1 14, 7 23`].map((wrap) => slot(wrap)),
  )
  const needle = (x0: number, y0: number, x1: number, y1: number) =>
    fused(stroke(3.6, k`${x0} ${y0}, ${x1} ${y1}`, 'point', 'butt'), dot(x1, y1, 4.4))
  // The needles come first in the list and so lie over the ball, the first one also over the
  // second. Their first coordinates are the pointed end.
  return layered([needle(-34, 32, 30, -52), needle(-46, 4, 40, -44), ball])
}
