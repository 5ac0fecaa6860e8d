import { gatheringPoints } from '../gathering-points'
import { cutHole } from './cut-hole'

/** The outline of a hole in an object. */
export const drawingHole = (shapeId: string) =>
  gatheringPoints({
    least: 3,
    shapeId,
    draft: (points) => ({ kind: 'hole', shapeId, points, preset: null }),
    make: (hole) => cutHole(shapeId, hole),
  })
