// The line of a satin as its rungs want it: points at short, even steps from corner to corner.
import { type Point, pointDistance } from '../../../src/shared/geometry/point'

/** A point of the line, with how far the satin reaches on both its sides, seen on screen. */
export interface SpinePoint extends Point {
  left: number
  right: number
  corner?: SpineCorner
}

export interface SpineCorner {
  turning: Turning
  /** Its point is sewn up to this many reaches from the line. */
  longestPoint: number
  /** Where the line goes back on itself it ends round instead of in a point. */
  roundsBack?: boolean
}

export type Turning =
  /** the stitches sweep round the corner */
  | 'turn'
  /** both legs end at the corner's diagonal */
  | 'mitre'
  /** both legs sew the whole corner */
  | 'lap'
  /** the first leg stops against the second, which sews on through the corner */
  | 'open'

/** Corners nearer together than this are one. In document units. */
const TINY_LEG = 4

/** The line walked in steps of about a length; its corners and ends stay where they are. */
export function spineAlong(line: readonly SpinePoint[], step: number): SpinePoint[] {
  const spine = [line[0]]
  let leg = [line[0]]
  let length = 0
  for (let i = 1; i < line.length; i++) {
    length += pointDistance(line[i - 1], line[i])
    leg.push(line[i])
    const isLast = i === line.length - 1
    if (!isLast && !(line[i].corner && length >= TINY_LEG)) continue
    if (length > 0) addSteps(spine, leg, length / Math.max(1, Math.round(length / step)))
    leg = [line[i]]
    length = 0
  }
  return spine
}

function addSteps(spine: SpinePoint[], leg: readonly SpinePoint[], step: number): void {
  let ahead = step
  for (let i = 1; i < leg.length; i++) {
    const [from, to] = [leg[i - 1], leg[i]]
    const length = pointDistance(from, to)
    // The end of the leg is added as it is.
    for (; ahead < length - (i === leg.length - 1 ? step / 2 : 0); ahead += step) {
      spine.push(between(from, to, ahead / length))
    }
    ahead -= length
  }
  spine.push(leg[leg.length - 1])
}

const between = (a: SpinePoint, b: SpinePoint, share: number): SpinePoint => ({
  x: a.x + (b.x - a.x) * share,
  y: a.y + (b.y - a.y) * share,
  left: a.left + (b.left - a.left) * share,
  right: a.right + (b.right - a.right) * share,
})

/** How a spine runs. */
export interface Course {
  readonly x: Float64Array
  readonly y: Float64Array
  /** How far the satin reaches on both sides. */
  readonly left: Float64Array
  readonly right: Float64Array
  /** How far along the line each point lies. */
  readonly stations: Float64Array
  /** The direction of the step behind each point, in radians. It goes on counting where the line winds. */
  readonly ways: Float64Array
}

export function courseOf(spine: readonly SpinePoint[]): Course {
  const count = spine.length
  const [x, y, left, right, stations, ways] = Array.from({ length: 6 }, () => new Float64Array(count))
  for (let i = 0; i < count; i++) {
    const point = spine[i]
    x[i] = point.x
    y[i] = point.y
    left[i] = point.left
    right[i] = point.right
    if (i === 0) continue
    const dx = point.x - x[i - 1]
    const dy = point.y - y[i - 1]
    const way = Math.atan2(dy, dx)
    const turns = i > 1 ? Math.round((ways[i - 2] - way) / (2 * Math.PI)) : 0
    ways[i - 1] = way + 2 * Math.PI * turns
    stations[i] = stations[i - 1] + Math.sqrt(dx * dx + dy * dy)
  }
  ways[count - 1] = ways[count - 2]
  return { x, y, left, right, stations, ways }
}
