import { type Point, pointDistance } from './point'
import { type Vector, vectorBetween, vectorCross, vectorDot } from './vector'

// Angles are in degrees, from the x axis, clockwise on screen where y grows downward.

export const radians = (degrees: number): number => (degrees * Math.PI) / 180
export const degrees = (radians: number): number => (radians * 180) / Math.PI

/** The same angle from 0 up to `turn`: a full turn for directions, 180 for lines, which have no front. */
export function angleWithin(angle: number, turn: 180 | 360 = 360): number {
  const rest = angle % turn
  return rest < 0 ? (rest + turn) % turn : rest + 0
}

/** How far two lines lean from each other, 0 to 90. */
export function lineAngleDifference(a: number, b: number): number {
  const difference = angleWithin(a - b, 180)
  return Math.min(difference, 180 - difference)
}

export const vectorAngle = (v: Vector): number => degrees(Math.atan2(v.y, v.x))

export const angleVector = (angle: number, length = 1): Vector => ({
  x: Math.cos(radians(angle)) * length,
  y: Math.sin(radians(angle)) * length,
})

/** By how much the way turns at a point, −180 to 180; positive turns to the right on screen. */
export function turnAngle(before: Point, at: Point, after: Point): number {
  const into = vectorBetween(before, at)
  const out = vectorBetween(at, after)
  return degrees(Math.atan2(vectorCross(into, out), vectorDot(into, out)))
}

/** The point moved round `from`, at its distance, to the nearest multiple of `step` degrees. */
export function pointSnappedToAngle(from: Point, to: Point, step: number): Point {
  const distance = pointDistance(from, to)
  if (distance < 1e-9) return to
  const angle = Math.round(vectorAngle(vectorBetween(from, to)) / step) * step
  const way = angleVector(angle, distance)
  return { x: from.x + way.x, y: from.y + way.y }
}
