/*
 * Lists the stitches, sewing time, colour changes and trims of the whole design. The counts come
 * from `useWholeFigures`; the time is worked out here from those counts and the machine's pace,
 * which follows from the preferences. That is why the time is a button that leads to the settings.
 */
import type { ReactNode } from 'react'
import { machinePaceOf, sewTimeSeconds } from '../../shared/sewing/sewing-time'
import { formatNumber, useTranslation } from '../localisation'
import { usePreferences } from '../preferences/preferences'
import { openSettings } from '../settings/open-settings'
import { useWholeFigures } from '../stitches/whole-design'
import { classes, tipAttributes } from '../ui'
import styles from './DesignFigures.module.css'
import { writtenSewTime } from './written-sew-time'

/** What the machine will make of the design, as its file says it. */
export function DesignFigures() {
  const { t } = useTranslation()
  const text = (key: string, values?: Record<string, number>) => t(`app.designInfoBar.${key}`, values)
  const preferences = usePreferences()
  const { figures, isCounting } = useWholeFigures()
  const pace = machinePaceOf(preferences)
  // Before there are figures, zeros take their place, so the time can be worked out without a
  // special case.
  const { stitches = 0, colourChanges = 0, trims = 0 } = figures ?? {}
  // The stitches decide for all four figures: with none, each is a dash. A design of 1200 stitches
  // without trims shows 0 trims, not a dash.
  const written = (figure: string) => (stitches ? figure : '—')
  const seconds = sewTimeSeconds(stitches, colourChanges, trims, pace)
  // The pace also picks the wording of the tip: one text for a pace with variance, another for one
  // without. Both name the speed.
  const timeTip = text(pace.variance ? 'estimatedTimeRealWorld' : 'estimatedTime', { speed: pace.spm })
  // The style for counting is left off while there are only dashes, as there is no earlier figure
  // to mark as provisional.
  return (
    <dl className={classes(styles.figures, isCounting && stitches > 0 && styles.counting)}>
      <Figure label={text('stitches')} tip={text('everyNeedlePenetrationMachineWill')}>
        {written(formatNumber(stitches))}
      </Figure>
      <Figure label={text('estTime')} tip={timeTip}>
        <button type="button" onClick={() => openSettings('general')}>
          {written(writtenSewTime(seconds))}
        </button>
      </Figure>
      <Figure label={text('changes')} tip={text('threadChangesMachineWillStop')}>
        {written(formatNumber(colourChanges))}
      </Figure>
      <Figure label={text('trims')} tip={text('threadTrimsBetweenObjectsSew')}>
        {written(formatNumber(trims))}
      </Figure>
    </dl>
  )
}

interface FigureProps {
  label: string
  tip: string
  children: ReactNode
}

/**
 * A `div` may wrap each term and its value inside a `dl`, which gives the tip one element to sit
 * on.
 */
const Figure = ({ label, tip, children }: FigureProps) => (
  <div {...tipAttributes({ tip })}>
    <dt>{label}</dt>
    <dd>{children}</dd>
  </div>
)
