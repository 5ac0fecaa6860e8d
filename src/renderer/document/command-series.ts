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
import { wordsRebuilt } from './rebuild-word'
import { refusedWordings } from './refused-edits'
import { sewingSettled, unsettledObjects } from './unsettled-sewing'

let lastStep: Promise<unknown> = Promise.resolve()
let stepsToCome = 0

/** What a step throws that can't begin yet: it leaves its turn to the others, and has another one later. */
class PutOff {
  constructor(readonly until: Promise<unknown>) {}
}

const NOT_YET = Symbol('not yet')

/** What a step needs before it begins. It is put off while that is still to come. */
export async function orPutOff<T>(needed: Promise<T>): Promise<T> {
  const value = await Promise.race([needed, Promise.resolve(NOT_YET)])
  if (value === NOT_YET) throw new PutOff(needed)
  return value as T
}

/**
 * Runs after every step that was asked for before, and once words that are built anew have their new letters. One that fails
 * doesn't hold up the next. Resolves with what the step answers.
 */
export function inTurn<T>(step: () => Promise<T>): Promise<T | undefined> {
  stepsToCome++
  const turn = lastStep
    .then(wordsRebuilt)
    .then(() => toldWhenLate(step()))
    .catch((error: unknown) => {
      if (error instanceof PutOff) return error
      console.error('[tools] A step failed:', error)
    })
    .finally(() => stepsToCome--)
  lastStep = turn
  return turn.then((end) => (end instanceof PutOff ? end.until.then(() => inTurn(step)) : end))
}

/** Whether the design will be another one when the next step has its turn. */
export const areStepsToCome = (): boolean => stepsToCome > 0

/** Resolves when the designs have what is still being typed, and every step that was asked for. */
export async function everythingHandedIn(): Promise<void> {
  await handInEdits()
  await inTurn(async () => {})
  await sewingSettled()
}

/** Before a design is written or closed. */
export const followWantedEdits = (): (() => void) =>
  appBridge.onEditsWanted(async (requestId) => {
    await everythingHandedIn()
    appBridge.editsHandedIn(requestId, [...refusedWordings(), ...unsettledObjects()])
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
