// Roses of straight edges, and pieces of straight edges that lie over one another.
import { inset, k, type Piece, strip, without } from '../drawing'

/** Pieces from the back forwards, with a gap round those in front. */
export const heaped = (pieces: readonly Piece[], gap = 2.6): Piece[] =>
  pieces.flatMap((piece, i) => without(piece, ...pieces.slice(i + 1).map((front) => inset(front, -gap))))

/** A rose from the side, 80 wide and 84 high on the origin: its bud between two outer petals. */
export const facetedRose = (size = 1, gap = 3.4): Piece[] =>
  heaped(
    [
      k`-24 -50, -24 -70, -9 -84, 12 -84, 25 -72, 24 -50, 0 -20`.holed(
        strip(3.8 / Math.sqrt(size), k`-13 -60, -5 -73, 10 -72, 11 -58, 0 -57`),
      ),
      k`40 -58, 22 -50, -6 -24, 0 0, 22 -8, 35 -30`,
      k`-40 -58, -22 -50, 11 -19, 0 0, -22 -8, -35 -30`,
    ].map((piece) => piece.straight().scaled(size)),
    gap,
  )
