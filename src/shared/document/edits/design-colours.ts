// The colours of a design in the order in which they are first sewn.
import { colourKey } from '../../threads/colour'
import { type Shape, sewsSomething } from '../shape'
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

/** The colours in which anything is sewn, each once. */
export function sewnColours(shapes: readonly Shape[]): string[] {
  const colours = new Map<string, string>()
  const seen = new Set<string>()
  for (const shape of shapes) {
    if (seen.has(shape.color) || !shape.closed || !sewsSomething(shape)) continue
    seen.add(shape.color)
    const key = colourKey(shape.color)
    if (!colours.has(key)) colours.set(key, shape.color)
  }
  return [...colours.values()]
}
