// Jellyfish, and the man o' war with its sail.
import { both, crease, fringe, fused, half, k, limb, type Piece, stroke, taper } from '../../../drawing'
import { animalPen } from '../../../kits/pens'
import { smile } from './faces'

/**
 * Draws jellyfish whose tentacles are joined in two ways. The plain and the happy one set limbs
 * among the nodes of a half outline, in order from the rim to the middle; the moon jelly and the
 * man o' war fuse separate tentacles to the body, which needs them to overlap it.
 */
const { slot, dot } = animalPen

/**
 * The slot at x 0 is its own mirror image, so it stays outside both.
 */
export const jellyfish = (): Piece =>
  half`0 -122, 20 -118, 36 -106, 45 -88, 46 -72 c, ${limb(k`38 -72, 42 -56, 34 -40, 40 -24, 34 -8`, taper(6.4, 4.4))}, 29 -69,
    ${limb(k`20 -71, 24 -52, 15 -34, 21 -14, 15 2`, taper(7, 4.4))}, 10 -67, 6.5 -50, 9 -36, 5 -22, 6 -12, 0 -8`.holed(
    slot(k`0 -112, 0 -82`, 3.3),
    both(slot(k`13 -108, 20 -97, 22 -82`, 3.3)),
  )

/** Four horseshoes shine through its flat bell, like a clover. */
export const moonJelly = (): Piece =>
  fused(
    half`0 -116, 24 -112, 44 -99, 56 -80, 58 -62 c, ${fringe(k`58 -62, 0 -54`, 4, 5, { style: 'soft' })}, 0 -54`,
    both(
      limb(k`7 -60, 12 -44, 5 -30, 11 -16, 6 -2`, taper(11, 5)),
      limb(k`26 -60, 32 -46, 26 -34, 31 -22`, taper(6, 4.4)),
      limb(k`45 -64, 50 -52, 45 -42, 49 -32`, taper(6, 4.4)),
    ),
  ).holed(
    [45, 135, 225, 315].map((degrees) =>
      slot(k`9 -5.6, 17 -8, 21 0, 17 8, 9 5.6`.turned(degrees).scaled(1.15, 0.85).at(0, -85), 4),
    ),
  )

/**
 * Both pupils shift by 1 to the right, so the eyes look the same way.
 */
export const happyJellyfish = (): Piece[] => [
  half`0 -116, 18 -113, 32 -102, 39 -86, 38 -70, 32 -60 c,
    ${limb(k`26 -62, 30 -53, 31 -44, 26 -36, 22 -28, 25 -19, 30 -12, 29 -4`, taper(7, 5))}, 18 -57,
    ${limb(k`10 -59, 13 -50, 12 -41, 7 -32, 7 -23, 11 -14, 10 -5`, taper(7, 5))}, 0 -55`.holed(
    both(dot(13, -83, 4.4)),
    slot(smile(0, -70, 10, 3), 2.4),
  ),
  ...[13, -13].map((x) => dot(x + 1, -82.5, 2).detail()),
]

/** A sail full of air on the water, and below it tentacles without end. */
export const manOWar = (): Piece[] => {
  const sail =
    k`-58 -8 c, -46 -14, -36 -30, -18 -46, 6 -52, 28 -46, 42 -30, 48 -14, 42 -4, 20 0, -10 1, -36 -1`.holed(
      [k`-24 -20, -18 -37`, k`-7 -20, -3 -43`, k`10 -20, 12 -43`, k`26 -20, 27 -37`].map((way) =>
        crease(way, 4.4),
      ),
      crease(k`-38 -9, -6 -9, 32 -10`, 4),
    )
  // Here long counts half waves: each takes four steps of 5 downwards and swings up to 5 sideways.
  // A long of 5 gives 21 places and ends at 96, straight below its start. Starting at -4 puts the
  // top inside the sail, so the two fuse.
  const tentacle = (x: number, long: number) =>
    stroke(
      taper(6.4, 4.4),
      Array.from({ length: 4 * long + 1 }, (_, i) => ({
        x: x + 5 * Math.sin((Math.PI * i) / 4),
        y: -4 + 5 * i,
      })),
    )
  return [fused(sail, tentacle(-26, 2), tentacle(-10, 4), tentacle(6, 5), tentacle(22, 3))]
}
