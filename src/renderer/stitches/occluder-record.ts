import type { OccluderRecord } from '../../bridge/stitches'
import type { Shape } from '../../shared/document/shape'
import { occluderCornerFields } from '../../shared/geometry/corners/cover-corners'

/** An object that lies over another, as the engine needs to know it: its outline as it is sewn. */
export const occluderRecord = (shape: Shape): OccluderRecord => ({
  points: shape.points,
  ...(shape.holes?.length && { holes: shape.holes }),
  ...(shape.type === 'curvedBlock' && {
    type: shape.type,
    cornerNodes: shape.cornerNodes,
    cornersExplicit: shape.cornersExplicit,
    holeCornerNodes: shape.holeCornerNodes,
  }),
  ...occluderCornerFields(shape),
})
