import type { ComponentProps } from 'react'
import { useTranslation } from '../../localisation'
import { Measure } from './Measure'

type MaxStitchFieldProps = Pick<ComponentProps<typeof Measure>, 'value' | 'blank' | 'onPreview' | 'onCommit'>

/** Longer stitches are split; 0 splits none. */
export function MaxStitchField(field: MaxStitchFieldProps) {
  const { t } = useTranslation()
  return (
    <Measure
      label={t('app.sewAttributePanel.maxStitch')}
      title={t('app.sewAttributePanel.longestSingleStitchAllowedLonger')}
      {...field}
      min={0}
      max={12}
      step={0.5}
      decimals={1}
      unit="mm"
      meaning={field.value === 0 ? t('app.sewAttributePanel.unlimited') : undefined}
    />
  )
}
