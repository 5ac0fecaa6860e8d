import { MAX_UNSUPPORTED_SATIN_MM } from '../../../shared/preflight/limits'
import type { AreaRefusal, StrokeRefusal } from '../../../shared/tracing/traced/clicked-area'
import { t } from '../../localisation'

const REFUSALS: Readonly<Record<AreaRefusal, string>> = {
  empty: 'nothingTraceThere',
  'too small': 'areaTooSmallSew',
  'already-in': 'areaAlreadyPartSelectedBlock',
  'not-touching': 'areaDoesNotTouchSelected',
  'not-inside': 'areaNotPartSelectedBlock',
  'nothing-left': 'wouldCutWholeBlockAway',
  'not-a-block': 'shiftAltWorkBlockCtrl',
}

/** Why the engine made nothing of a clicked area, in the user's words. */
export const clickRefusal = (reason: string): string =>
  Object.hasOwn(REFUSALS, reason)
    ? t(`app.clickRefusal.${REFUSALS[reason as AreaRefusal]}`)
    : t('app.clickRefusal.notDoneReason', { reason })

const NO_STROKE: Readonly<Record<StrokeRefusal, string>> = {
  empty: 'nothingThere',
  'too small': 'tooSmall',
  'too wide': 'tooWide',
  'no stroke': 'noStroke',
}

/** Why the engine made no satin column of a clicked area, in the user's words. */
export const strokeRefusal = (reason: StrokeRefusal): string =>
  t('app.clickObjectTool.notStrokeSatinColumnCan', {
    reason: t(`app.clickRefusal.noStroke.${NO_STROKE[reason]}`, { mm: MAX_UNSUPPORTED_SATIN_MM }),
  })
