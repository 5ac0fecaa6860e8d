// An engine that is at other work keeps no object from its design: how it is best sewn follows.
import type { LateSewing } from '../../bridge/document'
import { sameRecord } from '../../shared/document/edits/same-record'
import type { Shape } from '../../shared/document/shape'
import { pointTransformed, transformBetween } from '../../shared/geometry/transform'
import type { CommandBus } from '../document/command-bus'

/** `others` were in the design before, and are no copies, however alike. */
export function settleSewing(
  bus: CommandBus,
  found: readonly LateSewing[],
  others: readonly string[] = [],
): void {
  const before = new Set(others)
  const byId = new Map(found.map((sewing) => [sewing.placed.id, sewing]))
  bus.amend((state) => {
    const shapes = state.shapes.map((shape) => {
      const sewing =
        byId.get(shape.id) ?? found.find(({ placed }) => !before.has(shape.id) && isCopy(shape, placed))
      return sewing ? sewnSo(shape, sewing) : shape
    })
    return shapes.some((shape, i) => shape !== state.shapes[i]) ? { ...state, shapes } : state
  })
}

/** Less comes of rounding. */
const LEAST_TURN = 0.001
const LEAST_GROWTH = 0.001

/** Of the same size: what suits a small one may not suit a large one. */
function isCopy(shape: Shape, { name, type, points }: Shape): boolean {
  if (shape.name !== name || shape.type !== type || shape.points.length !== points.length) return false
  const onto = transformBetween(points, shape.points)
  return !!onto && Math.abs(Math.abs(onto.a * onto.d - onto.b * onto.c) - 1) < LEAST_GROWTH
}

/** It may have been moved, turned or resized by now. What was drawn anew or is sewn in another way stays as it is. */
function sewnSo(shape: Shape, { placed, sewAttributes, directionLines }: LateSewing): Shape {
  const onto = transformBetween(placed.points, shape.points)
  if (!onto || !sameRecord(shape.directionLines, placed.directionLines)) return shape
  // The direction of its rows has turned with it.
  const isTurned = onto.a < 0 || onto.d < 0 || Math.abs(onto.b) + Math.abs(onto.c) > LEAST_TURN
  const { direction } = isTurned ? shape.sewAttributes : placed.sewAttributes
  if (!sameRecord(shape.sewAttributes, { ...placed.sewAttributes, direction })) return shape
  const lines = directionLines.map(({ a, b }) => ({
    a: pointTransformed(a, onto),
    b: pointTransformed(b, onto),
  }))
  return { ...shape, sewAttributes, directionLines: lines }
}
