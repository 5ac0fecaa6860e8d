import type { MonogramBuilder } from './builder'
import { type LetterSize, letterSize, MEASURING_EM, sizeScaled, wordSettings } from './word'

/** The size of an initial at a height of 1; null when it can't be sewn, which the user is told. */
export async function measuredLetter(builder: MonogramBuilder, char: string): Promise<LetterSize | null> {
  const { font } = builder.monogram.letters
  const settings = wordSettings({ text: char, font, heightMm: MEASURING_EM, color: '#000000' })
  const letter = await builder.letters.word('measure', settings)
  if (letter.ok) return sizeScaled(letterSize(letter), 1 / MEASURING_EM)
  if (letter.missingChars) builder.note('characterMissing', { font: font.family, char })
  else builder.noteText(letter.error)
  return null
}
