// Trees of straight edges, with a window in each facet.
import {
  blunted,
  both,
  each,
  joined,
  k,
  lowPoly,
  ngon,
  type Piece,
  places,
  rhomb,
  single,
  strip,
} from '../../../drawing'

/**
 * The first string walks the silhouette, the second lists the triangles that get windows. Points p
 * and q are inner ones and occur only in triangles; t, u, v and w shape the trunk and occur only
 * in the silhouette, so the trunk has no facets.
 */
export const facetedOak = (): Piece =>
  lowPoly(
    places`a -40 -42, b -52 -60, c -40 -86, d -14 -101, e 14 -101, f 40 -86, g 52 -60, h 40 -42, i 16 -34, j -16 -34, p -18 -66, q 18 -66,
    t 6 -26, u 12 0, v -12 0, w -6 -26`,
    'v w j a b c d e f g h i t u',
    'a b p, b c p, c d p, d q p, d e q, e f q, f g q, g h q, h i q, i p q, i j p, j a p',
  )

const diamond = (x: number, y: number, across: number, down: number): Piece =>
  k`${blunted([...rhomb(across, down)])}`.straight().at(x, y)

export const facetedCypress = (): Piece =>
  k`0 -124, 8 -100, 13 -72, 14 -44, 10 -18, 4 -12, 4 0, -4 0, -4 -12, -10 -18, -14 -44, -13 -72, -8 -100`
    .straight()
    .holed(
      diamond(0, -96, 3.6, 9),
      diamond(0, -72, 5.5, 11),
      diamond(0, -46, 5.8, 11),
      diamond(0, -24, 3.6, 6),
    )

/** Five branches bear the crown, and as many roots spread below. */
export const facetedRoots = (): Piece => {
  // These five points place the foliage, the far ends of the branches and the windows alike, so
  // moving one keeps all three together.
  const clumps = k`-45 -56, -34 -88, 0 -104, 34 -88, 45 -56`.nodes
  // Each triangle is turned by its direction from the point 0 -60, so that they fan outward: the
  // top clump gives -90 degrees, the one at 45 -56 about 5.
  const windows = clumps.map(({ x, y }) => ngon(3, 9, (Math.atan2(y + 60, x) * 180) / Math.PI).at(x, y))
  return single(
    joined(
      ...clumps.map(({ x, y }, i) => ngon(7, i % 2 ? 23 : 21).at(x, y, 10 * i)),
      ...clumps.map((end) => strip(5.6, [{ x: 0, y: -30 }, end])),
      k`-11 -40, 0 -46, 11 -40, 7 -16, 14 -2, -14 -2, -7 -16`,
      ...both(k`4 -14, 26 -2, 58 4, 28 9, 2 4`, k`4 -10, 18 8, 38 34, 12 20, -4 2`),
      k`-7 -4, 7 -4, 4 18, 0 42, -4 18`,
    ),
  ).holed(windows)
}

/** A leaf that grows to the right and droops, with long teeth on its lower edge. */
const FROND = k`0 -4, 18 -10, 36 -9, 53 2, 62 22, 50 12, 47 23, 38 6, 33 17, 25 2, 19 11, 13 1, 0 4`

export const facetedPalm = (): Piece => {
  // The left fronds are mirrored before they are turned, with the opposite angle, so they match
  // the right ones.
  const crown = [
    FROND.turned(36),
    FROND.turned(-5),
    FROND.turned(-60).scaled(0.8),
    FROND.mirrored().turned(-36),
    FROND.mirrored().turned(5),
    FROND.mirrored().turned(60).scaled(0.8),
  ].map((frond) => frond.straight().at(14, -92))
  const trunk = k`7 0, -9 0, -3 -31, 4 -60, 9 -92, 18 -92, 14 -60, 7 -30`.straight()
  // The rings stop short of both edges of the trunk. Reaching across it would cut the palm into
  // loose parts.
  const rings = each([k`-3.6 -18, 3.6 -16.6`, k`0 -37, 7.4 -35.6`, k`4.6 -56, 11 -54.6`], (way) =>
    strip(3.2, way),
  )
  return single(
    joined(trunk, ngon(8, 15).at(14, -93), ngon(6, 7).at(7, -83), ngon(6, 7).at(21, -83), ...crown),
  ).holed(rings.map((ring) => ring.straight()))
}

/** Flat crowns at two heights, on limbs that fork low. */
export const facetedAcacia = (): Piece =>
  single(
    joined(
      k`-8 0, -5 -26, 5 -28, 7 0`,
      strip(7, k`-1 -22, -20 -50, -44 -72`),
      strip(5.6, k`-14 -42, -12 -74`),
      strip(7, k`1 -24, 20 -54, 42 -84`),
      strip(5.6, k`14 -46, 44 -62, 52 -82`),
      k`-72 -72, -62 -82, -40 -89, -16 -90, 4 -84, 10 -76, -4 -70, -30 -72, -54 -68`,
      k`-4 -92, 8 -102, 30 -108, 56 -104, 76 -94, 82 -84, 62 -80, 36 -83, 12 -81`,
    ),
  ).holed(strip(3.4, k`-50 -78, -34 -82, -18 -79`), strip(3.4, k`22 -93, 42 -98, 60 -92`))

const poplar = (x: number, high: number): Piece => {
  const side = k`2.6 -9, 2.6 -14, 7.4 ${-0.24 * high}, 9.4 ${-0.55 * high}, 4 ${-0.86 * high}`
  // The side is written from the foot up, and mirrored() is relied on to reverse it. Reversing
  // again makes the left side climb to the top, and the right side then comes down. The windows
  // sit at shares of the height, so they follow any value of high.
  return k`${side.mirrored().nodes.toReversed()}, 0 ${-high}, ${side.nodes.toReversed()}`
    .straight()
    .holed(diamond(0, -0.66 * high, 3.6, 0.11 * high), diamond(0, -0.36 * high, 4.2, 0.11 * high))
    .at(x, 0)
}

/**
 * The pieces stay separate: the trunks end at -9 while the ground rises only to -5.5, which leaves
 * a strip of space between.
 */
export const facetedPoplars = (): Piece[] => [
  poplar(-26, 92),
  poplar(0, 114),
  poplar(26, 82),
  k`44 0, -44 0, -36 -4.5, -14 -5.5, 14 -5.5, 36 -4.5`.straight(),
]
