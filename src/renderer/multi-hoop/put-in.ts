// Puts a layout into the design in front, or takes it off again. Both answer why the design refused, or null.
import type { MultiHoopLayout } from '../../shared/document/multi-hoop-layout'
import { layoutSummary } from '../../shared/multi-hoop/summary'
import { dispatch } from '../document/edits'
import { t } from '../localisation'
import { showNotice } from '../notices/notices'
import { noteSewnHoopings } from '../stitches/sewn-hoopings'
import { getCanvas } from '../view/canvas-handle'

/**
 * @param sewn the hoopings that sew, by their places in the layout, where that is known
 * @param warning what can't be sewn so
 */
export async function putLayoutIn(
  layout: MultiHoopLayout,
  sewn?: readonly number[],
  warning?: string | null,
): Promise<string | null> {
  const refused = await setLayout(
    layout,
    sewn === undefined
      ? t('app.app.laidOutVDigitizeInto', { v: layoutSummary(layout) })
      : t('app.app.sewnVFrameNowArea', { v: layoutSummary(layout, sewn.length) }),
    t('app.app.layoutCouldNotPutInto'),
    warning,
  )
  if (sewn && refused === null) noteSewnHoopings(layout, sewn)
  return refused
}

export const takeLayoutOff = (): Promise<string | null> =>
  setLayout(null, t('app.app.sewnOneHoopAgainFrame'), t('app.app.layoutCouldNotTakenOff'))

async function setLayout(
  layout: MultiHoopLayout | null,
  done: string,
  failure: string,
  warning?: string | null,
): Promise<string | null> {
  const answer = await dispatch({ type: 'SetMultiHoop', payload: { layout } }).catch(() => null)
  if (!answer?.ok) return answer?.error || failure
  const tool = t('multiHoop.title')
  showNotice(warning ? { tool, text: `${done} ${warning}`, kind: 'warn' } : { tool, text: done, kind: 'ok' })
  getCanvas()?.fitToView()
  return null
}
