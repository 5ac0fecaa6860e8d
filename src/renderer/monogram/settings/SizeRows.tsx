import {
  MONOGRAM_MAX_WIDTH_MM,
  MONOGRAM_MIN_WIDTH_MM,
  MONOGRAM_SIZE_PRESETS,
  type MonogramSize,
} from '../../../shared/monogram/sizes'
import { useTranslation } from '../../localisation'
import { NumberField, Row, type Segment, Segments } from '../../ui'
import type { MonogramSettingsProps } from './MonogramSettingsPanel'

export function SizeRows({ settings: { size, widthMm }, onChange }: MonogramSettingsProps) {
  const { t } = useTranslation()
  const presets = Object.entries(MONOGRAM_SIZE_PRESETS).map(([id, { box }]): Segment<MonogramSize> => {
    const label = id.replace('x', '×')
    return {
      value: id as MonogramSize,
      label,
      tip: t('monogram.sizeOptions.fits', { size: `${label}"`, mm: box.w }),
    }
  })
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
