// Reptiles that flew and swam.
import { both, crease, dot, fused, k, limb, type Piece } from '../../../drawing'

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

/** A crocodile's jaws, four paddles and the tail of a shark. */
export const mosasaur = (): Piece =>
  fused(
    k`108 -50 c, 108 -43, 102 -40 c, 82 -38, 62 -36 c, 82 -28, 98 -20 c, 94 -12, 76 -10, 56 -11, 30 0, 4 6, -24 4, -48 -4, -68 -8,
      -84 2, -92 22 c, -102 8, -102 -10, -96 -22, -104 -46 c, -88 -40, -76 -28, -56 -28, -30 -38, 0 -46, 28 -48, 46 -52, 62 -62, 84 -58`,
    k`34 -8 c, 42 14, 58 28, 54 34, 36 28, 18 14, 12 0 c`,
    k`-28 -6 c, -26 12, -16 24, -22 28, -36 20, -46 8, -48 -8 c`,
    [96, 84, 72].map((x) => k`${x + 5} -41 c, ${x} -31 c, ${x - 5} -41 c`),
  ).holed(
    dot(62, -50, 3.4),
    [-34, -14, 6, 26].map((x) => crease(k`${x} -26, ${x - 7} -14`, 4.4)),
  )
