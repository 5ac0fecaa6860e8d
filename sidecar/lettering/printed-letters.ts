// The engine method "printedLetters": letters for documents, whose readers may not have them. They are those of the application's
// interface font, and for other scripts those of this computer.
import path from 'node:path'
import type { AnswerOf, ParamsOf } from '../../src/shared/engine-methods'
import type { MethodContext } from '../protocol/method'
import { listParam } from '../protocol/params'
import { readFont } from './fonts/open-font'
import { drawnLetter } from './printed/drawn-letter'
import { systemLetters } from './printed/system-letters'

/** The font comes in a file for each script. */
const SCRIPTS = ['latin', 'latin-ext', 'vietnamese', 'cyrillic', 'greek', 'cyrillic-ext', 'greek-ext']

export function printedLetters(
  params: ParamsOf<'printedLetters'>,
  { resourcesFolder }: Pick<MethodContext, 'resourcesFolder'>,
): AnswerOf<'printedLetters'> {
  const signs = [...new Set(listParam(params, 'signs').map(String))]
  const fonts = SCRIPTS.map((script) =>
    readFont(path.join(resourcesFolder, `fonts/inter-${script}-wght-normal.woff2`), 0),
  )
  const inFonts = signs.flatMap((sign) => {
    const [code, ...accents] = Array.from(sign, (each) => each.codePointAt(0)!)
    const font = accents.length ? undefined : fonts.find((font) => font.hasGlyphForCodePoint(code))
    return font ? [{ sign, code, font }] : []
  })
  const letters = (wght: number) => {
    const faces = new Map(fonts.map((font) => [font, font.getVariation({ wght })]))
    return inFonts.map(({ sign, code, font }) => {
      const { advanceWidth, path } = faces.get(font)!.glyphForCodePoint(code)
      return drawnLetter(sign, advanceWidth, path.commands, 1000 / font.unitsPerEm)
    })
  }
  const known = new Set(inFonts.map(({ sign }) => sign))
  const others = systemLetters(signs.filter((sign) => !known.has(sign)))
  return { regular: [...letters(400), ...others.regular], bold: [...letters(700), ...others.bold] }
}
