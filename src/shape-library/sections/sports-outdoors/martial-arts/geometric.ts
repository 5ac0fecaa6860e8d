import { box, joined, k, type Piece, paned, single } from '../../../drawing'

export const geoStaffs = () => {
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

export const geoGlove = () =>
  paned(
    k`-14 0, 12 0, 12 -16, 24 -20, 24 -36, 16 -40, 22 -50, 22 -66, 12 -78, -8 -78, -20 -66, -22 -44, -16 -24,
      -14 -16`,
    box(-10, -13, 9, -9),
    k`9 -44, 12.4 -44, 7.4 -31, 4 -31`,
  )
