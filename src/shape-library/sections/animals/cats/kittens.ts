// Kittens: a head as large as the body, and large eyes. They look to the right and stand on the line y = 0.
import { crease, half, k, layered, limb, type Piece } from '../../../drawing'
import { catFace, catHead } from '../../../kits/animals/cat-heads'

/**
 * The width stays the same from root to tip, unlike the tapering tails of the grown cats. The
 * result goes into an outline between rump and back.
 */
const tail = (way: Piece, width = 5.4) => limb(way, width, { softRoot: true })
/**
 * Named like the option it fills, so that the heads can take it in shorthand.
 */
const kind = 'kitten'

/**
 * The body starts at 24 -48 and ends at -8 -50, both behind the big head, which hides the closing
 * edge.
 */
export const sitting = (): Piece[] =>
  layered(
    [
      catFace(8, -62, { scale: 1.26, kind }),
      k`24 -48, 22 -30, 25 -16, 23 -6, 28 -3, 28 0 c, 13 0 c, 10 -6, 7 0 c, -16 0 c, ${tail(k`-22 -5, -38 -4, -49 -12,
        -50 -26,
        -42 -34`)}, -26 -12, -24 -26, -15 -38, -8 -50`.holed(crease(k`-4 -6, -5 -15, -13 -20`, 3.8)),
    ],
    { gap: 3.6 },
  )

export const playing = (): Piece => {
  const head = catHead(42, -29, { scale: 1.12, kind })
  // After four points of the head's lower edge, the outline reaches out to a lifted paw at 55 -28
  // before it comes down to the ground at 34 0.
  return k`${head.under.nodes.slice(0, 4)}, 38 -17, 48 -24, 55 -28, 59 -24, 54 -16, 44 -8, 38 -4, 34 0 c,
    14 0 c, 8 -8, -2 -14, -10 -15, -12 -8, -8 -3, -8 0 c, -18 0 c, -20 -8, -22 -11, -24 -7, -20 -3, -20 0 c,
    -31 0 c, -33 -12, -34 -26, ${tail(k`-34 -38, -42 -50, -41 -64, -33 -72`)}, -22 -44, -10 -42, 2 -38,
    ${head.top}`.holed(head.eye)
}

/**
 * Head and body are one outline here, so no layer gap parts them; the last crease, from -1 -33 to
 * 7 -15, marks the cheek instead.
 */
export const asleep = (): Piece =>
  k`44 -15, 42 -5, 34 0 c, -14 0 c, -28 -4, -34 -14, -32 -26, -22 -36, -8 -40, 4 -38, 7 -36, 6 -49 c, 15 -43,
    24 -42 c, 35 -50 c, 37 -37 c, 43 -28`.holed(
    crease(k`-18 -9, -2 -6, 16 -7, 33 -8`, 3.8),
    crease(k`12 -23, 17 -19, 22 -23`, 3.6),
    crease(k`27 -23, 32 -19, 37 -23`, 3.6),
    crease(k`-1 -33, 1 -23, 7 -15`, 3.8),
  )

/**
 * Four legs stand in a single outline, with soles at 38 to 25, 17 to 5, -5 to -16 and -22 to -33.
 */
export const walking = (): Piece[] =>
  layered(
    [
      catFace(32, -52, { scale: 1.16, kind }),
      k`40 -40, 34 -24, 34 -12, 38 -4, 38 0 c, 25 0 c, 22 -8, 18 -12, 15 -8, 17 -3, 17 0 c, 5 0 c, 4 -8, 2 -14, -8 -15,
        -14 -13, -10 -7, -5 -3, -5 0 c, -16 0 c, -20 -8, -23 -10, -25 -6, -22 -3, -22 0 c, -33 0 c, -34 -10, -34 -20,
        ${tail(k`-33 -30, -43 -42, -44 -56, -36 -66`)}, -22 -36, -8 -35, 10 -37, 26 -42`,
    ],
    { gap: 3.6 },
  )

/** It looks over the rim of the box. */
export const inBox = (): Piece[] =>
  layered(
    [
      half`0 -39, 33 -39 c, 50 -52 c, 57 -43 c, 35 -28 c, 35 0 c, 0 0`.holed(
        crease(k`-28 -31, 0 -31, 28 -31`, 4),
      ),
      catFace(0, -58, { scale: 1.16, kind }),
    ],
    { gap: 3.4 },
  )
