import { mainT } from '../localisation'
import type { MonogramBuilder } from './builder'
import { type LetterSize, letterSize, MEASURING_EM, sizeScaled, wordSettings } from './word'

/** The size of an initial at a height of 1, or a sentence that tells why it can't be sewn. */
export async function measuredLetter(builder: MonogramBuilder, char: string): Promise<LetterSize | string> {
  const { font } = builder.monogram.letters
  const settings = wordSettings({ text: char, font, heightMm: MEASURING_EM, color: '#000000' })
  const letter = await builder.letters.word('measure', settings)
  if (letter.ok) return sizeScaled(letterSize(letter), 1 / MEASURING_EM)
  return letter.missingChars
    ? mainT('monogram.notes.characterMissing', { font: font.family, char })
    : letter.error
}
