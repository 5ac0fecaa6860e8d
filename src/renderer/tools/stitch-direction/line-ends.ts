/*
 * Finds the end of a direction line under a point, and builds a copy of its shape with that end
 * moved. The end found carries its shape along, so a drag can build its preview from it alone.
 */
import type { Shape } from '../../../shared/document/shape'
import { type Point, pointDistance } from '../../../shared/geometry/point'
import { isParting } from '../../../shared/sewing/direction-lines'

export interface LineEnd {
  readonly shape: Shape
  /** Which of the object's lines. */
  readonly line: number
  readonly end: 'a' | 'b'
  readonly at: Point
}

const REACH_PX = 8

/** The nearest end in reach; of two as near, the later. */
export function lineEndAt(shape: Shape, point: Point, scale: number): LineEnd | null {
  let nearest: LineEnd | null = null
  let distance = REACH_PX / scale
  shape.directionLines?.forEach((ends, line) => {
    // Partings offer no ends but still count in `line`, so the index fits the full list.
    if (isParting(ends)) return
    for (const end of ['a', 'b'] as const) {
      const away = pointDistance(ends[end], point)
      if (away > distance) continue
      // After a hit at 5, an end at 6 is passed over.
      distance = away
      nearest = { shape, line, end, at: ends[end] }
    }
  })
  return nearest
}

export const withLineEnd = ({ shape, line, end }: LineEnd, at: Point): Shape => ({
  ...shape,
  directionLines: shape.directionLines?.map((ends, i) => (i === line ? { ...ends, [end]: at } : ends)),
})
