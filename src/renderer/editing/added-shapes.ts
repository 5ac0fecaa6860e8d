import { appBridge } from '../bridge'
import { shownTabId } from '../document/open-designs'
import { getDraft } from '../tool-kit/current-state'
import { getCanvas } from '../view/canvas-handle'
import { selectObjects } from './select'

/** Selects what a merge, a template or a drawing brought into a design, and has it in view. Who draws by then draws on. */
export const followAddedShapes = (): (() => void) =>
  appBridge.onShapesAdded((ids, tabId) => {
    const isShown = tabId === shownTabId()
    if (isShown && getDraft()) return
    selectObjects(ids, tabId)
    if (isShown) getCanvas()?.revealShapes(ids)
  })
