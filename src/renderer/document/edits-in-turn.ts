// Edits come one after another, whatever each of them waits for. So clicks that come faster than the answers are drawn in their
// order, a word that was just typed is moved with all its letters, and undo takes back what the user did last.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'

/** Who sees nothing happen for so long wants to know why. */
const PATIENCE_MS = 1000

const isLate = createStore(() => false)

/** Whether an edit keeps the user waiting. */
export const useIsEditLate = (): boolean => useStore(isLate)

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
  if (before) await before
  const timer = setTimeout(() => isLate.setState(true), PATIENCE_MS)
  try {
    return await step()
  } catch (error) {
    console.error('[tools] A step failed:', error)
  } finally {
    clearTimeout(timer)
    isLate.setState(false)
    if (lastTurn === turn) lastTurn = null
    end()
  }
}

/** Whether the design will be another one when the next step has its turn. */
export const areStepsToCome = (): boolean => lastTurn !== null

/** Answers whether the step that was asked for just now is still the last one. */
export function unlessFollowed(): () => boolean {
  const turn = lastTurn
  return () => lastTurn === turn
}

type HandIn = () => Promise<unknown>

/** What the user is still typing, and the design doesn't have yet. */
const inHand = new Set<HandIn>()

/** `handIn` sends what there is or has it take its turn, and resolves when the design has it. Answers the function that ends the asking. */
export function holdEdits(handIn: HandIn): () => void {
  const own = () => handIn()
  inHand.add(own)
  return () => inHand.delete(own)
}

/** Before an undo, and before a design is written, checked or closed. A step can't wait for it: what is handed in has a later turn. */
export const handInEdits = (): Promise<unknown> => Promise.allSettled([...inHand].map((handIn) => handIn()))

/** Resolves when the designs have what is still being typed, and every step that was asked for. */
export async function everythingHandedIn(): Promise<void> {
  await handInEdits()
  await inTurn(async () => {})
}
