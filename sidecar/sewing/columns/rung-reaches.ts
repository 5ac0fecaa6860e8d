// How far the rungs of a satin reach on one side of their line.
import type { SweptCorner } from './rung-ways'
import type { Course } from './spine'

/** The halves of the rungs on one side. */
export interface Rays {
  /** −1 left, 1 right, seen on screen. */
  readonly side: -1 | 1
  /** The direction of the line as each rung sees it, in radians. */
  readonly ways: Float64Array
  /** Where each of them points; its length is 1. */
  readonly x: Float64Array
  readonly y: Float64Array
}

/** Rungs that lean by less than this, in radians, reach the edge of the satin as square ones do. */
const SQUARE = 0.15
/**
 * Rungs that meet inside a bend end there. When they stand further apart along the line than so many times the widest reach,
 * they may lie over one another by this share of what is beyond.
 */
const BEND = 4
const OVERLAP = 0.5
/** Rungs that face each other, by this cosine, share it evenly; others end where they meet. */
const FACING = -0.9
/** Every rung crosses the line, however little room there is inside a bend. In document units. */
const LEAST_REACH = 3

export function rungReaches(course: Course, corners: readonly SweptCorner[], rays: Rays): Float64Array {
  const wanted = rays.side < 0 ? course.left : course.right
  const reaches = wanted.slice()
  reachEdge(course, rays, wanted, reaches)
  for (const corner of corners) reachPoint(course, corner, rays, wanted, reaches)
  endWhereTheyMeet(course, rays, wanted, reaches)
  return reaches
}

/** Leaning rungs end where they leave the circles of the satin's reach round the line. */
function reachEdge(
  { x, y, stations, ways }: Course,
  rays: Rays,
  wanted: Float64Array,
  reaches: Float64Array,
): void {
  const count = x.length
  for (let i = 0; i < count; i++) {
    const way = rays.ways[i]
    if (Math.max(Math.abs(ways[i] - way), Math.abs(ways[i > 0 ? i - 1 : 0] - way)) < SQUARE) continue
    let length = wanted[i]
    for (let step = -1; step <= 1; step += 2) {
      for (let k = i + step; k >= 0 && k < count; k += step) {
        const reach = wanted[k]
        if (Math.abs(stations[k] - stations[i]) > 1.5 * reach) break
        const ex = x[k] - x[i]
        const ey = y[k] - y[i]
        const within = reach * reach - ex * ex - ey * ey
        if (within <= 0) continue
        const ahead = ex * rays.x[i] + ey * rays.y[i]
        const out = ahead + Math.sqrt(ahead * ahead + within)
        if (out > length) length = out
      }
    }
    reaches[i] = length
  }
}

/** On the outside of a corner the rungs end on the straight edges that lead to its point. */
function reachPoint(
  { x, y, stations }: Course,
  { at, before, after, sweep, tip }: SweptCorner,
  rays: Rays,
  wanted: Float64Array,
  reaches: Float64Array,
): void {
  const { side } = rays
  if ((after - before) * side >= 0) return
  const middle = (before + after) / 2
  const tipX = x[at] - side * Math.sin(middle) * tip
  const tipY = y[at] + side * Math.cos(middle) * tip
  for (const step of [-1, 1]) {
    let start = at
    while (start > 0 && start < x.length - 1 && Math.abs(stations[start] - stations[at]) < sweep)
      start += step
    const startX = x[start] + rays.x[start] * wanted[start]
    const startY = y[start] + rays.y[start] * wanted[start]
    const edgeX = tipX - startX
    const edgeY = tipY - startY
    for (let i = start; i !== at - step; i -= step) {
      const cross = rays.x[i] * edgeY - rays.y[i] * edgeX
      const length = ((startX - x[i]) * edgeY - (startY - y[i]) * edgeX) / cross
      const share = ((startX - x[i]) * rays.y[i] - (startY - y[i]) * rays.x[i]) / cross
      if (share >= 0 && share <= 1 && length > reaches[i]) reaches[i] = length
    }
  }
}

/** Rungs that would meet inside a bend end where they do, the nearest ones first. */
function endWhereTheyMeet(course: Course, rays: Rays, wanted: Float64Array, reaches: Float64Array): void {
  const { x, y, stations } = course
  const widest = wanted.reduce((most, reach) => Math.max(most, reach), 0)
  const bend = BEND * widest
  const farthest = bend + widest / OVERLAP
  for (const [from, to] of stretchesWithMeetings(course, rays, reaches, farthest)) {
    for (let step = 1, within = true; within; step++) {
      within = false
      for (let i = from, k = from + step; k <= to; i++, k++) {
        const apart = stations[k] - stations[i]
        if (apart > farthest) continue
        within = true
        const cross = rays.x[i] * rays.y[k] - rays.y[i] * rays.x[k]
        const ex = x[k] - x[i]
        const ey = y[k] - y[i]
        let own: number
        let other: number
        if (rays.x[i] * rays.x[k] + rays.y[i] * rays.y[k] < FACING) {
          const ahead = ex * rays.x[i] + ey * rays.y[i]
          const behind = -ex * rays.x[k] - ey * rays.y[k]
          if (ahead <= 0 || behind <= 0) continue
          own = (ex * ex + ey * ey) / (2 * ahead)
          other = (ex * ex + ey * ey) / (2 * behind)
        } else {
          own = (ex * rays.y[k] - ey * rays.x[k]) / cross
          other = (ex * rays.y[i] - ey * rays.x[i]) / cross
          const doMeet = own > 0 && own <= reaches[i] && other > 0 && other <= reaches[k]
          if (!doMeet) continue
        }
        const over = OVERLAP * Math.max(0, apart - bend)
        reaches[i] = Math.min(reaches[i], Math.max(own + over, LEAST_REACH))
        reaches[k] = Math.min(reaches[k], Math.max(other + over, LEAST_REACH))
      }
    }
  }
}

/** Rungs can only meet around a place where their ends go back instead of forward. */
function stretchesWithMeetings(
  { x, y, stations }: Course,
  rays: Rays,
  reaches: Float64Array,
  around: number,
): [from: number, to: number][] {
  const stretches: [number, number][] = []
  const last = x.length - 1
  for (let i = 0; i < last; i++) {
    const dx = x[i + 1] + rays.x[i + 1] * reaches[i + 1] - x[i] - rays.x[i] * reaches[i]
    const dy = y[i + 1] + rays.y[i + 1] * reaches[i + 1] - y[i] - rays.y[i] * reaches[i]
    // The way along the line lies a quarter turn from the rays.
    if (rays.side * (dx * rays.y[i] - dy * rays.x[i]) > 0) continue
    let from = i
    let to = i + 1
    while (from > 0 && stations[i] - stations[from] < around) from--
    while (to < last && stations[to] - stations[i] < around) to++
    const before = stretches[stretches.length - 1]
    if (before && from <= before[1]) before[1] = to
    else stretches.push([from, to])
  }
  return stretches
}
