import { radians } from './angle'
import { type Box, boxRing, pointsBox } from './box'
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

export const transformIsMove = ({ a, b, c, d }: Transform): boolean =>
  a === 1 && b === 0 && c === 0 && d === 1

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

/** The places of three points that lie far apart; null when all lie on one line. */
export function farCorners(points: readonly Point[]): readonly [number, number, number] | null {
  const [first] = points
  const farthest = (distance: (point: Point) => number) => {
    const distances = points.map(distance)
    return distances.indexOf(distances.reduce((most, far) => Math.max(most, far), 0))
  }
  const second = farthest(({ x, y }) => Math.hypot(x - first.x, y - first.y))
  if (second <= 0) return null
  const along = { x: points[second].x - first.x, y: points[second].y - first.y }
  const third = farthest(({ x, y }) => Math.abs(along.x * (y - first.y) - along.y * (x - first.x)))
  return third > 0 ? [0, second, third] : null
}

/** The transform that brings the first three points to the first three others; null when they lie on one line. */
export function transformOfCorners(from: readonly Point[], to: readonly Point[]): Transform | null {
  const throughCorners = ([first, second, third]: readonly Point[]): Transform => ({
    a: second.x - first.x,
    b: second.y - first.y,
    c: third.x - first.x,
    d: third.y - first.y,
    e: first.x,
    f: first.y,
  })
  const back = transformInverse(throughCorners(from))
  return back && transformSequence(back, throughCorners(to))
}

export const pointTransformed = ({ x, y }: Point, { a, b, c, d, e, f }: Transform): Point => ({
  x: a * x + c * y + e,
  y: b * x + d * y + f,
})

/** The upright box round a transformed one. */
export const boxTransformed = (box: Box, transform: Transform): Box =>
  pointsBox(pointsTransformed(boxRing(box), transform))!

export const pointsTransformed = (points: readonly Point[], transform: Transform): Point[] =>
  points.map((point) => pointTransformed(point, transform))
