// What a shape that covers another sends along so that its sewn outline is known.
import type { Immutable } from '../../document/immutable'
import type { Shape } from '../../document/shape'
import { bodyFollowsBand, hasOwnCorners } from './corners-in-force'

export type OccluderCornerFields = Immutable<
  Partial<
    Pick<Shape, 'corners' | 'cornersAt' | 'borderAttributes' | 'directionLines' | 'railSplit' | 'railsPaired'>
  >
> & { readonly type?: 'satinColumn'; readonly appliqueAttributes?: { readonly enabled: true } }

/** Whether a shape's corners change what it covers. */
function cornersShapeCover(shape: Shape): boolean {
  const set = Boolean(shape.corners) || hasOwnCorners(shape)
  return shape.type === 'satinColumn'
    ? set && !shape.textGroupId && Boolean(shape.railSplit)
    : set || bodyFollowsBand(shape)
}

export function occluderCornerFields(shape: Shape): OccluderCornerFields {
  if (!cornersShapeCover(shape)) return {}
  const settings = {
    ...(shape.corners && { corners: { ...shape.corners } }),
    ...(hasOwnCorners(shape) && { cornersAt: shape.cornersAt?.map((entry) => ({ ...entry })) }),
  }
  if (shape.type === 'satinColumn') {
    return {
      ...settings,
      type: 'satinColumn',
      railSplit: shape.railSplit,
      ...(shape.railsPaired && { railsPaired: true }),
    }
  }
  return {
    ...settings,
    ...(shape.borderAttributes && { borderAttributes: { ...shape.borderAttributes } }),
    ...(shape.directionLines?.length && {
      directionLines: shape.directionLines.map(({ a, b }) => ({ a, b })),
    }),
    ...(shape.appliqueAttributes?.enabled && { appliqueAttributes: { enabled: true } }),
  }
}
