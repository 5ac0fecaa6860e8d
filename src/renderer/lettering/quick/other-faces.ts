// The faces that one press leads to from the face that a word is set in.
import type { FontFace } from '../../../shared/lettering/font-face'
import { type FontFamily, isBold, isItalic } from '../../fonts/families'

/** Words that tell of another face than the plain bold or italic one. */
const SPECIAL = ['condensed', 'light', 'black', 'semi', 'extra', 'thin', 'narrow']

const specialWords = ({ style }: FontFace) =>
  SPECIAL.filter((word) => style.toLowerCase().includes(word)).length

export interface Look {
  readonly bold: boolean
  readonly italic: boolean
}

export const lookOf = (face: FontFace | undefined): Look => ({
  bold: !!face && isBold(face),
  italic: !!face && isItalic(face),
})

/** The plainest face of the family with that look. */
export const faceWithLook = ({ faces }: FontFamily, { bold, italic }: Look): FontFace | undefined =>
  faces
    .filter((face) => isBold(face) === bold && isItalic(face) === italic)
    .toSorted((a, b) => specialWords(a) - specialWords(b))[0]
