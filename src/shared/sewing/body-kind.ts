// What a setting for fills or for satins reaches.
import type { Shape } from '../document/shape'
import { isBlockType, isRegionShape } from '../document/shape-types'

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

type Laid = Pick<Shape, 'manualStitches' | 'needlePoints'>

/** Whether the stitches are sewn just as a machine file or a run-stitch font laid them: no setting reaches them. */
export const isSewnAsLaid = ({ manualStitches, needlePoints }: Laid): boolean =>
  manualStitches === true || needlePoints === true

/** Lines whose stitches are made from their settings. */
export const isEditableLine = (shape: Laid & Pick<Shape, 'type'>): boolean =>
  !isRegionShape(shape.type) && !isSewnAsLaid(shape)
