import { getTool } from '../armed-tool'
import { stopDrawing } from '../hand'
import type { ToolState } from '../tool-state'
import { drawing } from './drawing'
import { objectBegun, withClick } from './drawn-object'

/** Nothing is begun: the next click is the first node of a new object. */
export const starting: ToolState = {
  click(click) {
    const begun = objectBegun(getTool()!, () => stopDrawing(begun.object.id, starting))
    return drawing(withClick(begun, click))
  },
  cancel: () => 'select',
}
