// A right click goes over to the twin of the tool in hand.
import { t } from '../localisation'
import { armTool, getTool } from '../tool-kit/armed-tool'
import { getToolState, goOn } from '../tool-kit/current-state'
import { TOOLS } from './tool-table'

export interface ToolSwap {
  /** What it goes over to. */
  readonly name: string
  /** Tells in a sentence that a right click does it. */
  readonly hint: string
  apply(): void
}

/** Null where there is nothing to go over to: there, a right click opens the menu. */
export function rightClickSwap(): ToolSwap | null {
  const tool = getTool()
  const twin = tool && TOOLS[tool].twin
  if (twin) {
    const name = t(TOOLS[twin].name)
    return { name, hint: t('dockHints.rightClickSwap', { swap: name }), apply: () => armTool(twin) }
  }
  const { swap } = getToolState()
  return swap ? { ...swap.words(), apply: () => void goOn(swap.apply()) } : null
}
