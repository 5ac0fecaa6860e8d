// What is selected and what is hidden in each open design.
import type { DesignDocument } from '../../shared/document/design-document'
import type { Shape } from '../../shared/document/shape'
import { perDesign, usePerDesign } from './per-design'

const NOTHING: readonly string[] = []

const NONE_HIDDEN: ReadonlySet<string> = new Set()

interface Hidden {
  readonly ids: ReadonlySet<string>
  /** Those that were hidden when they were deleted: they come back as they went. */
  readonly deleted: ReadonlySet<string>
}

const hidden = perDesign<Hidden>({ ids: NONE_HIDDEN, deleted: NONE_HIDDEN }, (held, design, before) => {
  const { ids, deleted } = held
  if (!ids.size && !deleted.size) return held
  const followed = before ? withRebuiltWords([...ids], before.shapes, design.shapes, NONE_HIDDEN) : [...ids]
  const here = present([...new Set([...followed, ...deleted])], design)
  const isSame = here.length === ids.size && here.every((id) => ids.has(id))
  const hiddenNow = isSame ? ids : new Set(here)
  const missing = [...ids, ...deleted].filter((id) => !hiddenNow.has(id))
  return isSame && missing.length === deleted.size
    ? held
    : { ids: hiddenNow, deleted: new Set(withoutOldLetters(missing, before, design)) }
})

/** Objects that the canvas leaves out. They are sewn all the same. */
export const getHiddenShapes = (tabId?: string): ReadonlySet<string> => hidden.get(tabId).ids
export const setHiddenShapes = (ids: ReadonlySet<string>, tabId?: string): void =>
  hidden.set({ ...hidden.get(tabId), ids }, tabId)
export const useHiddenShapes = (): ReadonlySet<string> => usePerDesign(hidden).ids

/** Letters whose word has others now: those are hidden in their place. */
function withoutOldLetters(
  ids: readonly string[],
  before: DesignDocument | null,
  { shapes }: DesignDocument,
) {
  if (!ids.length || !before) return ids
  const wordOf = new Map(before.shapes.map(({ id, textGroupId }) => [id, textGroupId]))
  const words = new Set(shapes.map(({ textGroupId }) => textGroupId))
  return ids.filter((id) => !wordOf.get(id) || !words.has(wordOf.get(id)))
}

const selection = perDesign(NOTHING, (ids, design, before) => {
  if (!ids.length) return ids
  const followed = before ? withRebuiltWords(ids, before.shapes, design.shapes, getHiddenShapes()) : ids
  return present(followed, design)
})

/** Ids of the selected objects, in the order in which they were selected. Objects that are deleted drop out. */
export const { get: getSelection, set: setSelection, subscribe: onSelectionChanged } = selection
export const useSelection = (): readonly string[] => usePerDesign(selection)

/** How often the user has chosen objects. */
const choices = perDesign(0)

/** The user selects them: what was asked for before isn't selected any more when it comes. */
export function chooseObjects(ids: readonly string[]): void {
  choices.set(choices.get() + 1)
  setSelection(ids)
}

/** Answers whether the user has chosen no other objects since. */
export function unlessChosen(tabId?: string): () => boolean {
  const before = choices.get(tabId)
  return () => choices.get(tabId) === before
}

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
