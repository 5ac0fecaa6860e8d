// Party things of facets.
import { box, joined, k, kite, lowPoly, places, star, strip } from '../../../drawing'
import { facetedTier } from '../../../kits/festive'

export const geoBalloon = () => [
  lowPoly(
    places`T 0 -104, A -19 -98, B 19 -98, C -29 -80, D 29 -80, E -28 -58, F 28 -58, G -17 -38, H 17 -38, K1 -5 -29,
      K2 5 -29, K3 8 -23, K4 -8 -23, O -7 -76, P 6 -50`,
    'T B D F H K2 K3 K4 K1 G E C A',
    'T B O, B D O, D F O, F P O, T O A, A O C, C O E, E O P',
    { wall: 4, sharpest: 33 },
  ),
  strip(3, k`0 -20, -5 -10, 5 0, -4 10, 4 20`).straight(),
]

export const geoPartyHat = () => [
  [
    lowPoly(
      places`A 0 -66, L1 -9.6 -42, R1 9.6 -42, M2 0 -24, L2 -18.6 -20, R2 18.6 -20, L3 -27 0, R3 27 0, M3 0 3`,
      'A R1 R2 R3 M3 L3 L2 L1',
      'L1 R1 M2, R1 R2 M2, L1 M2 L2, L2 M2 M3, M2 R2 M3, L2 M3 L3, R2 R3 M3',
      { wall: 4 },
    ),
    star(9, 10, 6.4).at(0, -77).straight(),
  ].map((piece) => piece.turned(16)),
  star(5, 6, 2.8).at(-30, -50, 12).straight(),
  star(5, 5.4, 2.5).at(44, -38, -10).straight(),
]

/** A box seen from above one of its corners; its ribbon is open. */
export const geoGift = () => {
  const ribbon = k`-14.8 -62.2, -11.2 -64, 14.8 -51, 11.2 -49.2`
  const side = k`35.3 -54.1, 35.3 -14.1, 1.3 2.9, 1.3 -37.1`.holed(
    k`20.3 -41.6, 20.3 -11.6, 16.3 -9.6, 16.3 -39.6`,
  )
  return [
    k`0 -73.6, 34 -56.6, 0 -39.6, -34 -56.6`.holed(joined(ribbon, ribbon.mirrored())),
    side,
    side.mirrored(),
    k`-18 -96, -3.4 -88, 3.4 -88, 18 -96, 18 -77, 3.4 -82, -3.4 -82, -18 -77`,
  ].map((piece) => piece.straight())
}

export const geoCupcake = () => [
  lowPoly(
    places`t0 -25 -34, t1 -8.4 -34, t2 8.4 -34, t3 25 -34, b0 -17 0, b1 -5.6 0, b2 5.6 0, b3 17 0`,
    't0 t1 t2 t3 b3 b2 b1 b0',
    't0 t1 b1, t0 b1 b0, t1 t2 b2, t1 b2 b1, t2 t3 b3, t2 b3 b2',
    { wall: 3.2 },
  ),
  lowPoly(
    places`L -30 -38, R 30 -38, A -26 -54, B 26 -54, C -12 -66, D 12 -66, E 0 -72, O 0 -50`,
    'L R B D E C A',
    'L R O, R B O, B D O, D E O, E C O, C A O, A L O',
    { wall: 3.2 },
  ),
  k`0 -88, 6 -82, 4.4 -76, -4.4 -76, -6 -82`.straight(),
]

export const geoCake = () => [
  facetedTier(44, 0, -30, 4),
  facetedTier(30, -33, -61, 3),
  [-14, 0, 14].map((x) => [
    box(x - 2.4, -80, x + 2.4, -64).straight(),
    kite(3.4, 7.4, 5.6, 7.4 / 13)
      .at(x, -88.6)
      .straight(),
  ]),
]

export const geoIceCream = () => [
  lowPoly(
    places`L -22 -42, R 22 -42, M 0 -42, P 0 8, Q -8 -15, S 8 -15`,
    'L M R S P Q',
    'L M Q, M S Q, M R S, Q S P',
    { wall: 3.2 },
  ),
  lowPoly(
    places`A0 -31 -52, A1 -26.8 -67.5, A2 -15.5 -78.8, A3 0 -83, A4 15.5 -78.8, A5 26.8 -67.5, A6 31 -52, B1 23 -45.5,
      B2 13 -50, B3 3 -45, B4 -7 -50, B5 -17 -45.5, o1 -11 -62, o2 11 -62`,
    'A0 A1 A2 A3 A4 A5 A6 B1 B2 B3 B4 B5',
    'A0 A1 o1, A1 A2 o1, A2 A3 o1, A3 o2 o1, A3 A4 o2, A4 A5 o2, A5 A6 o2, A6 B2 o2, o2 B2 B3, o1 o2 B3, o1 B3 B4, A0 o1 B4',
    { wall: 3.2, sharpest: 31 },
  ),
]
