// The tool in hand, and what the user is doing with it.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import { armTool } from './armed-tool'
import type { Draft } from './draft'
import type { Next, ToolState } from './tool-state'

const hand = createStore<{ state: ToolState }>(() => ({ state: {} }))

export const getToolState = (): ToolState => hand.getState().state
export const setToolState = (state: ToolState): void => hand.setState({ state })

/** Goes on as a handler answered; false when it had nothing to do. */
export function goOn(next: Next): boolean {
  if (!next) return false
  if (typeof next === 'string') armTool(next)
  else setToolState(next)
  return true
}

/** For an answer that comes late: ends what the user is doing only if it is still the drawing of that object. */
export function stopDrawing(shapeId: string, next: ToolState): void {
  const draft = getDraft()
  if (draft?.kind === 'outline' && draft.shapeId === shapeId) setToolState(next)
}

export const getDraft = (): Draft | null => getToolState().draft ?? null
export const useDraft = (): Draft | null => useStore(hand, ({ state }) => state.draft ?? null)
export const useToolNote = (): string | null => useStore(hand, ({ state }) => state.note ?? null)
