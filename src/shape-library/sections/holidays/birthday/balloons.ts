// Balloons on their strings, alone and in bunches. A balloon hangs above its knot, which is at the origin.
import { behind, corner, fused, half, k, layered, type Piece, slot, spot, stroke } from '../../../drawing'
import { plumpHeart, sparkle } from '../../../kits/festive'
import { smallBow } from '../../../kits/ribbons'

const BALLOON = half`0 -52, 9.6 -50.6, 15.8 -45, 18.2 -36, 17 -25.4, 12.8 -14.4, 6.8 -6.4, 2.4 -3.4 c,
  2 -1.6 c, 4.4 0.6 c, 0 0.4`

/** Its shine is as wide on a large balloon as on a small one. */
export const balloon = (x: number, y: number, degrees = 0, scale = 1): Piece =>
  BALLOON.at(x, y, degrees, scale).holed(
    slot(k`-11.6 -40, -13.4 -34, -13.2 -28.4`.at(x, y, degrees, scale), 2.4),
  )

/** Strings that end in a bow. */
const tied = (bow: Piece, ...strings: readonly Piece[]): Piece =>
  fused(
    bow,
    strings.map((way) => stroke(3.6, way, 'round', 'butt')),
  )

export const balloonBunch = () => [
  layered([[balloon(-19, -30, -17), balloon(19, -28, 15)], BALLOON.at(0, -50, 0, 1.02)], { gap: 3 }),
  tied(
    smallBow.at(0, 27, 0, 1.2),
    k`-18 -26.4, -15 -10, -8.4 8, -2.6 23`,
    k`0 -46.4, 0.8 -18, -0.6 6, 0 23`,
    k`18 -24.4, 15.6 -8, 8.6 9, 2.6 23`,
  ),
]

export const heartBalloons = () => {
  const foil = (width: number) =>
    fused(
      plumpHeart(0, 0, width),
      k`-2.6 -1.5 c, 2.6 -1.5 c, 3.8 4.6 c, -3.8 4.6 c`.at(0, 0.46 * width - 1.6),
    ).holed(slot(k`-0.64 -0.6, -0.76 -0.36, -0.72 -0.12`.scaled(width / 2), 2.4))
  return [
    layered([foil(54).at(15, -50, 12), foil(50).at(-14, -66, -14)], { gap: 3 }),
    tied(
      smallBow.at(0, 28, 0, 1.15),
      k`-7.9 -38.3, -7 -6, -9 8, -2.6 25.4`,
      k`8.6 -20.3, 9.6 0, 8.6 10, 2.6 25.4`,
    ),
  ]
}

/** A way that winds inwards, clockwise from its left. */
export const coil = (x: number, y: number, from: number, tightens: number, turns: number, count: number) =>
  k`${Array.from({ length: count }, (_, i) => {
    const turned = (turns * i) / (count - 1)
    return spot(from - tightens * turned, 180 - 360 * turned, x, y)
  })}`

export const curlyBalloon = () => [
  balloon(-4, -22, 10, 1.3),
  stroke(3.6, k`-3.4 -17, -8 -4, -1 8, -8.6 20, -2 32, -5.4 44, ${coil(7, 52, 11.6, 6, 1.05, 13)}`),
]

export const starBalloon = () => {
  const swollen = (0.78 * 38 + 19.5) / 2 + 1.6
  const star = k`${[0, 1, 2, 3, 4].flatMap((i) => {
    const tip = 72 * i - 90
    return [
      spot(0.9 * 38, tip - 7),
      spot(38, tip),
      spot(0.9 * 38, tip + 7),
      spot(swollen, tip + 19),
      corner(spot(19.5, tip + 36)),
      spot(swollen, tip + 53),
    ]
  })}`
  return [
    fused(star.at(0, -40), k`-2.6 -22.5 c, 2.6 -22.5 c, 3.8 -15.9 c, -3.8 -15.9 c`).holed(
      slot(k`-4 -63, -7.6 -53.6, -15 -47.6`),
    ),
    stroke(2.8, k`0 -13.1, 5 -2.5, -2 9.5, 3 21.5`),
    sparkle(38, -78, 6.4),
    sparkle(-38, -2, 5.4, 12),
  ]
}

export const partyHotAir = () => {
  const rope = k`10.6 -33, 9.4 -24, 8.8 -15`
  const pennant = k`-4.8 0 c, 4.8 0 c, 1.3 6.8, 0 7.8, -1.3 6.8`
  const gore = k`9 -97, 15.4 -86, 16 -76`
  return fused(
    half`0 -104, 16 -102, 28 -94, 34.4 -81, 34 -66, 29 -52, 21 -42, 12.4 -35 c, 10.4 -31 c, 0 -31`,
    stroke(2.8, rope, 'butt'),
    stroke(2.8, rope.mirrored(), 'butt'),
    k`-11 -18 c, 11 -18 c, 9 0 c, -9 0 c`,
  ).holed(
    [-21, -7, 7, 21].map((x) => pennant.at(x, 0.006 * x * x - 70.4, (Math.atan(0.012 * x) * 180) / Math.PI)),
    slot(gore, 2.4),
    slot(gore.mirrored(), 2.4),
    slot(k`-7 -10, 7 -13`, 2.4),
  )
}

export const greetingCard = () => {
  const small = (x: number, y: number, degrees: number) => BALLOON.at(x, y, degrees, 0.42)
  const front = k`-32 -4 c, 24 0 c, 24 -78 c, -32 -84 c`
  return [
    front.holed(
      small(-16, -46, -12),
      small(-2.4, -52, 0),
      small(10.8, -44, 8),
      plumpHeart(-4, -26, 13),
      slot(k`-14 -43, -8 -34`, 2.4),
      slot(k`11.4 -41, 4 -34`, 2.4),
    ),
    behind(k`18 -2 c, 38 -10 c, 38 -84 c, 18 -78 c`, [front]).map((piece) => piece.straight()),
  ]
}
