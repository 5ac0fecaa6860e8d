import { writtenLetters } from '../localisation/written-order'

/** In these scripts the form of a letter depends on its neighbours. */
const JOINED_SCRIPTS = [
  ...['Arabic', 'Syriac', 'Nko', 'Mongolian', 'Tibetan', 'Myanmar', 'Khmer', 'Sinhala', 'Devanagari'],
  ...['Bengali', 'Gurmukhi', 'Gujarati', 'Oriya', 'Tamil', 'Telugu', 'Kannada', 'Malayalam'],
]
const JOINED = new RegExp(`^[${JOINED_SCRIPTS.map((script) => `\\p{Script=${script}}`).join('')}]`, 'u')

/** A text in what is drawn in one piece: letters with their accents, and words whose letters are joined. */
export function signsOf(text: string): string[] {
  const signs: string[] = []
  for (const letter of writtenLetters(text)) {
    const last = signs.length - 1
    if (JOINED.test(letter) && JOINED.test(signs[last] ?? '')) signs[last] += letter
    else signs.push(letter)
  }
  return signs
}
