/*
 * Adds up the parts of a layout and shows the totals as a row of figures. Stitches, colour changes
 * and trims are summed over the parts, and the sewing time is worked out from those sums and the
 * pace in the preferences. Figures about special cases are left out when they are zero.
 */
import type { HoopingPreview } from '../../bridge/multi-hoop'
import { machinePaceOf, sewTimeSeconds } from '../../shared/sewing/sewing-time'
import { formatNumber, useTranslation } from '../localisation'
import { usePreferences } from '../preferences/preferences'
import { type ScreenFigure, ScreenFigures } from '../ui'
import { writtenSewTime } from '../units/written-sew-time'

/** What all hoopings come to. */
export function Figures({ preview: { parts, fates, marks } }: { preview: HoopingPreview }) {
  const { t } = useTranslation()
  const pace = machinePaceOf(usePreferences())
  // Takes the figure to add as a function, so one reduce serves stitches, colour changes and
  // trims. No parts give 0.
  const sum = (figure: (part: (typeof parts)[number]) => number) =>
    parts.reduce((total, part) => total + figure(part), 0)
  const stitches = sum((part) => part.stitches)
  // Counts the stitches of registration steps alone: two such steps of 40 and 60 give 100,
  // whatever the other steps hold.
  const besides = parts
    .flatMap(({ steps }) => steps)
    .reduce((total, step) => total + (step.registration ? step.stitches : 0), 0)
  const colourChanges = sum((part) => part.colourChanges)
  const seconds = sewTimeSeconds(
    stitches,
    colourChanges,
    sum((part) => part.trims),
    pace,
  )
  // Goes into the tip of the sewing time; without a variance it is an empty text, so the tip says
  // nothing more.
  const realWorld = pace.variance ? t('multiHoop.realWorldPace') : ''
  // The order here is the order on the screen. Whole and cut stay even at 0.
  const figures: readonly ScreenFigure[] = [
    { value: parts.length, unit: t('multiHoop.hoopingsSew', { count: parts.length }) },
    { value: formatNumber(stitches), unit: t('multiHoop.stitchWord', { count: stitches }) },
    ...(besides
      ? [{ value: formatNumber(besides), unit: t('multiHoop.besides'), tip: t('multiHoop.besidesTitle') }]
      : []),
    {
      value: fates.whole,
      unit: t('multiHoop.whole', { count: fates.whole }),
      tip: t('multiHoop.wholeTitle'),
    },
    { value: fates.cut, unit: t('multiHoop.cut', { count: fates.cut }), tip: t('multiHoop.cutTitle') },
    ...(fates.stitches
      ? [
          {
            value: fates.stitches,
            unit: t('multiHoop.cutBetweenStitches'),
            tip: t('multiHoop.cutBetweenStitchesTitle'),
          },
        ]
      : []),
    ...(marks.length ? [{ value: marks.length, unit: t('multiHoop.marks', { count: marks.length }) }] : []),
    {
      value: writtenSewTime(seconds),
      unit: t('multiHoop.toSew'),
      tip: t('multiHoop.sewTimeTitle', { spm: formatNumber(pace.spm), realWorld }),
    },
  ]
  return <ScreenFigures figures={figures} />
}
