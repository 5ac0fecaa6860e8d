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

const FORE = k`4.6 -22, 3.4 -9, 4.6 -4.4, 8 -2.8, 8.4 0 c, -2.4 0 c, -2.6 -8, -3.6 -20`
const HIND = k`9 -26, 6 -16, 3.6 -9, 4.8 -4.4, 8.2 -2.8, 8.6 0 c, -2.2 0 c, -2.6 -6, -5 -12, -4 -20, -4.6 -26`

/** The body passes behind the head. */
const faced = (face: Piece, body: Piece) => layered([face, body], { gap: 3.4 })

export const walking = (): Piece[] =>
  faced(
    catFace(50, -54, { scale: 0.96 }),
    k`52 -42, 44 -30, 40 -20, 42 -10, 44 -5, 48 -3.4, 48.4 0 c, 37 0 c, 35 -8, 30 -18, 26.5 -15, 24 -7, 27.4 -3.4,
      27.8 0 c, 16.6 0 c, 16.4 -8, 17 -17, 10 -21.5, -4 -21, -14 -20, -12 -13, -7 -7, -3.4 -3.4, -3 0 c, -14 0 c,
      -18 -7, -24 -14, -27 -13, -30 -7, -26.6 -3.4, -26 0 c, -37 0 c, -38 -8, -36.4 -16, -37 -26,
      ${tail(k`-38 -37, -47 -48, -48 -61, -40 -72`, 7, 5)}, -24 -41.5, -12 -39, 4 -40, 20 -43, 34 -50, 50 -54`,
  )

export const sittingBack = (): Piece =>
  fused(
    half`0 -91, 7 -92 c, 16 -107 c, 21.6 -87 c, 24.4 -79, 20 -68, 13 -62, 20 -54, 28 -38, 33 -20, 31 -7,
      24 0 c, 0 0`,
    stroke(7, k`14 -5, 34 -4, 50 -6, 58 -16, 52 -25`),
  )

export const stretching = (): Piece => {
  const head = catHead(44, -26, { scale: 0.96 })
  return k`${head.under.nodes.slice(0, 5)}, 40 -13, 50 -10, 60 -7, 64 -4, 64 0 c, 46 0 c, 30 -2, 18 -3, 6 -10,
    -6 -18, -14 -22, -15 -15, -12 -7, -8 -3, -7.4 0 c, -18 0 c, -19 -7, -23 -16, -27 -20, -28 -12, -24 -3,
    -23.4 0 c, -34 0 c, -35 -10, -38 -20, -40 -34, ${tail(k`-38 -48, -46 -58, -46 -72, -38 -82`, 7, 5)},
    -26 -52, -16 -46, -2 -34, 10 -26, ${head.top.nodes.slice(1)}`.holed(head.eye)
}

/** Frightened: back up, tail up, its fur on end. */
export const arched = (): Piece => {
  const head = catHead(55, -42, { scale: 0.98, degrees: 6 })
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

export const loaf = (): Piece[] =>
  faced(
    catFace(34, -37, { scale: 1.06 }),
    k`44 -22, 50 -10, 46 0 c, -34 0 c, -46 -4, -51 -17, -47 -32, -34 -42, -14 -46, 6 -44, 22 -38, 36 -32`.holed(
      crease(k`-38 -12, -16 -8, 6 -9, 20 -14`, 4),
    ),
  )

export const curledAsleep = (): Piece =>
  k`52 -14, 50 -6, 42 0 c, -26 0 c, -42 -4, -50 -16, -48 -30, -36 -42, -16 -48, 4 -46, 16 -39, 20 -37 c,
    21 -49 c, 30 -41 c, 40 -49 c, 42 -36 c, 50 -28`.holed(
    crease(k`-34 -15, -14 -10, 10 -10, 26 -11, 40 -12`, 3.8),
    crease(k`33 -24, 38 -20.5, 44 -23`, 3.4),
    crease(k`10 -33, 14 -24, 20 -17`, 3.8),
  )

/** Low on its legs, its back level, its eyes on the prey. */
export const stalking = (): Piece => {
  const head = catHead(80, -38, { scale: 1.1, degrees: 4 })
  return fused(
    k`${head.under}, 52 -24, 40 -20, 20 -22, -2 -24, -20 -20, -40 -18, -54 -24, -56 -38, -46 -48, -26 -46, -4 -43, 14 -48, 28 -54, 44 -54, ${head.top.nodes.slice(1)}`,
    limb(k`38 -32, 50 -18, 66 -5, 74 -4`, [22, 11, 8.4, 8]),
    limb(k`26 -32, 20 -16, 28 -5, 36 -4`, [20, 10, 8.4, 8]),
    limb(k`-38 -32, -18 -18, -26 -5, -16 -4`, [26, 13, 8.4, 8]),
    limb(k`-44 -28, -46 -14, -60 -5, -50 -4`, [22, 12, 8.4, 8]),
    limb(k`-50 -38, -70 -30, -86 -28, -100 -36, -108 -46`, [10, 8, 7.4, 7, 6.4]),
  ).holed(head.eye)
}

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
  return k`${head.under.nodes.slice(0, 3)}, 30 -55 c, 35 -58, 40 -55, 40 -50, 35 -45, 26 -40, 20 -36, 17 -28,
    16 -14, 18 -5, 23 -3, 23 0 c, 9 0 c, 7 -7, 4 0 c, -20 0 c, ${tail(
      k`-26 -5, -42 -3, -56 -6, -63 -14`,
      7,
      5.4,
    )}, -34 -14, -34 -28, -26 -43, -14 -53, ${head.top}`.holed(head.eye, crease(k`12 -39, 5 -38, 0 -34`, 3.6))
}

export const siamese = (): Piece[] => {
  const [fore, hind] = [
    { tall: 1.55, wide: 0.95 },
    { tall: 1.4, wide: 0.95 },
  ]
  return faced(
    catFace(44, -70, { kind: 'siamese', scale: 1.02 }),
    k`42 -56, 38 -44, 34 -36, ${legAt(FORE, 27, fore)}, ${legAt(FORE, 13, fore).nodes.slice(1)}, 4 -31, -6 -32, -12 -34,
      ${legAt(HIND, -20, hind).nodes.slice(1, 10)}, ${legAt(HIND, -35, hind).nodes.slice(2, 10)}, -40 -38,
      ${tail(k`-39 -48, -53 -52, -65 -62, -71 -76`, 5.6, 4.6)}, -28 -52, -12 -50, 4 -50, 18 -54, 28 -62, 44 -66`,
  )
}

/** A broad flat face with its nose between its eyes, and a coat that is all fluff. */
export const persian = (): Piece[] => {
  const head =
    half`0 -99, 14 -100, 20 -98 c, 25 -108, 34 -115 c, 42 -102, 39 -88 c, 46 -84, 51 -75 c, 46 -73, 49 -63 c, 42 -61, 39 -53 c, 30 -50, 26 -45 c,
    12 -41, 0 -41`.holed(
      both(k`9 -74 c, 15 -83, 27 -83 c, 27 -75, 18 -70`, crease(k`30 -60, 38 -63`, 3.8)),
      k`-4.6 -69 c, 4.6 -69 c, 0 -63.6 c`,
      crease(k`-8 -54, 0 -57, 8 -54`, 4),
    )
  const pupil = dot(18.4, -77, 2.7, 4.4).detail()
  const body =
    k`-24 -56 c, -38 -50, -40 -40 c, -46 -34, -45 -26 c, -52 -18, -50 -10 c, -54 -4, -50 0 c, 44 0 c, 62 2, 78 -8, 82 -26 c, 76 -28, 74 -40 c, 66 -38, 60 -46 c,
      56 -38, 54 -28, 48 -22 c, 46 -32, 40 -40 c, 38 -50, 24 -56 c`.holed(
      crease(k`0 -7, 0 -25`, 4.4),
      both(crease(k`20 -7, 21 -17, 16 -28`, 4.4)),
    )
  return [...layered([head, body], { gap: 3.9 }), ...both(pupil)]
}

/** Big and long-haired: a ruff, trousers and a tail like a feather duster. */
export const maineCoon = (): Piece[] => {
  const leg = { tall: 1.3, wide: 1.25 }
  return faced(
    catFace(48, -74, { kind: 'longhair', scale: 1.04 }),
    k`52 -52, 46 -40 c, 40 -36, 37 -28, ${legAt(FORE, 29, leg).nodes.slice(1)}, ${legAt(
      FORE,
      13,
      leg,
    ).nodes.slice(1, -1)},
      6 -26, -2 -20 c, -8 -26, -14 -25, ${legAt(HIND, -22, leg).nodes.slice(2, 8)}, -29 -19,
      ${legAt(HIND, -40, leg).nodes.slice(2, 8)}, -50 -22, -50 -36, -62 -38, -72 -44 c, -72 -52, -84 -60 c, -80 -68,
      -90 -78 c,
      -82 -84, -86 -96 c, -72 -100, -60 -94, -50 -80, -44 -64, -36 -56, -20 -54, -4 -53, 14 -55, 28 -62, 48 -68`,
  )
}

/** Bald: large ears, a thin tail. */
export const sphynx = (): Piece => {
  const head = catHead(27, -72, { scale: 1.08, kind: 'siamese' })
  return k`${head.under}, 12 -52, 14 -40, 13 -20, 15 -6, 21 -3, 21 0 c, 8 0 c, 6 -12, 3 -8, 6 -3, 6 0 c,
    -20 0 c, ${tail(k`-26 -4, -40 -3, -52 -8, -56 -20, -48 -27`, 4.6, 4)}, -31 -12, -30 -26, -20 -38, -8 -50,
    -3 -62, ${head.top}`.holed(head.eye, crease(k`-4 -8, -6 -20, -16 -26, -23 -20`, 3.8))
}
