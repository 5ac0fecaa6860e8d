// Eagles, hawks and falcons: hooked bills, strong feet.
import { both, dot, fused, half, k, type Piece, slot, strip, stroke, taper } from '../../../drawing'
import { openWing } from '../../../kits/birds'

/** Three claws that reach forwards, from the ankle. */
const talons = (x: number, y: number, degrees: number): Piece[] =>
  [
    stroke(taper(5, 3.6), k`0 0, 10 -6, 17 0`),
    stroke(taper(5, 3.6), k`0 0, 11 1, 15 8`),
    stroke(taper(5, 3.6), k`0 0, 5 7, 5 14`),
  ].map((claw) => claw.at(x, y, degrees))

const branch = (way = k`-50 8, -14 5, 20 4, 56 0`) => stroke(taper(10, 7), way)

export const eaglePerched = (): Piece =>
  fused(
    k`32 -100, 44 -102, 53 -95, 54 -83 c, 47 -87, 40 -85 c, 38 -80 c, 42 -66, 42 -46, 34 -28, 26 -18, 24 0 c,
      2 0 c, -2 -14, -8 -22, -12 -10, -22 34 c, -38 30 c, -34 -10, -28 -46, -14 -74, 0 -92, 14 -104, 25 -105`,
    branch(),
    [7, 20].map((x) => stroke(6, k`${x - 4} 0, ${x + 5} 0`)),
  ).holed(dot(29, -92, 2.6), slot(k`6 -82, 14 -76, 22 -78, 33 -72`, 3), slot(k`6 -62, 12 -46, 6 -32`, 3.2))

/** In profile, with its neck feathers. */
export const eagleHead = (): Piece =>
  k`14 -16, 28 -20, 44 -14, 54 0, 56 18, 50 28 c, 46 16, 36 12, 24 14 c, 20 18, 22 26 c, 30 44, 28 58 c,
    18 52 c, 14 64 c, 4 54 c, -2 68 c, -12 56 c, -22 68 c, -28 54 c, -42 60 c, -44 44 c, -56 42 c, -52 26,
    -46 4, -34 -14, -16 -26, 2 -26`.holed(
    dot(4, -2, 3.4),
    slot(k`-4 -11, 6 -11, 16 -6`, 3.2),
    slot(k`18 6, 30 3, 42 7`, 3),
    slot(k`-30 8, -36 30`, 3),
    slot(k`-14 18, -18 42`, 3),
    slot(k`4 26, 4 42`, 3),
  )

export const eagleDiving = (): Piece =>
  fused(
    k`52 -14, 62 -8, 64 2, 60 10 c, 54 6, 46 8 c, 34 14, 14 12, -10 0, -24 -8, -62 -14 c, -64 -24 c,
      -58 -30 c, -26 -28, 0 -30, 24 -28, 40 -22`,
    openWing({
      arm: k`14 -22, 6 -48, -16 -72`,
      thick: 13,
      feathers: 8,
      wide: 12,
      first: [30, 186],
      last: [46, 214],
    }),
    openWing({
      arm: k`28 -22, 34 -46, 28 -72`,
      thick: 11,
      feathers: 5,
      wide: 11,
      first: [16, 200],
      last: [38, 250],
    }),
    stroke(8, k`8 4, 20 18, 32 22`),
    stroke(8, k`-6 0, 4 20, 14 30`),
    talons(32, 22, 20),
    talons(14, 30, 30),
  ).holed(dot(47, -8, 2.6), slot(k`30 -20, 32 -8, 28 6`, 3))

/** Both wings up, feet to the branch. */
export const eagleLanding = (): Piece => {
  const wing = openWing({
    arm: k`8 -48, 26 -66, 46 -94`,
    thick: 14,
    feathers: 8,
    wide: 12,
    first: [38, 70],
    last: [40, -24],
  })
  return fused(
    both(wing),
    half`0 -56, 14 -50, 18 -34, 15 -18, 12 -8, 17 -2, 0 16`,
    k`-12 -46 c, -12 -62, -6 -74, 6 -78, 17 -75, 25 -67, 25 -57 c, 18 -61, 12 -60 c, 12 -46 c`,
    k`-9 -10 c, 9 -10 c, 16 34 c, 0 38, -16 34 c`,
    both(stroke(7, k`10 -18, 17 0`), stroke(5.4, k`11 3, 25 3`)),
    branch(k`-56 12, -14 9, 20 8, 58 4`),
  ).holed(dot(7, -68, 2.6), both(slot(k`20 -50, 34 -68`, 3)))
}

/** From below: broad wings with open fingers, a fan of a tail. */
export const hawkSoaring = (): Piece =>
  fused(
    half`0 -32 c, 6 -28, 10 -20, 12 -8, 12 8, 20 32 c, 10 36, 0 37`,
    both(
      k`6 -18 c, 24 -26, 44 -26, 58 -20 c, 60 0 c, 40 8, 22 8, 6 6 c`,
      [
        [-34, 34],
        [-16, 40],
        [2, 40],
        [20, 34],
        [42, 26],
      ].map(([degrees, length], i) =>
        k`-6 -4.4 c, ${0.7 * length} -4, ${length} 0, ${0.7 * length} 4, -6 4.4 c`.at(
          57 - i,
          -16 + 5 * i,
          degrees,
        ),
      ),
    ),
  )

export const redTailedHawk = (): Piece =>
  fused(
    k`45 -76 c, 39 -79, 34 -76 c, 38 -62, 38 -44, 30 -24, 22 -14, 4 -10, -8 -12, -16 40 c, -27 42, -38 38 c,
      -34 0, -28 -34, -16 -60, -2 -80, 12 -93, 28 -95, 40 -89`,
    branch(k`-54 6, -14 4, 20 3.6, 54 2`),
    [6, 19].flatMap((x) => [stroke(6, k`${x - 1} -14, ${x} 0`), stroke(6, k`${x - 4} -1, ${x + 5} -1`)]),
  ).holed(
    dot(27, -84, 2.6),
    slot(k`4 -66, 10 -46, 2 -28, -12 -16`, 3.2),
    slot(k`-19 16, -23 34`, 2.8),
    slot(k`-27 16, -31 32`, 2.8),
  )

/** Wings in a V, a long tail. */
export const harrier = (): Piece =>
  fused(
    k`50 -2 c, 44 -3, 38 4 c, 20 10, 0 9, -30 10, -70 18 c, -72 4 c, -34 -4, -8 -8, 16 -12, 32 -14, 45 -9`,
    openWing({
      arm: k`10 -6, -6 -32, -34 -56`,
      thick: 12,
      feathers: 7,
      wide: 11,
      first: [22, 176],
      last: [40, 208],
    }),
    openWing({
      arm: k`22 -8, 30 -34, 52 -58`,
      thick: 11,
      feathers: 6,
      wide: 10,
      first: [12, 210],
      last: [34, 296],
    }),
  ).holed(dot(35, -5, 2.4), slot(k`25 -9, 23 -1, 26 6`, 2.8))

/** It stands in the air, its tail spread. */
export const kestrel = (): Piece =>
  fused(
    k`40 -48 c, 32 -50, 28 -44 c, 28 -32, 20 -14, 4 4, -4 12, -12 46 c, -24 50, -38 44 c, -48 32 c, -24 4,
      -16 -20, -4 -44, 8 -60, 22 -65, 34 -59`,
    openWing({
      arm: k`-2 -36, -26 -54, -56 -66`,
      thick: 12,
      feathers: 8,
      wide: 11,
      first: [26, 120],
      last: [34, 190],
    }),
    openWing({
      arm: k`12 -48, 22 -74, 44 -96`,
      thick: 11,
      feathers: 7,
      wide: 10,
      first: [18, 20],
      last: [32, -40],
    }),
  ).holed(
    dot(23, -55, 2.6),
    slot(k`16 -56, 16 -47, 19 -42`, 2.8),
    slot(k`-13 20, -19 40`, 2.8),
    slot(k`-20 16, -34 34`, 2.8),
  )

/** It drops like a stone, its wings drawn back. */
export const peregrineStooping = (): Piece =>
  k`72 -2, 73 9 c, 66 6, 59 8 c, 50 12, 40 13 c, 34 26, 20 38 c, -10 40, -62 30 c, -30 24, -8 13 c,
    -30 9, -72 12 c, -74 -10 c, -30 -9, -8 -14 c, -30 -28, -66 -38 c, -12 -46, 20 -41 c, 34 -28, 40 -15 c,
    50 -15, 62 -13, 69 -8`
    .holed(
      dot(58, -5, 2.8),
      slot(k`45 -10, 42 -1, 46 7`, 3),
      slot(k`22 -28, 2 -32, -20 -33`, 3),
      slot(k`22 26, 2 29, -18 28`, 3),
    )
    .turned(58)

export const peregrinePerched = (): Piece =>
  fused(
    k`44 -78 c, 37 -81, 33 -77 c, 36 -62, 36 -44, 28 -26, 20 -14, 4 -8, -8 -12, -34 28 c, -44 24 c, -32 -14,
      -26 -40, -14 -62, -2 -82, 12 -95, 27 -97, 39 -91`,
    k`-24 0 c, -6 -4, 30 -5, 44 2 c, 54 16, 50 28 c, 60 44 c, -16 44 c, -10 26, -18 14 c`,
    [6, 19].map((x) => stroke(6, k`${x - 1} -14, ${x} 0`)),
  ).holed(
    dot(27, -86, 2.4),
    k`16 -84 c, 24 -79, 33 -74 c, 30 -66, 20 -66, 12 -72`,
    slot(k`2 -62, 8 -44, -2 -28, -16 -14, -24 -2`, 3.2),
    slot(k`8 12, 20 20, 16 32`, 3),
    slot(k`34 14, 40 24`, 3),
  )

/** Hooded, on the falconer's glove. */
export const falconOnGlove = (): Piece =>
  fused(
    k`42 -80 c, 36 -83, 32 -79 c, 34 -64, 34 -48, 28 -30, 20 -18, 6 -14, -6 -18, -24 14 c, -34 10 c, -28 -24,
      -22 -46, -12 -64, -2 -84, 10 -95, 24 -97, 37 -92`,
    stroke(taper(4, 4), k`16 -94, 12 -104, 4 -108`),
    k`-10 -6 c, 4 -8, 24 -8, 34 -4, 50 -2, 54 6, 46 10 c, 30 12, 24 16 c, 10 26, -14 36 c, -10 44 c, -44 56 c,
      -56 24 c, -26 14 c`,
    [6, 18].map((x) => stroke(6, k`${x - 1} -18, ${x} -2`)),
  ).holed(
    slot(k`6 -82, 16 -74, 30 -72`, 3.2),
    slot(k`22 -92, 23 -83, 20 -78`, 3),
    slot(k`2 -62, 8 -44, 0 -30, -12 -18`, 3.2),
    slot(k`-36 24, -26 44`, 3),
  )

export const osprey = (): Piece =>
  fused(
    k`56 -12 c, 49 -14, 44 -8 c, 34 2, 14 6, -6 2, -28 2, -58 12 c, -62 0 c, -32 -12, -4 -18, 20 -20, 38 -26,
      51 -20`,
    openWing({
      arm: k`8 -14, -4 -42, -26 -68`,
      thick: 13,
      feathers: 8,
      wide: 12,
      first: [24, 182],
      last: [44, 216],
    }),
    openWing({
      arm: k`24 -18, 32 -46, 52 -68`,
      thick: 11,
      feathers: 6,
      wide: 11,
      first: [14, 220],
      last: [36, 300],
    }),
    stroke(6, k`8 0, 12 20`),
    stroke(6, k`-6 0, -8 20`),
    k`50 28 c, 40 18, 20 14, -4 17, -28 24, -46 12 c, -42 28, -48 42 c, -28 32, -4 38, 20 40, 40 38`,
  ).holed(
    dot(41, -17, 2.4),
    slot(k`34 -9, 22 -14, 10 -14`, 3),
    dot(38, 26, 2.2),
    slot(k`28 20, 25 28, 28 35`, 2.8),
  )

/** Hunched, with a bare neck. */
export const vulture = (): Piece =>
  fused(
    k`58 -66, 60 -56, 55 -48 c, 51 -56, 43 -58 c, 34 -60, 28 -54 c, 30 -40, 26 -22, 18 -10, 4 -2, -14 0,
      -32 26 c, -44 20 c, -40 -18, -38 -54, -24 -78, -4 -88, 12 -82, 22 -72, 34 -76, 44 -77, 52 -74`,
    k`-28 2 c, -6 -4, 24 -6, 42 0 c, 52 14, 66 24 c, 74 46 c, -22 46 c, -16 24, -30 12 c`,
    [4, 18].map((x) => stroke(6, k`${x - 1} -12, ${x} 0`)),
  ).holed(
    dot(45, -68, 2.4),
    slot(k`14 -72, 20 -60, 26 -52`, 3.2),
    slot(k`-4 -64, 6 -42, -4 -20, -20 -6`, 3.2),
    slot(k`12 14, 26 22, 20 36`, 3),
  )

/** All down and hunger, behind the rim of its nest. */
export const eaglet = (): Piece =>
  fused(
    k`38 -58, 45 -54, 46 -44 c, 38 -47, 30 -46 c, 32 -36, 30 -16 c, -28 -16 c, -30 -34, -24 -52, -14 -66,
      -2 -74, 2 -82 c, 8 -76, 14 -82 c, 16 -74, 28 -70`,
    k`-58 -24 c, -30 -18, 30 -18, 58 -24 c, 54 -8, 38 6, 16 12, -16 12, -38 6, -54 -8`,
    both(stroke(4, k`46 -16, 66 -28`), stroke(4, k`44 -4, 64 2`), stroke(4, k`20 8, 30 20`)),
  ).holed(
    dot(18, -56, 4.6),
    slot(k`-44 -14, -20 -10, 20 -10, 44 -14`, 3.4),
    slot(k`-30 -2, -10 2`, 3),
    slot(k`6 2, 28 -3`, 3),
  )

export const eagleHeadGeometric = (): Piece =>
  k`-12 -48, 12 -50, 34 -40, 58 -36, 76 -20, 82 4, 74 30, 66 10, 54 4, 44 12, 24 12, 20 24, 28 42, 20 58, 10 44,
    0 66, -14 48, -28 66, -36 46, -56 50, -52 28, -66 18, -52 -8, -34 -34`
    .straight()
    .holed(
      k`0 -30, 30 -19, 23 -10, 8 -13`,
      strip(3.4, k`42 -33, 47 -18, 41 -3`),
      strip(3.4, k`-28 -8, -40 20`),
      strip(3.4, k`-12 4, -22 38`),
      strip(3.4, k`6 10, 0 40`),
    )

export const hawkGeometric = (): Piece =>
  half`0 -34, 7 -28, 11 -16, 30 -26, 56 -24, 84 -34, 74 -22, 90 -18, 76 -10, 88 -2, 70 0, 76 12, 54 8, 30 12,
    13 10, 22 36, 0 42`
    .straight()
    .holed(both(k`18 -14, 38 -18, 26 -2`, k`44 -16, 66 -18, 52 -2`), k`-6 30, 0 14, 6 30`)
