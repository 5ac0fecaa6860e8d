// The handles of the Corners tool: one at each corner, which is drawn inwards to round it.
import {
  CORNER_RADIUS_MAX_MM,
  CORNER_RADIUS_MIN_MM,
  type CornerShape,
} from '../../../shared/document/settings/corner-settings'
import type { Shape } from '../../../shared/document/shape'
import { radians } from '../../../shared/geometry/angle'
import { outlineCorners } from '../../../shared/geometry/corners/outline-corners'
import { distinctNodes } from '../../../shared/geometry/curve-corners'
import { type Point, pointDistance, pointMiddle } from '../../../shared/geometry/point'
import { UNITS_PER_MM } from '../../../shared/geometry/units'
import { type Vector, vectorBetween, vectorUnit } from '../../../shared/geometry/vector'
import { columnCorners } from '../../../shared/outlines/corners/column-corners'
import { cornersRefusal } from '../../../shared/outlines/corners/corner-texts'
import { cornerSettingsAt } from '../../../shared/outlines/corners/corners-in-force'
import { remembered } from '../../../shared/remembered'
import { drawnOutline, isClosedRegion } from '../../stage/objects/outline'
import type { Corner } from './corner-radius'

export interface CornerHandle extends Corner {
  /** The corner itself. */
  readonly at: Point
  /** From there along the middle between its two sides. */
  readonly inward: Vector
  /** Between its sides, in degrees. */
  readonly angle: number
  readonly shape: CornerShape
  readonly radiusMm: number | null
  /** Where the handle lies: the farther inside, the larger the radius. */
  readonly place: Point
}

/** How far inside the corner the handle lies, in document units: on the middle of the arc or of the bevel. */
export function handleDepth(shape: CornerShape, radiusMm: number | null, angle: number): number {
  const sine = Math.sin(radians(angle) / 2)
  if (shape === 'sharp' || radiusMm === null || sine < 1e-6) return 0
  return radiusMm * UNITS_PER_MM * (shape === 'bevel' ? (1 - sine * sine) / sine : 1 / sine - 1)
}

/** A sharp corner that is drawn inwards becomes round. */
export const draggedShape = (shape: CornerShape): CornerShape => (shape === 'sharp' ? 'round' : shape)

/** The radius, to a tenth of a millimetre, for a handle that is drawn so far inside. */
export function radiusFromDepth(shape: CornerShape, depth: number, angle: number): number {
  const depthOfOne = handleDepth(draggedShape(shape), 1, angle)
  const radius = depthOfOne > 1e-9 ? Math.max(0, depth) / depthOfOne : 0
  return Math.min(CORNER_RADIUS_MAX_MM, Math.max(CORNER_RADIUS_MIN_MM, Math.round(radius * 10) / 10))
}

export const insideCorner = ({ at, inward }: Pick<CornerHandle, 'at' | 'inward'>, depth: number): Point => ({
  x: at.x + inward.x * depth,
  y: at.y + inward.y * depth,
})

/** A satin column turns along the line between its rails, other objects along their outline. */
function turningLine(shape: Shape) {
  if (shape.type !== 'satinColumn') {
    const outline = drawnOutline(shape)
    const isClosed = isClosedRegion(shape)
    const line = distinctNodes(outline, isClosed).map((index) => outline[index])
    return { line, corners: outlineCorners(line, shape.points, isClosed) }
  }
  const { corners, railA, railB } = columnCorners(shape)
  return { line: railA.map((point, station) => pointMiddle(point, railB[station])), corners }
}

/** None for objects whose corners can't be set. */
export const cornerHandles = remembered((shape: Shape): readonly CornerHandle[] => {
  if (!shape.closed || cornersRefusal(shape)) return []
  const { line, corners } = turningLine(shape)
  return corners.map(({ index, node, turn }) => {
    const at = line[index]
    const back = vectorUnit(vectorBetween(at, line[(index + line.length - 1) % line.length]))
    const on = vectorUnit(vectorBetween(at, line[(index + 1) % line.length]))
    const inward = vectorUnit({ x: back.x + on.x, y: back.y + on.y })
    const angle = 180 - turn
    const { shape: kind, radiusMm } = cornerSettingsAt(shape, node)
    const place = insideCorner({ at, inward }, handleDepth(kind, radiusMm, angle))
    return { shapeId: shape.id, node, at, inward, angle, shape: kind, radiusMm, place }
  })
})

const REACH_PX = 9
const SAME_PLACE_PX = 3

/** The nearest handle in reach, with those of other objects that lie at the same place: they are changed together. */
export function handlesAt(shapes: readonly Shape[], point: Point, scale: number): readonly CornerHandle[] {
  const handles = shapes.flatMap(cornerHandles)
  const away = (handle: CornerHandle) => pointDistance(handle.place, point)
  const nearest = handles.reduce<CornerHandle | null>(
    (best, handle) => (best && away(best) <= away(handle) ? best : handle),
    null,
  )
  if (!nearest || away(nearest) > REACH_PX / scale) return []
  const together = handles.filter(
    (handle) => handle !== nearest && pointDistance(handle.place, nearest.place) <= SAME_PLACE_PX / scale,
  )
  return [nearest, ...together]
}
