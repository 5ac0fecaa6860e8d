// Grown cats. They look to the right and stand on the line y = 0.
import { both, dot, fringe, fused, half, k, limb, type Piece, slot, stroke } from '../../../drawing'
import { catHead } from '../../../kits/animals/cat-heads'
import { legAt } from '../../../kits/animals/legs'

/** A tail to put into an outline between the rump and the back. */
const tail = (way: Piece, root: number, tip: number) =>
  limb(way, (share) => root + (tip - root) * share, { softRoot: true })

const FORE = k`4.6 -22, 3.4 -9, 4.6 -4.4, 8 -2.8, 8.4 0 c, -2.4 0 c, -2.6 -8, -3.6 -20`
const HIND = k`9 -26, 6 -16, 3.6 -9, 4.8 -4.4, 8.2 -2.8, 8.6 0 c, -2.2 0 c, -2.6 -6, -5 -12, -4 -20, -4.6 -26`

export const walking = (): Piece => {
  const head = catHead(54, -47, { scale: 1.06 })
  return k`${head.under}, 36 -30, 39 -20, 42 -10, 44 -5, 48 -3.4, 48.4 0 c, 37 0 c, 35 -8, 30 -18, 26.5 -15,
    24 -7, 27.4 -3.4, 27.8 0 c, 16.6 0 c, 16.4 -8, 17 -17, 10 -21.5, -4 -21, -14 -20, -12 -13, -7 -7,
    -3.4 -3.4, -3 0 c, -14 0 c, -18 -7, -24 -14, -27 -13, -30 -7, -26.6 -3.4, -26 0 c, -37 0 c, -38 -8,
    -36.4 -16, -37 -26, ${tail(k`-38 -37, -47 -48, -48 -61, -40 -72`, 7, 5)}, -24 -41.5, -12 -39, 4 -40,
    16 -42, ${head.top}`.holed(head.eye)
}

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

export const loaf = (): Piece => {
  const head = catHead(52, -39, { scale: 1.1 })
  return k`${head.under}, 38 -18, 43 -12, 44 -4, 38 0 c, -34 0 c, -44 -4, -48 -16, -44 -30, -32 -40, -14 -44,
    4 -43, 16 -41, ${head.top}`.holed(head.eye, slot(k`-36 -9, -16 -6, 4 -7, 18 -13`, 2.8))
}

export const curledAsleep = (): Piece =>
  k`52 -14, 50 -6, 42 0 c, -26 0 c, -42 -4, -50 -16, -48 -30, -36 -42, -16 -48, 4 -46, 16 -39, 20 -37 c,
    21 -49 c, 30 -41 c, 40 -49 c, 42 -36 c, 50 -28`.holed(
    slot(k`-34 -12, -14 -7, 10 -7, 28 -9, 42 -9`, 2.8),
    slot(k`35 -23, 39 -20.5, 43.5 -22`, 2.6),
    slot(k`10 -33, 14 -24, 20 -17`, 2.8),
  )

export const stalking = (): Piece => {
  const head = catHead(66, -25, { scale: 0.98 })
  return k`${head.under}, 50 -12, 56 -8, 63 -6, 66 -3, 66 0 c, 52 0 c, 42 -4, 34 -9, 27 -8, 24 -4, 28 -3,
    28 0 c, 14 0 c, 12 -7, 6 -12, -8 -12, -16 -11, -14 -5, -8 -3, -8 0 c, -24 0 c, -30 -5, -34 -8, -38 -5,
    -35 -3, -35 0 c, -48 0 c, -50 -8, -49 -16, ${tail(k`-46 -23, -60 -18, -72 -14, -82 -18`, 6.4, 5)},
    -42 -33, -30 -37, -14 -32, 4 -29, 18 -35, 30 -37, ${head.top.nodes.slice(1)}`.holed(head.eye)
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
    )}, -34 -14, -34 -28, -26 -43, -14 -53, ${head.top}`.holed(head.eye, slot(k`12 -39, 5 -38, 0 -34`, 2.8))
}

export const siamese = (): Piece => {
  const head = catHead(52, -62, { scale: 1, kind: 'siamese' })
  const [fore, hind] = [
    { tall: 1.55, wide: 0.9 },
    { tall: 1.4, wide: 0.9 },
  ]
  return k`${head.under}, 36 -46, 34 -38, ${legAt(FORE, 27, fore)}, ${legAt(FORE, 14, fore).nodes.slice(1)},
    4 -31, -6 -32, -12 -34, ${legAt(HIND, -21, hind).nodes.slice(1, 10)},
    ${legAt(HIND, -34, hind).nodes.slice(2, 10)}, -39 -38, ${tail(
      k`-38 -48, -52 -52, -64 -62, -70 -76`,
      5.4,
      4.4,
    )}, -28 -52, -12 -50, 4 -50, 18 -54, ${head.top}`.holed(head.eye)
}

/** From the front: a broad flat face, cheeks and coat all fluff. */
export const persian = (): Piece =>
  half`0 -92, 12 -93, 18 -91 c, 27 -101 c, 32 -86 c, 39 -76, 42 -64, 38 -54, 46 -46, 47 -34, 44 -26, 51 -16,
    49 -4, 40 0 c, 0 0`.holed(
    both(dot(15, -73, 5)),
    k`-4 -69 c, 4 -69 c, 0 -64 c`,
    slot(k`-12 -58, -6 -55, 0 -60, 6 -55, 12 -58`, 3),
    slot(k`-34 -50, -22 -42, -12 -46, 0 -38, 12 -46, 22 -42, 34 -50`, 3),
    slot(k`0 -5, 0 -20`, 3),
    both(slot(k`17 -5, 17 -14, 13 -22`, 3)),
  )

/** Big and long-haired: a ruff, trousers and a tail like a feather duster. */
export const maineCoon = (): Piece => {
  const head = catHead(61, -63, { scale: 1.2, kind: 'longhair' })
  const fore = { tall: 1.3, wide: 1.2 }
  return k`${head.under.nodes.slice(0, 5)}, 50 -46, 48 -36 c, 42 -34, 37 -26,
    ${legAt(FORE, 29, fore).nodes.slice(1)}, ${legAt(FORE, 14, fore).nodes.slice(1, -1)}, 8 -25, -2 -21,
    -13 -24, ${legAt(HIND, -22, fore).nodes.slice(2, 8)}, -28 -20,
    ${legAt(HIND, -38, fore).nodes.slice(2, 8)}, -47 -22, -47 -36, -56 -40, -68 -52, -76 -68, -78 -86,
    -72 -98, -64 -98, -53 -88, -46 -74, -40 -60, -32 -53, -20 -52, -4 -51, 12 -52, 24 -57, ${head.top}`.holed(
    head.eye,
    slot(
      k`36 -54,
      30 -45, 32 -34`,
      3,
    ),
    slot(k`-67 -84, -61 -70, -54 -58`, 3),
  )
}

/** Bald: large ears, a thin tail. */
export const sphynx = (): Piece => {
  const head = catHead(27, -72, { scale: 1.08, kind: 'siamese' })
  return k`${head.under}, 12 -52, 14 -40, 13 -20, 15 -6, 21 -3, 21 0 c, 8 0 c, 6 -12, 3 -8, 6 -3, 6 0 c,
    -20 0 c, ${tail(k`-26 -4, -40 -3, -52 -8, -56 -20, -48 -27`, 4.6, 4)}, -31 -12, -30 -26, -20 -38, -8 -50,
    -3 -62, ${head.top}`.holed(head.eye, slot(k`-4 -8, -6 -20, -16 -26, -23 -20`, 2.8))
}
