// The tool in the user's hand.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import { onTabSwitch } from '../document/open-designs'
import { setSelection } from '../document/selection'
import { TOOLS, type ToolId } from './tool-table'

/** Null when a tool was put away and none taken up. */
const store = createStore<{ tool: ToolId | null }>(() => ({ tool: 'select' }))

export const getTool = (): ToolId | null => store.getState().tool
export const useTool = (): ToolId | null => useStore(store, ({ tool }) => tool)
export const armTool = (tool: ToolId | null): void => {
  // Setting a new state object would call the listeners even for the same tool, so that is left
  // out here.
  if (tool !== getTool()) store.setState({ tool })
}
export const onToolChanged = (listener: (tool: ToolId | null) => void): (() => void) =>
  store.subscribe(({ tool }) => listener(tool))

onTabSwitch(() => {
  const tool = getTool()
  // An empty hand gets Select here too. The selection is emptied after that, unless the tool now
  // in the hand works on it.
  const kept = tool && TOOLS[tool].staysAcrossDesigns ? tool : 'select'
  armTool(kept)
  if (!TOOLS[kept].usesSelection) setSelection([])
})
