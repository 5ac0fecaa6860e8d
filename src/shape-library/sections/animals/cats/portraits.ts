// Heads and faces of cats.
import { dot, half, k, type Piece, slot } from '../../../drawing'
import { catHead } from '../../../kits/animals/cat-heads'

const NOSE = k`-3.6 -2.4 c, 3.6 -2.4 c, 0 2.6 c`

export const tabby = (): Piece => {
  const head = catHead(44, -42, { scale: 2 })
  return k`${head.under}, 14 -12, 20 -2 c, 0 4, -20 -2 c, -18 -14, -15 -28, ${head.top}`.holed(
    head.eye,
    ...[k`-2 -73, 2 -64`, k`9 -73, 11 -63`, k`20 -69, 19 -61`, k`-7 -52, 4 -49`, k`-5 -41, 6 -40`].map(
      (stripe) => slot(stripe, 3.4),
    ),
  )
}

export const siameseHead = (): Piece => {
  const head = catHead(46, -42, { scale: 2.1, kind: 'siamese' })
  return k`${head.under}, 21 -14, 27 -4 c, 8 2, -12 -4 c, -8 -16, -4 -28, ${head.top}`.holed(
    head.eye,
    k`-4 -90 c, 6 -80, 7 -74, 1 -73 c`,
    slot(k`29 -29, 36 -28, 43 -33`, 2.8),
  )
}

export const longhair = (): Piece => {
  const head = catHead(46, -46, { scale: 1.9, kind: 'longhair' })
  return k`${head.under.nodes.slice(0, 5)}, 26 -20, 32 -12 c, 22 -11, 22 0 c, 14 -5, 6 6 c, 0 -3, -12 3 c,
    -14 -5, -26 -3 c, -23 -12, -33 -18 c, -25 -24, -32 -36 c, -20 -37, -12 -46,
    ${head.top.nodes.slice(2)}`.holed(head.eye, slot(k`4 -70, -3 -58, 0 -44, 10 -32`, 3))
}

export const face = (): Piece => {
  const ear = k`15 -51 c, 25 -62 c, 27 -44 c`
  return half`0 -54, 10 -56 c, 29 -76 c, 33 -46 c, 38 -34, 44 -21 c, 38 -9, 26 2, 12 7, 0 7.6`.holed(
    dot(14, -29, 6, 4, -16),
    dot(-14, -29, 6, 4, 16),
    NOSE.at(0, -13),
    ear,
    ear.mirrored(),
  )
}

/** It sits half turned to the viewer, its tail round its feet. */
export const threeQuarter = (): Piece =>
  k`10 -95, 15 -96 c, 25 -108 c, 29 -90 c, 33 -80, 30 -70, 22 -64, 26 -50, 29 -34, 28 -18, 31 -8, 36 -4,
    35 0 c, -20 0 c, -34 -4, -38 -16, -36 -30, -28 -44, -14 -56, -3 -63, -10 -70, -13 -80, -9 -90 c,
    -7 -108 c, 4 -96 c`.holed(
    dot(1, -82, 3.4, 2.6, 16),
    dot(19, -82, 3.4, 2.6, -16),
    NOSE.at(10, -73.4, 0, 0.9),
    slot(k`12 -40, 12 -17`, 2.8),
    slot(k`-24 -9, -4 -6, 16 -8`, 2.8),
  )
