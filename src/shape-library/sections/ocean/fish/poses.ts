// How a fish leaps and turns, and the water it throws up.
import type { Piece } from '../../../drawing'
import { arched, drop } from '../../../kits/animals/swimmers'

/** Bill and tail hang down, the head rises. */
export const leaping = (fish: Piece, radius = 75, degrees = -45): Piece =>
  arched(fish, radius, 0).turned(degrees)

/** A fish seen from above, its head up, in a curve. */
export const swimming = (fish: Piece, radius: number, degrees: number): Piece =>
  arched(fish.turned(90), radius, 0).turned(degrees)

export const splash = (x: number, y: number): Piece[] => [
  drop(x, y, -20, 1.3),
  drop(x + 15, y + 6, 10, 1.1),
  drop(x - 13, y + 9, -40, 1.1),
]
