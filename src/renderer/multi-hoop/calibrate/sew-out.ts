import { flushSync } from 'react-dom'
import type { MultiHoopCalibration } from '../../../shared/document/multi-hoop-layout'
import { appBridge } from '../../bridge'
import { getDesign, shownTabId } from '../../document/open-designs'
import { t } from '../../localisation'
import { showNotice } from '../../notices/notices'
import { closeScreen } from '../../open-screens'
import type { HoopChoice } from '../hoop-choices'
import { leftLayouts } from '../laying-out/left-layouts'
import type { LayingOut } from '../laying-out/use-laying-out'

/** Opens a design of crosses for the frame in a tab of its own. A layout that isn't in the design yet waits for its screen. */
export async function openSewOut(
  { frame, positions, frameId, name, corrections }: HoopChoice,
  { setup, layout }: Pick<LayingOut, 'setup' | 'layout'>,
): Promise<void> {
  if (!frame || !positions) return
  const isLeft = layout !== null && layout !== getDesign().multiHoop
  if (isLeft) leftLayouts.set(shownTabId(), { setup, layout })
  const wish: MultiHoopCalibration = {
    frameId,
    name: name ?? t('multiHoop.mpFrame'),
    frame,
    spec: positions,
    corrections: corrections && [...corrections],
  }
  // The screen holds the designs: it has to be gone before the main process is asked.
  flushSync(() => closeScreen('multiHoop'))
  const answer = await appBridge.multiHoopCalibration(wish).catch((reason: Error) => ({
    ok: false as const,
    error: reason.message,
  }))
  const tool = t('multiHoop.calibrationSewOut')
  if (!answer.ok) showNotice({ tool, text: answer.error, kind: 'error' })
  else if (isLeft) showNotice({ tool, text: t('multiHoop.layoutWaits'), kind: 'warn' })
}
