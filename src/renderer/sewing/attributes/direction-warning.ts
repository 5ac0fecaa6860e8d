import type { Shape } from '../../../shared/document/shape'
import { directionLinesCross } from '../../../shared/sewing/direction-lines'
import type { DirectionVerdict } from '../../../shared/stitches/object-stitches'
import { t } from '../../localisation'

/** Why several direction lines don't turn the stitches; null when they do, or while nothing speaks against it. */
export function directionWarning(
  { directionLines: lines = [], sewAttributes, holes }: Shape,
  verdict: DirectionVerdict | undefined,
): string | null {
  if (lines.length < 2 || verdict === 'turning') return null
  if (directionLinesCross(lines)) return t('app.sewAttributePanel.theseLinesCrossSoSews')
  if (verdict === 'holes') return t('app.sewAttributePanel.theseLinesRunDifferentHoles')
  const { sewType } = sewAttributes
  if (verdict === 'type' || (!verdict && sewType !== 'satin' && sewType !== 'fill')) {
    return t('app.sewAttributePanel.linesTurnSatinFillStitch')
  }
  if (verdict !== 'shape') return null
  return holes?.length
    ? t('app.sewAttributePanel.theseLinesDoNotMake')
    : t('app.sewAttributePanel.theseLinesDoNotMake2')
}
