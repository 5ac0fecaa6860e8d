import type { PositionsFrame } from '../../../shared/frames/frame'
import { occupiedHoopings } from '../../../shared/multi-hoop/joins'
import { multiPositionLayoutFor } from '../../../shared/multi-hoop/positions'
import { appBridge } from '../../bridge'
import { getDesign, shownTabId } from '../../document/open-designs'
import { frameLibrary } from '../../frames/stored-frames'
import { t } from '../../localisation'
import { settingsOf } from '../../multi-hoop/hoop-choices'
import { putLayoutIn } from '../../multi-hoop/put-in'
import { showNotice } from '../../notices/notices'
import { plainMessage } from '../../notices/plain-message'

/**
 * No machine sews such a frame as one field: the design is laid out over its positions at once, in place of the hoopings
 * that it may have.
 */
export async function sewOverPositions(frame: PositionsFrame): Promise<void> {
  const tabId = shownTabId()
  const { multiHoop } = getDesign()
  const settings = multiHoop && settingsOf(multiHoop)
  const { id: frameId, name, positions: spec } = frame
  const corrections = frameLibrary.get().calibrations[frameId]?.corrections
  try {
    const { points, positions: keepPositions } = await appBridge.multiHoopDesign()
    if (shownTabId() !== tabId) return
    const layout = multiPositionLayoutFor({
      spec,
      frame,
      frameId,
      name,
      corrections,
      settings,
      points,
      keepPositions,
    })
    const sewn = occupiedHoopings(layout, points)
    const refused = await putLayoutIn(layout, sewn.length ? sewn : undefined)
    if (refused !== null) throw new Error(refused)
  } catch (error) {
    showNotice({ tool: t('multiHoop.title'), text: plainMessage(error), kind: 'error' })
  }
}
