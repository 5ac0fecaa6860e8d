// The colours of a design in the order in which they are first sewn.
import type { Shape } from '../shape'
import type { ThreadInfo } from '../thread-info'

export interface ColourGroup {
  readonly color: string
  /** The objects of this colour, in sewing order. */
  readonly ids: readonly string[]
  /** The first thread that any of them is matched to. */
  readonly thread?: ThreadInfo
}

export function buildColourGroups(shapes: readonly Shape[]): ColourGroup[] {
  const groups = new Map<string, { color: string; ids: string[]; thread?: ThreadInfo }>()
  for (const { id, color, thread } of shapes) {
    const group = groups.get(color)
    if (!group) groups.set(color, { color, ids: [id], thread })
    else {
      group.ids.push(id)
      group.thread ??= thread
    }
  }
  return [...groups.values()]
}
