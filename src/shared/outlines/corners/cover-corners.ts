// What a shape that covers another sends along so that its sewn outline is known, and the text that sums it up.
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

/** A short text that changes whenever the fields do; empty when there are none. */
export function occluderCornerSignature(shape: Shape): string {
  if (!cornersShapeCover(shape)) return ''
  const setting = (corner: { readonly shape: string; readonly radiusMm: number | null }) =>
    `${corner.shape}:${corner.radiusMm ?? 'a'}`
  const own = hasOwnCorners(shape)
    ? `|ca:${shape.cornersAt?.map((entry) => `${entry.node}:${setting(entry)}`).join(',')}`
    : ''
  if (shape.type === 'satinColumn') {
    return `|c:${shape.corners ? setting(shape.corners) : '-'}:col${shape.railsPaired ? ':p' : ''}${own}`
  }
  const border = shape.borderAttributes?.enabled
    ? `${shape.borderAttributes.sewType}:${shape.borderAttributes.widthMm ?? ''}`
    : '-'
  const lines = shape.directionLines?.length ? 'd' : ''
  const applique = shape.appliqueAttributes?.enabled ? ':ap' : ''
  return `|c:${shape.corners ? setting(shape.corners) : 'band'}:${border}:${lines}${applique}${own}`
}
