// Lions. They face right and stand on the line y = 0.
import { both, dot, fringe, fused, half, k, limb, type Piece, slot } from '../../../drawing'
import { BIG_CAT, catForelegs, catHindLegs } from '../../../kits/animals/big-cats'

const nose = half`0 -42, 6.4 -44 c, 4.4 -38, 0 -34.4`

/** Its face in its mane, from the front. */
export const face = (): Piece =>
  half`0 -110, 8 -111, 16 -117 c, 21 -107, 32 -105, 45 -107 c, 44 -96, 52 -88, 65 -85 c, 58 -74, 61 -63,
    72 -54 c, 60 -48, 58 -38, 65 -23 c, 52 -24, 47 -16, 50 1 c, 38 -4, 32 4, 32 18 c, 21 12, 12 18,
    0 34 c`.holed(
    both(
      slot(k`4 -86, 16 -86, 22 -93, 31 -87, 30 -76, 26 -68, 28 -52, 24 -36, 16 -24, 5 -18`, 3.4),
      dot(12, -60, 3.6, 2.6, 12),
      slot(k`2.6 -30, 10 -26`, 3),
    ),
    nose,
  )

/** From the side, its jaws open. */
export const roaring = (): Piece => {
  const mane = k`20 4, -8 6, -30 -10, -40 -36, -36 -64, -20 -88, 4 -98, 24 -92`
  return k`20 4 c, ${fringe(mane, 8, 11, { style: 'mane', lean: 0.4 })}, 24 -92 c, 26 -98, 33 -97, 34 -90 c,
    44 -88, 56 -82, 66 -76, 71 -70 c, 70 -62, 64 -58 c, 62 -46 c, 56 -57 c, 46 -54, 38 -46, 34 -38 c, 42 -32,
    49 -29 c, 53 -38 c, 57 -26 c, 58 -18, 52 -12, 42 -10, 32 -12 c`.holed(
    dot(46, -74, 3.4, 2.2, -25),
    slot(k`26 -80, 17 -64, 15 -44, 20 -24`, 3.2),
    slot(k`54 -68, 60 -64`, 3),
  )
}

export const lion = (): Piece => {
  const mane = k`-6 -64, 2 -80, 16 -92, 32 -95, 45 -89`
  const beard = k`56 -58, 52 -44, 42 -32, 30 -28`
  return fused(
    k`-6 -64 c, ${fringe(mane, 5, 7, { style: 'mane', lean: 0.3 })}, 45 -89 c, 52 -84, 58 -78, 66 -76 c,
      69 -72, 66 -68 c, 67 -62, 62 -58, 56 -58 c,
      ${fringe(beard, 4, 7, {
        style: 'mane',
        lean: 0.2,
      })}, 30 -28 c, ${catForelegs(28, 11, { tall: 1.12, wide: 1.15 }).nodes.slice(1)}, 2 -31, -12 -33,
      ${catHindLegs(-20, -42, { tall: 1.1, wide: 1.1 })}, -50 -46, -48 -57, -38 -63, -22 -64`,
    limb(k`-44 -54, -58 -48, -62 -34, -70 -24, -80 -26`, [5.4, 5, 5, 5, 10], { tip: 'point' }),
  ).holed(dot(54, -74, 2.7, 2, -15), slot(k`44 -84, 38 -72, 42 -58`, 3.2))
}

/** Her head is level with her back; she strides. */
export const lioness = (): Piece =>
  fused(
    k`${BIG_CAT.at(62, -54, 6, 1.1)}, 50 -36, 46 -28, 50 -14, 56 -5, 63 -4, 64 0 c, 48 0 c, 44 -8, 36 -22,
      30 -27, 24 -18, 20 -8, 26 -4, 27 0 c, 12 0 c, 10 -6, 14 -18, 12 -28, -2 -28, -16 -31, -18 -22, -20 -14,
      -16 -5, -9 -4, -8 0 c, -23 0 c, -26 -6, -28 -14, -32 -22, -38 -14, -46 -8, -41 -4, -40 0 c, -55 0 c,
      -58 -5, -54 -14, -50 -22, -52 -34, -52 -46, -44 -55, -26 -57, -4 -55, 14 -58, 28 -58`,
    limb(k`-48 -46, -62 -44, -70 -32, -80 -24, -91 -27`, [5, 4.6, 4.6, 5, 10], { tip: 'point' }),
  ).holed(dot(62.4, -54, 2.9, 2.1, -15))

export const cub = (): Piece =>
  fused(
    k`${BIG_CAT.at(26, -62, 0, 1.35)}, 22 -38, 24 -22, 23 -10, 28 -4.6, 36 -4, 36 0 c, 14 0 c, 12 -8, 10 -16,
      4 -8, 8 -4, 9 0 c, -22 0 c, -33 -4, -37 -16, -32 -32, -22 -44, -14 -52`,
    limb(k`-22 -6, -40 -4, -54 -8, -60 -20`, [7, 5.4, 5.4, 11]),
  ).holed(dot(27.6, -63, 3.6), slot(k`-16 -24, -4 -25, 2 -16`, 3))
