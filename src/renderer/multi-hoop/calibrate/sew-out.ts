import { flushSync } from 'react-dom'
import type { MultiHoopCalibration } from '../../../shared/document/multi-hoop-layout'
import { appBridge } from '../../bridge'
import { t } from '../../localisation'
import { showNotice } from '../../notices/notices'
import { closeScreen } from '../../open-screens'
import type { HoopChoice } from '../hoop-choices'

/** Opens a design of crosses for the frame in a tab of its own. */
export async function openSewOut({
  frame,
  positions,
  frameId,
  name,
  corrections,
}: HoopChoice): Promise<void> {
  if (!frame || !positions) return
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
  if (!answer.ok) showNotice({ tool: t('multiHoop.calibrationSewOut'), text: answer.error, kind: 'error' })
}
