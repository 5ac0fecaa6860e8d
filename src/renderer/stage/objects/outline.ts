// Where an object's outline runs on the canvas.
import { seenNodes } from '../../../shared/document/nodes-box'
import { isAppliqueShape, type Shape } from '../../../shared/document/shape'
import { isBlockType, isRegionShape } from '../../../shared/document/shape-types'
import { type Box, boxUnion, pointsBox } from '../../../shared/geometry/box'
import { smoothCurvedOutline } from '../../../shared/geometry/curved-outline'
import { convexHull } from '../../../shared/geometry/hull'
import type { Point } from '../../../shared/geometry/point'
import { polylineLength } from '../../../shared/geometry/polyline'
import { bodyFollowsBand, hasOwnCorners } from '../../../shared/outlines/corners/corners-in-force'
import { edgesAsShapes } from '../../../shared/outlines/corners/edge-shapes'
import { bodyOutline, borderOutline, holesAsShapes } from '../../../shared/outlines/corners/shaped-outline'
import { sewnHoles } from '../../../shared/outlines/shape-outline'
import { remembered } from '../../../shared/remembered'

type Line = readonly Point[]

/** Lines are never closed, whatever their flag says: there it only means that they are finished. */
export const isClosedRegion = ({ type, closed }: Shape): boolean => closed && isRegionShape(type)

/** Smooth for a curved object, else through its nodes. While a curved block is being drawn, its curve is open. */
export const drawnOutline = remembered((shape: Shape): Line => {
  const { type, points, closed, curved, cornerNodes, cornersExplicit } = shape
  const isBlock = type === 'curvedBlock'
  if (points.length < 3 || (!isBlock && !curved)) return seenNodes(shape)
  return smoothCurvedOutline(points, isBlock && closed, cornerNodes, cornersExplicit)
})

export const drawnHoles = remembered((shape: Shape): readonly Line[] =>
  sewnHoles(shape).filter(({ length }) => length >= 3),
)

/** The outline of a region, then its holes, with their corners in the shape in which they are sewn. */
export const shapedRings = remembered((shape: Shape): readonly Line[] => {
  const hasShape = shape.corners || hasOwnCorners(shape) || bodyFollowsBand(shape)
  return hasShape && isBlockType(shape.type) && !shape.manualStitches
    ? [shape, ...holesAsShapes(shape)].map((ring) => bodyOutline(ring).points)
    : [drawnOutline(shape), ...drawnHoles(shape)]
})

/** Where a wide border runs. Its corners have a shape of their own. */
export const borderRings = remembered((shape: Shape): readonly Line[] => {
  if (!isBlockType(shape.type)) return shapedRings(shape).slice(0, 1)
  const { outlines, holes } = edgesAsShapes(shape)
  const edges = bordersHoles(shape) ? [...outlines, ...holes] : outlines
  const outlineOf = isAppliqueShape(shape) ? bodyOutline : borderOutline
  return edges.map((edge) => outlineOf(edge).points)
})

/** Whether what runs round the outline runs round the holes too. */
const bordersHoles = ({ appliqueAttributes, borderAttributes }: Shape): boolean =>
  !!(appliqueAttributes?.enabled ? appliqueAttributes.traceHoles : borderAttributes?.holeBorders)

export const outlineBox = remembered((shape: Shape): Box | null => pointsBox(drawnOutline(shape)))

/** All of the objects, curves that reach beyond their nodes included. */
export const outlinesBox = (shapes: readonly Shape[]): Box | null => boxUnion(shapes.map(outlineBox))

/** Lines of thousands of points are marked through this many of them. */
const MARKED_POINTS = 1000

/** Stitches this many times as long as the way round them lie so close that a line along them would hide them. */
const DENSE = 2

/**
 * What marks run along on the needle points of a machine file: the stitches themselves where they make a line, and the
 * way round them where they fill an area.
 */
export const stitchMark = remembered((shape: Shape): { line: Line; isClosed: boolean } => {
  const outline = drawnOutline(shape)
  const hull = convexHull(outline)
  const isDense = hull.length >= 3 && polylineLength(outline) > DENSE * polylineLength([...hull, hull[0]])
  if (isDense) return { line: hull, isClosed: true }
  const step = Math.ceil(outline.length / MARKED_POINTS)
  return { line: outline.filter((_, i) => i % step === 0), isClosed: isClosedRegion(shape) }
})
