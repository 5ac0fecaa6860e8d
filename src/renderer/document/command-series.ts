// The commands of the tools leave one after another, each when the one before it is answered. So clicks that come
// faster than the answers are drawn in their order, and never begin a second object.
import type { DispatchAnswer } from '../../bridge/document'
import type { Command } from '../../shared/document/commands'
import type { DesignDocument } from '../../shared/document/design-document'
import { updatedDesign } from '../../shared/document/edits/design-update'
import { appBridge } from '../bridge'
import { dispatch } from './edits'
import { handInEdits } from './edits-in-hand'
import { toldWhenLate } from './late-edits'
import { getDesign, shownTabId } from './open-designs'
import { refusedWordings } from './refused-edits'

/** Ends when the step that was asked for last is done; null when there is none to come. */
let lastTurn: Promise<void> | null = null

/** Runs after every step that was asked for before. One that fails doesn't hold up the next. Resolves with what the step answers. */
export async function inTurn<T>(step: () => Promise<T>): Promise<T | undefined> {
  const before = lastTurn
  let end = () => {}
  const turn = new Promise<void>((resolve) => {
    end = resolve
  })
  lastTurn = turn
  try {
    if (before) await before
    return await toldWhenLate(step())
  } catch (error) {
    console.error('[tools] A step failed:', error)
  } finally {
    if (lastTurn === turn) lastTurn = null
    end()
  }
}

/** Whether the design will be another one when the next step has its turn. */
export const areStepsToCome = (): boolean => lastTurn !== null

/** Resolves when the designs have what is still being typed, and every step that was asked for. */
export async function everythingHandedIn(): Promise<void> {
  await handInEdits()
  await inTurn(async () => {})
}

/** Before a design is written or closed. */
export const followWantedEdits = (): (() => void) =>
  appBridge.onEditsWanted(async (requestId) => {
    await everythingHandedIn()
    appBridge.editsHandedIn(requestId, refusedWordings())
  })

/** What the user does to one design: it keeps to that design, whichever is in front when its commands leave. */
export interface CommandSeries {
  readonly tabId: string
  /** The command that all later ones build on: once it is refused, none of them is sent. */
  begin(command: Command, onRefused?: () => void): void
  send(command: Command): void
  /** A step that needs answers; it is left out after a refused beginning. */
  step(run: (send: (command: Command) => Promise<DispatchAnswer>) => Promise<unknown>): void
}

/** With an undo group, everything that is sent in a row is one step for the user. */
export function commandSeries(undoGroup?: string): CommandSeries {
  const tabId = shownTabId()
  let isOver = false
  const sendNow = (command: Command) => dispatch({ ...command, ...(undoGroup && { undoGroup }) }, tabId)
  const inSeries = (run: () => Promise<unknown>) => void inTurn(async () => isOver || run())
  return {
    tabId,
    begin: (command, onRefused) =>
      inSeries(async () => {
        const { ok } = await sendNow(command)
        if (ok) return
        isOver = true
        onRefused?.()
      }),
    send: (command) => inSeries(() => sendNow(command)),
    step: (run) => inSeries(() => run(sendNow)),
  }
}

/** The design of a tab as it is now, whether it is in front or not. */
export async function readDesign(tabId: string): Promise<DesignDocument> {
  if (tabId === shownTabId()) return getDesign()
  return updatedDesign(null, (await appBridge.getState(tabId)).update)
}
