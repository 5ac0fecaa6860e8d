// Which word the selection is about.
import type { Shape } from '../../../shared/document/shape'
import type { TextObject } from '../../../shared/document/text-object'

type Words = readonly TextObject[]

const wordIds = (shapes: readonly Shape[], selection: readonly string[]) => {
  const all = new Map(shapes.map(({ id, textGroupId }) => [id, textGroupId]))
  return selection.map((id) => all.get(id))
}

/** The word that everything selected belongs to, were it only a letter of it. */
export function selectedWord(
  words: Words,
  shapes: readonly Shape[],
  selection: readonly string[],
): TextObject | undefined {
  if (!words.length) return undefined
  const [first, ...others] = wordIds(shapes, selection)
  return others.every((id) => id === first) ? words.find(({ id }) => id === first) : undefined
}

/** For the panel: the word of the letter that was selected first, else the only one that the design has. */
export function editedWord(
  words: Words,
  shapes: readonly Shape[],
  selection: readonly string[],
): TextObject | undefined {
  const selected = wordIds(shapes, selection).find((id) => id !== undefined)
  if (selected !== undefined) return words.find(({ id }) => id === selected)
  return words.length === 1 ? words[0] : undefined
}
