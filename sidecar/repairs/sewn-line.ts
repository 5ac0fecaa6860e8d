// The line that an object is drawn along, as it is sewn, and how a mended line becomes the object's nodes again.
import type { Shape } from '../../src/shared/document/shape'
import { isRegionShape } from '../../src/shared/document/shape-types'
import { effectiveCornerNodes } from '../../src/shared/geometry/curve-corners'
import { type CurvePoint, curveNodes } from '../../src/shared/geometry/curve-nodes'
import { drawnLine } from '../../src/shared/outlines/areas/drawn-lines'
import type { ChangeOf } from '../../src/shared/repairs/change'

export const isCurved = ({ type, curved, points }: Shape): boolean =>
  points.length >= 3 && (type === 'curvedBlock' || (!isRegionShape(type) && curved === true))

/** Every point that is sewn along, curves followed; it tells which are corners. */
export const sewnLine = (shape: Shape): readonly CurvePoint[] =>
  drawnLine(
    shape.points,
    isRegionShape(shape.type),
    isCurved(shape),
    shape.cornerNodes,
    shape.cornersExplicit === true,
  ).sewn

/** Gives an object a new outline. A curve gets the fewest nodes that follow the line; corners stay corners. */
export function outlineChange(shape: Shape, line: readonly CurvePoint[]): ChangeOf<'geometry'> {
  const isRegion = isRegionShape(shape.type)
  const change = { kind: 'geometry' as const, shapeId: shape.id }
  if (!isCurved(shape)) return { ...change, points: line.map(({ point }) => point) }
  const { points, cornerNodes } = curveNodes(line, isRegion)
  return { ...change, points, cornerNodes, cornersExplicit: true, ...holeCorners(shape) }
}

/** Once its corners are listed, an object's holes need theirs listed, too. */
function holeCorners({ type, holes, cornersExplicit }: Shape): Partial<ChangeOf<'geometry'>> {
  if (type !== 'curvedBlock' || !holes?.length || cornersExplicit) return {}
  return { holeCornerNodes: holes.map((hole) => effectiveCornerNodes(hole, true, null, false)) }
}
