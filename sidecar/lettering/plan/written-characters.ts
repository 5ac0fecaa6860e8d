// Which characters of a text are drawn. An accent that combines is drawn with its letter, when the face has the two as
// one; signs that only steer the text are not drawn at all.
import type { Face } from '../letter'

/** A code point with its place: an accent keeps its own, and takes no room. */
export interface WrittenCharacter {
  char: string
  /** What is drawn for it; null for nothing. */
  codePoint: number | null
  /** Combining marks stand over the letter before them. */
  isMark: boolean
}

const MARK = /^\p{M}$/u
const UNSEEN = /^[\p{Default_Ignorable_Code_Point}\p{Cc}]$/u
const BLANK = /^(?!\ufeff)\s$/u
const SPACE = 0x20

/** Tables are pasted with tabs between their columns, and few faces have the blanks of every width. */
function drawnFor(face: Pick<Face, 'letter'>, char: string): number | null {
  const codePoint = char.codePointAt(0)!
  const isUnseen = UNSEEN.test(char)
  if (BLANK.test(char) && (isUnseen || !face.letter(codePoint))) return SPACE
  return isUnseen ? null : codePoint
}

export function writtenCharacters(face: Pick<Face, 'letter'>, text: string): WrittenCharacter[] {
  const characters: WrittenCharacter[] = []
  let base: WrittenCharacter | null = null
  for (const char of text) {
    const isMark = MARK.test(char)
    const written: WrittenCharacter = { char, codePoint: drawnFor(face, char), isMark }
    if (isMark && base?.codePoint) {
      const composed = [...(String.fromCodePoint(base.codePoint) + char).normalize('NFC')]
      const whole = composed.length === 1 ? composed[0].codePointAt(0)! : null
      if (whole !== null && face.letter(whole)) {
        base.codePoint = whole
        written.codePoint = null
      }
    } else if (!isMark && written.codePoint !== null) base = written
    characters.push(written)
  }
  return characters
}
