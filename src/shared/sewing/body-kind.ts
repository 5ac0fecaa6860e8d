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

/** Lines whose stitches are made from their settings. Those of run-stitch letters are laid by their font. */
export const isEditableLine = ({
  type,
  manualStitches,
  needlePoints,
}: Pick<Shape, 'type' | 'manualStitches' | 'needlePoints'>): boolean =>
  !isRegionShape(type) && !manualStitches && !needlePoints
