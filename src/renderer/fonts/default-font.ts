import { DEFAULT_FONT_FAMILY, DEFAULT_FONT_PATH, type FontFace } from '../../shared/lettering/font-face'
import { faceKey } from './face-key'

/** What new lettering is set in: the face that was used last, else the plain block letters. */
export const defaultFont = (fonts: readonly FontFace[], last: string | null): FontFace | undefined =>
  fonts.find((face) => faceKey(face) === last) ??
  fonts.find(({ path }) => path === DEFAULT_FONT_PATH) ??
  fonts.find(({ family }) => family === DEFAULT_FONT_FAMILY) ??
  fonts.find(({ builtin }) => builtin) ??
  fonts[0]
