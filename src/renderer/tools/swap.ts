// A right click goes over to the twin of the tool in hand.
import { t } from '../localisation'
import { armTool, getTool } from './armed-tool'
import { getDraft, getToolState, goOn } from './hand'
import { TOOLS, twinOf } from './tool-table'

export interface ToolSwap {
  /** What it goes over to. */
  readonly name: string
  /** Tells in a sentence that a right click does it. */
  readonly hint: string
  apply(): void
}

/** Null for a tool without a twin: there, a right click opens the menu. */
export function rightClickSwap(): ToolSwap | null {
  const tool = getTool()
  const twin = tool && twinOf(tool)
  if (twin) {
    const name = t(TOOLS[twin].name)
    return { name, hint: t('dockHints.rightClickSwap', { swap: name }), apply: () => armTool(twin) }
  }
  const draft = getDraft()
  if (draft?.kind !== 'satinColumn') return null
  return {
    name: t(draft.curve ? 'dockHints.straightClicks' : 'dockHints.curvedClicks'),
    hint: t(draft.curve ? 'dockHints.rightClickStraight' : 'dockHints.rightClickCurved'),
    apply: () => void goOn(getToolState().curve?.(!draft.curve)),
  }
}
