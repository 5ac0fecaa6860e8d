/*
 * Compares the shapes of two states of a design and prepares what an edit added. New shapes must
 * lie within reach or the whole edit is refused. They then get nodes of their own, and the list
 * passes on to have its halts read and, where needed, its ids renewed.
 */
import type { DesignDocument } from '../../shared/document/design-document'
import { withIdsOfTheirOwn } from '../../shared/document/edits/own-ids'
import { withOwnNodes } from '../../shared/document/edits/own-nodes'
import { withHaltsRead } from '../../shared/document/halts'
import { FARTHEST_UNITS } from '../../shared/document/point-schemas'
import type { Shape } from '../../shared/document/shape'
import type { Point } from '../../shared/geometry/point'
import { listPieces, newItems } from '../../shared/list-pieces'

/** The edited design with its new objects as a design file gives them back; null when they lie too far away for that. */
export function withStorableShapes(before: DesignDocument, after: DesignDocument): DesignDocument | null {
  if (after.shapes === before.shapes) return after
  const fresh = new Set(newItems(listPieces(before.shapes, after.shapes)))
  if (![...fresh].every(isInReach)) return null
  const shapes = fresh.size
    ? withHaltsRead(after.shapes.map((shape) => (fresh.has(shape) ? withOwnNodes(shape) : shape)))
    : after.shapes
  // Ids are compared place by place, so a removal or a new order also leads to withIdsOfTheirOwn.
  // The length is checked first, which keeps before.shapes[place] from being undefined.
  const keepsIds =
    shapes.length === before.shapes.length && shapes.every(({ id }, place) => id === before.shapes[place].id)
  return { ...after, shapes: keepsIds ? shapes : withIdsOfTheirOwn(shapes) }
}

const isInReach = ({ points, holes = [], directionLines = [], angleGuides = [] }: Shape): boolean =>
  [points, ...holes, ...angleGuides, ...directionLines.map(({ a, b }) => [a, b])].every(areInReach)

/**
 * The limit itself still counts as within reach.
 */
const areInReach = (points: readonly Point[]): boolean =>
  points.every(({ x, y }) => Math.abs(x) <= FARTHEST_UNITS && Math.abs(y) <= FARTHEST_UNITS)
