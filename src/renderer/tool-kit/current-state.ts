// What the user is doing with the tool in hand.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import { getCanvas } from '../view/canvas-handle'
import { armTool } from './armed-tool'
import type { Draft } from './draft'
import type { ToolId } from './tool-id'
import type { Next, ToolState } from './tool-state'

const current = createStore<{ state: ToolState }>(() => ({ state: {} }))

export const getToolState = (): ToolState => current.getState().state
export const useToolState = (): ToolState => useStore(current, ({ state }) => state)
export const setToolState = (state: ToolState): void => current.setState({ state })

/** Takes a tool up in another state than its first: for something that was chosen elsewhere, and is done on the canvas. */
export function takeUp(tool: ToolId, state: ToolState): void {
  armTool(tool)
  setToolState(state)
  getCanvas()?.focus()
}

/** Goes on as a handler answered; false when it had nothing to do. */
export function goOn(next: Next): boolean {
  if (!next) return false
  if (typeof next === 'string') armTool(next)
  else setToolState(next)
  return true
}

export const getDraft = (): Draft | null => getToolState().draft ?? null
export const useDraft = (): Draft | null => useToolState().draft ?? null
