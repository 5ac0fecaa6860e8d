// Antlers from the side, of a deer that looks right; their root is at the origin. Fuse them with the head.
import { fused, k, type Piece, stroke, taper } from '../../drawing'

const antler = (beam: Piece, ...tines: readonly Piece[]): Piece =>
  fused(
    stroke(taper(8.4, 5), beam),
    tines.map((way) => stroke(taper(6.6, 4.2), way)),
  )

/** They rise with curved tines to a crown. */
export const STAG_ANTLER = antler(
  k`0 2, -8 -12, -14 -28, -13 -44, -5 -58, 1 -70`,
  k`-3 -4, 10 -9, 17 -22`,
  k`-11 -20, 3 -27, 10 -40`,
  k`-13 -42, -24 -52, -26 -65`,
  k`-7 -55, 8 -60, 15 -72`,
)

/** They sweep back and come forwards again, with a shovel over the brow. */
export const REINDEER_ANTLER = antler(
  k`0 2, -12 -10, -21 -26, -22 -44, -13 -57, 2 -62, 14 -60`,
  k`-4 -4, 10 -8, 22 -4`,
  k`6 -7, 14 -15, 22 -16`,
  k`-17 -18, -2 -25, 5 -37`,
  k`-22 -34, -34 -42`,
  k`-18 -50, -26 -64`,
  k`-8 -59, -10 -75`,
  k`4 -62, 8 -76`,
)
