// What marks are drawn along, wherever an object is on the screen at the moment.
import type { Shape } from '../../../shared/document/shape'
import { boxRing } from '../../../shared/geometry/box'
import type { Point } from '../../../shared/geometry/point'
import { pointTransformed, type Transform, transformIsMove } from '../../../shared/geometry/transform'
import { remembered } from '../../../shared/remembered'
import { addLine, bodyPath } from './body-paths'
import { outlinesBox, stitchMark } from './outline'

/** Objects that are shown otherwise than they are in the design, as while they are dragged. */
export interface LiveEdit {
  readonly shapes: ReadonlySet<Shape>
  change(shape: Shape): Shape
  /** When all that changes is where the objects lie. */
  readonly transform?: Transform
}

/** How far all of these are being moved together; null when they aren't, or when more happens to them. */
export function sharedMove(shapes: readonly Shape[], edit: LiveEdit | null | undefined): Point | null {
  const transform = edit?.transform
  if (!transform || !transformIsMove(transform) || !shapes.every((shape) => edit.shapes.has(shape)))
    return null
  return { x: transform.e, y: transform.f }
}

export const livePoint = (point: Point, shape: Shape, edit: LiveEdit | null): Point =>
  edit?.transform && edit.shapes.has(shape) ? pointTransformed(point, edit.transform) : point

const markPath = remembered((shape: Shape): Path2D => {
  if (!shape.manualStitches) return bodyPath(shape)
  const path = new Path2D()
  const { line, isClosed } = stitchMark(shape)
  addLine(path, line, isClosed)
  return path
})

function livePath(shape: Shape, edit: LiveEdit | null): Path2D {
  if (!edit?.shapes.has(shape)) return markPath(shape)
  return edit.transform ? pathTransformed(markPath(shape), edit.transform) : markPath(edit.change(shape))
}

/**
 * The stitches of a photo or a machine file lie across one another: lines round each of them would be a web over the picture, so
 * they have one frame, with all that belongs to them.
 */
function partedByMarks(shapes: readonly Shape[]) {
  const groups = new Set(shapes.flatMap(({ manualStitches, groupId }) => (manualStitches && groupId) || []))
  const isStitched = ({ manualStitches, groupId }: Shape) =>
    manualStitches || (groupId && groups.has(groupId))
  const framed = shapes.filter(isStitched)
  if (framed.length < 2) return { framed: [], lined: shapes }
  return { framed, lined: shapes.filter((shape) => !isStitched(shape)) }
}

/** What marks several objects. */
export function livePaths(shapes: readonly Shape[], edit: LiveEdit | null): Path2D[] {
  const { framed, lined } = partedByMarks(shapes)
  const lines = lined.map((shape) => livePath(shape, edit))
  return framed.length ? [framePath(framed, edit), ...lines] : lines
}

/** Whether the marks of objects are known, each by its record. Until a time it makes those that aren't. */
export function areMarksMade(shapes: readonly Shape[], latest: number): boolean {
  return partedByMarks(shapes).lined.every((shape) => markPath(shape) && performance.now() <= latest)
}

function framePath(shapes: readonly Shape[], edit: LiveEdit | null): Path2D {
  const isEdited = (shape: Shape) => edit?.shapes.has(shape) === true
  const transform = shapes.every(isEdited) ? edit?.transform : undefined
  const live = transform ? shapes : shapes.map((shape) => (isEdited(shape) ? edit!.change(shape) : shape))
  const path = new Path2D()
  addLine(path, boxRing(outlinesBox(live)!), true)
  return transform ? pathTransformed(path, transform) : path
}

export function pathTransformed(path: Path2D, transform: Transform): Path2D {
  const result = new Path2D()
  result.addPath(path, transform)
  return result
}
