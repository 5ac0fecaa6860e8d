// The fonts of this computer, for the font list and for letterings that look for theirs.
import { stat } from 'node:fs/promises'
import {
  type FontFace,
  type FontLink,
  isBuiltInFontPath,
  type SavedFont,
} from '../../shared/lettering/font-face'
import { screenLevel } from '../../shared/lettering/screen-level'
import { mainT } from '../localisation'
import { builtInFonts } from './built-in-fonts'
import { installedFonts } from './installed-fonts'
import { linkFont } from './link-font'

/** Our own faces first. */
export async function fontList(refresh = false): Promise<FontFace[]> {
  const [builtIn, installed] = await Promise.all([builtInFonts(), installedFonts(refresh)])
  return [...builtIn.map(withWords), ...installed.map(({ face }) => face)]
}

/** Tells how one of our own faces sews, in the language of the moment. */
function withWords(face: FontFace): FontFace {
  const { screenScore, sizeMinMm } = face
  return {
    ...face,
    ...(screenScore !== undefined && { screenVerdict: mainT(`fonts.verdicts.${screenLevel(screenScore)}`) }),
    ...(sizeMinMm && { sizeNote: mainT('fonts.bestFrom', { mm: sizeMinMm }) }),
  }
}

/** Lettering in one of our own faces doesn't wait until the computer's fonts are read. */
export async function linkTextFont(font: SavedFont): Promise<FontLink> {
  const isBuiltIn = isBuiltInFontPath(font.fontPath)
  const [builtIn, installed] = await Promise.all([builtInFonts(), isBuiltIn ? [] : installedFonts()])
  return linkFont(font, { builtIn, installed }, isFile)
}

const isFile = (path: string): Promise<boolean> =>
  stat(path).then(
    (found) => found.isFile(),
    () => false,
  )
