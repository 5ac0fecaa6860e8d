// Polish, Greek and Russian letters, and all others that readers have no face for: a document brings their outlines along.
// They are learnt before it is drawn, as a web page waits for its fonts; whoever measures or writes a text needn't know of it.

/** A letter of the application's own font. Lengths are in thousandths of the type's size, upwards from the line. */
export interface OwnLetter {
  readonly sign: string
  readonly width: number
  /** Left, bottom, right and top. */
  readonly box: readonly number[]
  /** In the operators of a page. */
  readonly outline: string
}

export interface OwnLetters {
  readonly regular: readonly OwnLetter[]
  readonly bold: readonly OwnLetter[]
}

const learnt = { regular: new Map<string, OwnLetter>(), bold: new Map<string, OwnLetter>() }

export function learnLetters({ regular, bold }: OwnLetters): void {
  for (const letter of regular) learnt.regular.set(letter.sign, letter)
  for (const letter of bold) learnt.bold.set(letter.sign, letter)
}

export const ownLetter = (sign: string, font: string): OwnLetter | undefined =>
  learnt[font === 'bold' ? 'bold' : 'regular'].get(sign)
