// An action changes the design in one step at the press of a button. Many first wait for geometry that is worked out
// elsewhere: they keep to the design and the objects that they began with, whatever is in front by then.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import type { DispatchAnswer } from '../../bridge/document'
import type { Command } from '../../shared/document/commands'
import type { DesignDocument } from '../../shared/document/design-document'
import { shapesNamed } from '../../shared/document/named-shapes'
import type { Shape } from '../../shared/document/shape'
import { comingResult } from '../document/coming-results'
import { selectionInTurn } from '../document/coming-selection'
import { dispatch } from '../document/edits'
import { getDesign, readDesign, shownTabId } from '../document/open-designs'
import { t } from '../localisation'

/** Actions of one kind run one at a time. */
export type ActionKind = 'layout' | 'combine' | 'convert' | 'repair'

const running = createStore<ReadonlySet<ActionKind>>(() => new Set())

export const useIsRunning = (kind: ActionKind): boolean => useStore(running, (kinds) => kinds.has(kind))
export const isRunning = (kind: ActionKind): boolean => running.getState().has(kind)

export interface ActionRun {
  readonly tabId: string
  readonly design: DesignDocument
  /** Ids in the order in which they were selected. */
  readonly selection: readonly string[]
  /** The selected objects in sewing order. */
  readonly selected: readonly Shape[]
  /** A refusal ends the action. */
  send(command: Command): Promise<void>
  /** The action goes on after a refusal, which is told by itself. */
  trySend(command: Command): Promise<DispatchAnswer>
  /** False once the user has undone the action before its result came. */
  isWanted(): boolean
  /** After waiting for geometry: ends the action when the user has changed what it was worked out for. */
  needUnchanged(shapes: readonly Shape[]): void
}

/** Why an action was not done; null when it was. */
export type Refusal = string | null

/** Runs an action for the design in front. What it throws is the reason for the user. */
export async function runAction(kind: ActionKind, work: (run: ActionRun) => Promise<void>): Promise<Refusal> {
  if (isRunning(kind)) return null
  const tabId = shownTabId()
  const meant = selectionInTurn()
  // What the engine works out is one command, and nobody knows how long it takes.
  const result = comingResult(tabId, kind === 'layout' || kind === 'combine')
  running.setState(new Set([...running.getState(), kind]), true)
  const run = async () => {
    await result.begin()
    const selection = await meant()
    const design = await readDesign(tabId)
    const trySend = async (command: Command) => {
      if (!result.isWanted()) throw new Error('The action was taken back.')
      result.leave()
      return dispatch(command, tabId)
    }
    const send = async (command: Command) => {
      const answer = await trySend(command)
      if (!answer.ok) throw new Error(answer.error)
    }
    const needUnchanged = (shapes: readonly Shape[]) => {
      // Only the design in front can be changed. Its objects keep their records until they are.
      const now = new Set(tabId === shownTabId() ? getDesign().shapes : shapes)
      if (!shapes.every((shape) => now.has(shape)))
        throw new Error(t('app.canvasArea.objectsChangedMeanwhile'))
    }
    const selected = shapesNamed(design.shapes, selection)
    const { isWanted } = result
    await work({ tabId, design, selection, selected, send, trySend, isWanted, needUnchanged })
  }
  try {
    await Promise.race([run(), result.over])
    return null
  } catch (error) {
    return (error instanceof Error && error.message) || t('app.canvasArea.didNotWork')
  } finally {
    result.end()
    running.setState(new Set([...running.getState()].filter((other) => other !== kind)), true)
  }
}

/** Several commands that are one step for the user. */
export const oneStep = (label: string, commands: readonly Command[]): Command => ({
  type: 'CompositeEdit',
  payload: { label, commands: commands.map(({ type, payload }) => ({ type, payload })) },
})
