// A diamond, hearts, a bell, a cake and a ring of facets.
import { box, k, lowPoly, ngon, places, rhomb, star } from '../../../drawing'
import { facetedTier } from '../../../kits/festive'

const WALL = { wall: 3.4 }

export const geoDiamond = () => [
  lowPoly(
    places`T1 -20 -76, T2 20 -76, G1 -44 -56, G2 44 -56, Cu 0 0, M1 -24 -56, M0 0 -56, M2 24 -56`,
    'T1 T2 G2 Cu G1',
    'T1 M1 G1, T1 M0 M1, T1 T2 M0, T2 M2 M0, T2 G2 M2, G1 M1 Cu, M1 M0 Cu, M0 M2 Cu, M2 G2 Cu',
    { wall: 3.4, sharpest: 14 },
  ),
  star(4, 8, 2.6).at(44, -86).straight(),
  star(4, 6, 2).at(-46, -18).straight(),
]

export const geoHearts = () => {
  const faceted = (scale: number) =>
    lowPoly(
      Object.fromEntries(
        Object.entries(
          places`D 0 -16, A -14 -28, B -30 -22, E -32 -6, F -18 14, P 0 30, G 18 14, H 32 -6, I 30 -22, J 14 -28, O 0 2`,
        ).map(([name, { x, y }]) => [name, { x: x * scale, y: y * scale }]),
      ),
      'D J I H G P F E B A',
      'D A O, A B E, A E O, E F O, F P O, D O J, J H I, J O H, O G H, O P G',
      WALL,
    )
  return [faceted(1.25).at(-12, -46), faceted(0.62).at(36, -22)]
}

export const geoBell = () => [
  lowPoly(
    places`A -8 -88, B 8 -88, C -18 -74, D 18 -74, E -22 -44, F 22 -44, G -38 -14, H 38 -14, O 0 -56, P 0 -26`,
    'A B D F H G E C',
    'A B O, B D O, A O C, C O E, D F O, E O P, O F P, E P G, F H P',
    { wall: 4.2 },
  ),
  rhomb(7, 6).at(0, -6).straight(),
  box(-4, -98, 4, -91).straight(),
]

export const geoWeddingCake = () => [
  facetedTier(42, 0, -28, 3),
  facetedTier(31, -31, -55, 2),
  facetedTier(20, -58, -78, 1),
  k`0 -82, 8 -90, 5 -96, 0 -93, -5 -96, -8 -90`.straight(),
]

export const geoRing = () => [
  ngon(8, 33, 22.5)
    .holed(ngon(8, 25, 22.5))
    .at(0, -34)
    .straight(),
  lowPoly(
    places`T1 -9 -88, T2 9 -88, G1 -17 -79, G2 17 -79, Cu 0 -66, M 0 -79`,
    'T1 T2 G2 Cu G1',
    'T1 T2 M, T1 M G1, T2 G2 M, G1 M Cu, M G2 Cu',
    { rim: 3, wall: 3.2 },
  ),
]
