import { isRegionShape } from '../../src/shared/document/shape-types'
import type { Point } from '../../src/shared/geometry/point'
import { polylineNearest } from '../../src/shared/geometry/polyline'
import { bodyOutline } from '../../src/shared/outlines/corners/shaped-outline'
import type { SewnRecord } from '../../src/shared/stitches/sewn-record'

/**
 * Where an object begins or ends that is pinned to one of its nodes. The node of a rounded corner lies outside of what is sewn: a
 * thread to it would hang on the cloth.
 */
export function pinnedPlace(shape: SewnRecord, node: number): Point {
  const drawn = shape.points[node]
  if (shape.type === 'satinColumn') return drawn
  const { points, corners } = bodyOutline(shape)
  const isShaped = corners.some(({ node: corner, first, last }) => corner === node && first !== last)
  return isShaped ? polylineNearest(points, drawn, isRegionShape(shape.type))!.point : drawn
}
