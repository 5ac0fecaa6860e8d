// How objects are sewn, as people tell them apart: an area by its fill and its border, lettering as lettering.
import type { BorderSewType, SewType } from '../document/settings/sew-types'
import { isAppliqueShape, type Shape } from '../document/shape'
import { isBlockType } from '../document/shape-types'

export type StitchKind =
  'lettering' | 'imported' | 'photo' | 'applique' | 'column' | `body:${SewType}` | `border:${BorderSewType}`

/** One kind, or two for an object with a border; the body comes first. */
export function shapeStitchKinds(shape: Shape): readonly StitchKind[] {
  if (shape.textGroupId !== undefined) return ['lettering']
  if (shape.manualStitches) return [isOfPhoto(shape) ? 'photo' : 'imported']
  if (isAppliqueShape(shape)) return ['applique']
  const { type, sewAttributes, borderAttributes } = shape
  const border = isBlockType(type) && borderAttributes?.enabled ? borderAttributes.sewType : null
  const body = type === 'satinColumn' ? 'column' : (`body:${sewAttributes.sewType}` as const)
  if (!border) return [body]
  return sewAttributes.sewType === 'notSewn' ? [`border:${border}`] : [body, `border:${border}`]
}

/** Stitches that the application made itself stand in a group only where they sew a photo. */
const isOfPhoto = ({ groupId, provenance }: Shape) => groupId !== undefined && provenance === 'auto'

export const hasKind = (shape: Shape, kind: StitchKind): boolean => shapeStitchKinds(shape).includes(kind)
