// Koalas.
import { both, dot, fused, half, k, layered, type Piece, slot, stroke } from '../../../drawing'

/** From the front, round the origin. */
const face = half`0 -22, 10 -21, 16 -18 c, 20 -28, 30 -33, 40 -28, 43 -17, 38 -7, 29 -3, 23 -4 c, 24 6, 18 16,
  9 20, 0 21`
/**
 * Eyes, nose and ear slots keep the coordinates of the face outline, round the same origin, so one
 * shift and one scale fit both.
 */
const features = [
  dot(10, -3, 2.7),
  dot(-10, -3, 2.7),
  half`0 -5, 4 -4, 5.4 2, 5 9, 0 12`,
  slot(k`26 -22, 33 -20, 33 -13`, 3),
  slot(k`-26 -22, -33 -20, -33 -13`, 3),
]
/**
 * Outline and holes come back apart because callers fuse the outline with a body first and cut the
 * holes afterwards. Both get the same shift and scale: at (0, -62, 1.2) the eye drawn at 10 -3
 * lands at 12 -65.6.
 */
const faceAt = (x: number, y: number, scale = 1) => ({
  outline: face.at(x, y, 0, scale),
  holes: features.map((piece) => piece.at(x, y, 0, scale)),
})

/** It sits and holds its paws together. */
export const young = (): Piece => {
  // The chin reaches -62 + 21 * 1.2 = -36.8, below the body's top edge at -44, so head and body
  // overlap and fuse.
  const head = faceAt(0, -62, 1.2)
  return fused(
    head.outline,
    half`0 -44, 20 -42, 28 -28, 30 -14, 38 -14, 44 -8, 40 -1, 28 0, 14 -3, 0 -3`,
  ).holed(head.holes, both(slot(k`22 -32, 16 -22, 5 -20`, 3), slot(k`30 -12, 22 -12, 17 -5`, 3)))
}

/** It clings to the trunk of a gum tree. */
export const onTree = (): Piece[] => {
  const trunk = fused(
    k`24 -110 c, 42 -110 c, 41 -60, 43 -20, 48 2 c, 20 2 c, 24 -20, 25 -60`,
    stroke(8, k`34 -86, 50 -98, 60 -108`),
    k`58 -108, 62 -118, 74 -124 c, 74 -112, 64 -104 c`,
    k`56 -104, 66 -104, 78 -98 c, 68 -94, 58 -98 c`,
  )
  const head = faceAt(-4, -76)
  // Both arms end at x = 42, right across the trunk, whose near edge is at about 25.
  const body = fused(
    head.outline,
    k`-20 -60, 8 -62, 18 -50, 14 -36, 16 -22, 12 -10, -4 -4, -20 -8, -30 -22, -32 -40, -28 -54`,
    stroke(11, k`6 -48, 24 -52, 42 -52`),
    stroke(11, k`4 -16, 24 -22, 42 -20`),
  ).holed(head.holes, slot(k`-18 -24, -6 -28, 4 -22`, 3))
  // What comes first lies in front, so the arms pass over the trunk.
  return layered([body, trunk], { gap: 3 })
}

/** It sits where a tree forks. */
export const inFork = (): Piece[] => {
  // The second bough starts at 2 4, inside the first, so the fork has no seam. Their widths shrink
  // from 22 to 16 and from 20 to 14.
  const tree = fused(
    stroke((share) => 22 - 6 * share, k`0 26, 2 -4, -20 -34, -44 -78`, 'butt'),
    stroke((share) => 20 - 6 * share, k`2 4, 26 -26, 50 -76`, 'butt'),
    k`-48 -70, -64 -72, -74 -84 c, -58 -86, -46 -78`,
    k`52 -64, 64 -62, 78 -72 c, 64 -78, 50 -72`,
  )
  const head = faceAt(2, -70, 0.94)
  const body = fused(
    head.outline,
    k`-10 -54, 14 -54, 24 -42, 25 -26, 17 -13, 2 -9, -13 -13, -21 -26, -20 -42`,
    stroke(10, k`-14 -42, -26 -38, -33 -46`),
    stroke(10, k`17 -40, 28 -36, 36 -44`),
  ).holed(head.holes, slot(k`-10 -24, -2 -30, 6 -30, 14 -24`, 3))
  return layered([body, tree], { gap: 3 })
}
