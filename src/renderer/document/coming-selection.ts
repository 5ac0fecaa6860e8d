// Copies are selected once the design has them, and so are the new letters of a word that is built anew. What the user does
// to the selection before that is meant for them.
import type { Shape } from '../../shared/document/shape'
import { inTurn, readDesign } from './command-series'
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

/** The objects in their design as it is by then: of a word that was built anew meanwhile its new letters. */
export function withNewLetters(ids: readonly string[]): (now: readonly Shape[]) => readonly string[] {
  const tabId = shownTabId()
  let { shapes } = getDesign()
  let followed = ids
  return (now) => {
    followed = withRebuiltWords(followed, shapes, now, getHiddenShapes(tabId))
    shapes = now
    return followed
  }
}

/** The objects that the user works on now. Whoever has waited for the turn asks for them then. */
export function selectionInTurn(): () => Promise<readonly string[]> {
  const tabId = shownTabId()
  const selected = withNewLetters(getSelection())
  const isComing = isSelectionComing()
  return async () => {
    if (isComing) return getSelection(tabId)
    const { shapes } = await readDesign(tabId)
    const ids = selected(shapes)
    const present = new Set(shapes.map(({ id }) => id))
    return ids.every((id) => present.has(id)) ? ids : getSelection(tabId)
  }
}
