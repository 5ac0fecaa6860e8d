import type { ComponentProps } from 'react'
import { useTranslation } from '../../localisation'
import {
  bandTone,
  crossingsHint,
  densityBand,
  densityBandTitle,
  densityRange,
  spacingText,
} from './density-fields'
import { Measure } from './Measure'
import { StitchLengthField } from './StitchLengthField'

interface DensityFieldProps
  extends Pick<ComponentProps<typeof Measure>, 'value' | 'blank' | 'onPreview' | 'onCommit'> {
  isLine: boolean
  isRun: boolean
  isFill: boolean
  /** Null where it counts no stitches, and while several are chosen that one density means different things to. */
  stitchesPerUnit: number | null
}

/** How close the stitches of a body lie. */
export function DensityField({ isLine, isRun, isFill, stitchesPerUnit, ...field }: DensityFieldProps) {
  const { t } = useTranslation()
  if (isRun) return <StitchLengthField {...field} />
  const density = field.blank || !stitchesPerUnit ? 0 : field.value
  const times = stitchesPerUnit ?? 1
  const band = densityBand(density, isFill)
  return (
    <Measure
      label={t('app.densityHint.density')}
      of={spacingText(density, times)}
      title={times === 1 || !density ? densityBandTitle(density, band) : crossingsHint(density, times)}
      {...field}
      {...densityRange(isLine)}
      tone={bandTone(band)}
    />
  )
}
