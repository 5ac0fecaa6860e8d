import type { ComponentProps } from 'react'
import { useTranslation } from '../../localisation'
import {
  bandTone,
  crossingsHint,
  densityBand,
  densityBandTitle,
  densityRange,
  edgePitchText,
  pitchText,
} from './density-fields'
import { Measure } from './Measure'
import { StitchLengthField } from './StitchLengthField'

interface DensityFieldProps
  extends Pick<ComponentProps<typeof Measure>, 'value' | 'blank' | 'onPreview' | 'onCommit'> {
  isLine: boolean
  isRun: boolean
  isFill: boolean
  stitchesPerUnit: number
}

/** How close the stitches of a body lie. */
export function DensityField({ isLine, isRun, isFill, stitchesPerUnit, ...field }: DensityFieldProps) {
  const { t } = useTranslation()
  if (isRun) return <StitchLengthField {...field} />
  const density = field.blank ? 0 : field.value
  const band = densityBand(density, isFill)
  /** A satin's density is no number of stitches: only their distance tells what it means. */
  const isCount = stitchesPerUnit === 1
  return (
    <Measure
      label={t('app.densityHint.density')}
      of={isCount ? t('app.densityHint.unit') : undefined}
      title={isCount || !density ? densityBandTitle(density, band) : crossingsHint(density, stitchesPerUnit)}
      {...field}
      {...densityRange(isLine)}
      tone={bandTone(band)}
      unit={isCount ? pitchText(density) : edgePitchText(density, stitchesPerUnit)}
    />
  )
}
