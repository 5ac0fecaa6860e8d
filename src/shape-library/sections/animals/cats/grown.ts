// Grown cats. They look to the right and stand on the line y = 0.
import {
  both,
  crease,
  dot,
  fringe,
  fused,
  half,
  k,
  layered,
  limb,
  type Piece,
  stroke,
} from '../../../drawing'
import { catFace, catHead } from '../../../kits/animals/cat-heads'
import { legAt } from '../../../kits/animals/legs'

/** A tail to put into an outline between the rump and the back. */
const tail = (way: Piece, root: number, tip: number) =>
  limb(way, (share) => root + (tip - root) * share, { softRoot: true })

/**
 * The points run down the front, along the sole and up the back, the direction in which a body
 * outline passes its legs from the chest to the rump. Reversed, the outline would cross itself.
 */
const FORE = k`4.6 -22, 3.4 -9, 4.6 -4.4, 8 -2.8, 8.4 0 c, -2.4 0 c, -2.6 -8, -3.6 -20`
/**
 * Eleven points in the same direction as the foreleg. The Siamese picks them by index, so adding
 * or removing one means adapting its slices.
 */
const HIND = k`9 -26, 6 -16, 3.6 -9, 4.8 -4.4, 8.2 -2.8, 8.6 0 c, -2.2 0 c, -2.6 -6, -5 -12, -4 -20, -4.6 -26`

/** The body passes behind the head. */
const faced = (face: Piece, body: Piece) => layered([face, body], { gap: 3.4 })

/**
 * The outline goes from the chest over the four legs to the rump, takes in the tail there and
 * returns along the back. It starts at 52 -42 and ends at 50 -54, both hidden behind the head, so
 * the closing edge is not seen.
 */
export const walking = (): Piece[] =>
  faced(
    catFace(50, -54, { scale: 0.96 }),
    k`52 -42, 44 -30, 40 -20, 42 -10, 44 -5, 48 -3.4, 48.4 0 c, 37 0 c, 35 -8, 30 -18, 26.5 -15, 24 -7, 27.4 -3.4,
      27.8 0 c, 16.6 0 c, 16.4 -8, 17 -17, 10 -21.5, -4 -21, -14 -20, -12 -13, -7 -7, -3.4 -3.4, -3 0 c, -14 0 c,
      -18 -7, -24 -14, -27 -13, -30 -7, -26.6 -3.4, -26 0 c, -37 0 c, -38 -8, -36.4 -16, -37 -26,
      ${tail(k`-38 -37, -47 -48, -48 -61, -40 -72`, 7, 5)}, -24 -41.5, -12 -39, 4 -40, 20 -43, 34 -50, 50 -54`,
  )

/**
 * Ears, back and haunches are the same on both sides, so a half shape does for them. The tail is
 * fused on afterwards because it lies on one side; it starts at 14 -5, inside the body.
 */
export const sittingBack = (): Piece =>
  fused(
    half`0 -91, 7 -92 c, 16 -107 c, 21.6 -87 c, 24.4 -79, 20 -68, 13 -62, 20 -54, 28 -38, 33 -20, 31 -7,
      24 0 c, 0 0`,
    stroke(7, k`14 -5, 34 -4, 50 -6, 58 -16, 52 -25`),
  )

export const stretching = (): Piece => {
  // A head in profile comes in parts: the lower edge opens the body's outline, the upper edge
  // closes it, and the eye is cut out last.
  const head = catHead(44, -26, { scale: 0.96 })
  // Five points of the lower edge are kept before the outstretched forelegs take over, and the
  // upper edge loses its first point, where the back arrives at 10 -26. Other cuts would put a
  // kink in the neck.
  return k`${head.under.nodes.slice(0, 5)}, 40 -13, 50 -10, 60 -7, 64 -4, 64 0 c, 46 0 c, 30 -2, 18 -3, 6 -10,
    -6 -18, -14 -22, -15 -15, -12 -7, -8 -3, -7.4 0 c, -18 0 c, -19 -7, -23 -16, -27 -20, -28 -12, -24 -3,
    -23.4 0 c, -34 0 c, -35 -10, -38 -20, -40 -34, ${tail(k`-38 -48, -46 -58, -46 -72, -38 -82`, 7, 5)},
    -26 -52, -16 -46, -2 -34, 10 -26, ${head.top.nodes.slice(1)}`.holed(head.eye)
}

/** Frightened: back up, tail up, its fur on end. */
export const arched = (): Piece => {
  const head = catHead(55, -42, { scale: 0.98, degrees: 6 })
  // The fringe replaces the smooth back between -29 -64 and 25 -53. Both points are also written
  // out in the outline around it, so the ragged fur joins on exactly; if the back moves, each end
  // has to be changed in both places.
  return k`${head.under}, 34 -26, 36 -16, 37 -6, 41 -3, 41.4 0 c, 30 0 c, 28 -14, 25 -20, 23 -14, 23 -5,
    26 -3, 26 0 c, 15 0 c, 14 -12, 12 -24, 2 -36, -8 -32, -13 -22, -12 -12, -11 -5, -7 -3, -7 0 c, -18 0 c,
    -19 -10, -22 -18, -24 -14, -24 -5, -20 -3, -20 0 c, -31 0 c, -33 -14, -36 -30, -36 -44, -42 -54, -47 -70,
    -46 -88, -40 -104 c, -34 -88, -33 -72, -29 -64 c, ${fringe(
      k`-29 -64, -16 -75, 0 -76, 14 -67,
    25 -53`,
      7,
      5,
      { lean: 0.2, belly: 0.4 },
    )}, 25 -53 c, ${head.top.nodes.slice(2)}`.holed(head.eye)
}

/**
 * No legs are drawn: the underside is one straight edge from 46 to -34, and a crease hints at what
 * is tucked in.
 */
export const loaf = (): Piece[] =>
  faced(
    catFace(34, -37, { scale: 1.06 }),
    k`44 -22, 50 -10, 46 0 c, -34 0 c, -46 -4, -51 -17, -47 -32, -34 -42, -14 -46, 6 -44, 22 -38, 36 -32`.holed(
      crease(k`-38 -12, -16 -8, 6 -9, 20 -14`, 4),
    ),
  )

export const curledAsleep = (): Piece[] => {
  // The closed eyes are creases that sag in the middle, from -1 to 2 and back. The face is drawn
  // upright round the origin and tilted only when it is placed.
  const face = half`0 -14, 7 -15 c, 11 -22, 18 -29 c, 22 -20, 22 -8, 24 1, 20 10, 11 16, 0 18`.holed(
    both(crease(k`5.4 -1, 9.6 2, 14 -1`, 3)),
    k`-2.8 6 c, 2.8 6 c, 0 9.2 c`,
  )
  // From front to back: face, tail, body. The tail curls along the lower edge of the body and
  // would vanish behind it if the two changed places.
  return layered(
    [
      face.at(32, -25, 8, 1.15),
      limb(k`-46 -22, -36 -9, -16 -6, 4 -7`, [15, 13, 12, 11]),
      k`36 -24, 18 -12, 0 -4, -24 0, -46 -5, -56 -20, -52 -40, -36 -56, -12 -63, 14 -58, 30 -46, 38 -32`,
    ],
    { gap: 3.4 },
  )
}

/** Low between its shoulders, its eyes on the prey. */
export const stalking = (): Piece[] =>
  faced(
    catFace(52, -36, { scale: 1.15 }),
    fused(
      k`58 -34, 48 -16, 30 -13, 0 -17, -28 -12, -46 -18, -52 -32, -46 -46, -30 -52, -12 -46, 4 -42, 18 -50, 32 -56, 48 -48`,
      limb(k`38 -26, 54 -9, 74 -4`, [22, 10, 8]),
      limb(k`20 -30, 12 -13, 26 -4`, [24, 11, 8]),
      limb(k`-28 -30, -14 -16, -20 -4, -8 -4`, [28, 14, 9, 8]),
      limb(k`-40 -28, -46 -14, -58 -4`, [24, 12, 8.4]),
      limb(k`-44 -40, -62 -38, -76 -46, -82 -60`, [9, 8, 7, 6]),
    ),
  )

/**
 * The cat is drawn level and then turned as a whole. The eye gets the same turn, because the head
 * supplies it in its level position.
 */
export const pouncing = (): Piece => {
  const head = catHead(50, -52, { scale: 1 })
  return k`${head.under}, 36 -36, 46 -32, 58 -28, 62 -23, 59 -18 c, 46 -21, 34 -25, 28 -26, 36 -18, 46 -13,
    49 -8, 45 -4 c, 32 -9, 20 -18, 12 -24, 0 -26, -12 -26, -22 -22, -32 -14, -42 -10, -50 -2, -55 -1,
    -58 -5 c, -52 -14, -44 -22, -40 -27, -50 -24, -60 -16, -65 -15, -68 -19 c, -58 -30, -46 -38, -42 -44,
    ${tail(k`-36 -48, -50 -54, -62 -64, -64 -78`, 7, 5)}, -26 -53, -12 -52, 2 -50, 14 -51, ${head.top}`
    .turned(-10)
    .holed(head.eye.turned(-10))
}

/** It licks the paw that it holds up. */
export const grooming = (): Piece => {
  const head = catHead(27, -62, { scale: 1.06, degrees: 12 })
  // Three points of the lower edge lead to the chin; then the outline goes out to the raised paw
  // at 40 -50, close to the muzzle, and back down to the leg that stands.
  return k`${head.under.nodes.slice(0, 3)}, 30 -55 c, 35 -58, 40 -55, 40 -50, 35 -45, 26 -40, 20 -36, 17 -28,
    16 -14, 18 -5, 23 -3, 23 0 c, 9 0 c, 7 -7, 4 0 c, -20 0 c, ${tail(
      k`-26 -5, -42 -3, -56 -6, -63 -14`,
      7,
      5.4,
    )}, -34 -14, -34 -28, -26 -43, -14 -53, ${head.top}`.holed(head.eye, crease(k`12 -39, 5 -38, 0 -34`, 3.6))
}

/** Slender, with a wedge of a face under large ears. */
export const siamese = (): Piece[] => {
  // The hind leg is drawn taller than the foreleg, 26 against 22, so it is stretched less: 26 *
  // 1.3 = 33.8 and 22 * 1.4 = 30.8.
  const [fore, hind] = [
    { tall: 1.4, wide: 0.95 },
    { tall: 1.3, wide: 0.95 },
  ]
  // The slices drop the points at the top of the legs, since the body's own points, such as 37 -26
  // and -12 -30, make the joins. For the hind legs the end index of 10 drops the last of the
  // eleven points too.
  return faced(
    catFace(44, -56, { kind: 'siamese', scale: 1.1 }),
    k`54 -36, 42 -30, 37 -26, ${legAt(FORE, 29, fore).nodes.slice(1)}, ${legAt(FORE, 14, fore).nodes.slice(1)}, 4 -27, -6 -28, -12 -30,
      ${legAt(HIND, -20, hind).nodes.slice(1, 10)}, ${legAt(HIND, -35, hind).nodes.slice(2, 10)}, -40 -34,
      ${tail(k`-39 -45, -54 -48, -66 -58, -72 -74, -66 -88`, 5.8, 4.8)}, -28 -49, -12 -47, 4 -47, 18 -51, 28 -57, 44 -60`,
  )
}

/** A broad flat face with large eyes, and a coat that is all fluff. */
export const persian = (): Piece[] => {
  const head =
    half`0 -92, 13 -93 c, 20 -102, 30 -106 c, 35 -96, 35 -86 c, 40 -81, 47 -77 c, 43 -71, 47 -61 c, 41 -58, 37 -50 c,
      28 -43, 14 -41, 0 -41`.holed(both(dot(15, -72, 5, 5.4)), k`-4.6 -63 c, 4.6 -63 c, 0 -57.4 c`)
  // The tail has a width for each of its four points, so it swells from 16 to 21 and narrows to 12
  // at the tip.
  const body = fused(
    half`0 -56, 26 -54, 33 -42, 42 -34 c, 38 -27, 46 -18 c, 42 -12, 48 0 c, 0 0`,
    limb(k`34 -10, 56 -11, 69 -22, 72 -42`, [16, 20, 21, 12]),
  ).holed(both(crease(k`11 -5, 12 -14, 10 -25`, 4)))
  // The body's top at -56 lies well behind the head, whose lower edge is at -41, so no gap opens
  // at the neck.
  return layered([head, body], { gap: 3.6 })
}

/** Big and long-haired: tall ears, a ruff and a tail like a feather duster. */
export const maineCoon = (): Piece[] =>
  faced(
    catFace(0, -86, { kind: 'longhair', scale: 1.2 }),
    fused(
      half`0 -66, 24 -64, 27 -54 c, 22 -46, 28 -36 c, 25 -28, 34 -18, 32 -6, 36 0 c, 0 0`,
      k`22 -4 c, 24 -16, 44 -18, 50 -32, 44 -46 c, 50 -56, 46 -68 c, 58 -68, 66 -78 c, 72 -66, 80 -58 c, 78 -46, 82 -34 c,
        74 -26, 70 -14 c, 54 0, 30 0 c`,
    ).holed(both(crease(k`8 -5, 9 -18, 7 -32`, 4))),
  )

/** Bald: large ears, a wrinkled brow, a thin tail. */
export const sphynx = (): Piece[] =>
  faced(
    catFace(8, -78, { kind: 'siamese', scale: 1.36 }).holed(
      crease(k`0 -92, 8 -94, 16 -92`, 3.8),
      crease(k`3 -84.6, 8 -86, 13 -84.6`, 3.8),
    ),
    k`22 -62, 22 -50, 25 -36, 22 -18, 25 -6, 32 -3, 32 0 c, 14 0 c, 9 -12, 5 0 c, -22 0 c, ${tail(
      k`-28 -4, -44 -3, -57 -8, -62 -22, -54 -32`,
      5.4,
      4.6,
    )}, -33 -12, -32 -28, -20 -42, -8 -54, -6 -64`.holed(crease(k`-10 -7, -8 -20, -16 -27, -24 -22`, 4)),
  )
