// Camping in straight edges.
import {
  around,
  box,
  joined,
  k,
  lowPoly,
  ngon,
  type Piece,
  pane,
  paned,
  places,
  single,
  spot,
  strip,
} from '../../../drawing'

export const facetedTent = (): Piece => {
  const stripe = k`9.6 -49, 14.6 -49, 44 -5, 35 -5`
  return paned(
    k`-3 -77, 3 -77, 3 -70, 54 0, -54 0, -3 -70`,
    k`0 -46, 15 -5, 0 -14, -15 -5`,
    stripe,
    stripe.mirrored(),
  )
}

/** The right side of each peak lies in the shade. */
export const facetedPeaks = (): Piece => {
  const shades = [k`-34 -48, -18 -22, -34 -4`, k`2 -76, 23 -38, 2 -4`, k`36 -56, 62 0, 36 -4`]
  return paned(
    k`-62 0, -34 -48, -18 -22, 2 -76, 23 -38, 36 -56, 62 0`,
    shades.map((shade) => pane(shade.nodes, 3.3)!),
  )
}

export const facetedFir = (): Piece =>
  lowPoly(
    places`top 0 -104, r1 20 -74, n1 9 -72, r2 30 -46, n2 14 -44, r3 40 -16, f1 6 -16, f2 6 0, g2 -6 0, g1 -6 -16,
      l3 -40 -16, m2 -14 -44, l2 -30 -46, m1 -9 -72, l1 -20 -74, c1 0 -74, c2 0 -46, c3 0 -16`,
    'top r1 n1 r2 n2 r3 f1 f2 g2 g1 l3 m2 l2 m1 l1',
    'top r1 c1, c1 l1 top, c1 r2 c2, c2 l2 c1, c2 r3 c3, c3 l3 c2',
    { rim: 3, wall: 2.7, sharpest: 20 },
  )

export const facetedCampfire = (): Piece => {
  const flames = k`-18 -10, -25 -22, -22 -42, -14 -32, -8 -50, 0 -64, 7 -46, 12 -36, 20 -46, 25 -24, 18 -10`
  const logs = [strip(9, k`-36 -2, 34 -18`), strip(9, k`-34 -18, 36 -2`)]
  return paned(single(joined(flames, ...logs)), k`0 -44, 8 -28, 6 -20, -6 -20, -8 -28`)
}

export const facetedLantern = (): Piece[] => [
  paned(
    k`-8 -94, 8 -94, 14 -86, 14 -70, 18 -62, 22 -52, 22 -28, 18 -18, 26 -14, 26 0, -26 0, -26 -14, -18 -18,
      -22 -28, -22 -52, -18 -62, -14 -70, -14 -86`,
    k`-9 -56, 9 -56, 16 -48, 16 -30, 9 -22, -9 -22, -16 -30, -16 -48`,
    k`-5 -88.6, 5 -88.6, 8.6 -84, 8.6 -74, -8.6 -74, -8.6 -84`,
    box(-20, -9, 20, -6),
  ),
  paned(k`0 -51, 6 -38, 0 -27, -6 -38`),
]

export const facetedCompass = (): Piece => {
  const tick = k`${[spot(38, -7), spot(38, 7), spot(29, 0)]}`
  return paned(
    ngon(8, 46, 22.5),
    k`0 -36, 9 -2, -9 -2`,
    k`0 27, 7 2.6, -7 2.6`,
    around(4, tick, { first: 0 }).slice(0, 3),
  )
}

export const beardedAxe = (): Piece =>
  paned(
    k`-6 0, -6 -76, -16 -78, -16 -92, -5 -94, -4 -104, 4 -104, 5 -95, 20 -97, 32 -105, 34 -88, 30 -67, 20 -78,
      6 -78, 6 0`,
    k`18 -91, 24 -93.6, 24 -79.6, 18 -84`,
    box(-2.4, -18, 2.4, -9),
  ).turned(32, 0, -50)
