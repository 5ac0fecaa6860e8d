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

/** For the panel: the only word that the design has, else that of the letter that was selected first. */
export function editedWord(
  words: Words,
  shapes: readonly Shape[],
  selection: readonly string[],
): TextObject | undefined {
  if (words.length === 1) return words[0]
  const selected = wordIds(shapes, selection).find((id) => id !== undefined)
  return words.find(({ id }) => id === selected)
}
