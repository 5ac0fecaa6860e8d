// Where the rungs of a satin point: square to the mean direction of the line around them, so that they sweep round bends
// and corners alike.
import type { Course, SpineCorner, SpinePoint } from './spine'

/** A corner with a point, and how its stitches sweep round it. */
export interface SweptCorner {
  at: number
  /** The directions in which the line comes and goes, in radians. */
  before: number
  after: number
  /** From so far before the corner to so far behind it. */
  sweep: number
  /** How far its point lies from the line. */
  tip: number
}

/** Round a sharp corner the rungs sweep from this many reaches before it on at most; elsewhere one reach is enough. */
const LONGEST_SWEEP = 2
/** A line that turns by more than the second goes back on itself; up to the first its corners have their whole point. In radians. */
const HAIRPIN = [2.4, 2.72] as const
/** A side of a corner ends where it has turned by so much, in radians. */
const STRAIGHT = 0.5

export function sweptCorners(spine: readonly SpinePoint[], course: Course): SweptCorner[] {
  const { stations, ways } = course
  const last = spine.length - 1
  return spine.flatMap(({ corner, left, right }, at) => {
    if (!corner || at === 0 || at === last) return []
    const reach = (left + right) / 2
    /** How far one of its sides goes on straight, its direction at the corner, and the mean over one reach. */
    const side = (step: 1 | -1): [length: number, way: number, mean: number] => {
      const wayAt = (i: number) => ways[step < 0 ? i - 1 : i]
      const away = (i: number) => Math.abs(stations[i] - stations[at])
      const isEnd = (i: number) => i <= 0 || i >= last || spine[i].corner
      let sum = 0
      let steps = 0
      let i = at
      do {
        if (away(i) < reach) {
          sum += wayAt(i)
          steps++
        }
        i += step
      } while (!isEnd(i) && Math.abs(wayAt(i) - wayAt(at)) < STRAIGHT)
      return [away(i), wayAt(at), sum / steps]
    }
    const [lengthBefore, wayBefore, meanBefore] = side(-1)
    const [lengthAfter, wayAfter, meanAfter] = side(1)
    // Sides that bend make a corner neither sharper than it is drawn nor sharper than it looks.
    const isFlared = Math.abs(meanAfter - meanBefore) < Math.abs(wayAfter - wayBefore)
    const [before, after] = isFlared ? [meanBefore, meanAfter] : [wayBefore, wayAfter]
    const shorter = Math.min(lengthBefore, lengthAfter)
    const half = Math.min(1.57, Math.abs(after - before) / 2)
    // Sharper corners reach further, but not beyond their sides.
    const sweep = Math.min(shorter, reach * Math.min(LONGEST_SWEEP, Math.tan(half)))
    const tip = Math.min(
      reach * Math.min(longestPoint(corner, turnAround(course, at, reach)), 1 / Math.cos(half)),
      Math.hypot(reach, shorter),
    )
    return [{ at, before, after, sweep, tip }]
  })
}

/** By how much the line turns from one reach before a point to one behind it. */
function turnAround({ stations, ways }: Course, at: number, reach: number): number {
  let from = at - 1
  let to = at
  while (from > 0 && stations[at] - stations[from] < reach) from--
  while (to < ways.length - 2 && stations[to + 1] - stations[at] < reach) to++
  return Math.abs(ways[to] - ways[from])
}

/** Up to how many reaches from the line the point of a corner is sewn. */
export function longestPoint(corner: SpineCorner, turn: number): number {
  const [pointed, round] = HAIRPIN
  if (!corner.roundsBack || turn <= pointed) return corner.longestPoint
  return turn >= round ? 1 : 1 + ((corner.longestPoint - 1) * (round - turn)) / (round - pointed)
}

/** The direction of the line at each point as the rungs see it, in radians. */
export function rungWays(
  { left, right, stations, ways }: Course,
  corners: readonly SweptCorner[],
): Float64Array {
  const count = ways.length
  // The direction is the mean over so much of the line before and behind.
  const around = left.map((reach, i) => (reach + right[i]) / 2)
  for (const { at, sweep } of corners) {
    for (const step of [-1, 1]) {
      for (let i = at; i >= 0 && i < count && Math.abs(stations[i] - stations[at]) < sweep; i += step) {
        around[i] = Math.max(around[i], sweep)
      }
    }
  }
  const sums = new Float64Array(count)
  for (let i = 1; i < count; i++) sums[i] = sums[i - 1] + ways[i - 1] * (stations[i] - stations[i - 1])
  let near = 0
  const sumAt = (station: number): number => {
    while (near > 0 && stations[near] > station) near--
    while (near < count - 2 && stations[near + 1] < station) near++
    return sums[near] + ways[near] * (station - stations[near])
  }
  const found = new Float64Array(count)
  for (let i = 0; i < count; i++) {
    const half = Math.min(around[i], stations[i], stations[count - 1] - stations[i])
    const isEnd = half < 1e-3
    found[i] = isEnd ? ways[i] : (sumAt(stations[i] + half) - sumAt(stations[i] - half)) / (2 * half)
  }
  return found
}
