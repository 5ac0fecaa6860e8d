import { gatheringPoints } from '../gathering-points'
import { newObject } from '../new-object'

/** The edge of a piece of fabric. */
export const drawingBoundary = () =>
  gatheringPoints({
    least: 3,
    draft: (points) => ({ kind: 'applique', points }),
    make(points) {
      const { id, color, create } = newObject()
      create({ type: 'CreateApplique', payload: { id, color, points, appliqueAttributes: {} } })
    },
  })
