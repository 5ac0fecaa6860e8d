/*
 * Gathers clicks into an outline of at least three points, then sends them as CreateApplique.
 */
import type { Point } from '../../../shared/geometry/point'
import { gatheringPoints } from '../../tool-kit/gathering-points'
import { newObject } from '../../tool-kit/new-object'

export interface BoundaryDraft {
  readonly kind: 'applique'
  readonly points: readonly Point[]
}

/** The edge of a piece of fabric. */
export const drawingBoundary = () =>
  gatheringPoints({
    least: 3,
    isOutline: true,
    draft: (points): BoundaryDraft => ({ kind: 'applique', points }),
    make(points) {
      // Asked for when a boundary is finished, not when the tool is taken up, so each one made
      // gets its own call.
      const { id, color, create } = newObject()
      create({ type: 'CreateApplique', payload: { id, color, points, appliqueAttributes: {} } })
    },
  })
