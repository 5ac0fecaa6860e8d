// Heads and faces of cats.
import { both, crease, dot, half, k, type Piece, slot } from '../../../drawing'
import { catHead } from '../../../kits/animals/cat-heads'

const NOSE = k`-3.6 -2.4 c, 3.6 -2.4 c, 0 2.6 c`

/** A nose and a mouth for a light muzzle, whose upper edge is there. */
const muzzle = (y: number): Piece => half`0 0, 7 0, 5.4 4.4, 2 6.4, 2 9, 9 10.6, 8.4 14, 0 13`.at(0, y)

/** An M on its forehead, stripes on its cheeks. */
export const tabby = (): Piece[] => [
  half`0 -28, 14 -30 c, 22 -44, 36 -58 c, 44 -40, 44 -16, 48 2, 40 21, 23 33, 0 37`.holed(
    both(dot(18, 0, 5.4, 4.4, -14)),
    half`0 8, 6 8, 12 13, 23 15, 27 21, 19 29, 8 31, 0 31`,
    crease(k`0 -25, 0 -12`, 5.6),
    both(crease(k`10 -26, 9 -14`, 5.6), crease(k`41 3, 32 5`, 5.4), crease(k`39 15, 32 14`, 5.2)),
  ),
  muzzle(12),
]

export const siameseHead = (): Piece => {
  const head = catHead(46, -42, { scale: 2.1, kind: 'siamese' })
  return k`${head.under}, 21 -14, 27 -4 c, 8 2, -12 -4 c, -8 -16, -4 -28, ${head.top}`.holed(
    head.eye,
    k`-4 -90 c, 6 -80, 7 -74, 1 -73 c`,
    crease(k`27 -32, 34 -31, 40 -35`, 4),
  )
}

/** In a ruff, with tufts in its ears. */
export const longhair = (): Piece[] => [
  half`0 -30, 13 -32 c, 20 -48, 34 -64 c, 44 -46, 43 -26 c, 57 -20 c, 51 -8, 63 2 c, 54 8, 59 21 c, 46 23, 46 35 c,
    34 33, 28 44 c,
    14 39, 0 45 c`.holed(
    both(dot(18, -5, 5.4, 4.6, -14)),
    half`0 4, 6 4, 12 9, 23 11, 27 18, 19 27, 8 29, 0 29`,
    both(crease(k`30 -50, 29 -40, 34 -31`, 5)),
  ),
  muzzle(8),
]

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
