import type { HoopingPreview } from '../../bridge/multi-hoop'
import { machinePaceOf, sewTimeSeconds } from '../../shared/sewing/sewing-time'
import { formatNumber, useTranslation } from '../localisation'
import { usePreferences } from '../preferences/preferences'
import { tipAttributes } from '../ui'
import { writtenSewTime } from '../units/written-sew-time'
import styles from './MultiHoopScreen.module.css'

/** What all hoopings come to. */
export function Figures({ preview: { parts, fates, marks } }: { preview: HoopingPreview }) {
  const { t } = useTranslation()
  const pace = machinePaceOf(usePreferences())
  const sum = (figure: (part: (typeof parts)[number]) => number) =>
    parts.reduce((total, part) => total + figure(part), 0)
  const stitches = sum((part) => part.stitches)
  const colourChanges = sum(({ colours }) => Math.max(0, colours - 1))
  const seconds = sewTimeSeconds(
    stitches,
    colourChanges,
    sum((part) => part.trims),
    pace,
  )
  const realWorld = pace.variance ? t('multiHoop.realWorldPace') : ''
  const figures = [
    [parts.length, t('multiHoop.hoopingsSew', { count: parts.length })],
    [formatNumber(stitches), t('multiHoop.stitchWord', { count: stitches })],
    [fates.whole, t('multiHoop.whole'), t('multiHoop.wholeTitle')],
    [fates.cut, t('multiHoop.cut'), t('multiHoop.cutTitle')],
    fates.stitches > 0 && [
      fates.stitches,
      t('multiHoop.cutBetweenStitches'),
      t('multiHoop.cutBetweenStitchesTitle'),
    ],
    marks.length > 0 && [marks.length, t('multiHoop.marks', { count: marks.length })],
    [
      writtenSewTime(seconds),
      t('multiHoop.toSew'),
      t('multiHoop.sewTimeTitle', { spm: formatNumber(pace.spm), realWorld }),
    ],
  ]
  return (
    <span className={styles.figures}>
      {figures.map(
        (figure) =>
          figure && (
            <span key={figure[1]} {...tipAttributes({ tip: figure[2] as string | undefined })}>
              <strong>{figure[0]}</strong> {figure[1]}
            </span>
          ),
      )}
    </span>
  )
}
