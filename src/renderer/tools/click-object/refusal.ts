import type { AreaRefusal } from '../../../shared/tracing/clicked-area'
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
