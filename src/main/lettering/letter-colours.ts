// Single letters may have a colour of their own. They keep it while the wording around them changes.
import type { Shape } from '../../shared/document/shape'
import type { TextObject } from '../../shared/document/text-object'
import { textLines } from '../../shared/lettering/text-lines'
import { sameHex } from '../../shared/threads/colour'
import type { BuiltWord } from './build-word'

/** In the order of their glyphs. */
const charactersOf = (word: TextObject): string[] => [...textLines(word).join('')]

/** By the place of each letter in the new wording: the colours that differ from the word's own. */
function letterColours(
  word: TextObject,
  shapes: readonly Shape[],
  rebuilt: TextObject,
): ReadonlyMap<number, string> {
  const before = charactersOf(word)
  const after = charactersOf(rebuilt)
  let start = 0
  while (start < before.length && before[start] === after[start]) start++
  let end = 0
  while (end < Math.min(before.length, after.length) - start && before.at(-1 - end) === after.at(-1 - end))
    end++

  const colours = new Map<number, string>()
  for (const { textGroupId, glyphIndex = -1, color } of shapes) {
    if (textGroupId !== word.id || glyphIndex < 0 || sameHex(color, word.color)) continue
    if (glyphIndex < start) colours.set(glyphIndex, color)
    else if (glyphIndex >= before.length - end) colours.set(glyphIndex + after.length - before.length, color)
  }
  return colours
}

/** The rebuilt letters in the colours that they had as letters of the word before. */
export function withLetterColours(
  built: BuiltWord,
  before: TextObject,
  shapes: readonly Shape[],
): BuiltWord['shapes'] {
  const colours = letterColours(before, shapes, built.word)
  return built.shapes.map((shape) => ({
    ...shape,
    color: colours.get(shape.glyphIndex ?? -1) ?? shape.color,
  }))
}
