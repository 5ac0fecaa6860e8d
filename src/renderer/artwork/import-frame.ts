// What the design in front is sewn in: its hoop, or all of its hoopings.
import type { HoopSize } from '../../shared/document/hoop-size'
import type { Box } from '../../shared/geometry/box'
import { designFrame, hoopBox } from '../../shared/multi-hoop/design-frame'
import { getDesign } from '../document/open-designs'

export const importFrame = (): { hoop: HoopSize; box: Box } => {
  const design = getDesign()
  return { hoop: designFrame(design), box: hoopBox(design) }
}
