// Copies are selected once the design has them. What the user does to the selection before that is meant for them.
import { inTurn } from './command-series'
import { shownTabId } from './open-designs'
import { getSelection } from './selection'

let coming = 0

/** A step at whose end other objects are selected. */
export function bringSelection(step: () => Promise<unknown>): Promise<unknown> {
  coming++
  return inTurn(step).finally(() => coming--)
}

/** The objects that the user works on now. Whoever has waited for the turn asks for them then. */
export function selectionInTurn(): () => readonly string[] {
  const tabId = shownTabId()
  const selected = getSelection()
  return coming ? () => getSelection(tabId) : () => selected
}
