/*
 * Finds which end of a shape's direction lines lies under a point, and builds a copy of the shape
 * with one end moved.
 */
import type { Shape } from '../../../shared/document/shape'
import { type Point, pointDistance } from '../../../shared/geometry/point'

export interface DirectionEnd {
  /** Which of the object's lines. */
  readonly line: number
  readonly end: 'a' | 'b'
  readonly at: Point
}

const REACH_PX = 8

/** The nearest end in reach; of two as near, the later. */
export function directionEndAt(shape: Shape, point: Point, scale: number): DirectionEnd | null {
  let nearest: DirectionEnd | null = null
  // The reach shrinks as the scale grows: 8 at scale 1, 4 at scale 2.
  let distance = REACH_PX / scale
  shape.directionLines?.forEach((ends, line) => {
    for (const end of ['a', 'b'] as const) {
      const away = pointDistance(ends[end], point)
      if (away > distance) continue
      distance = away
      nearest = { line, end, at: ends[end] }
    }
  })
  return nearest
}

/**
 * The given shape stays as it is, so each preview of a drag can start from it.
 */
export const withLineEnd = (shape: Shape, line: number, end: 'a' | 'b', at: Point): Shape => ({
  ...shape,
  directionLines: shape.directionLines?.map((ends, i) => (i === line ? { ...ends, [end]: at } : ends)),
})
