/*
 * Turns the measures of a sewn photo into the row of figures beside it: size, stitches, threads,
 * trims, sewing time, density and shortest stitch. Size, density and shortest stitch come from the
 * sewn result, while the counts come from the joined design, so that a border is counted too. The
 * sewing time is worked out from those counts and the user's machine pace.
 */
import { decimalText } from '../../shared/localisation'
import type { DesignFigures } from '../../shared/machine-files/figures'
import type { PhotoStitchResult } from '../../shared/photo-stitch/photo-stitch'
import { PRODUCTION_DENSITY } from '../../shared/preflight/limits'
import { machinePaceOf, sewTimeSeconds } from '../../shared/sewing/sewing-time'
import { formatNumber, useTranslation } from '../localisation'
import { usePreferences } from '../preferences/preferences'
import { type ScreenFigure, ScreenFigures } from '../ui'
import { numberText } from '../ui/fields/number-text'
import { writtenMinutes } from './written-minutes'

interface FiguresProps {
  result: PhotoStitchResult
  /** Of the photo with its border, as the design will have them. */
  joined: DesignFigures | null
}

/** What the sewn photo comes to. */
export function Figures({ result: { width_mm, height_mm, stats }, joined }: FiguresProps) {
  const { t } = useTranslation()
  const pace = machinePaceOf(usePreferences())
  const { stitches_per_mm2: density, min_stitch_mm: shortest } = stats
  // Without joined figures the counts fall back to zero, and so does what the sewing time is
  // worked out from.
  const { stitches = 0, colourCount = 0, colourChanges = 0, trims = 0 } = joined ?? {}
  const realWorld = pace.variance ? t('photoStitch.realWorldPace') : ''
  const { p75, p95 } = PRODUCTION_DENSITY
  // Density is tested against p95 before p75, since a value above both would otherwise stop at the
  // warning. A result without a shortest stitch shows a dash rather than a number.
  const figures: readonly ScreenFigure[] = [
    { value: `${numberText(width_mm, 1)} × ${numberText(height_mm, 1)}`, unit: 'mm' },
    { value: formatNumber(stitches), unit: t('photoStitch.stitchWord', { count: stitches }) },
    { value: `${colourCount}`, unit: t('photoStitch.threadWord', { count: colourCount }) },
    { value: formatNumber(trims), unit: t('photoStitch.trims'), tip: t('photoStitch.trimsTitle') },
    {
      value: writtenMinutes(sewTimeSeconds(stitches, colourChanges, trims, pace)),
      unit: t('photoStitch.toSew'),
      tip: t('photoStitch.sewTimeTitle', { spm: formatNumber(pace.spm), realWorld }),
    },
    {
      value: decimalText(density, 2),
      unit: t('photoStitch.perMm2'),
      tip: t('photoStitch.densityTitle', { n: p75 }),
      tone: density > p95 ? 'danger' : density > p75 ? 'warning' : undefined,
    },
    {
      value: shortest === undefined ? '-' : decimalText(shortest, 2),
      unit: t('photoStitch.mmShortest'),
      tip: t('photoStitch.minStitchTitle'),
    },
  ]
  return <ScreenFigures figures={figures} />
}
