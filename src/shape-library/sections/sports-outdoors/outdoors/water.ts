// On the lake: a canoe, and what anglers use.
import { behind, dot, fused, half, k, type Piece, slot, stroke, taper } from '../../../drawing'

/**
 * The end of the handle sits near the origin and the blade points up, so placing a paddle sets
 * where its handle ends.
 */
const PADDLE = half`0 -128, 6 -125, 9 -114, 9.4 -102, 6 -88, 2.6 -80 c, 2.6 -5.6 c, 6.4 -3.4 c, 6.4 1.6 c,
  0 1.6`

export const canoe = (): Piece[] => {
  const hull = k`-66 -24 c, -58 -22.6, -44 -18, 0 -16, 44 -18, 58 -22.6, 66 -24 c, 63 -11, 50 -2.4, 30 -0.4,
    -30 -0.4, -50 -2.4, -63 -11`
  const near = PADDLE.at(-40, 14, 36, 0.82)
  const far = PADDLE.at(40, 14, -36, 0.82)
  // Order of depth: the hull is in front, the near paddle yields to it, and the far one yields to
  // both. Leaving near out of the last list would let the paddles merge where they cross.
  return [
    hull.holed(slot(k`-52 -14, -30 -10.4, 0 -9.6, 30 -10.4, 52 -14`, 3)),
    ...behind(near, [hull], { gap: 2.8 }),
    ...behind(far, [hull, near], { gap: 2.8 }),
  ]
}

/** Two hooks back to back on a shank. */
const hooks = (x: number, y: number, scale: number): Piece[] => {
  const hook = stroke(taper(3.8, 2.8), k`0 3, 1 10, 5 16, 11 16.4, 15 12, 15.4 5`, 'butt', 'point')
  // The hook is mirrored about its own shank before all three pieces are scaled and moved, so the
  // pair stays even at whatever x it is given.
  return [stroke(4, k`0 -1, 0 10`, 'butt'), hook, hook.mirrored()].map((piece) => piece.at(x, y, 0, scale))
}

/**
 * The first fifth of the rod is 6.4 wide for the grip; from there it thins steadily to 6.4 - 3.8 *
 * 0.8 = 3.36 at the tip, about the width of the line hanging from it.
 */
export const spinningRod = (): Piece =>
  fused(
    stroke(
      (share) => (share < 0.2 ? 6.4 : 6.4 - 3.8 * (share - 0.2)),
      k`-54 -4, -24 -34, 4 -62, 30 -86, 46 -96, 58 -96`,
    ),
    stroke(4, k`-28 -30, -20 -22`, 'butt'),
    dot(-17, -19, 11.6, 7.4, -44).holed(),
    stroke(3.4, k`-14 -16, -6 -10, -3 -14`),
    dot(-3, -15, 3.8),
    stroke(3.4, k`57 -96, 57 -42`, 'butt'),
    k`55.4 -48 c, 58.6 -48 c, 59 -42, 63 -38, 63.4 -31, 60 -24, 58 -14 c, 56 -14 c, 54 -24, 50.6 -31, 51 -38,
      55 -42`,
  ).holed(slot(k`54 -32, 60 -32`))

/**
 * At scale 1.36 the shank starts at y -13.36, just above the spoon's lower end at -13, so the two
 * fuse. Holes come after fusing, or the ring would be filled again.
 */
export const spoonLure = (): Piece =>
  fused(
    half`0 -78, 5 -74, 9 -62, 14 -46, 16.4 -32, 13 -20, 6 -14.6, 0 -13`,
    dot(0, -84, 6.4),
    stroke(4, k`0 -88, 0 -104`, 'butt'),
    dot(0, -104, 4.6),
    hooks(0, -12, 1.36),
  ).holed(dot(0, -84, 2.6), dot(0, -66, 2.4), slot(k`-8.6 -31, -5 -45, -1.6 -54`, 2.8))

/**
 * The hole of 1.8 shares its centre with the dot of 4.6, making the eye a ring that holds the rear
 * hooks.
 */
export const plugLure = (): Piece =>
  fused(
    k`-33 -52 c, -28 -60, -16 -66, 0 -66, 18 -61, 32 -52 c, 32 -47 c, 18 -42, 0 -38, -18 -39, -29 -45`,
    k`-27 -44 c, -46 -30 c, -50 -36 c, -32 -52 c`,
    hooks(-4, -40, 0.92),
    stroke(3.4, k`31 -49.6, 40 -49.6`, 'butt'),
    dot(41, -49.6, 4.6),
    hooks(41, -46, 0.92),
  ).holed(
    dot(-19, -55, 3.4),
    dot(41, -49.6, 1.8),
    slot(k`-9 -61, -5.6 -53, -9 -44`),
    slot(k`3 -58, 20 -53.6`),
    slot(k`3 -50, 17 -48.4`),
  )
