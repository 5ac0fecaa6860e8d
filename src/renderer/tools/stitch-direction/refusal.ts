/*
 * Tests an object against the reasons for taking no direction lines; the first that applies gives
 * the text.
 */
import { isAppliqueShape, type Shape } from '../../../shared/document/shape'
import { isBlockType } from '../../../shared/document/shape-types'
import { t } from '../../localisation'

/** Why direction lines would change nothing on an object; null when it takes them. */
export function directionRefusal(shape: Shape): string | null {
  // Tested before the block types, so that satin gets its own reason whatever isBlockType says of
  // it.
  if (shape.type === 'satinColumn') return t('app.toolState.satinColumnSStitchesFollow')
  if (!isBlockType(shape.type)) return t('app.toolState.lineSewnAlongOwnPath')
  if (shape.manualStitches) return t('app.toolState.importedStitchObjectKeepsStitches')
  if (isAppliqueShape(shape)) return t('app.toolState.appliquSewsOwnSequenceSo')
  if (shape.sewAttributes.sewType === 'notSewn') return t('app.toolState.onlyObjectSBorderSewn')
  return null
}
