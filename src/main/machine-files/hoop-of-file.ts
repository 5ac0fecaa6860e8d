// A machine file that is opened in a new design gets a hoop that holds it.
import type { HoopSize } from '../../shared/document/hoop-size'
import { hoopHolds, smallestHoopFor } from '../../shared/frames/usual-hoops'
import type { MachineFileFacts } from '../../shared/machine-files/read-file'
import type { DesignTab } from '../tabs/design-tab'

/** It is as new as before, so that there is nothing to undo or to save. */
function beginWithHoop({ bus }: DesignTab, hoopSize: HoopSize) {
  bus.loadDocument({ ...bus.getState(), hoopSize })
  bus.markSaved()
}

/** Answers the hoop that a design without any work in it had before, if the file needs a larger one. */
export function makeRoomFor({ widthMm, heightMm }: MachineFileFacts, tab: DesignTab): HoopSize | undefined {
  const { hoopSize } = tab.bus.getState()
  if (!tab.isPristine() || hoopHolds(hoopSize, widthMm, heightMm)) return undefined
  const larger = smallestHoopFor(widthMm, heightMm)
  if (!larger) return undefined
  beginWithHoop(tab, larger)
  return hoopSize
}

/** The file lies no longer over the design, which has its own hoop again unless something is in it. */
export function leaveViewedFile(tab: DesignTab) {
  const before = tab.viewedFile?.hoopBefore
  tab.viewedFile = null
  if (before && tab.isPristine()) beginWithHoop(tab, before)
}
