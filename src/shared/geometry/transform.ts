import { radians } from './angle'
import type { Point } from './point'

/** An affine transform: x' = a x + c y + e, y' = b x + d y + f. */
export interface Transform {
  a: number
  b: number
  c: number
  d: number
  e: number
  f: number
}

export const transformMove = (dx: number, dy: number): Transform => ({ a: 1, b: 0, c: 0, d: 1, e: dx, f: dy })

/** Scales about an anchor; a negative factor mirrors. */
export const transformScale = (
  scaleX: number,
  scaleY: number,
  anchor: Point = { x: 0, y: 0 },
): Transform => ({
  a: scaleX,
  b: 0,
  c: 0,
  d: scaleY,
  e: anchor.x * (1 - scaleX),
  f: anchor.y * (1 - scaleY),
})

/** Turns clockwise on screen about a pivot. Quarter turns are exact. */
export function transformRotation(degrees: number, pivot: Point = { x: 0, y: 0 }): Transform {
  const quarters = degrees / 90
  const [cos, sin] = Number.isInteger(quarters)
    ? [
        [1, 0],
        [0, 1],
        [-1, 0],
        [0, -1],
      ][((quarters % 4) + 4) % 4]
    : [Math.cos(radians(degrees)), Math.sin(radians(degrees))]
  return {
    a: cos,
    b: sin,
    c: -sin,
    d: cos,
    e: pivot.x - pivot.x * cos + pivot.y * sin,
    f: pivot.y - pivot.x * sin - pivot.y * cos,
  }
}

/** One transform that does the first, then the next, and so on. */
export const transformSequence = (...steps: Transform[]): Transform =>
  steps.reduce((first, then) => ({
    a: then.a * first.a + then.c * first.b,
    b: then.b * first.a + then.d * first.b,
    c: then.a * first.c + then.c * first.d,
    d: then.b * first.c + then.d * first.d,
    e: then.a * first.e + then.c * first.f + then.e,
    f: then.b * first.e + then.d * first.f + then.f,
  }))

/** The transform that undoes this one; null when it flattens everything. */
export function transformInverse({ a, b, c, d, e, f }: Transform): Transform | null {
  const scale = a * d - b * c
  if (!(Math.abs(scale) > 0)) return null
  return {
    a: d / scale,
    b: -b / scale,
    c: -c / scale,
    d: a / scale,
    e: (c * f - d * e) / scale,
    f: (b * e - a * f) / scale,
  }
}

/** Two nodes may be this far off where a transform takes them, in document units. */
const SAME_PLACE = 0.5

/** The transform that lays the nodes of an outline on those of another one by one; null when none does. */
export function transformBetween(from: readonly Point[], to: readonly Point[]): Transform | null {
  if (from.length !== to.length || from.length < 3) return null
  const farthest = (distance: (point: Point) => number) =>
    from.reduce((best, point, i) => (distance(point) > distance(from[best]) ? i : best), 0)
  const [origin] = from
  const one = farthest(({ x, y }) => Math.hypot(x - origin.x, y - origin.y))
  const other = farthest(({ x, y }) =>
    Math.abs((x - origin.x) * (from[one].y - origin.y) - (y - origin.y) * (from[one].x - origin.x)),
  )
  const corner = (points: readonly Point[]): Transform => ({
    a: points[one].x - points[0].x,
    b: points[one].y - points[0].y,
    c: points[other].x - points[0].x,
    d: points[other].y - points[0].y,
    e: points[0].x,
    f: points[0].y,
  })
  const back = transformInverse(corner(from))
  const onto = back && transformSequence(back, corner(to))
  const isOn = (point: Point, i: number) => {
    const { x, y } = pointTransformed(point, onto!)
    return Math.hypot(x - to[i].x, y - to[i].y) <= SAME_PLACE
  }
  return onto && from.every(isOn) ? onto : null
}

export const pointTransformed = ({ x, y }: Point, { a, b, c, d, e, f }: Transform): Point => ({
  x: a * x + c * y + e,
  y: b * x + d * y + f,
})

export const pointsTransformed = (points: readonly Point[], transform: Transform): Point[] =>
  points.map((point) => pointTransformed(point, transform))
