// Crescent moons.
import { arc, corner, k, type Piece, spot } from '../drawing'

interface Moon {
  /** Where its hollow opens to. */
  readonly towards?: number
  /** By how much of its radius the inner circle lies off its middle. */
  readonly shift?: number
  /** From the middle of its hollow to a horn, in degrees. */
  readonly open?: number
}

export const crescentMoon = (
  x: number,
  y: number,
  radius: number,
  { towards = 0, shift = 0.4, open = 62 }: Moon = {},
): Piece => {
  const [horn, centre] = [spot(radius, open), spot(shift * radius, 0)]
  const hollow = Math.hypot(horn.x - centre.x, horn.y - centre.y)
  const turn = (Math.atan2(horn.y, horn.x - centre.x) * 180) / Math.PI
  const outer = arc(radius, 360 - open, open, 12).nodes.slice(1, -1)
  const inner = arc(hollow, turn, 360 - turn, 10, centre.x).nodes.slice(1, -1)
  return k`${[corner(spot(radius, -open))]}, ${outer}, ${[corner(horn)]}, ${inner}`.at(x, y, towards)
}
