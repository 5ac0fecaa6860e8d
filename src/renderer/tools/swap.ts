// A right click goes over to the twin of the tool in hand.
import { t } from '../localisation'
import { armTool, getTool } from './armed-tool'
import { getDraft, getToolState, goOn } from './hand'
import { TOOLS, twinOf } from './tool-table'

export interface ToolSwap {
  /** What it goes over to. */
  readonly name: string
  apply(): void
}

/** Null for a tool without a twin: there, a right click opens the menu. */
export function rightClickSwap(): ToolSwap | null {
  const tool = getTool()
  const twin = tool && twinOf(tool)
  if (twin) return { name: t(TOOLS[twin].name), apply: () => armTool(twin) }
  const draft = getDraft()
  if (draft?.kind !== 'satinColumn') return null
  return {
    name: draft.curve ? 'straight clicks' : 'curved clicks',
    apply: () => void goOn(getToolState().curve?.(!draft.curve)),
  }
}
