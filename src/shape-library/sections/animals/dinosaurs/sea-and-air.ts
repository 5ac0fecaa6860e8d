// Reptiles that flew and swam.
import { both, dot, fringe, fused, k, limb, type Piece } from '../../../drawing'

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

/** Long slender jaws, a ridge along its back, paddles, and the tail fin of a shark turned upside down. */
export const mosasaur = (): Piece =>
  fused(
    k`117 -66 c, 117 -60 c, 90 -55, 66 -48 c, 90 -40, 110 -34 c, 104 -26, 82 -25, 58 -28, 36 -18, 10 -12, -14 -12, -38 -17, -58 -21, -74 -16, -84 -2, -88 18 c,
      -100 2, -102 -18, -94 -34, -102 -44 c, -84 -44, -66 -38, -50 -38 c, ${fringe(k`-50 -38, -28 -46, -4 -55, 22 -58, 42 -59`, 6, 9, { lean: 0.1, belly: 0.1 })}, 42 -59 c, 54 -68,
      76 -76, 96 -75`,
    limb(k`30 -28, 30 -8, 20 8, 4 18`, [20, 19, 15, 6], { tip: 'point' }),
    limb(k`-26 -22, -34 -6, -46 2, -60 6`, [17, 16, 12, 6], { tip: 'point' }),
  ).holed(dot(70, -64, 3.6, 3, 15))
