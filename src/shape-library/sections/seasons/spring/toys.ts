// What turns in the wind and what keeps the rain off, in curves.
import { disc, k, type Piece, stacked, stroke } from '../../../drawing'

/** Four folded vanes on a stick. */
export const pinwheel = (): Piece[] => {
  const vane = k`0 -3 c, 0 -50 c, 18 -49, 33 -38, 37 -20 c, 24 -21, 12 -14, 4 0 c`
  return stacked(
    [
      stroke(6.4, k`0 0, 0 84`, 'round', 'round'),
      ...[45, 135, 225, 315].map((turn) => vane.at(0, 0, turn)),
      disc(6.4, 18),
    ],
    { gap: 2.8 },
  )
}
