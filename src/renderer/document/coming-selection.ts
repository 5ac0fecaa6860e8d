// Copies are selected once the design has them, and so are the new letters of a word that is built anew. What the user does
// to the selection before that is meant for them.
import { inTurn } from './command-series'
import { getDesign, shownTabId } from './open-designs'
import { getHiddenShapes, getSelection, withRebuiltWords } from './selection'

/** The designs of such steps. */
const coming: string[] = []

/** A step at whose end other objects are selected. */
export function bringSelection(step: () => Promise<unknown>): Promise<unknown> {
  const tabId = shownTabId()
  coming.push(tabId)
  return inTurn(step).finally(() => coming.splice(coming.indexOf(tabId), 1))
}

/** What is selected still, down to a node, is not what the user means. */
export const isSelectionComing = (): boolean => coming.includes(shownTabId())

/** Whether there is something to work on, even if it is still on its way. */
export const hasSelection = (): boolean => getSelection().length > 0 || isSelectionComing()

/**
 * The objects that the user works on now, and of a word that is built anew meanwhile its new letters. Whoever has waited for
 * the turn asks for them then.
 */
export function selectionInTurn(): () => readonly string[] {
  const tabId = shownTabId()
  const selected = getSelection()
  const isComing = isSelectionComing()
  const { shapes } = getDesign()
  return () => {
    if (isComing) return getSelection(tabId)
    if (tabId !== shownTabId()) return selected
    const now = getDesign().shapes
    const followed = withRebuiltWords(selected, shapes, now, getHiddenShapes())
    const present = new Set(now.map(({ id }) => id))
    return followed.every((id) => present.has(id)) ? followed : getSelection()
  }
}
