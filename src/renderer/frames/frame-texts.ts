import type { HoopSize } from '../../shared/document/hoop-size'
import { type CatalogueFrame, OWN_BRAND } from '../../shared/frames/frame'
import { trimMm } from '../../shared/geometry/units'
import { t } from '../localisation'
import { numberText } from '../ui/fields/number-text'
import { type FrameLibrary, knownFrame } from './frame-library'

/** What a hoop is called: by its own name, or by that of the frame with its field. */
export const frameName = (library: FrameLibrary, hoop: HoopSize): string =>
  hoop.name ?? knownFrame(library, hoop)?.name ?? t('framePicker.customFrame')

const BRAND_TEXTS: Record<string, 'myFrames' | 'commonFrames'> = {
  [OWN_BRAND]: 'myFrames',
  Common: 'commonFrames',
}

export const brandName = (brand: string): string => {
  const text = BRAND_TEXTS[brand]
  return text ? t(`framePicker.${text}`) : brand
}

/** A short remark under the name: "Three positions of 100 × 100". */
export function frameNote({ note, positions }: CatalogueFrame): string | null {
  if (!positions) return note ? t(`framePicker.notes.${note}`) : null
  const { count, field, rotating } = positions
  return t(rotating ? 'framePicker.positions.turning' : 'framePicker.positions.of', {
    counted: t(`framePicker.positions.counted.${count}`),
    width: trimMm(field.width),
    height: trimMm(field.height),
  })
}

/** "Ø 3.9 in" or "5.1 × 7.1 in". */
export function frameSizeInches({ width, height, shape }: HoopSize): string {
  const side = (mm: number) => numberText(mm / 25.4, 1)
  return shape === 'circle' ? `Ø ${side(width)} in` : `${side(width)} × ${side(height)} in`
}
