import type { HoopSize } from '../../shared/document/hoop-size'
import { OWN_BRAND } from '../../shared/frames/frame'
import { t } from '../localisation'
import { numberText } from '../ui/fields/number-text'
import { type FrameLibrary, knownFrame } from './frame-library'

/** What a hoop is called: by its own name, or by that of the frame with its field. */
export const frameName = (library: FrameLibrary, hoop: HoopSize): string =>
  hoop.name ?? knownFrame(library, hoop)?.name ?? t('framePicker.customFrame')

export const brandName = (brand: string): string => (brand === OWN_BRAND ? t('framePicker.myFrames') : brand)

/** "Ø 3.9 in" or "5.1 × 7.1 in". */
export function frameSizeInches({ width, height, shape }: HoopSize): string {
  const side = (mm: number) => numberText(mm / 25.4, 1)
  return shape === 'circle' ? `Ø ${side(width)} in` : `${side(width)} × ${side(height)} in`
}
