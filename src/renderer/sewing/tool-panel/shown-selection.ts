// Which objects the panel is about. A tool that draws something new has nothing to do with the selection.
import { splitPairFromMembers } from '../../../shared/document/edits/split-pair'
import type { Shape } from '../../../shared/document/shape'
import type { ToolId } from '../../tool-kit/tool-id'
import { TOOLS } from '../../tools/tool-table'

export interface ShownSelection {
  readonly shapes: readonly Shape[]
  /** Those whose sewing can be changed now. */
  readonly edited: readonly Shape[]
  /** An area and its border that are two objects of one group. */
  readonly pair: { readonly fill: Shape; readonly border: Shape } | null
}

const NONE: ShownSelection = { shapes: [], edited: [], pair: null }

export function shownSelection(selected: readonly Shape[], tool: ToolId | null): ShownSelection {
  const properties = tool && TOOLS[tool].properties
  if (!properties) return NONE
  const edited = selected.length < 2 || properties === 'several' ? selected : []
  const groupId = edited[0]?.groupId
  const isGroup = groupId !== undefined && edited.every((shape) => shape.groupId === groupId)
  return { shapes: selected, edited, pair: isGroup ? splitPairFromMembers(edited) : null }
}
