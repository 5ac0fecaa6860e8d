// Kittens: a head as large as the body, and large eyes. They look to the right and stand on the line y = 0.
import { dot, half, k, limb, type Piece, slot } from '../../../drawing'
import { catHead } from '../../../kits/animals/cat-heads'

const tail = (way: Piece, width = 5.4) => limb(way, width, { softRoot: true })
const kind = 'kitten'
const NOSE = k`-3 -2 c, 3 -2 c, 0 2 c`

export const sitting = (): Piece => {
  const head = catHead(35, -52, { scale: 1.3, kind })
  return k`${head.under}, 14 -32, 16 -22, 15 -8, 20 -3, 20 0 c, 8 0 c, 6 -7, 3 0 c, -16 0 c, ${tail(k`-22 -6,
    -36 -6, -46 -14, -46 -26, -40 -33`)}, -26 -16, -22 -27, -13 -35, ${head.top}`.holed(
    head.eye,
    slot(k`-6 -6, -8 -14, -15 -18`, 2.8),
  )
}

export const playing = (): Piece => {
  const head = catHead(42, -29, { scale: 1.12, kind })
  return k`${head.under.nodes.slice(0, 4)}, 38 -17, 48 -24, 55 -28, 59 -24, 54 -16, 44 -8, 38 -4, 34 0 c,
    14 0 c, 8 -8, -2 -14, -10 -15, -12 -8, -8 -3, -8 0 c, -18 0 c, -20 -8, -22 -11, -24 -7, -20 -3, -20 0 c,
    -31 0 c, -33 -12, -34 -26, ${tail(k`-34 -38, -42 -50, -41 -64, -33 -72`)}, -22 -44, -10 -42, 2 -38,
    ${head.top}`.holed(head.eye)
}

export const asleep = (): Piece =>
  k`44 -15, 42 -5, 34 0 c, -14 0 c, -28 -4, -34 -14, -32 -26, -22 -36, -8 -40, 4 -38, 7 -36, 6 -49 c, 15 -43,
    24 -42 c, 35 -50 c, 37 -37 c, 43 -28`.holed(
    slot(k`-18 -9, -2 -6, 16 -7, 33 -8`, 2.8),
    slot(k`14 -22, 18 -19, 22 -22`, 2.8),
    slot(k`28 -22, 32 -19, 36 -22`, 2.8),
    slot(k`-1 -33, 1 -23, 7 -15`, 2.8),
  )

export const walking = (): Piece => {
  const head = catHead(46, -45, { scale: 1.2, kind })
  return k`${head.under}, 26 -24, 30 -12, 36 -4, 36 0 c, 24 0 c, 21 -8, 18 -12, 15 -8, 17 -3, 17 0 c, 5 0 c,
    4 -8, 2 -14, -8 -15, -14 -13, -10 -7, -5 -3, -5 0 c, -16 0 c, -20 -8, -23 -10, -25 -6, -22 -3, -22 0 c,
    -33 0 c, -34 -10, -34 -20, ${tail(k`-33 -30, -41 -42, -42 -56, -34 -64`)}, -22 -36, -8 -35, 4 -37,
    ${head.top}`.holed(head.eye)
}

/** Its face from the front, over the rim of the box. */
export const inBox = (): Piece =>
  half`0 -72, 7 -73 c, 17 -86 c, 23 -67 c, 27 -58, 26 -47, 21 -39 c, 31 -39 c, 48 -50 c, 54 -42 c, 34 -28 c,
    34 0 c, 0 0`.holed(
    dot(9.4, -54, 3.8, 3.6),
    dot(-9.4, -54, 3.8, 3.6),
    NOSE.at(0, -44),
    slot(k`-28 -32, 28 -32`, 2.8),
  )
