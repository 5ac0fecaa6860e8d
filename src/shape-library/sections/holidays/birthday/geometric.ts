// Party things of facets.
import {
  behind,
  box,
  fused,
  half,
  k,
  kite,
  layered,
  lowPoly,
  ngon,
  placed,
  places,
  rhomb,
  star,
  strip,
} from '../../../drawing'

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
  const _ribbon = k`-14.8 -62.2, -11.2 -64, 14.8 -51, 11.2 -49.2`
  const side = k`35.3 -54.1, 35.3 -14.1, 1.3 2.9, 1.3 -37.1`.holed(
    k`20.6 -41.8, 20.6 -11.8, 16 -9.5, 16 -39.5`,
  )
  const loop = k`3 -64, 15 -80, 32 -78, 30 -64, 13 -57`
    .cornered()
    .holed(k`12.4 -65, 17.5 -74, 26.4 -73, 25 -67.4, 15 -63`.cornered())
  const bow = fused(loop, loop.mirrored(), k`-6 -68, 6 -68, 6 -56, -6 -56`.cornered())
  const top = k`0 -73.6, 34 -56.6, 0 -39.6, -34 -56.6`.cornered()
  return [behind(top, [bow], { gap: 2.6, least: 100 }), side.straight(), side.mirrored().straight(), bow]
}

export const geoCupcake = () => {
  const cherry = ngon(6, 8.4, 0).at(0, -82).cornered()
  const frosting = half`0 -74, 10 -80, 14 -70, 11 -65, 24 -59, 21 -51, 33 -44, 28 -36, 0 -36`
    .cornered()
    .holed(
      k`-17 -41.6, -12 -46, 19 -46.6, 13 -41.6`.cornered(),
      k`-12 -55.4, -6 -59.6, 12 -59.6, 6 -55.4`.cornered(),
    )
  const pleat = k`-2.2 -27.5, 2.2 -27.5, 1.8 -5, -1.8 -5`
  return [
    k`-25 -33, 25 -33, 17 0, -17 0`.holed(pleat, pleat.at(-11.6, 0, 7), pleat.at(11.6, 0, -7)).straight(),
    behind(frosting, [cherry], { gap: 2.4 }),
    cherry,
  ]
}

export const geoCake = () => {
  /** Its icing hangs down in so many points. */
  const tier = (across: number, foot: number, high: number, points: number) => {
    const step = across / points
    const edge = Array.from({ length: 2 * points + 1 }, (_, i) => ({
      x: across - i * step,
      y: foot - high + (i % 2 ? 20 : 8),
    }))
    const icing = k`${-across} ${foot - high}, ${edge[0].x} ${foot - high}, ${edge}`
    return layered([icing.cornered(), box(-across, foot - high + 2, across, foot).cornered()])
  }
  return [
    tier(44, 0, 33, 4),
    tier(29, -35.6, 30, 3),
    [-15, 0, 15].map((x) =>
      [box(x - 3, -85, x + 3, -68.2), kite(4.6, 8, 5.4, 0.6).at(x, -93.4)].map((piece) => piece.straight()),
    ),
  ]
}

export const geoIceCream = () => [
  k`-20 -40, 20 -40, 2.4 10, -2.4 10`.holed(placed(rhomb(4.4, 6), k`-8.4 -31, 8.4 -31, 0 -21`)).straight(),
  lowPoly(
    places`A -29 -54, B -26 -69, C -15 -80, D 0 -84, E 15 -80, F 26 -69, G 29 -54, f1 20 -45, f2 12 -52, f3 3 -42, f4 -6 -52,
      f5 -13 -44, f6 -21 -51, b -11 -61, d 0 -67, e 11 -61`,
    'A B C D E F G f1 f2 f3 f4 f5 f6',
    'A B C b, C D d b, D E e d, E F G e',
    { wall: 3.6, rim: 3.6, sharpest: 31 },
  ),
]
