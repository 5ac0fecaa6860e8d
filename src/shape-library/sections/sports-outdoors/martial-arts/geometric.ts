/*
 * Builds three flat emblems with paned, which takes an outline first and the shapes set inside it
 * after that.
 */
import { box, joined, k, type Piece, paned, single, strip } from '../../../drawing'

export const geoStaffs = () => {
  // Turns about (0, -60), the middle of a bar that runs from -120 to 0. Bar and slits must share
  // angle and centre, or the slits would slide off their staff.
  const staff = (degrees: number, ...pieces: readonly Piece[]) =>
    pieces.map((piece) => piece.turned(degrees, 0, -60))
  const bar = box(-4.6, -120, 4.6, 0)
  const slits = [-108, -14].map((y) => box(-1.8, y - 6, 1.8, y + 6))
  return paned(
    single(joined(...staff(34, bar), ...staff(-34, bar))),
    staff(34, ...slits),
    staff(-34, ...slits),
  )
}

export const geoBeltKnot = () =>
  paned(
    k`-58 -56, -12 -56, -12 -62, 12 -62, 12 -56, 58 -56, 58 -44, 12 -44, 12 -40, 30 -6, 21 -1, 3 -36, 0 -40,
      -3 -36, -21 -1, -30 -6, -12 -40, -12 -44, -58 -44`,
    k`-6 -58, -2 -58, 6 -46, 2 -46`,
  )

export const geoGlove = (): Piece[] => [
  paned(
    k`-22 -24, -28 -38, -30 -54, -28 -70, -20 -82, -8 -89, 6 -90, 18 -85, 26 -75, 28 -62, 26 -52, 34 -54,
      40 -48, 40 -38, 34 -29, 24 -24`,
    strip(3.4, k`22 -50, 14 -46, 8 -38, 8 -32`),
  ),
  paned(k`-22 -20, 22 -20, 24 0, -24 0`, box(-15, -12, 15, -8)),
]
