// Reptiles that flew and swam.
import { both, dot, fused, k, limb, type Piece } from '../../../drawing'

/** A crest behind, a beak before, and wings that hang on one long finger each. */
export const pteranodon = (): Piece => {
  const wing = k`4 -24 c, 20 -26, 36 -38, 48 -50 c, 56 -48, 78 -36, 98 -14, 110 16 c, 94 2, 78 -3, 66 -1 c, 54 -9,
    40 -8, 30 2 c, 20 -3,
    12 -2, 7 4 c`
  return fused(
    both(wing),
    k`-8 -30, -9 -10, -7 8, -8 28 c, -2 26 c, 0 14, 2 26 c, 8 28 c, 7 8, 9 -10, 8 -30`,
    k`66 -76 c, 66 -71 c, 40 -65, 22 -58, 14 -48, 10 -24, -10 -24, -11 -44, -9 -62, -18 -74, -46 -94 c, -22 -93,
      4 -86, 16 -81, 40 -79`,
  ).holed(dot(8, -72, 2.9, 2.4))
}

/** A small head on a neck as long as its body. */
export const plesiosaur = (): Piece =>
  fused(
    k`72 -86, 72 -81, 63 -79, 57 -78, 50 -66, 44 -48, 34 -32, 20 -20, 2 -13, -18 -13, -36 -19, -52 -23,
      -70 -22 c, -56 -31, -44 -40, -26 -46, -6 -46, 10 -43, 24 -46, 34 -58, 42 -76, 49 -88, 57 -92, 66 -90`,
    limb(k`12 -22, 18 -8, 12 4, 0 14`, [17, 14, 10, 4], { tip: 'point' }),
    limb(k`-26 -24, -26 -10, -34 0, -46 6`, [14, 12, 8, 4], { tip: 'point' }),
    limb(k`-4 -40, -14 -54, -28 -60`, [13, 10, 4], { tip: 'point' }),
  ).holed(dot(58, -85, 2.3))

/** Jaws like a crocodile's, paddles, and the tail fin of a shark. */
export const mosasaur = (): Piece =>
  fused(
    k`96 -58 c, 97 -51, 90 -47 c, 87 -39 c, 82 -45 c, 77 -36 c, 72 -42 c, 67 -33 c, 56 -35 c, 68 -27 c, 72 -32 c,
      78 -24 c, 83 -28 c,
      89 -20 c, 86 -12, 70 -11, 52 -16, 34 -12, 12 -8, -12 -8, -34 -14, -54 -20, -70 -14, -82 0, -86 18 c, -98 4,
      -98 -14, -88 -26 c,
      -98 -36, -102 -48 c, -84 -46, -70 -38, -52 -36, -30 -42, -8 -50, 18 -52, 36 -52, 50 -62, 66 -66, 82 -62`,
    limb(k`28 -20, 26 0, 14 14, 0 22`, [19, 17, 13, 5], { tip: 'point' }),
    limb(k`-24 -18, -32 -4, -44 4, -56 6`, [15, 14, 10, 5], { tip: 'point' }),
  ).holed(dot(62, -53, 3.4, 2.8, 15))
