// Hands with four fingers and a thumb, some 100 units long.
import { fused, k, type Node, type Piece, pen, smoothed, spot, stroke, taper } from '../drawing'

const { slot } = pen({ ends: 'round' })

/** A finger from its knuckle to its tip. */
export const digit = (way: Iterable<Node>, width = 12): Piece => stroke(taper(width, 0.84 * width), way)

/** A straight one, leaning so many degrees to the right. */
export const straightDigit = (x: number, y: number, lean: number, length: number, width = 12): Piece =>
  digit([{ x, y }, spot(length, lean - 90, x, y)], width)

/** It stands on its wrist with all fingers spread, the thumb to the left. */
export const openHand = (): Piece =>
  smoothed(
    fused(
      k`-16 0 c, -17 -12, -24 -24, -25 -40, -22 -54, -10 -58, 8 -58, 20 -54, 24 -40, 21 -22, 16 -12, 16 0 c`,
      straightDigit(-17, -50, -15, 44, 12.4),
      straightDigit(-5.4, -53, -4, 51, 12.8),
      straightDigit(7, -52, 8, 46, 12.4),
      straightDigit(17.6, -47, 21, 35, 11.2),
      digit(k`-12 -16, -27 -30, -39 -47, -46 -60`, 15),
    ),
    2,
  )

/** What a small plump hand leaves in paint, its thumb to the left. */
export const handprint = (): Piece =>
  fused(
    k`-22 -18, -8 -24, 10 -24, 22 -16, 22 2, 14 20, 0 24, -14 20, -24 4`,
    straightDigit(-17, -16, -25, 34),
    straightDigit(-6, -20, -8, 42),
    straightDigit(6, -20, 9, 40),
    straightDigit(16, -14, 26, 32, 11),
    straightDigit(-14, 8, -64, 32, 13),
  )

/** Four fingers closed round what it holds upright, and the thumb above them. */
export const fist = (): Piece =>
  k`6 -8 c, 0 -14, -8 -17.4, -15 -18, -19.6 -22.6, -15.6 -28.6 c, -21.4 -30.4, -22.4 -36.6, -16.6 -39.6 c,
    -23 -41.4, -24 -48, -17.4 -50.6 c, -23 -52.6, -23.4 -59, -16 -61.4 c, -19.4 -64.6, -18.6 -71, -12 -72.6,
    0 -71.4, 11 -69, 19 -60, 22.4 -46, 21 -28, 24 -8 c`.holed(
    slot(k`-11.6 -28.8, 1 -29.6`, 3),
    slot(k`-12.6 -39.8, 3 -40`, 3),
    slot(k`-13.4 -50.6, 4 -50.2`, 3),
    slot(k`-11.6 -61.2, 0 -60.4, 9 -56.6`, 3),
  )

/** The right one of two hands that hold something between them, seen from the front. */
export const cuppedHand = (): Piece =>
  k`3 34 c, 8 22, 16 13, 26 7, 32 9, 31 16, 26 22, 34 18, 44 6, 50 -6, 58 -10, 64 -3, 65 12, 59 30, 47 46,
    35 57, 34 68 c, 9 68 c, 8 54, 3 46 c`.holed(
    slot(k`51 6, 44 18, 33 28`, 2.8),
    slot(k`57 15, 50 29, 38 40`, 2.8),
  )
