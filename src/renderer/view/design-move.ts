import type { DesignDocument } from '../../shared/document/design-document'
import type { Shape } from '../../shared/document/shape'
import { pointDistance } from '../../shared/geometry/point'
import { type Vector, vectorBetween } from '../../shared/geometry/vector'
import { frameCentre } from '../../shared/multi-hoop/design-frame'

/** Document units: moving leaves that much of rounding. */
const ROUNDING = 1e-6

/**
 * By how much everything in a design moved at once, as it does with another hoop. Null when anything stayed. An empty
 * design moves with the middle of its hoop.
 */
export function designMove(before: DesignDocument, after: DesignDocument): Vector | null {
  if (before.shapes.length !== after.shapes.length) return null
  const [objects, moved] = [before.shapes, after.shapes]
  const [first] = objects
  if (!first) {
    const by = vectorBetween(frameCentre(before), frameCentre(after))
    return by.x || by.y ? by : null
  }
  const by = shapeMove(first, moved[0])
  const isMoved = (shape: Shape, i: number) => {
    const move = shapeMove(shape, moved[i])
    return !!move && pointDistance(move, by!) < ROUNDING
  }
  return by && objects.every(isMoved) ? by : null
}

/** Null for an object that stayed, that is another one, or that changed otherwise. */
function shapeMove(before: Shape, after: Shape): Vector | null {
  const [from, to] = [before.points, after.points]
  if (before === after || before.id !== after.id || !from.length || from.length !== to.length) return null
  const by = vectorBetween(from[0], to[0])
  const isMoved =
    (by.x || by.y) && from.every((point, i) => pointDistance(vectorBetween(point, to[i]), by) < ROUNDING)
  return isMoved ? by : null
}
