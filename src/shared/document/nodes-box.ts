import { type Box, pointsBox } from '../geometry/box'
import type { Point } from '../geometry/point'
import { remembered } from '../remembered'
import type { Shape } from './shape'

/** Without those of a photo that are only sewn where other thread hides them. */
export function seenNodes({
  points,
  nodesBeneath,
}: Pick<Shape, 'points' | 'nodesBeneath'>): readonly Point[] {
  if (!nodesBeneath) return points
  const beneath = new Set(nodesBeneath)
  return points.filter((_, node) => !beneath.has(node))
}

/** Round the nodes of an object; a curve may reach a little farther. */
export const nodesBox = remembered((shape: Shape): Box | null => pointsBox(seenNodes(shape)))
