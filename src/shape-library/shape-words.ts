// The words by which a shape is found.
import type { LibraryShapeDef } from './model'
import { otherWords } from './other-words'
import { FILLERS, textWords, wordForms } from './text-words'

/** An "ice cream" is looked for as "icecream", too. */
const joined = (words: readonly string[]): string[] =>
  words.slice(1).flatMap((word, i) => (words[i].length > 1 ? words[i] + word : []))

/** All in one text, parted by spaces. `section` is the name of the shape's section. */
export function shapeWords({ id, label, keywords = [] }: LibraryShapeDef, section: string): string {
  const names = [label, ...keywords].map(textWords)
  const words = [...names, textWords(id), textWords(section)].flat().filter((word) => !FILLERS.has(word))
  const forms = [...words, ...otherWords(words), ...names.flatMap(joined)].flatMap(wordForms)
  return ` ${[...new Set(forms)].join(' ')} `
}
