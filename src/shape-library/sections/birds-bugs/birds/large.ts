// Larger birds of towns and woods, and birds on the wing.
import { crease, dot, fused, k, layered, type Piece, slot, stroke, taper } from '../../../drawing'
import { leg, onTwig, openWing, patch } from '../../../kits/birds'

/** It clings to the trunk, propped on its tail, and strikes. */
export const woodpecker = (): Piece[] => {
  // Its left edge lies at about x 40, and that decides how far the bill and foot reach into it.
  // The marks in the bark are cut here, before the bird is laid over the trunk.
  const trunk = k`40 -128 c, 74 -126 c, 72 -60, 78 18 c, 38 18 c, 42 -50`.holed(
    crease(k`60 -118, 56 -108`, 4),
    crease(k`62 -78, 66 -68, 60 -56`, 4),
    crease(k`60 -16, 64 -4, 60 6`, 4),
  )
  // The bill ends at x 56 and the foot at 50, both past the trunk's edge at about 40, while the
  // tail stops at 34, just short of it. The foot starts inside the body at x 26, so that fusing
  // makes them one piece.
  const bird = fused(
    k`56 -96 c, 56 -90 c, 27 -87 c, 24 -80, 30 -64, 34 -48, 31 -32, 26 -22, 34 14 c, 22 18 c, 4 -8, -12 -30, -18 -52, -14 -70, -2 -82, -5 -92, -20 -106 c,
      -4 -116, 16 -116, 27 -101 c`,
    stroke(taper(8, 6), k`26 -42, 38 -44, 50 -37`),
  ).holed(
    dot(14, -98, 3.2),
    crease(k`2 -78, 15 -62, 15 -44, 9 -22`, 4.8),
    [k`-10 -60, 1 -57`, k`-8 -46, 3 -43`, k`-1 -32, 5 -30`].map((way) => crease(way, 4)),
  )
  // The bird is first and so stays whole; the trunk gives way by 3.6 round the bill and the foot.
  // The other order would cut those two off at the bark.
  return layered([bird, trunk], { gap: 3.6, dropsCutHoles: true })
}

/**
 * The legs start at y -16, only 2 or 3 inside the belly, whose edge is near y -13 at x 24 and -14
 * at x 6. A belly drawn higher would leave them loose. Both have the same lean and toes, which
 * keeps them parallel. The two patches are holes, so they have to stay within the outline.
 */
export const magpie = (): Piece =>
  fused(
    k`62 -46 c, 50 -40 c, 48 -28, 40 -18, 24 -13, 6 -14, -8 -20 c, -74 -34 c, -78 -44 c, -12 -42, 6 -50,
      24 -58, 38 -60, 48 -54 c`,
    leg(26, -16, { lean: 4, toes: 10 }),
    leg(8, -16, { lean: 4, toes: 10 }),
  ).holed(dot(41, -50, 2.4), patch(26, -42, 2, -34, 7), patch(34, -27, 6, -21, 7))

/** A small head over a full breast. */
export const pigeon = (): Piece =>
  fused(
    k`54 -60 c, 46 -55 c, 44 -48, 50 -36, 44 -20, 26 -12, 4 -12, -14 -16 c, -60 -24 c, -62 -34 c, -28 -38,
      -4 -48, 18 -50, 28 -58, 32 -68, 41 -71, 48 -66, 49 -62 c`,
    leg(20, -14, { lean: 4, wide: 4.4 }),
    leg(4, -14, { lean: 4, wide: 4.4 }),
  ).holed(
    dot(40, -61, 2.4),
    slot(k`24 -40, 18 -24, -2 -20, -22 -23`, 3),
    slot(k`4 -41, -2 -28`, 3.2),
    slot(k`-10 -38, -16 -28`, 3.2),
  )

/**
 * The bill is open: its tips at 60 -66 and 55 -52 have a notch between them that goes back to 42
 * -59. At the other end the sharp steps from -36 -10 to -62 -30 part the feathers of the tail. The
 * legs are rooted at y -16, just inside the belly at -14, and share one lean so that they stand
 * parallel.
 */
export const crow = (): Piece =>
  fused(
    k`60 -66 c, 42 -59 c, 55 -52 c, 38 -52 c, 38 -38, 30 -24, 14 -14, -2 -14, -14 -20 c, -36 -10 c, -40 -16 c,
      -54 -12 c, -54 -20 c, -66 -20 c, -62 -30 c, -30 -42, -10 -54, 6 -66, 20 -76, 34 -74, 43 -67 c`,
    leg(14, -16, { lean: 3, toes: 10, wide: 4.2 }),
    leg(-2, -16, { lean: 3, toes: 10, wide: 4.2 }),
  ).holed(dot(30, -64, 2.6), slot(k`12 -50, 6 -34, -12 -28, -36 -26`, 3.2))

/** A crest, a necklace, and an acorn in its bill. */
export const jay = (): Piece =>
  fused(
    k`48 -62 c, 36 -54 c, 36 -42, 30 -24, 18 -13, 4 -12, -8 -17 c, -46 14 c, -54 6 c, -22 -34, -12 -50,
      -2 -64, -14 -84 c, 8 -84, 26 -80, 36 -70 c`,
    dot(54, -57, 7.4, 8.6),
    stroke(5, k`46 -64, 62 -64`),
    onTwig([8, 18], -16, k`-36 5, -10 3.8, 20 3.4, 58 1`),
  ).holed(
    dot(25, -66, 2.6),
    slot(k`8 -68, 12 -54, 22 -48, 33 -50`, 3),
    slot(k`4 -46, 0 -34, -12 -22, -24 -12`, 3.2),
  )

/** Its far wing follows. */
export const takingOff = (): Piece =>
  fused(
    k`48 -68 c, 39 -63 c, 38 -52, 30 -34, 16 -24, 2 -22, -10 -26 c, -44 -8 c, -50 -16 c, -22 -40, -6 -52,
      8 -68, 20 -78, 32 -78, 40 -72 c`,
    openWing({
      arm: k`10 -56, -6 -72, -20 -96`,
      thick: 10,
      feathers: 6,
      wide: 11,
      first: [30, 186],
      last: [30, 244],
    }),
    k`16 -68 c, 12 -88, 16 -108, 30 -122 c, 38 -108, 38 -92, 30 -74 c`,
    stroke(4, k`10 -28, 4 -12, 10 0`),
    stroke(4, k`18 -28, 16 -12, 22 0`),
    stroke(taper(7.6, 5.6), k`-40 5, -10 4, 20 3.6, 60 1`),
  ).holed(dot(30, -68, 2.6))

/** On the wing, with a forked tail. */
export const swallow = (): Piece =>
  fused(
    k`34 -4 c, 26 3, 12 8, -4 7, -18 9, -54 24 c, -40 8 c, -64 6 c, -28 -9, -8 -12, 12 -14, 26 -12 c`,
    k`14 -10 c, 4 -22, -16 -34, -46 -40 c, -34 -24, -18 -10, -4 -4 c`,
    k`20 -10 c, 22 -24, 16 -40, 2 -54 c, 26 -46, 38 -28, 30 -8 c`,
  ).holed(dot(22, -5, 2.2))

/**
 * Two separate pieces, not fused, so they must not touch. The second lies 46 to the right and 58
 * down, less than one bird's own spread of about 98 by 78, so a longer wing or tail could run into
 * the other bird.
 */
export const swallows = (): Piece[] => [swallow().at(-18, -24), swallow().at(28, 34, 14)]
