// A run of letters that take their form from their neighbours. What is drawn in one piece, such as a letter with its marks or a
// ligature, stands at the first of its characters; the others take no room.
import type { LetterFace } from '../letter'
import type { LineLetter } from './line-letters'
import { readingOrder } from './shaped-runs'

/** Null when the face can't shape. */
export function shapedLetters(face: LetterFace, run: string): LineLetter[] | null {
  const chars = [...run]
  const order = readingOrder(run)
  const shaped = face.shaped?.(order.map((place) => chars[place].codePointAt(0)!))
  if (!shaped) return null
  const line = chars.map(
    (char): LineLetter => ({ char, letter: null, advance: null, withLetterBefore: true }),
  )
  for (const { from, to, letter, advance, missing } of shaped) {
    const places = order.slice(from, to)
    const first = Math.min(...places)
    line[first] = { char: chars[first], letter, advance }
    for (const place of places)
      if (missing.includes(chars[place].codePointAt(0)!)) line[place].isMissing = true
  }
  return line
}
