// A layout in a few words.
import type { HoopSize } from '../document/hoop-size'
import type { MultiHoopLayout } from '../document/multi-hoop-layout'
import { trimMm, UNITS_PER_MM } from '../geometry/units'
import { hoopingText } from './hooping-texts'
import { layoutArea } from './layout'

const NAME_LENGTH_MAX = 80

/** "6 hoopings of 130 × 180 mm": of those that sew, where the split has told how many do. */
export const layoutSummary = ({ kind, hoop, hoopings }: MultiHoopLayout, sewn = hoopings.length): string =>
  hoopingText(kind === 'multiPosition' ? 'summary.positions' : 'summary.hoopings', {
    count: sewn,
    size: hoopingText('summary.size', { w: trimMm(hoop.width), h: trimMm(hoop.height) }),
  })

/** The single frame that stands for the layout where a design needs one hoop. */
export function layoutFrame(layout: MultiHoopLayout, sewn?: number): HoopSize & { name: string } {
  const { w, h } = layoutArea(layout)
  const frameName = layout.kind === 'multiPosition' && layout.hoop.name
  const name = frameName || hoopingText('frameName', { summary: layoutSummary(layout, sewn) })
  return { width: w / UNITS_PER_MM, height: h / UNITS_PER_MM, name: name.slice(0, NAME_LENGTH_MAX) }
}
