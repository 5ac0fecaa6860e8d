import type { Point } from './point'

/** A direction with a length. It shares the form of a point, so that points can be moved along it. */
export type Vector = Point

export const vectorBetween = (from: Point, to: Point): Vector => ({ x: to.x - from.x, y: to.y - from.y })

export const vectorLength = (v: Vector): number => Math.sqrt(v.x * v.x + v.y * v.y)

export const vectorSum = (a: Vector, b: Vector): Vector => ({ x: a.x + b.x, y: a.y + b.y })

export const vectorScaled = (v: Vector, factor: number): Vector => ({ x: v.x * factor, y: v.y * factor })

export const vectorDot = (a: Vector, b: Vector): number => a.x * b.x + a.y * b.y

/** Positive when b points to the right-hand side of a on screen, where y grows downward. */
export const vectorCross = (a: Vector, b: Vector): number => a.x * b.y - a.y * b.x

/** The vector at length 1; a vector without length stays as it is. */
export function vectorUnit(v: Vector): Vector {
  const length = vectorLength(v)
  return length > 0 ? { x: v.x / length, y: v.y / length } : { x: 0, y: 0 }
}

/** The vector turned a quarter clockwise on screen: the right-hand side of someone who walks along it. */
export const vectorRight = (v: Vector): Vector => ({ x: -v.y, y: v.x })
