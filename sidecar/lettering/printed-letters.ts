// The engine method "printedLetters": letters of the application's interface font for documents, whose readers may not have it.
import path from 'node:path'
import type { Glyph } from 'fontkit/core'
import type { AnswerOf, ParamsOf } from '../../src/shared/engine-methods'
import { quadraticAsCubic } from '../../src/shared/geometry/cubic-curve'
import type { OwnLetter } from '../../src/shared/pdf/own-letters'
import type { MethodContext } from '../protocol/method'
import { textParam } from '../protocol/params'
import { readFont } from './fonts/open-font'

/** The font comes in a file for each script. */
const SCRIPTS = ['latin', 'latin-ext', 'vietnamese', 'cyrillic', 'greek', 'cyrillic-ext', 'greek-ext']

export function printedLetters(
  params: ParamsOf<'printedLetters'>,
  { resourcesFolder }: Pick<MethodContext, 'resourcesFolder'>,
): AnswerOf<'printedLetters'> {
  const signs = [...new Set(textParam(params, 'signs'))]
  const fonts = SCRIPTS.map((script) =>
    readFont(path.join(resourcesFolder, `fonts/inter-${script}-wght-normal.woff2`), 0),
  )
  const letters = (wght: number) => {
    const faces = fonts.map((font) => font.getVariation({ wght }))
    return signs.flatMap((sign) => {
      const code = sign.codePointAt(0)!
      const face = faces.find((face) => face.hasGlyphForCodePoint(code))
      return face ? ownLetter(sign, face.glyphForCodePoint(code), 1000 / face.unitsPerEm) : []
    })
  }
  return { regular: letters(400), bold: letters(700) }
}

function ownLetter(sign: string, { advanceWidth, path }: Glyph, scale: number): OwnLetter {
  const scaled = (length: number) => Math.round(length * scale)
  const { minX, minY, maxX, maxY } = path.bbox
  let pen = { x: 0, y: 0 }
  const outline = path.commands.map(({ command, args }) => {
    const points = Array.from({ length: args.length / 2 }, (_, i) => ({ x: args[2 * i], y: args[2 * i + 1] }))
    const curve = command === 'quadraticCurveTo' && quadraticAsCubic(pen, points[0], points[1])
    const drawn = curve ? [curve.control1, curve.control2, curve.end] : points
    pen = points.at(-1) ?? pen
    return [...drawn.flatMap(({ x, y }) => [scaled(x), scaled(y)]), OPERATORS[command]].join(' ')
  })
  return {
    ...{ sign, width: scaled(advanceWidth), outline: outline.join(' ') },
    box: [minX, minY, maxX, maxY].map((edge) => (Number.isFinite(edge) ? scaled(edge) : 0)),
  }
}

const OPERATORS = { moveTo: 'm', lineTo: 'l', quadraticCurveTo: 'c', bezierCurveTo: 'c', closePath: 'h' }
