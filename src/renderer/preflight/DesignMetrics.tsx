/*
 * Lists six figures of a checked design as pairs of label and value, formatted through the
 * localisation helpers. The rows are built as tuples of label, finished text and an optional tip
 * key, then drawn in that order by one loop.
 */
import { decimalText, percentText } from '../../shared/localisation'
import type { PreflightMetrics } from '../../shared/preflight/findings'
import { formatNumber, useTranslation } from '../localisation'
import { tipAttributes } from '../ui'
import styles from './DesignMetrics.module.css'

/** How the stitches of the design compare with those of professional ones. */
export function DesignMetrics({ metrics }: { metrics: PreflightMetrics }) {
  const { t } = useTranslation()
  const text = (key: string) => t(`app.preflightPanel.${key}`)
  const { densityPerMm2, subHalfMmPct, trims, colorCount, longestStitchMm, totalStitches } = metrics
  // A tuple without a third entry, as for colours and stitches, gets no tip text. The percentage
  // is divided by 100 first, so 7.8 reaches percentText as 0.078. Labels double as React keys and
  // must differ.
  const figures = [
    [t('app.densityHint.density'), `${decimalText(densityPerMm2, 2)}/mm²`, 'stitchesPerMmCoverageCorrected'],
    [text('shortStitches'), percentText(subHalfMmPct / 100, 1), 'professionalDesignsMedian078'],
    [t('app.designInfoBar.trims'), formatNumber(trims), 'trimsDesignProfessionalMedianUnder'],
    [t('app.activeDesignPanel.colours'), formatNumber(colorCount)],
    [text('longestStitch'), `${decimalText(longestStitchMm, 1)} mm`, 'longestSingleStitchDesignClamped'],
    [t('app.designInfoBar.stitches'), formatNumber(totalStitches)],
  ]
  return (
    <dl className={styles.metrics}>
      {figures.map(([label, figure, tip]) => (
        <div key={label} {...tipAttributes({ tip: tip && text(tip) })}>
          <dt>{label}</dt>
          <dd>{figure}</dd>
        </div>
      ))}
    </dl>
  )
}
