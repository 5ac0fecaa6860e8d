// On the film set and in the cinema.
import { behind, both, box, fused, k, type Piece, stroke } from '../../../drawing'

/**
 * Four stripes, 10 wide and 22 apart, whose upper edge is shifted by the lean. The sticks pass 3
 * and -3, so their stripes slant opposite ways.
 */
const stripes = (top: number, foot: number, lean: number): Piece[] =>
  [-40, -18, 4, 26].map(
    (x) => k`${x + lean} ${top} c, ${x + 10 + lean} ${top} c, ${x + 10} ${foot} c, ${x} ${foot} c`,
  )

/** The slate, and the two sticks that clap over it. */
export const clapper = (): Piece[] => [
  box(-50, -59.8, 50, 0, 2.4),
  k`-50 -74.4 c, 50 -74.4 c, 46 -62.4 c, -50 -62.4 c`.holed(stripes(-71.5, -65.5, 3)),
  k`-50 -89.2 c, 46 -89.2 c, 50 -77.2 c, -50 -77.2 c`
    .holed(stripes(-86.3, -80.3, -3))
    .turned(-20, -50, -77.2),
]

export const directorsChair = (): Piece[] => {
  const canvas = [
    k`-39 -114 c, 39 -114 c, 39 -92 c, 0 -88, -39 -92 c`,
    k`-39 -62 c, 39 -62 c, 39 -54 c, 0 -50.4, -39 -54 c`,
  ]
  // One post, armrest and crossing leg are drawn and then mirrored, which makes the legs cross.
  const frame = fused(
    both(
      stroke(4.4, k`34 0, 34 -116`, 'butt', 'round'),
      box(32, -76, 44, -70.6, 2),
      stroke(4, k`33 -50, -33 -6`, 'butt'),
    ),
  )
  return [...behind(frame, canvas), ...canvas]
}

/**
 * The posts stand midway between seats and outside the end ones, leaving 2.5 to each seat: the
 * middle seat ends at x 14 and the next post begins at 16.5.
 */
export const cinemaSeats = (): Piece[] => [
  fused(
    [-57, -19, 19, 57].map((x) => stroke(5, k`${x} -4, ${x} -52`, 'butt', 'round')),
    box(-60, -8, 60, 0, 1.6),
  ),
  ...[-38, 0, 38].flatMap((x) => [box(x - 14, -102, x + 14, -58, 5), box(x - 14, -53.6, x + 14, -40, 3)]),
]
