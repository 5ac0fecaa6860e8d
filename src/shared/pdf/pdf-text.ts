// Text in the faces that every PDF reader has: Helvetica upright, bold and oblique. They know one byte a character, the
// letters of western Europe.

export type PdfFont = 'regular' | 'bold' | 'oblique'

/** The characters of the codes 128 to 159; the others of the byte have their Unicode numbers. */
const EXTRA = '€ ‚ƒ„…†‡ˆ‰Š‹Œ Ž  ‘’“”•–—˜™š›œ žŸ'
const WINANSI_EXTRA = new Map([...EXTRA].flatMap((sign, i) => (sign === ' ' ? [] : [[sign, 128 + i]])))

const UNKNOWN = 63
/** French writes thousands apart by a narrow space, which the faces don't have: the common one stands for it. */
const NARROW_SPACE = '\u202f'
const SPACE = 160

function codeOf(sign: string): number {
  if (sign === NARROW_SPACE) return SPACE
  const code = WINANSI_EXTRA.get(sign) ?? sign.codePointAt(0)!
  return code >= 32 && code <= 255 ? code : UNKNOWN
}

/** A string literal of the document, a character for each byte. What the faces don't know becomes a question mark. */
export const pdfString = (text: string): string =>
  `(${[...text].map((sign) => ('()\\'.includes(sign) ? `\\${sign}` : String.fromCharCode(codeOf(sign)))).join('')})`

/** How wide the characters from 32 on are, in thousandths of the type's size. */
const UPRIGHT = widths(`
    278 278 355 556 556 889 667 191 333 333 389 584 278 333 278 278 556 556 556 556 556 556 556 556 556 556 278 278
    584 584 584 556 1015 667 667 722 722 667 611 778 722 278 500 667 556 833 722 778 667 778 722 667 611 722 667 944
    667 667 611 278 278 278 469 556 333 556 556 500 556 556 278 556 556 222 222 500 222 833 556 556 556 556 333 500
    278 556 500 722 500 500 500 334 260 334 584 350 556 350 222 556 333 1000 556 556 333 1000 667 333 1000 350 611
    350 350 222 222 333 333 350 556 1000 333 1000 500 333 944 350 500 667 278 333 556 556 556 556 260 556 333 737 370
    556 584 333 737 333 400 584 333 333 333 556 537 278 333 333 365 556 834 834 834 611 667 667 667 667 667 667 1000
    722 667 667 667 667 278 278 278 278 722 722 778 778 778 778 778 584 778 722 722 722 722 667 667 611 556 556 556
    556 556 556 889 500 556 556 556 556 278 278 278 278 556 556 556 556 556 556 556 584 611 556 556 556 556 500 556
    500`)

const WIDTHS: Readonly<Record<PdfFont, readonly number[]>> = {
  regular: UPRIGHT,
  oblique: UPRIGHT,
  bold: widths(`
    278 333 474 556 556 889 722 238 333 333 389 584 278 333 278 278 556 556 556 556 556 556 556 556 556 556 333 333
    584 584 584 611 975 722 722 722 722 667 611 778 722 278 556 722 611 833 722 778 667 778 722 667 611 722 667 944
    667 667 611 333 278 333 584 556 333 556 611 556 611 556 333 611 611 278 278 556 278 889 611 611 611 611 389 556
    333 611 556 778 556 556 500 389 280 389 584 350 556 350 278 556 500 1000 556 556 333 1000 667 333 1000 350 611
    350 350 278 278 500 500 350 556 1000 333 1000 556 333 944 350 500 667 278 333 556 556 556 556 280 556 333 737 370
    556 584 333 737 333 400 584 333 333 333 611 556 278 333 333 365 556 834 834 834 611 722 722 722 722 722 722 1000
    722 667 667 667 667 278 278 278 278 722 722 778 778 778 778 778 584 778 722 722 722 722 667 667 611 556 556 556
    556 556 556 889 556 556 556 556 556 278 278 278 278 611 611 611 611 611 611 611 584 611 611 611 611 611 556 611
    556`),
}

function widths(table: string): number[] {
  return table.trim().split(/\s+/).map(Number)
}

/** In points. */
export function measureText(text: string, size: number, font: PdfFont = 'regular'): number {
  let thousandths = 0
  for (const sign of text) thousandths += WIDTHS[font][codeOf(sign) - 32]
  return (thousandths * size) / 1000
}

/** The beginning of a text that fits, at least a character long. */
function fittingStart(text: string, fits: (start: string) => boolean): string {
  let start = ''
  for (const sign of text) {
    if (start && !fits(start + sign)) break
    start += sign
  }
  return start
}

/** A text in lines no wider than `maxWidth`. Its own line ends stay; a word that is too long is broken. */
export function wrapTextLines(text: string, size: number, maxWidth: number, font?: PdfFont): string[] {
  const fits = (line: string) => measureText(line, size, font) <= maxWidth
  return text.split(/\r\n?|\n/).flatMap((paragraph) => {
    const lines: string[] = []
    let line = ''
    for (const word of paragraph.split(/[ \t]+/).filter(Boolean)) {
      const longer = line ? `${line} ${word}` : word
      if (fits(longer)) {
        line = longer
        continue
      }
      if (line) lines.push(line)
      line = word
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

/** A name as the faces can write it: a letter whose accent they don't know stands without it. */
export const writableName = (name: string): string =>
  [...name.normalize('NFC')]
    .map((sign) => (codeOf(sign) === UNKNOWN ? (STROKED.get(sign) ?? [...sign.normalize('NFD')][0]) : sign))
    .join('')
