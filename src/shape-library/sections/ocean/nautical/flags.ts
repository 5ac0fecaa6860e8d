// Signal flags on a halyard.
import { k, type Piece } from '../../../drawing'

/**
 * Height of the rope at x. As y grows downwards it sags: -92 at x = -62 and 62, -79 in the middle.
 */
const halyard = (x: number): number => -92 + 13 * (1 - (x / 62) ** 2)

/** Drawn from 0 to 1, from the hoist on the left to the fly and from the top down; it hangs askew with the halyard. */
function hung(flag: Piece, x: number, width: number, height: number): Piece {
  const [left, right] = [halyard(x - width / 2), halyard(x + width / 2)]
  // Each upright stays upright while the top follows the rope, so a flag is slanted, not turned.
  // At x -44 with width 18 the rope is at about -88.5 on the left and -83.1 on the right, and the
  // flag's top starts 5 below either.
  return flag
    .moved((at) => ({
      x: x - width / 2 + width * at.x,
      y: left + (right - left) * at.x + 5 + height * at.y,
    }))
    .straight()
}

const field = (left: number, right: number, top: number, bottom: number): Piece =>
  k`${left} ${top}, ${right} ${top}, ${right} ${bottom}, ${left} ${bottom}`.straight()

export function signalFlags(): Piece[] {
  const line = Array.from({ length: 25 }, (_, i) => -62 + (124 * i) / 24)
  const whole = field(0, 1, 0, 1)
  const slanted = k`0 0, 1 0, 1 0.32, 0.58 0.62, 0.42 1, 0 1`
  // The rope is traced 1.5 above its line to the right and 1.5 below it back to the left, which
  // closes a band 3 thick. Holes are cut in the unit square before hanging, so they slant with
  // their flag.
  return [
    k`${line.map((x) => ({ x, y: halyard(x) - 1.5 }))},
      ${line.toReversed().map((x) => ({ x, y: halyard(x) + 1.5 }))}`.straight(),
    hung(whole.holed(field(0.3, 0.7, 0.3, 0.7)), -44, 18, 21),
    hung(slanted.holed(field(0.2, 0.46, 0.2, 0.42)), -22, 17, 24),
    hung(
      whole.holed(
        field(0.14, 0.4, 0.14, 0.4),
        field(0.6, 0.86, 0.14, 0.4),
        field(0.6, 0.86, 0.6, 0.86),
        field(0.14, 0.4, 0.6, 0.86),
      ),
      0,
      18,
      21,
    ),
    hung(slanted.holed(k`0.18 0.16, 0.82 0.16, 0.18 0.72`.straight()), 22, 17, 24),
    hung(whole.holed(k`0.2 0.14, 0.86 0.14, 0.86 0.8`.straight()), 44, 18, 21),
  ]
}
