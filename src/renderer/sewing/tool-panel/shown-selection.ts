// Which objects the panel is about. A tool that draws something new has nothing to do with the selection.
import type { Shape } from '../../../shared/document/shape'
import { splitPairFromMembers } from '../../../shared/sewing/split-pair'
import type { ToolId } from '../../tools'

const SHOWS_SELECTION: ReadonlySet<ToolId> = new Set([
  'select',
  'reshape',
  'angleGuide',
  'hole',
  'stitchDirection',
  'slice',
  'corners',
  'textPlace',
])
/** Only with these in hand are the settings of several objects at hand, too. */
const EDITS_SEVERAL: ReadonlySet<ToolId> = new Set(['select', 'corners', 'textPlace'])

export interface ShownSelection {
  readonly shapes: readonly Shape[]
  /** Those whose sewing can be changed now. */
  readonly edited: readonly Shape[]
  /** An area and its border that are two objects of one group. */
  readonly pair: { readonly fill: Shape; readonly border: Shape } | null
}

const NONE: ShownSelection = { shapes: [], edited: [], pair: null }

export function shownSelection(selected: readonly Shape[], tool: ToolId | null): ShownSelection {
  if (!tool || !SHOWS_SELECTION.has(tool)) return NONE
  const edited = selected.length < 2 || EDITS_SEVERAL.has(tool) ? selected : []
  const groupId = edited[0]?.groupId
  const isGroup = groupId !== undefined && edited.every((shape) => shape.groupId === groupId)
  return { shapes: selected, edited, pair: isGroup ? splitPairFromMembers(edited) : null }
}
