// The tool in the user's hand.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import { onTabSwitch } from '../document/open-designs'
import { setSelection } from '../document/selection'
import { SELECTION_AWARE_TOOLS, TOOLS_KEPT_ACROSS_DESIGNS, type ToolId } from './tool-ids'

/** Null when a tool was put away and none taken up. */
const store = createStore<{ tool: ToolId | null }>(() => ({ tool: 'select' }))

export const getTool = (): ToolId | null => store.getState().tool
export const useTool = (): ToolId | null => useStore(store, ({ tool }) => tool)
export const armTool = (tool: ToolId | null): void => {
  if (tool !== getTool()) store.setState({ tool })
}
export const onToolChanged = (listener: (tool: ToolId | null) => void): (() => void) =>
  store.subscribe(({ tool }) => listener(tool))

onTabSwitch(() => {
  const tool = getTool()
  const kept = tool && TOOLS_KEPT_ACROSS_DESIGNS.has(tool) ? tool : 'select'
  armTool(kept)
  if (!SELECTION_AWARE_TOOLS.has(kept)) setSelection([])
})
