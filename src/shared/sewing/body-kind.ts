// What a setting for fills or for satins reaches.
import { isAppliqueShape, type Shape } from '../document/shape'
import { isBlockType, isRegionShape } from '../document/shape-types'
import { isPuffShape } from '../puff/eligibility'

/** Null for textures, lines and objects of machine files. */
export function bodyKind({
  type,
  sewAttributes: { sewType },
  manualStitches,
}: Pick<Shape, 'type' | 'sewAttributes' | 'manualStitches'>): 'fill' | 'satin' | 'column' | null {
  if (manualStitches) return null
  if (type === 'satinColumn') return 'column'
  return isBlockType(type) && (sewType === 'fill' || sewType === 'satin') ? sewType : null
}

/** What is sewn by those settings. An appliqué has a cover of its own, and a mesh is set up for its cloth already. */
export const bodyOf = (shape: Shape): ReturnType<typeof bodyKind> =>
  shape.knockdown || isAppliqueShape(shape) ? null : bodyKind(shape)

/** The same without satin over foam: it is sewn as foam needs it, however it is set. */
export const settableBody = (shape: Shape): ReturnType<typeof bodyKind> =>
  isPuffShape(shape) ? null : bodyOf(shape)

type Laid = Pick<Shape, 'manualStitches' | 'needlePoints'>

/** Whether the stitches are sewn just as a machine file or a run-stitch font laid them: no setting reaches them. */
export const isSewnAsLaid = ({ manualStitches, needlePoints }: Laid): boolean =>
  manualStitches === true || needlePoints === true

/** Lines whose stitches are made from their settings. */
export const isEditableLine = (shape: Laid & Pick<Shape, 'type'>): boolean =>
  !isRegionShape(shape.type) && !isSewnAsLaid(shape)
