import type { multiHoopOperations } from '../../bridge/multi-hoop'
import type { Handlers } from '../../bridge/operation'
import { designTabs } from '../tabs/open-designs'
import { designInput } from './design-input'

export const multiHoopHandlers: Handlers<typeof multiHoopOperations> = {
  multiHoopDesign: () => designInput(designTabs.active.bus.getState()),
  // Nothing is split yet.
  multiHoopPreview: () => null,
  multiHoopSplitView: () => null,
  multiHoopCalibration: () => ({ ok: false, error: 'There is no calibration sew-out yet.' }),
}
