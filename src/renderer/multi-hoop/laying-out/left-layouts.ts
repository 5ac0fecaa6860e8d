// Layouts that were not yet in their design when the screen had to close for a calibration sew-out, by the tab of the design.
// The screen goes on with them when it opens again.
import type { MultiHoopLayout } from '../../../shared/document/multi-hoop-layout'
import type { LayoutSetup } from '../hoop-choices'

interface LeftLayout {
  readonly setup: LayoutSetup
  readonly layout: MultiHoopLayout
}

export const leftLayouts = new Map<string, LeftLayout>()
