// The theatre in straight edges.
import { both, box, half, k, ngon, type Piece, paned, placed, row, star } from '../../../drawing'

const octagon = (radius: number): Piece => ngon(8, radius, 22.5)

export const facetedMasks = (): Piece[] => [
  paned(
    half`0 -40, 29 -36, 32 -12, 24 22, 0 44`,
    both(k`8 -14, 18 -18, 26 -6, 17 -12`),
    k`-15 25, 0 11, 15 25, 0 19`,
  ).at(-30, -54, -12, 0.78),
  paned(
    half`0 -40, 30 -36, 34 -12, 26 18, 0 38`,
    both(k`8 -10, 17 -20, 26 -10`),
    k`-18 10, 0 15, 18 10, 0 27`,
  ).at(30, -58, 10, 0.78),
]

export const tickets = (): Piece[] => {
  const right = k`35 -17, 35 -7, 31 -5, 29 0, 31 5, 35 7, 35 17`
  const ticket = paned(
    k`${right}, ${right.turned(180)}`,
    star(5, 9, 3.8).at(-8, 0),
    placed(box(-1.5, -1.5, 1.5, 1.5), k`18 -10.5, 18 -3.5, 18 3.5, 18 10.5`),
  )
  return [ticket.at(-6, -80, -12), ticket.at(6, -30, 8)]
}

export const stage = (): Piece[] => [
  paned(box(-60, -120, 60, -14), half`0 -110, 14 -110, 36 -104, 46 -92, 46 -20, 0 -20`),
  ...both(paned(k`43 -89, 43 -23, 30 -23, 36 -40, 24 -60, 16 -106, 34 -100`)),
  paned(k`-64 -11.2, 64 -11.2, 56 0, -56 0`, row(5, 20, box(-44, -8, -36, -4))),
]

export const starDoor = (): Piece =>
  paned(box(-30, -110, 30, 0), star(5, 16, 6.6).at(0, -76), octagon(3).at(20, -50), box(-20, -38, 20, -10))

export const facetedSpotlight = (): Piece[] => [
  paned(k`-30 -10, 18 -12, 18 -15, 26 -15, 26 15, 18 15, 18 12, -30 10`, octagon(3)).at(-24, -92, 28),
  paned(k`28.6 -12, 86 -30, 86 30, 28.6 12`, box(46, -1.6, 76, 1.6)).at(-24, -92, 28),
  paned(k`-26.2 -78, -21.8 -78, -21.8 -4, -8 -4, -8 0, -40 0, -40 -4, -26.2 -4`),
]
