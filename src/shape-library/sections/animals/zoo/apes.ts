// Apes and monkeys. Those from the side face right and sit or stand on the line y = 0.
import {
  both,
  crease,
  dot,
  fused,
  half,
  k,
  layered,
  limb,
  type Piece,
  slot,
  stroke,
  taper,
} from '../../../drawing'

/** It walks on its knuckles, its shoulders higher than its hips. */
export const silverback = (): Piece =>
  fused(
    k`58 -72 c, 62 -68, 60 -63 c, 66 -58, 64 -49, 56 -46, 46 -46, 44 -36, 43 -20, 45 -8, 50 -4, 49 0 c,
      31 0 c, 28 -8, 27 -22, 22 -32, 18 -20, 18 -8, 23 -4, 22 0 c, 5 0 c, 3 -10, 4 -24, 0 -32, -10 -30,
      -14 -24, -16 -14, -18 -8, -8 -5, -6 0 c, -28 0 c, -30 -8, -28 -16, -34 -20, -40 -10, -35 -5, -34 0 c,
      -50 0 c, -52 -12, -50 -26, -48 -40, -38 -52, -20 -62, -2 -74, 14 -84, 28 -88, 38 -94, 48 -92, 55 -84`,
  ).holed(
    dot(54, -67, 2.5),
    slot(k`10 -70, 20 -58, 16 -42`, 3.2),
    slot(k`-30 -48, -16 -52, -4 -62`, 3.2),
    slot(k`61 -53, 54 -53`, 2.8),
  )

/** It sits on its haunches and rests its fists on the ground. */
export const gorilla = (): Piece[] => [
  half`0 -116, 12 -113, 19 -101, 22 -86, 21 -76 c, 40 -74, 57 -60, 64 -38, 63 -16, 68 -8, 66 0 c, 44 0 c, 45 -14,
    43 -32,
    38 -46 c, 38 -26, 36 -8, 35 0 c, 10 0 c, 8 -8, 0 -9`.holed(
    half`0 -94, 5 -97, 14 -95, 16 -87, 12 -80, 15 -70, 9 -63, 0 -61`,
    crease(k`-20 -46, -10 -40, 0 -44, 10 -40, 20 -46`, 4.6),
    both(crease(k`14 -8, 22 -16, 31 -12`, 4.4)),
  ),
  ...both(dot(7, -88, 2.8)),
  half`0 -80, 5 -79, 5 -75, 0 -74`,
  crease(k`-7 -69, 0 -67, 7 -69`, 3.6),
]

/** It sits and looks at us: a bare face, ears that stand out, long arms. */
export const chimpanzee = (): Piece[] => {
  const head =
    half`0 -35, 14 -33, 25 -22, 28 -17 c, 36 -23, 45 -16, 43 -3, 34 4, 27 1 c, 27 14, 20 27, 10 33, 0 34`.holed(
      half`0 -13, 7 -19, 17 -17, 20 -8, 15 0, 20 9, 18 20, 9 27, 0 28`,
      both(dot(35.5, -9, 3.4, 5)),
    )
  const features = [
    both(dot(8.5, -8, 3.4, 3.8)),
    half`0 2, 4 3, 2 7, 0 7`,
    stroke(3.4, k`-11 15, -5 19, 5 19, 11 15`),
  ]
  const body = fused(
    half`0 -80, 12 -72, 26 -66, 34 -58, 28 -40, 24 -20, 20 -8, 0 -10`,
    both(limb(k`26 -56, 41 -42, 47 -24, 44 -7`, [16, 15, 13, 14])),
    both(k`2 -14, 8 -28, 20 -34, 30 -26, 29 -12, 30 -3, 27 0 c, 6 0 c, 4 -6`),
  ).holed(both(crease(k`9 -9, 11 -20, 19 -27`, 4)))
  return [
    ...layered([head.at(0, -86), body], { gap: 3.8 }),
    ...features.flat().map((piece) => piece.at(0, -86)),
  ]
}

/** It hangs by an arm and its tail. */
export const spiderMonkey = (): Piece =>
  fused(
    k`-70 -116 c, -20 -114, 20 -114, 72 -118 c, 72 -106 c, 20 -103, -20 -103, -70 -105 c`,
    k`-16 -48, -10 -56, 4 -62, 18 -60, 26 -50, 26 -36, 18 -26, 4 -22, -10 -24, -20 -34`,
    k`20 -58, 22 -70, 32 -76, 43 -73, 48 -64, 54 -58, 52 -50, 42 -47, 30 -47`,
    stroke(7, k`16 -52, 14 -74, 24 -90, 22 -108`),
    stroke(7, k`18 -44, 34 -34, 46 -40, 52 -36`),
    stroke(6.4, k`-14 -38, -34 -42, -46 -60, -44 -84, -36 -104, -30 -116, -22 -114`),
    stroke(8, k`8 -30, 24 -18, 18 -2, 28 4`),
    stroke(8, k`-6 -28, -2 -10, -14 2, -8 10`),
  ).holed(dot(41, -64, 2.5), slot(k`32 -70, 33 -60, 40 -54`, 2.8))

/** It sits and looks at us: a long ridged muzzle in a pale face, a cape of hair. */
export const baboon = (): Piece[] => {
  const head =
    half`0 -36, 12 -35, 24 -27 c, 27 -18, 36 -8 c, 30 -2, 36 10 c, 28 12, 28 23 c, 19 27, 14 38, 0 41`.holed(
      half`0 -14, 7 -19, 16 -16, 18 -7, 12 1, 13 14, 14 26, 8 34, 0 35`,
    )
  const features = [both(dot(8.4, -8, 3.4, 3)), half`0 -8, 2.4 -4, 2.8 10, 7 18, 8.4 24, 4 27, 0 26`]
  const body = fused(
    k`-30 -78 c, 30 -78 c, 36 -62, 35 -46, 30 -32, 34 -14, 42 -5, 42 0 c, 8 0 c, 5 -14, 0 -22, -5 -14, -8 0 c, -42 0 c, -42 -5, -34 -14, -30 -32, -35 -46,
      -36 -62`,
    stroke(taper(9, 7.4), k`32 -8, 52 -8, 66 -20, 68 -40, 58 -52`),
  ).holed(both(crease(k`17 -40, 15 -24, 17 -8`, 4.4)))
  return [
    ...layered([head.at(0, -84), body], { gap: 3.8 }),
    ...features.flat().map((piece) => piece.at(0, -84)),
  ]
}

/** It sits with a large head and its tail in a coil. */
export const little = (): Piece =>
  fused(
    k`37 -86, 46 -80, 46 -72, 38 -66, 30 -62, 26 -52, 30 -40, 28 -24, 26 -8, 32 -4, 32 0 c, 13 0 c, 12 -8,
      10 -15, 4 -9, 8 -4, 9 0 c, -14 0, -28 -2, -32 -14, -28 -30, -20 -44, -14 -54, -20 -66, -20 -84, -10 -98,
      8 -104, 24 -100`,
    dot(-18, -74, 11, 12),
    stroke(6.4, k`-22 -8, -44 -4, -60 -12, -64 -30, -52 -42, -40 -34, -44 -24`),
  ).holed(
    dot(24, -78, 3.6),
    slot(k`18 -94, 12 -86, 14 -72, 22 -62`, 3),
    dot(-19, -74, 4.6, 5.4),
    slot(k`41 -74, 34 -71`, 2.8),
    slot(k`-10 -24, 0 -24, 4 -16`, 3),
  )

/** It hangs from a bough by both of its long arms; its face lies between broad cheeks. */
export const orangutan = (): Piece[] => {
  const head = half`0 -28, 13 -27, 22 -20, 29 -6, 28 8, 19 20, 10 26, 0 27`.holed(
    half`0 -13, 5 -17, 13 -15, 14 -6, 11 1, 16 10, 11 19, 0 21`,
  )
  const features = [...both(dot(7, -8, 2.6)), dot(0, 3, 3.6, 2), crease(k`-8 11, 0 14, 8 11`, 4)].flat()
  const body = fused(
    half`0 -84, 18 -80, 29 -62, 31 -44, 26 -28, 16 -18, 0 -16`,
    both(
      limb(k`20 -66, 42 -78, 50 -100, 48 -122`, [20, 15, 13, 12]),
      limb(k`18 -30, 40 -26, 38 -8, 22 -4`, [19, 14, 12, 10]),
    ),
  ).holed(crease(k`-12 -36, 0 -31, 12 -36`, 4.4))
  const bough = k`-74 -126 c, 74 -126 c, 76 -114 c, -74 -114 c`
  return [
    ...layered([head.at(0, -86), fused(body, bough)], { gap: 3.6 }),
    ...features.map((piece) => piece.at(0, -86)),
  ]
}

/** On all fours, its tail over its back. */
export const monkey = (): Piece =>
  fused(
    k`66 -64, 68 -56, 62 -50, 52 -49, 45 -44, 42 -32, 41 -16, 42 -6, 50 -4, 50 0 c, 33 0 c, 32 -12, 31 -24,
      26 -32, 22 -20, 20 -6, 27 -4, 27 0 c, 10 0 c, 11 -14, 12 -28, 4 -34, -8 -34, -16 -32, -12 -22, -20 -12,
      -10 -4, -9 0 c, -28 0 c, -30 -10, -26 -18, -32 -24, -36 -12, -30 -4, -29 0 c, -46 0 c, -48 -14, -46 -28,
      -48 -42, -40 -52, -24 -56, -4 -55, 14 -54, 26 -58, 28 -70, 36 -80, 50 -81, 59 -74, 60 -67`,
    dot(31, -69, 8, 9),
    stroke(6.6, k`-42 -46, -58 -56, -64 -74, -54 -92, -34 -98, -18 -90, -16 -78`),
  ).holed(
    dot(53, -67, 2.5),
    dot(31, -69, 3.2, 4),
    slot(k`46 -76, 42 -66, 46 -56`, 3),
    slot(k`63 -56, 56 -56`, 2.8),
  )
