// Round motifs that several sections use.
import { disc, joined, k, ngon, type Piece, rect, single } from '../drawing'

/** Four round lobes on a flat foot. */
export const cloud = (): Piece =>
  single(
    joined(
      disc(0.31, 24).at(-0.66, 0.15),
      disc(0.36, 28).at(-0.3, -0.16),
      disc(0.44, 32).at(0.2, -0.2),
      disc(0.34, 26).at(0.66, 0.12),
      rect(0.66, 0.18).at(0, 0.28),
    ),
  ).fitted()

/** A drop whose tip curls over to the right. */
export const paisleyDrop = k`0 11, -5.2 9.4, -8.6 5, -9.6 -0.6, -8.2 -6.6, -4.8 -11.6, -0.6 -15.4, 4 -18.8,
  8.4 -20.4, 10.8 -19.6, 11 -17.6, 9.6 -14.2 c, 6.8 -10.6, 7.4 -5.6, 9.4 -1.4, 9.6 3.6, 5.8 9.2`

/** What is round among straight edges; it lies on one of its sides. */
export const facetedDisc = (radius: number, sides = 16): Piece =>
  ngon(sides, radius, 90 + 180 / sides).straight()

/** A leaf with straight edges, from its stalk in a direction. */
export const facetedLeaf = (x: number, y: number, degrees: number, length = 26): Piece =>
  k`0 0, 0.3 -0.26, 0.7 -0.24, 1 0, 0.7 0.24, 0.3 0.26`.at(x, y, degrees, length).straight()
