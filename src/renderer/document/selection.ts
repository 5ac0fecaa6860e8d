// What is selected and what is hidden in each open design.
import type { DesignDocument } from '../../shared/document/design-document'
import type { Shape } from '../../shared/document/shape'
import { perDesign, usePerDesign } from './per-design'

const NOTHING: readonly string[] = []

const NONE_HIDDEN: ReadonlySet<string> = new Set()

const hidden = perDesign(NONE_HIDDEN, (ids, design, before) => {
  if (!ids.size) return ids
  const followed = before ? withRebuiltWords([...ids], before.shapes, design.shapes, NONE_HIDDEN) : [...ids]
  const rest = present(followed, design)
  return rest.length === ids.size && rest.every((id) => ids.has(id)) ? ids : new Set(rest)
})

/** Objects that the canvas leaves out. They are sewn all the same. */
export const { get: getHiddenShapes, set: setHiddenShapes } = hidden
export const useHiddenShapes = (): ReadonlySet<string> => usePerDesign(hidden)

const selection = perDesign(NOTHING, (ids, design, before) => {
  if (!ids.length) return ids
  const followed = before ? withRebuiltWords(ids, before.shapes, design.shapes, hidden.get()) : ids
  return present(followed, design)
})

/** Ids of the selected objects, in the order in which they were selected. Objects that are deleted drop out. */
export const { get: getSelection, set: setSelection, subscribe: onSelectionChanged } = selection
export const useSelection = (): readonly string[] => usePerDesign(selection)

/** The ids that the design has objects for: the same list when it has all. */
function present(ids: readonly string[], { shapes }: DesignDocument): readonly string[] {
  const missing = new Set(ids)
  for (const { id } of shapes) {
    if (missing.delete(id) && !missing.size) return ids
  }
  return ids.filter((id) => !missing.has(id))
}

/**
 * Lettering that was built anew has letters with new ids: a word that was selected whole stays selected, at the place
 * of its first letter. It was so with all of its letters, or with all that can be seen.
 */
export function withRebuiltWords(
  selected: readonly string[],
  before: readonly Shape[],
  after: readonly Shape[],
  hiddenIds: ReadonlySet<string>,
): readonly string[] {
  if (before === after) return selected
  const chosen = new Set(selected)
  if (!before.some(({ id, textGroupId }) => textGroupId && chosen.has(id))) return selected
  /** The new letters of each rebuilt word, under each of its old ones. */
  const rebuilt = new Map<string, readonly string[]>()
  for (const leftOut of hiddenIds.size ? [hiddenIds, NONE_HIDDEN] : [NONE_HIDDEN]) {
    const newWords = words(after, leftOut)
    for (const [word, letters] of words(before, leftOut)) {
      const now = newWords.get(word) ?? NOTHING
      const isRebuilt = now.length !== letters.length || now.some((id) => !letters.includes(id))
      if (isRebuilt && letters.every((id) => chosen.has(id))) for (const id of letters) rebuilt.set(id, now)
    }
  }
  if (!rebuilt.size) return selected
  return [...new Set(selected.flatMap((id) => rebuilt.get(id) ?? [id]))]
}

function words(shapes: readonly Shape[], hiddenIds: ReadonlySet<string>) {
  const all = new Map<string, string[]>()
  for (const { id, textGroupId } of shapes) {
    if (!textGroupId || hiddenIds.has(id)) continue
    const letters = all.get(textGroupId)
    if (letters) letters.push(id)
    else all.set(textGroupId, [id])
  }
  return all
}
