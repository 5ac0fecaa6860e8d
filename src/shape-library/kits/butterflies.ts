// Butterflies and moths from above, their wings open. Their right half is drawn; the body lies on the upright axis.
import { both, disc, fused, k, type Piece, stroke } from '../drawing'

const FEELER = k`1.5 3, 6.4 -12, 12.6 -24, 18 -32`

/** Feelers from the top of a head: with clubs, as butterflies have them, feathered or plain as moths do. */
const FEELERS = {
  clubs: stroke((t) => 3.8 + 2.4 * Math.min(1, Math.max(0, (t - 0.6) / 0.35)), FEELER, 'butt', 'round'),
  plain: stroke(3.6, FEELER, 'butt', 'round'),
  feathers: stroke((t) => 2 + 5.6 * Math.sin(Math.PI * t), k`1.8 1.5, 7 -10, 14 -22`, 'butt', 'round'),
}

interface Marks {
  readonly feelers?: keyof typeof FEELERS
  /** What is cut out of the right wings. */
  readonly marks?: readonly (Piece | readonly Piece[])[]
  /** What lies across the body. */
  readonly belts?: readonly Piece[]
  /** Spots with a pupil, on the right wings. */
  readonly eyes?: readonly (readonly [x: number, y: number, radius: number, pupil: number])[]
}

export const winged = (
  rightHalf: Piece,
  { feelers = 'clubs', marks = [], belts = [], eyes = [] }: Marks,
): Piece[] => {
  const top = rightHalf.nodes[0].y
  return [
    fused(rightHalf, both(FEELERS[feelers].at(0, top))).holed(
      both(marks.flat()),
      belts,
      both(eyes.map(([x, y, radius]) => disc(radius, 24).at(x, y))),
    ),
    both(eyes.map(([x, y, , pupil]) => disc(pupil, 18).at(x, y).detail())),
  ].flat()
}
