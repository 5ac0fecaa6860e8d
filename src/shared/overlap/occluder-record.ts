import { leavesHoles } from '../document/settings/sew-types'
import { isAppliqueShape, type Shape } from '../document/shape'
import { type OccluderCornerFields, occluderCornerFields } from '../outlines/corners/cover-corners'
import { remembered } from '../remembered'

/** A later object that lies over the one to sew: its outline, and how it is sewn. */
export type OccluderRecord = Pick<Shape, 'points' | 'holes'> &
  Partial<Pick<Shape, 'cornerNodes' | 'cornersExplicit' | 'holeCornerNodes'>> &
  Omit<OccluderCornerFields, 'type'> & { readonly type?: 'curvedBlock' | 'satinColumn' }

/** Some types sew across the holes of their object. */
export const isSeenThroughHoles = (shape: Shape): boolean =>
  isAppliqueShape(shape) || leavesHoles(shape.sewAttributes.sewType)

/** An object that lies over another, as the engine needs to know it: its outline as it is sewn. */
export const occluderRecord = remembered(
  (shape: Shape): OccluderRecord => ({
    points: shape.points,
    ...(shape.holes?.length && isSeenThroughHoles(shape) && { holes: shape.holes }),
    ...(shape.type === 'curvedBlock' && {
      type: shape.type,
      cornerNodes: shape.cornerNodes,
      cornersExplicit: shape.cornersExplicit,
      holeCornerNodes: shape.holeCornerNodes,
    }),
    ...occluderCornerFields(shape),
  }),
)
