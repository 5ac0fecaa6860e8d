// A king's treasures, and chessmen.
import { disc, dot, fused, half, k, layered, type Piece, slot, stroke } from '../../../drawing'

/** A sceptre leans behind the orb. */
export const sceptreAndOrb = (): Piece[] => {
  // In degrees from the upright: the staff goes 58 across and 98 up, and atan(58 / 98) is about
  // 30.6. The collar and the head are turned by it, so it has to change with the staff's end
  // points.
  const lean = 30.6
  // Built about x = 0, where it is symmetric, and moved 26 to the right only once its bands are
  // cut, so they move with it.
  const orb = fused(
    disc(26, 36).at(0, -26),
    stroke(12, k`0 -54, 0 -50`, 'butt'),
    stroke(5.6, k`0 -80, 0 -50`, 'butt'),
    stroke(5.6, k`-10 -69, 10 -69`, 'butt'),
  )
    .holed(fused(stroke(3.6, k`-20 -28, 0 -23, 20 -28`), stroke(3.6, k`0 -24, 0 -44`)))
    .at(26, 0)
  const sceptre = fused(
    stroke(5, k`-34 -2, 24 -100`),
    stroke(10, k`0 -3, 0 3`, 'butt').at(23, -98, lean),
    k`-3 0 c, -8 -7, -6 -14, 0 -22 c, 6 -14, 8 -7, 3 0 c`.at(25, -101, lean),
  )
  return layered([orb, sceptre])
}

export const goblet = (): Piece =>
  half`0 -89, 22 -89 c, 22 -74, 18 -60, 10 -51, 4 -46 c, 4 -41, 8.6 -37, 8.6 -33, 4 -29, 4 -18, 9 -11, 20.4 -7 c,
    20.4 -1 c, 0 -1`.holed(
    slot(k`-18 -82, 0 -80, 18 -82`, 2.6),
    dot(-11, -69, 2.8),
    dot(0, -68, 3.2),
    dot(11, -69, 2.8),
  )

/** What all chessmen stand on, from the body down. */
const FOOT = k`14 -18 c, 18 -17, 19 -14.5, 18 -12 c, 20 -10, 22 -7, 22 -1 c, 0 -1`
/**
 * Lies at about y -9, inside the foot, which spans y -18 to -1. An outline that ends in FOOT has
 * to bring its body down to above y -18 first.
 */
const footLine = slot(k`-14 -9.4, 0 -8.4, 14 -9.4`, 2.4)

/**
 * The middle merlon is drawn as a half, 4.4 wide, and the outer one whole, from 9 to 16; mirroring
 * makes three of them.
 */
export const rook = (): Piece =>
  half`0 -66, 4.4 -66 c, 4.4 -61 c, 9 -61 c, 9 -66 c, 16 -66 c, 16 -56 c, 12 -52 c, 11 -36, 12.4 -22, ${FOOT}`.holed(
    slot(k`-10 -48.6, 0 -47.4, 10 -48.6`, 2.4).scaled(0.8, 1),
    footLine,
  )

export const king = (): Piece =>
  half`0 -100, 2.6 -100 c, 2.6 -95 c, 7 -95 c, 7 -90 c, 2.6 -90 c, 2.6 -86 c, 12.6 -80 c, 8 -74 c, 10.4 -72 c,
    10.4 -68 c, 7 -67 c, 8 -50, 11 -30, ${FOOT}`.holed(footLine)

export const queen = (): Piece =>
  half`0 -97, 2.8 -96, 3.6 -93.2, 2.4 -90 c, 6 -81 c, 9 -88 c, 10.6 -79 c, 13.6 -85 c, 12 -76 c, 8 -73 c, 10.4 -71 c,
    10.4 -67 c, 7 -66 c, 8 -48, 11 -28, ${FOOT}`.holed(footLine)

/**
 * The slit is cut after the halves are joined, so it slants across one side only instead of
 * appearing twice.
 */
export const bishop = (): Piece =>
  half`0 -91, 2.6 -90, 3.2 -87.6, 2 -85 c, 7.6 -77, 10.4 -68, 8 -62 c, 11 -60 c, 11 -56.4 c, 6.4 -55 c, 7 -40, 10 -26,
    ${FOOT}`.holed(slot(k`-5 -76, 4 -67`, 2.6), footLine)
