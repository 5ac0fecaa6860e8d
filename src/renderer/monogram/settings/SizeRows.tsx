/*
 * Offers the preset sizes and a width of the user's own. The chosen size decides whether the width
 * field is there, and both report through onChange without touching each other's value.
 */
import {
  MONOGRAM_MAX_WIDTH_MM,
  MONOGRAM_MIN_WIDTH_MM,
  MONOGRAM_SIZE_PRESETS,
  type MonogramSize,
} from '../../../shared/monogram/sizes'
import { useTranslation } from '../../localisation'
import { NumberField, Row, type Segment, Segments } from '../../ui'
import { UNIT_SUFFIX } from '../../units/lengths'
import { useUnitSystem } from '../../units/unit-system'
import { hoopName } from '../hoop-name'
import type { MonogramSettingsProps } from './MonogramSettingsPanel'

/**
 * The width stays in the settings while a preset is chosen, so switching back to 'custom' brings
 * the same number up again.
 */
export function SizeRows({ settings: { size, widthMm }, onChange }: MonogramSettingsProps) {
  const { t } = useTranslation()
  const unit = useUnitSystem()
  const sizes = Object.keys(MONOGRAM_SIZE_PRESETS) as (keyof typeof MONOGRAM_SIZE_PRESETS)[]
  // The label follows the unit system of the user, but the width in the tip is passed in
  // millimetres, taken from the box of the preset. The no-break space keeps number and unit on one
  // line.
  const presets = sizes.map((value): Segment<MonogramSize> => {
    const label = hoopName(value, unit)
    const { w: mm } = MONOGRAM_SIZE_PRESETS[value].box
    return {
      value,
      label,
      tip: t('monogram.sizeOptions.fits', { size: `${label}\u00a0${UNIT_SUFFIX[unit]}`, mm }),
    }
  })
  // This value has no entry among the presets, so it is added by hand after them.
  const custom: Segment<MonogramSize> = {
    value: 'custom',
    label: t('monogram.width'),
    tip: t('monogram.sizeOptions.customHint'),
  }
  return (
    <>
      <Segments
        wide
        label={t('monogram.size')}
        options={[...presets, custom]}
        value={size}
        onChange={(size) => onChange({ size })}
      />
      {size === 'custom' && (
        <Row label={t('monogram.width')}>
          <NumberField
            live
            label={t('monogram.widthMm')}
            value={widthMm}
            min={MONOGRAM_MIN_WIDTH_MM}
            max={MONOGRAM_MAX_WIDTH_MM}
            unit="mm"
            onCommit={(widthMm) => onChange({ widthMm })}
          />
        </Row>
      )}
    </>
  )
}
