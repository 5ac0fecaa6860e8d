// The only ways in which the window changes a design. What comes of an edit arrives as an update (open-designs.ts)
// before its answer does.
import { createStore } from 'zustand/vanilla'
import type { DispatchAnswer } from '../../bridge/document'
import type { Command } from '../../shared/document/commands'
import { appBridge } from '../bridge'
import { handInEdits } from './edits-in-hand'
import { shownTabId } from './open-designs'

export interface EditOutcome {
  /** Why the last command was refused; null once one went well. */
  readonly error: string | null
  /** What the last command had to say beside its change. Every note is a record of its own, the same text twice too. */
  readonly note: { readonly text: string } | null
}

export const editOutcome = createStore<EditOutcome>(() => ({ error: null, note: null }))

/**
 * Sends a command for the design in front, or for the tab that a longer step began with. Commands in a row with the
 * same `undoGroup` are one step of the undo history.
 */
export async function dispatch(command: Command, tabId = shownTabId()): Promise<DispatchAnswer> {
  const answer = await appBridge.dispatch(command, tabId || null)
  if (tabId === shownTabId()) {
    editOutcome.setState({ error: answer.ok ? null : answer.error })
    if (answer.ok && answer.note) editOutcome.setState({ note: { text: answer.note } })
  }
  return answer
}

export const forgetRefusal = (): void => editOutcome.setState({ error: null })

/** What is on its way first may take a while: another design can be in front by then. */
export async function undo(tabId = shownTabId()): Promise<void> {
  await handInEdits()
  await appBridge.undo(tabId || null)
  if (tabId === shownTabId()) editOutcome.setState({ error: null, note: null })
}

export async function redo(tabId = shownTabId()): Promise<void> {
  await appBridge.redo(tabId || null)
  if (tabId === shownTabId()) forgetRefusal()
}
