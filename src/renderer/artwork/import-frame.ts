// What the design in front is sewn in: its hoop, or all of its hoopings.
import type { HoopSize } from '../../shared/document/hoop-size'
import type { Box } from '../../shared/geometry/box'
import { designFrame } from '../../shared/multi-hoop/design-frame'
import { getDesign } from '../document/open-designs'
import { hoopBox } from '../stage/objects/boxes'

export const importFrame = (): { hoop: HoopSize; box: Box } => {
  const design = getDesign()
  return { hoop: designFrame(design), box: hoopBox(design) }
}
