import type { Point } from '../../../shared/geometry/point'
import { gatheringPoints } from '../gathering-points'
import { gesture } from '../gesture'

/** Lines that the rows of a fill follow. An object takes two: the later ones take the place of the earliest. */
export function layingGuide(shapeId: string, guides: readonly (readonly Point[])[] = []) {
  return gatheringPoints({
    least: 2,
    draft: (points) => ({ kind: 'angleGuide', shapeId, points }),
    make(points) {
      guides = [...guides.slice(-1), points]
      gesture().send({ type: 'SetAngleGuides', payload: { shapeId, angleGuides: guides } })
    },
  })
}
