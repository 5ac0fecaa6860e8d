// Polish, Greek and Chinese letters, and all others that readers have no face for: a document brings their drawings along.
// They are learnt before it is drawn, as a web page waits for its fonts; whoever measures or writes a text needn't know of it.

/** Lengths are in thousandths of the type's size, upwards from the line. */
export interface OwnLetter {
  /** A character with its accents, or a word whose letters are joined. */
  readonly sign: string
  readonly width: number
  /** How it is drawn, in the operators of a page. */
  readonly drawing: string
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
