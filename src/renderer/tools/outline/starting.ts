import { getToolState, goOn } from '../../tool-kit/current-state'
import type { ToolState } from '../../tool-kit/tool-state'
import { SnapSwitch } from '../edge-snap/SnapSwitch'
import { drawing, getDrawnId } from './drawing'
import { followsEdges, type OutlineKind, objectBegun, withClick } from './drawn-object'

/** Nothing is begun: the next click is the first node of a new object. */
export const starting = (kind: OutlineKind): ToolState => ({
  Options: followsEdges(kind) ? SnapSwitch : undefined,
  click(click) {
    // The first press of a double click has closed the outline before.
    if (click.isDouble) return
    const begun = objectBegun(kind, () => {
      if (getDrawnId() === begun.object.id) goOn(getToolState().cancel?.())
    })
    return drawing(withClick(begun, click), starting)
  },
  cancel: () => 'select',
})
