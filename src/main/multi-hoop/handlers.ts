import type { multiHoopOperations } from '../../bridge/multi-hoop'
import type { Handlers } from '../../bridge/operation'
import { designTabs } from '../tabs/open-designs'
import { openCalibration } from './calibration/open-calibration'
import { designInput } from './design-input'
import { previewLayout, splitView } from './preview'

const designInFront = () => designTabs.active.bus.getState()

export const multiHoopHandlers: Handlers<typeof multiHoopOperations> = {
  multiHoopDesign: () => designInput(designInFront()),
  multiHoopPreview: (layout) => previewLayout(designInFront(), layout),
  multiHoopSplitView: () => splitView(designInFront()),
  multiHoopCalibration: openCalibration,
}
