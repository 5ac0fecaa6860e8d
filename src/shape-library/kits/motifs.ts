// Round motifs that several sections use.
import { arc, k, ngon, type Piece } from '../drawing'

/** Three lobes on a flat foot. */
export const cloud = (): Piece =>
  k`-0.72 0.46, ${arc(0.34, 155, 262, 8, -0.45, 0.16)}, ${arc(0.42, 218, 322, 10, 0, -0.1)},
    ${arc(0.34, 278, 385, 8, 0.45, 0.16)}, 0.72 0.46`.fitted()

/** A drop whose tip curls over to the right. */
export const paisleyDrop = k`0 11, -5.2 9.4, -8.6 5, -9.6 -0.6, -8.2 -6.6, -4.8 -11.6, -0.6 -15.4, 4 -18.8,
  8.4 -20.4, 10.8 -19.6, 11 -17.6, 9.6 -14.2 c, 6.8 -10.6, 7.4 -5.6, 9.4 -1.4, 9.6 3.6, 5.8 9.2`

/** What is round among straight edges; it lies on one of its sides. */
export const facetedDisc = (radius: number, sides = 16): Piece =>
  ngon(sides, radius, 90 + 180 / sides).straight()

/** A leaf with straight edges, from its stalk in a direction. */
export const facetedLeaf = (x: number, y: number, degrees: number, length = 26): Piece =>
  k`0 0, 0.3 -0.26, 0.7 -0.24, 1 0, 0.7 0.24, 0.3 0.26`.at(x, y, degrees, length).straight()
