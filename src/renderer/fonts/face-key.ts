// A face is known by the file it lies in, and its place there.
import type { FontFace, SavedFont } from '../../shared/lettering/font-face'

export const faceKey = ({ path, faceIndex }: Pick<FontFace, 'path' | 'faceIndex'>): string =>
  `${path}::${faceIndex}`

/** The face that a word is set in. */
export const wordFaceKey = ({ fontPath, faceIndex }: Pick<SavedFont, 'fontPath' | 'faceIndex'>): string =>
  faceKey({ path: fontPath, faceIndex })

export const findFace = (fonts: readonly FontFace[], key: string): FontFace | undefined =>
  fonts.find((face) => faceKey(face) === key)

/** A face as a word stores it. Our own faces are found by their path alone. */
export const fontOf = ({ family, style, path, faceIndex, builtin }: FontFace): SavedFont => ({
  fontFamily: family,
  ...(!builtin && { fontStyle: style }),
  fontPath: path,
  faceIndex,
})
