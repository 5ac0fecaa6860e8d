import { appBridge } from '../bridge'
import { shownTabId } from '../document/open-designs'
import { getCanvas } from '../view/canvas-handle'
import { selectObjects } from './select'

/** Selects what a merge, a template or a drawing brought into a design, and has it in view. */
export const followAddedShapes = (): (() => void) =>
  appBridge.onShapesAdded((ids, tabId) => {
    selectObjects(ids, tabId)
    if (tabId === shownTabId()) getCanvas()?.revealShapes(ids)
  })
