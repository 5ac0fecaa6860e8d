// Photography in straight edges.
import { around, box, k, ngon, type Piece, paned, row, spot } from '../../../drawing'
import { clapper } from './set'

const octagon = (radius: number): Piece => ngon(8, radius, 22.5)

/** The edges of the blades go on beyond the corners of their opening. */
export const apertureBlades = (): Piece[] => [
  paned(octagon(54), ngon(6, 16, 0), around(6, box(-1.3, 4, 1.3, 30).turned(-30), { radius: 16, first: 0 })),
]

export const instantPrint = (): Piece[] =>
  [
    paned(box(-36, -100, 36, -8), box(-30, -94, 30, -30)),
    paned(k`-27.4 -32.6, -12 -56, -4 -46, 8 -64, 27.4 -32.6`),
    paned(octagon(6).at(16, -80)),
  ].map((piece) => piece.turned(-6, 0, -54))

export const facetedCamera = (): Piece[] => [
  paned(
    k`-50 -58, -20 -58, -16 -66, 0 -66, 4 -58, 50 -58, 54 -54, 54 -6, 50 -2, -50 -2, -54 -6, -54 -54`,
    octagon(22).at(4, -30),
    box(-46, -50, -30, -42),
  ),
  paned(octagon(19.4), octagon(10)).at(4, -30),
  paned(box(32, -64, 44, -60.4)),
]

/** Its slate has fields for the scene and the take. */
export const facetedClapper = (): Piece[] => {
  const [, ...sticks] = clapper()
  return [
    paned(box(-50, -59.8, 50, 0), row(3, 31, box(-44.6, -54, -17.4, -36)), box(-44.6, -31, 44.6, -6)),
    ...sticks.map((stick) => stick.straight()),
  ]
}

export const facetedReel = (): Piece[] => [
  paned(
    ngon(6, 48, 0),
    ngon(6, 5, 0),
    around(6, k`${[spot(14, 20), spot(14, -20), spot(36, -22), spot(36, 0), spot(36, 22)]}`, { first: 30 }),
  ),
]
