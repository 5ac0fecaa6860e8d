// Faces of one name belong together: the list of fonts has a row for each family.
import type { FontFace } from '../../shared/lettering/font-face'
import { remembered } from '../../shared/remembered'

export interface FontFamily {
  readonly name: string
  readonly isBuiltIn: boolean
  readonly category: string | undefined
  /** The plainest first. */
  readonly faces: readonly FontFace[]
}

/** What a style's name says, from plain to far from it. The last that is found counts. */
const WEIGHTS = [/medium/, /semi|demi/, /bold/, /extra|ultra|heavy|black/, /light/, /thin|hairline/]
const WIDTHS = /condensed|narrow|compressed|extended|expanded|wide/

export const isBold = ({ style }: Pick<FontFace, 'style'>): boolean => /bold/i.test(style ?? '')
export const isItalic = ({ style }: Pick<FontFace, 'style'>): boolean => /italic|oblique/i.test(style ?? '')

/** Plain, its italic, then heavier, lighter, narrower and wider ones. */
function styleRank(face: Pick<FontFace, 'style'>): number {
  const style = (face.style ?? '').toLowerCase()
  const weight = WEIGHTS.findLastIndex((words) => words.test(style)) + 1
  return (WIDTHS.test(style) ? 100 : 0) + 2 * weight + (isItalic(face) ? 1 : 0)
}

export const fontFamilies = remembered((fonts: readonly FontFace[]): readonly FontFamily[] => {
  const families = new Map<string, FontFace[]>()
  for (const face of fonts) {
    const faces = families.get(face.family)
    if (faces) faces.push(face)
    else families.set(face.family, [face])
  }
  return [...families].map(([name, faces]) => ({
    name,
    isBuiltIn: !!faces[0].builtin,
    category: faces[0].category,
    faces: faces.toSorted((a, b) => styleRank(a) - styleRank(b)),
  }))
})
