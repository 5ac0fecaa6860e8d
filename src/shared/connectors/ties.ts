// Ties keep the thread from slipping out where sewing starts and ends: a star of small stitches round the place, or a
// bean, one stitch out along the object's own thread and back, which nobody sees.
import type { Shape } from '../document/shape'
import { type FlatPoints, flatPointAt } from '../geometry/flat-points'
import { type Point, pointBetween, pointDistance } from '../geometry/point'
import { circleRing } from '../geometry/ring'
import { letterKeyOf } from './letter-key'

/** The radius of a star. Lengths are in document units. */
export const TIE_OFFSET_UNITS = 6

/** Needle points nearer to one another than this count as one. */
export const COINCIDENT_UNITS = 1

/** Travel stitches are no shorter than this where the gap allows, and such a far needle point always holds a bean. */
export const CHAIN_MIN_UNITS = 5.3

/** How many needle points are known after the start of a block, and before its end. */
const LEAD_NEEDLES = 16

const BEAN_LOOK = 8
const BEAN_UNITS = 10
const BEAN_LONG_UNITS = 25.5
const BEAN_HOLD_UNITS = 15
/** The bean of an object whose needle points all lie very close together. */
const DOT_BEAN_UNITS = 6

/** A star: points on a small circle, sewn crosswise. The place itself is not among them. */
export function lockCluster(anchor: Point, count: number): Point[] {
  const points = Math.max(0, Math.floor(count))
  const circle = circleRing(anchor, TIE_OFFSET_UNITS, points)
  let stride = Math.max(1, Math.floor((points - 1) / 2))
  while (commonDivisor(stride, points) > 1) stride--
  return circle.map((_, i) => circle[(i * stride) % points])
}

const commonDivisor = (a: number, b: number): number => (b === 0 ? a : commonDivisor(b, a % b))

/**
 * The needle point to which a bean goes out from the end of a thread: one of the next ones along the object's own
 * stitches, the nearest first. Null when there is none.
 */
export function beanMate(end: Point, next: readonly Point[] = []): Point | null {
  const seen = next.slice(0, BEAN_LOOK)
  const hit = seen.find((point) => pointDistance(end, point) >= BEAN_UNITS)
  if (hit) return pointDistance(end, hit) > BEAN_LONG_UNITS ? alongPath(end, seen, BEAN_HOLD_UNITS) : hit

  let farthest: Point | null = null
  let distance = 0
  for (const point of seen) {
    if (pointDistance(end, point) <= distance) continue
    farthest = point
    distance = pointDistance(end, point)
  }
  if (!farthest || distance < COINCIDENT_UNITS) return null
  return distance >= CHAIN_MIN_UNITS ? farthest : toward(end, farthest, DOT_BEAN_UNITS)
}

const toward = (from: Point, to: Point, units: number): Point =>
  pointBetween(from, to, units / pointDistance(from, to))

/** Where a path that begins at the end of a thread, and leads so far away, first lies so far from it. */
export function alongPath(end: Point, path: readonly Point[], units: number): Point {
  const reached = path.findIndex((point) => pointDistance(end, point) >= units)
  const a = path[reached - 1] ?? end
  const b = path[reached]
  // The far solution of: the distance from `end` to a + share × (b - a) equals `units`.
  const dx = b.x - a.x
  const dy = b.y - a.y
  const fromX = a.x - end.x
  const fromY = a.y - end.y
  const squared = dx * dx + dy * dy
  const half = fromX * dx + fromY * dy
  const rest = fromX * fromX + fromY * fromY - units * units
  return pointBetween(a, b, (Math.sqrt(Math.max(0, half * half - squared * rest)) - half) / squared)
}

/** The needle points sewn after the start of a block, the nearest first. */
export const leadNeedles = (body: FlatPoints, reversed: boolean): Point[] =>
  reversed ? needlesFrom(body, body.length / 2 - 2, -1) : needlesFrom(body, 1, 1)

/** The needle points sewn before the end of a block, the nearest first. */
export function tailNeedles(body: FlatPoints, border: FlatPoints, reversed: boolean): Point[] {
  if (border.length > 0) return needlesFrom(border, border.length / 2 - 2, -1)
  return leadNeedles(body, !reversed)
}

function needlesFrom(points: FlatPoints, first: number, step: 1 | -1): Point[] {
  const left = step > 0 ? points.length / 2 - first : first + 1
  const count = Math.max(0, Math.min(LEAD_NEEDLES, left))
  return Array.from({ length: count }, (_, i) => flatPointAt(points, first + i * step))
}

/** Letters are tied on their own stitching, and so are objects made to be. */
const locksOnOwnStitch = (shape: Shape): boolean =>
  shape.lockOnStitch === true || letterKeyOf(shape) !== undefined

export interface OwnStitchLocks {
  readonly lockOnStitch?: true
  readonly lead?: readonly Point[]
  readonly tail?: readonly Point[]
}

export const lockOnStitchFields = (
  shape: Shape,
  body: FlatPoints,
  border: FlatPoints,
  reversed: boolean,
): OwnStitchLocks =>
  locksOnOwnStitch(shape)
    ? {
        lockOnStitch: true,
        lead: leadNeedles(body.length > 0 ? body : border, reversed),
        tail: tailNeedles(body, border, reversed),
      }
    : {}
