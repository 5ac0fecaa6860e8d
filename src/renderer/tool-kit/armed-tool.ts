// The tool in the user's hand.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import type { ToolId } from './tool-id'

/** Null when a tool was put away and none taken up. */
const store = createStore<{ tool: ToolId | null }>(() => ({ tool: 'select' }))

export const getTool = (): ToolId | null => store.getState().tool
export const useTool = (): ToolId | null => useStore(store, ({ tool }) => tool)

let armings = 0
/** How often a tool was taken up, be it the one that was in the hand already. */
export const armingCount = (): number => armings
export const armTool = (tool: ToolId | null): void => {
  armings++
  if (tool !== getTool()) store.setState({ tool })
}
export const onToolChanged = (listener: (tool: ToolId | null, before: ToolId | null) => void): (() => void) =>
  store.subscribe(({ tool }, before) => listener(tool, before.tool))
