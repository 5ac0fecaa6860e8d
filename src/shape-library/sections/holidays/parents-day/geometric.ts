/*
 * Builds a necktie, a heart gem and a crown from straight-edged outlines. Openings cut into the
 * solid pieces show the facets, while the gem is made from triangles that share named points. Each
 * function takes no arguments and builds its drawing anew.
 */
import { blunted, both, box, half, k, lowPoly, type Piece, pane, places, rhomb } from '../../../drawing'

export const geoTie = () => [
  k`-6.6 -84, 6.6 -84, 17 -18, 0 0, -17 -18`
    .straight()
    .holed(
      rhomb(3.4, 6.6).at(0, -72),
      rhomb(5, 7.6).at(0, -54.6),
      rhomb(6.8, 8.8).at(0, -35),
      rhomb(8.4, 8.4).at(0, -14.4),
    ),
  k`-11 -104, 11 -104, 7 -87, -7 -87`.straight(),
]

export const geoGem = () =>
  lowPoly(
    places`t 0 -66, a -14 -80, b -32 -76, c -40 -58, d -30 -34, e 0 0, f 30 -34, g 40 -58, h 32 -76, i 14 -80,
      m 0 -44, p -20 -60, q 20 -60`,
    't a b c d e f g h i',
    't a p, a b p, b c p, c d p, p d m, d e m, t p m, t m q, t q i, i q h, h q g, g q f, q m f, m e f',
    { rim: 3.2, wall: 2.8, sharpest: 22 },
  )

export const geoCrown = () => {
  // The `!` asserts that `pane` gives a result for these corners; with nothing to spread, this
  // line would throw.
  const point = (corners: Piece) => k`${blunted([...pane([...corners], 3)!])}`.straight()
  return half`0 -70, 6 -32, 16 -62, 24 -30, 42 -54, 34 -18, 34 0, 0 0`
    .straight()
    .holed(
      point(k`-7 -24, 0 -62, 7 -24`),
      both(point(k`7 -24, 16 -55, 24 -24`), point(k`24 -24, 39 -45, 34 -21`), box(8, -14, 30, -5)),
      rhomb(4, 5.9).at(0, -9.5),
    )
}
