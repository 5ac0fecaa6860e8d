import { appBridge } from '../bridge'
import { shownTabId } from '../document/open-designs'
import { getCanvas } from '../view/canvas-handle'
import { selectMade } from './select'

/** Selects what a merge, a template or a drawing brought into a design, and has it in view. Who draws or types by then goes on. */
export const followAddedShapes = (): (() => void) =>
  appBridge.onShapesAdded((ids, tabId) => {
    if (selectMade(ids, tabId) && tabId === shownTabId()) getCanvas()?.revealShapes(ids)
  })
