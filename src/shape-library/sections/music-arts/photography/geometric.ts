// Photography in straight edges.
import { around, box, k, ngon, octagon, type Piece, paned, row } from '../../../drawing'
import { facetedDisc } from '../../../kits/motifs'
import { clapper } from './set'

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
    k`-54 -56, -26 -56, -20 -68, 12 -68, 18 -56, 54 -56, 58 -52, 58 -4, 54 0, -54 0, -58 -4, -58 -52`,
    facetedDisc(23).at(-4, -29),
    box(34, -48, 48, -40),
  ),
  paned(facetedDisc(19.4), facetedDisc(10.4, 12)).at(-4, -29),
  paned(box(30, -66, 46, -59.4)),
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
  paned(facetedDisc(48, 20), facetedDisc(5, 10), around(5, facetedDisc(11.6, 12), { radius: 28 })),
]
