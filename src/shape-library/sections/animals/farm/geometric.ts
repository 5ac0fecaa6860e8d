// Farmyard things of straight edges.
import { box, dot, k, ngon, type Piece } from '../../../drawing'

/**
 * The second piece is the wheel. Its hole comes after `.at`, so it is written in final
 * coordinates: moving the wheel from 46, -14 means moving the dot too.
 */
export const wheelbarrow = (): Piece[] => [
  k`-64 -52, -61 -57, -34 -48, -38 -62, 34 -62, 22 -28, 30 -20, 26 -16, 8 -26, -14 -26, -14 0, -20 0, -24 -26,
    -30 -40`
    .straight()
    .holed(k`-30 -57, 27 -57, 23 -45, -26 -45`),
  ngon(12, 14)
    .at(46, -14)
    .straight()
    .holed(dot(46, -14, 3.6)),
]

/** A square bale with its twine. */
export const bale = (): Piece => {
  // One string round the bale: an upright strip on the front, then a slanted one across the top.
  // They stop short of the slot along the front edge, which spans -34.6 to -32, and leave 2.4
  // solid above it and 2.6 below, so the cuts do not run together.
  const twine = (x: number) => [
    box(x, -29.4, x + 3, -3.5),
    k`${x} -37, ${x + 4.4} -37, ${x + 20} -47, ${x + 15.6} -47`,
  ]
  // The first three holes mark the edges where front, top and side meet. They stop short of the
  // shared corner near 25, -34, and that keeps the three faces joined in one piece.
  return k`-45 -34, -25 -50, 45 -50, 45 -16, 25 0, -45 0`
    .straight()
    .holed(
      k`-41 -34.6, 23.6 -34.6, 23.6 -32, -41 -32`,
      k`26.6 -6, 26.6 -32, 29.4 -34, 29.4 -8`,
      k`28 -37, 40 -47, 43 -45, 31 -35`,
      twine(-24),
      twine(0),
    )
}

/** Five bars and a brace, between two posts. */
export const gate = (): Piece[] => {
  // The x of the brace at height y, on a line from -46 at y = -11 to 0 at y = -47.5, which are the
  // foot of the lowest opening and the top of the highest.
  const braceAt = (y: number) => -46 - (46 / 36.5) * (y + 11)
  // The four gaps between the five bars, as top and foot. Each is 6.5 high with 3.5 of bar before
  // the next, and the brace splits a gap into a left and a right part.
  const openings = [
    [-47.5, -41],
    [-37.5, -31],
    [-27.5, -21],
    [-17.5, -11],
  ].flatMap(([top, foot]) => {
    const [above, below] = [braceAt(top), braceAt(foot)]
    // Leaves 9 units for the brace at both edges. In the top gap the brace is at 0 and about -8.2,
    // so the left part ends at -5 and -12.2 and the right part starts at 4 and -3.2.
    const left = k`-46 ${top}, ${above - 5} ${top}, ${below - 4} ${foot}, -46 ${foot}`
    const right = k`${Math.max(above + 4, -46)} ${top}, 44 ${top}, 44 ${foot},
      ${Math.max(below + 5, -46)} ${foot}`
    // In the lowest gap the brace reaches -46 at the foot, so the left part would end at -50,
    // beyond its own edge at -46, and cross itself. It is dropped there.
    return below - 4 > -40 ? [left, right] : [right]
  })
  return [
    k`-60 0, -60 -60, -56 -64, -52 -60, -52 -52, 48 -52, 48 -6, -52 -6, -52 0`.straight().holed(openings),
    k`52 0, 52 -56, 56 -60, 60 -56, 60 0`.straight(),
  ]
}

export const trough = (): Piece =>
  k`-52 -42, 52 -42, 52 -36, 49 -36, 44 -14, 48 0, 40 0, 36 -13, -36 -13, -40 0, -48 0, -44 -14, -49 -36,
    -52 -36`
    .straight()
    .holed([-24, -8, 8, 24].map((x) => box(x - 2, -32, x + 2, -18.5)))

/** A cockerel on an arrow that turns over a cross. */
export const weatherVane = (): Piece =>
  k`-2.4 0, -6 0, -6 -3, -2.6 -5, -2.6 -26, -32 -26, -32 -31, -2.6 -31, -2.6 -50, -36 -50, -44 -42, -51 -42,
    -46 -53, -51 -64, -44 -64, -36 -56, -10 -56, -8 -62, -18 -68, -30 -80, -34 -96, -22 -90, -24 -104,
    -10 -92, -2 -80, 4 -86, 6 -98, 3 -105, 8 -103, 10 -109, 14 -104, 19 -106, 18 -99, 26 -94, 18 -90, 18 -80,
    12 -68, 8 -62, 10 -56, 32 -56, 32 -63, 48 -53, 32 -43, 32 -50, 2.6 -50, 2.6 -31, 32 -31, 32 -26, 2.6 -26,
    2.6 -5, 6 -3, 6 0`
    .straight()
    .holed(k`-10 -76, 4 -76, -2 -68`, k`10 -97, 13 -99, 15 -96, 12 -94`)
