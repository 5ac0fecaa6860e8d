import { Path2D } from '@napi-rs/canvas'
import type { Box } from '../../../src/shared/geometry/box'
import { cubicFlattened, quadraticAsCubic } from '../../../src/shared/geometry/cubic-curve'
import { type Point, pointDistance } from '../../../src/shared/geometry/point'
import { pointTransformed, type Transform, transformMove } from '../../../src/shared/geometry/transform'
import { remembered } from '../../../src/shared/remembered'
import { EngineError } from '../../protocol/engine-error'

export interface FlatLine {
  /** A closed one doesn't repeat its first point. */
  readonly points: readonly Point[]
  readonly closed: boolean
}

/** Nearer points are one. */
const SAME_PLACE = 1e-3

/** The text of a path shows its arcs as curves that run so near to them, in the path's own units. */
const ARC_TOLERANCE = 1 / 1024

/** Far more than any machine can sew. */
const MOST_POINTS = 100_000

const SEGMENT = /([MLQCZ])([^MLQCZ]*)/g

const pointsIn = (numbers: string): Point[] => {
  const values = numbers.split(/[ ,]+/).map(Number)
  const points: Point[] = []
  for (let i = 0; i + 1 < values.length; i += 2) points.push({ x: values[i], y: values[i + 1] })
  return points
}

/** The whole of a path that nobody changes any more. */
export const pathText = remembered((path: Path2D): string => path.toSVGString())

/** The path's lines and curves, each with the points that its command names. */
export const pathSegments = (path: Path2D): { command: string; points: Point[] }[] =>
  [...pathText(path).matchAll(SEGMENT)].map(([, command, numbers]) => ({
    command,
    points: command === 'Z' ? [] : pointsIn(numbers),
  }))

/** No path is longer than its handles are together: known at once, however far its curves go. */
export function mostLength(path: Path2D): number {
  let length = 0
  let [start, last]: Point[] = []
  for (const [, command, numbers] of path.toSVGString().matchAll(SEGMENT)) {
    const points = command === 'Z' ? [start] : pointsIn(numbers)
    if (command === 'M') start = points[0]
    else for (const [i, point] of points.entries()) length += pointDistance(points[i - 1] ?? last, point)
    last = points[points.length - 1]
  }
  return length
}

/**
 * The lines of a path, its curves in straight steps that stay within the tolerance. What runs wholly beyond one side of the
 * box that is seen keeps only its ends: whoever draws far outside the page has nobody wait for it.
 */
export function flatLines(path: Path2D, transform: Transform, tolerance: number, seen: Box): FlatLine[] {
  const { a, b, c, d } = transform
  if (Math.max(Math.hypot(a, b), Math.hypot(c, d)) * ARC_TOLERANCE > tolerance) {
    const placed = new Path2D()
    placed.addPath(path, transform)
    return flatLines(placed, transformMove(0, 0), tolerance, seen)
  }
  const lines: FlatLine[] = []
  let count = 0
  let points: Point[] = []
  const sidesBeyond = ({ x, y }: Point) =>
    +(x < seen.minX) | (+(x > seen.maxX) << 1) | (+(y < seen.minY) << 2) | (+(y > seen.maxY) << 3)
  const areBeyond = (...points: Point[]) =>
    points.reduce((sides, point) => sides & sidesBeyond(point), 15) > 0
  const finish = (closed: boolean) => {
    const first = points[0]
    const returns = points.length > 2 && pointDistance(first, points[points.length - 1]) < SAME_PLACE
    if (returns) points.pop()
    if (points.length > 1) lines.push({ points, closed: closed || returns })
    points = closed && first ? [first] : []
  }
  const add = (point: Point) => {
    const last = points[points.length - 1]
    if (last && pointDistance(last, point) < SAME_PLACE) return
    if (points.length > 1 && areBeyond(points[points.length - 2], last, point)) points.pop()
    else if (++count > MOST_POINTS) throw new EngineError('drawingTooDetailed')
    points.push(point)
  }
  for (const [, command, numbers] of pathText(path).matchAll(SEGMENT)) {
    if (command === 'Z') {
      finish(true)
      continue
    }
    const ends = pointsIn(numbers).map((point) => pointTransformed(point, transform))
    const start = points[points.length - 1]
    if (command === 'M') {
      finish(false)
      points = [ends[0]]
    } else if (command === 'L' || !start || areBeyond(start, ...ends)) add(ends[ends.length - 1])
    else {
      const curve =
        command === 'Q'
          ? quadraticAsCubic(start, ends[0], ends[1])
          : { start, control1: ends[0], control2: ends[1], end: ends[2] }
      for (const point of cubicFlattened(curve, tolerance).slice(1)) add(point)
    }
  }
  finish(false)
  return lines
}
