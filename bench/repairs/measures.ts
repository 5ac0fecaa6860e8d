// How bad a fault is. Each measure looks at the design itself, not at what the repair says of it.
import { columnRails } from '../../src/shared/document/satin-column'
import type { Shape } from '../../src/shared/document/shape'
import { isRegionShape } from '../../src/shared/document/shape-types'
import { turnAngle } from '../../src/shared/geometry/angle'
import type { FlatPoints } from '../../src/shared/geometry/flat-points'
import { type Point, pointDistance } from '../../src/shared/geometry/point'
import { polylineLength, polylineNearest, polylineResampled } from '../../src/shared/geometry/polyline'
import { regionsGrown } from '../../src/shared/geometry/regions/offset'
import { type Region, regionArea } from '../../src/shared/geometry/regions/region'
import {
  regionsDifference,
  regionsUnion,
  ringRegions,
} from '../../src/shared/geometry/regions/region-operations'
import { sewnHoles, sewnOutline, sewnPath } from '../../src/shared/outlines/shape-outline'

export const lineOf = (shape: Shape): readonly Point[] =>
  isRegionShape(shape.type) ? sewnOutline(shape) : sewnPath(shape)

const areaMm2 = (regions: readonly Region[]) => regions.reduce((sum, one) => sum + regionArea(one), 0) / 100
const regionsOf = (shape: Shape) => ringRegions(sewnOutline(shape), sewnHoles(shape))

/** Cloth that shows between objects that nearly meet. */
export function bareBetween(shapes: readonly Shape[], gapMm = 1): number {
  const covered = regionsUnion(shapes.flatMap(regionsOf))
  const reach = (gapMm / 2) * 10 + 0.1
  const closed = regionsGrown(regionsGrown(covered, reach), -reach)
  return areaMm2(regionsDifference(closed, covered))
}

/** How far a line strays from another at most, in millimetres. */
export const strayMm = (line: readonly Point[], other: readonly Point[], closed = true): number =>
  Math.max(...polylineResampled(line, 200).map((point) => polylineNearest(other, point, closed)!.distance)) /
  10

/** How much a line turns for nothing: all its turns less a round. */
export function wobbleDeg(shape: Shape, step = 5): number {
  const closed = isRegionShape(shape.type)
  const line = lineOf(shape)
  const whole = closed ? [...line, line[0]] : line
  const even = polylineResampled(whole, Math.max(8, Math.round(polylineLength(whole) / step)))
  let turn = 0
  for (let i = 1; i < even.length - 1; i++) turn += Math.abs(turnAngle(even[i - 1], even[i], even[i + 1]))
  return turn - (closed ? 360 : 0)
}

export const widthsMm = (shape: Shape): number[] => {
  const rails = columnRails(shape)!
  return rails.railA.map((point, i) => pointDistance(point, rails.railB[i]) / 10)
}

export const spread = (values: readonly number[]): number => Math.max(...values) - Math.min(...values)

export const needleCount = ({ body, border }: { body: FlatPoints; border: FlatPoints }): number =>
  (body.length + border.length) / 2

export const sharpestDeg = (shape: Shape): number =>
  Math.min(
    ...shape.points.map((point, i, { length }) => {
      const [before, after] = [shape.points[(i + length - 1) % length], shape.points[(i + 1) % length]]
      return 180 - Math.abs(turnAngle(before, point, after))
    }),
  )
