// What marks are drawn along, wherever an object is on the screen at the moment.
import type { Shape } from '../../../shared/document/shape'
import type { Transform } from '../../../shared/geometry/transform'
import { remembered } from '../../../shared/remembered'
import { addLine, bodyPath } from './body-paths'
import { stitchMark } from './outline'

/** Objects that are shown otherwise than they are in the design, as while they are dragged. */
export interface LiveEdit {
  readonly shapes: ReadonlySet<Shape>
  change(shape: Shape): Shape
  /** When all that changes is where the objects lie. */
  readonly transform?: Transform
}

const markPath = remembered((shape: Shape): Path2D => {
  if (!shape.manualStitches) return bodyPath(shape)
  const path = new Path2D()
  const { line, isClosed } = stitchMark(shape)
  addLine(path, line, isClosed)
  return path
})

export function livePath(shape: Shape, edit: LiveEdit | null): Path2D {
  if (!edit?.shapes.has(shape)) return markPath(shape)
  return edit.transform ? pathTransformed(markPath(shape), edit.transform) : markPath(edit.change(shape))
}

export function pathTransformed(path: Path2D, transform: Transform): Path2D {
  const result = new Path2D()
  result.addPath(path, transform)
  return result
}
