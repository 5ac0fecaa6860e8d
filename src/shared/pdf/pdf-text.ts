// Texts as a document writes them: as wide as they are printed, in lines, and shortened where there is no room.
import { codeOf, needsLetter, type PdfFont, printedSigns } from './faces'
import { ownLetter } from './own-letters'
import { signsOf } from './signs'

export type { PdfFont }

/** A string literal of the document, a character for each byte. */
export const pdfLiteral = (codes: readonly number[]): string =>
  `(${codes.map((code) => String.fromCharCode(code).replace(/[()\\]/, '\\$&')).join('')})`

/** A text in Helvetica. What it doesn't know becomes a question mark. */
export const pdfString = (text: string): string => pdfLiteral(Array.from(text, codeOf))

/** In points. */
export function measureText(text: string, size: number, font: PdfFont = 'regular'): number {
  const thousandths = printedSigns(text, font).reduce((sum, { width }) => sum + width, 0)
  return (thousandths * size) / 1000
}

/** The beginning of a text that fits, at least a character long. */
function fittingStart(text: string, fits: (start: string) => boolean): string {
  let start = ''
  for (const sign of signsOf(text)) {
    if (start && !fits(start + sign)) break
    start += sign
  }
  return start
}

const IDEOGRAPH = '\\p{Script=Han}\\p{Script=Hiragana}\\p{Script=Katakana}'
/** What stays together on a line, with the blanks before it: a word, or a Chinese or Japanese letter with its full stop. */
const WORD = new RegExp(`[ \\t]*[^ \\t][^ \\t${IDEOGRAPH}]*`, 'gu')

/** A text in lines no wider than `maxWidth`. Its own line ends stay; a word that is too long is broken. */
export function wrapTextLines(text: string, size: number, maxWidth: number, font?: PdfFont): string[] {
  const fits = (line: string) => measureText(line, size, font) <= maxWidth
  return text.split(/\r\n?|\n/).flatMap((paragraph) => {
    const lines: string[] = []
    let line = ''
    for (const [word] of paragraph.matchAll(WORD)) {
      const longer = line + word.replace(/^[ \t]+/, line && ' ')
      if (fits(longer)) {
        line = longer
        continue
      }
      if (line) lines.push(line)
      line = word.trimStart()
      while (!fits(line)) {
        const start = fittingStart(line, fits)
        if (start === line) break
        lines.push(start)
        line = line.slice(start.length)
      }
    }
    return [...lines, line]
  })
}

/** A text on one line, cut with an ellipsis where it would be too wide. */
export function truncateToWidth(text: string, size: number, maxWidth: number, font?: PdfFont): string {
  const fits = (line: string) => measureText(line, size, font) <= maxWidth
  return fits(text) ? text : `${fittingStart(text, (start) => fits(`${start}…`)).trimEnd()}…`
}

/** A text on one line: smaller where it would be too wide, and cut where it would become too small. */
export function fittedText(
  text: string,
  { size, least }: { size: number; least: number },
  maxWidth: number,
  font?: PdfFont,
): { text: string; size: number } {
  const width = measureText(text, size, font)
  const fitting = width > maxWidth ? Math.max(least, (size * maxWidth) / width) : size
  return { text: fitting > least ? text : truncateToWidth(text, least, maxWidth, font), size: fitting }
}

/** Letters whose stroke is no accent that could be taken off. */
const STROKED = new Map([...'łlŁLđdĐDıi'].flatMap((sign, i, signs) => (i % 2 ? [] : [[sign, signs[i + 1]]])))

/** What only changes the character before it, and prints nothing by itself. */
const ADDITION = /^[\p{M}\p{Default_Ignorable_Code_Point}]$/u

const isPrinted = (sign: string): boolean => !needsLetter(sign) || ownLetter(sign, 'regular') !== undefined

function plainer(sign: string): string {
  if (ADDITION.test(sign)) return ''
  if (isPrinted(sign)) return sign
  const base = STROKED.get(sign) ?? [...sign.normalize('NFD')][0]
  return isPrinted(base) ? base : sign
}

/** A name as it can be written: a letter whose accent is not to be had stands without it. */
export const writableName = (name: string): string =>
  signsOf(name.normalize('NFC'))
    .map((sign) => (isPrinted(sign) ? sign : Array.from(sign, plainer).join('')))
    .join('')

/** The characters of learnt signs that no font had: a document has question marks in their places. */
export const unprintedCharacters = (signs: readonly string[]): string[] => [
  ...new Set(
    signs
      .filter((sign) => !isPrinted(sign))
      .flatMap((sign) => Array.from(sign, plainer).filter((each) => each && !isPrinted(each))),
  ),
]

/** The signs for which a document needs letters of its own, and those that stand in a word with them. */
export const signsToLearn = (texts: readonly (string | null | undefined)[]): string[] => {
  const words = texts.flatMap((text) => text?.normalize('NFC').split(/\s+/) ?? [])
  return [...new Set(words.filter(needsLetter).flatMap(signsOf))]
}
