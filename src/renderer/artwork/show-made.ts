import { getDesign, shownTabId } from '../document/open-designs'
import { selectMade } from '../editing/select'
import { revealShapes } from '../view/canvas-view'

/**
 * Has what was made of a picture in view: a design that is larger than its hoop begins at its corner. Beside other objects it lies
 * over them, and the user wants to move it.
 */
export function showMade(earlierIds: readonly string[], tabId: string): void {
  if (shownTabId() !== tabId) return
  const earlier = new Set(earlierIds)
  const made = getDesign().shapes.flatMap(({ id }) => (earlier.has(id) ? [] : id))
  revealShapes(made)
  if (earlier.size) selectMade(made, tabId)
}
