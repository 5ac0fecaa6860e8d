// The ranges of the stitch settings, and what a density field tells about its value.
import {
  MAX_USER_BORDER_WIDTH_MM,
  MIN_USER_BORDER_WIDTH_MM,
} from '../../../shared/document/settings/border-attributes'
import {
  BAND_CROSSINGS,
  DENSITY_MAX,
  DENSITY_MIN,
  LINE_DENSITY_MAX,
  SATIN_AREA_CROSSINGS,
  stitchesApartMm,
} from '../../../shared/document/settings/densities'
import {
  type BorderSewType,
  densitySizesFigures,
  isBandBorder,
  type SewType,
} from '../../../shared/document/settings/sew-types'
import type { Shape } from '../../../shared/document/shape'
import { isBlockType, isRegionShape } from '../../../shared/document/shape-types'
import { withDecimals } from '../../../shared/localisation'
import { t } from '../../localisation'

const DENSITY_STEP = 0.05
/** A fill this dense is heavier than three quarters, and than 95 percent, of professional designs. */
const DENSITY_CAUTION = 10
const DENSITY_BEYOND_CORPUS = 13

export const densityRange = (isLine: boolean) => ({
  min: DENSITY_MIN,
  max: isLine ? LINE_DENSITY_MAX : DENSITY_MAX,
  step: DENSITY_STEP,
})

export const BORDER_WIDTH_RANGE = {
  min: MIN_USER_BORDER_WIDTH_MM,
  max: MAX_USER_BORDER_WIDTH_MM,
  step: 0.1,
  decimals: 1,
}

export type DensityBand = 'caution' | 'beyond'

/** Only fills are judged: their density is a row pitch that all designs share. */
export function densityBand(density: number, isFill: boolean): DensityBand | null {
  if (!isFill || !(density >= DENSITY_CAUTION)) return null
  return density >= DENSITY_BEYOND_CORPUS ? 'beyond' : 'caution'
}

const shownDensity = (density: number) => withDecimals(density, density < 1 ? 2 : 1)

/** How many stitches lie on a millimetre of the object for each unit of density; null where it counts none. */
export function stitchesPerUnit({ type, sewAttributes: { sewType } }: Shape): number | null {
  if (densitySizesFigures(sewType)) return null
  if (sewType === 'satin' && isBlockType(type)) return SATIN_AREA_CROSSINGS
  return sewType === 'steil' && !isRegionShape(type) ? BAND_CROSSINGS : 1
}

/** One sets how long their stitches are; the design holds how many lie on a millimetre. */
export const isRun = (type: SewType | BorderSewType): boolean => type === 'running' || type === 'triple'

/** Two decimals, a half up. */
const pitch = (density: number) => withDecimals(Math.round(100 / density) / 100, 2)

export function densityHint(density: number): string {
  if (!(density > 0)) return t('app.densityHint.density')
  return t('app.densityHint.vStitchesFillRowsPer', { v: shownDensity(density), v2: pitch(density) })
}

export function densityBandTitle(density: number, band: DensityBand | null): string {
  const base = densityHint(density)
  if (!band) return base
  return band === 'beyond'
    ? t('app.densityBandTitle.baseDenserThan95Professionally', { base })
    : t('app.densityBandTitle.baseHeavierThan75Professionally', { base })
}

export function borderDensityHint(density: number, type: BorderSewType): string {
  if (!(density > 0) || densitySizesFigures(type)) return t('app.borderDensityHint.borderDensity')
  return isBandBorder(type)
    ? crossingsHint(density, BAND_CROSSINGS)
    : t('app.borderDensityHint.vV2MmStitchAlong', { v: shownDensity(density), v2: pitch(density) })
}

/**
 * How far apart the stitches of satin end on each edge, where every other crossing does. The engine moves them by a few
 * hundredths, so that there are no gaps: a tenth is what holds.
 */
const edgePitch = (density: number, times: number) => withDecimals(stitchesApartMm(density, times), 1)

/** What a density comes to that is no number of stitches: satin is sewn denser than it says. */
export const crossingsHint = (density: number, times: number): string =>
  t('app.borderDensityHint.bandCrossings', {
    v: shownDensity(density),
    crossings: withDecimals(density * times, 1),
    apart: edgePitch(density, times),
    times,
  })

/**
 * How far apart the stitches lie. It means the same for every way to sew, while the number itself counts stitches in some and
 * less than all of them in satin.
 */
export function spacingText(density: number, stitchesPerUnit: number | null): string | undefined {
  if (!(density > 0) || !stitchesPerUnit) return
  const mm = stitchesPerUnit === 1 ? pitch(density) : edgePitch(density, stitchesPerUnit)
  return t('app.densityHint.apart', { mm })
}

/** The same for a border. */
export const borderSpacingText = (density: number, type: BorderSewType): string | undefined =>
  spacingText(density, densitySizesFigures(type) ? null : isBandBorder(type) ? BAND_CROSSINGS : 1)

/** The look of a density field for a band. */
export const bandTone = (band: DensityBand | null) =>
  band ? ({ caution: 'warning', beyond: 'danger' } as const)[band] : undefined
