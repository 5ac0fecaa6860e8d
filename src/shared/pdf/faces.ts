// The faces that every PDF reader has, which a document only names: Helvetica for the letters of western Europe, and two with
// signs. Each knows one byte a character.
import { type OwnLetter, ownLetter } from './own-letters'
import { signsOf } from './signs'

export type PdfFont = 'regular' | 'bold' | 'oblique'
type SignFace = 'Symbol' | 'ZapfDingbats'

/** A character as it is written: by its number in a face, or as a letter that the document brings along. */
export type PrintedSign = { readonly width: number } & (
  | { readonly face: PdfFont | SignFace; readonly code: number }
  | { readonly face: 'own'; readonly letter: OwnLetter }
)

/** The characters of the codes 128 to 159; the others of the byte have their Unicode numbers. */
const EXTRA = '€ ‚ƒ„…†‡ˆ‰Š‹Œ Ž  ‘’“”•–—˜™š›œ žŸ'
const WINANSI_EXTRA = new Map([...EXTRA].flatMap((sign, i) => (sign === ' ' ? [] : [[sign, 128 + i]])))

const UNKNOWN = 63
/** French writes thousands apart by a narrow space, which the faces don't have: the common one stands for it. */
const NARROW_SPACE = '\u202f'
const SPACE = 160

/** The number of a character in Helvetica, or that of the question mark. */
export function codeOf(sign: string): number {
  if (sign === NARROW_SPACE) return SPACE
  const code = WINANSI_EXTRA.get(sign) ?? sign.codePointAt(0)!
  return code >= 32 && code <= 255 ? code : UNKNOWN
}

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

/** What people write into notes besides letters: each character with its number in the face and its width. */
const SIGNS = new Map<string, PrintedSign>([
  ...signs('Symbol', '← 172 987 ↑ 173 603 → 174 987 ↓ 175 603 ↔ 171 1042'),
  ...signs('Symbol', '≤ 163 549 ≥ 179 549 ≠ 185 549 ≈ 187 549 − 45 549'),
  ...signs('ZapfDingbats', '✓ 51 755 ✔ 52 846 ✕ 53 762 ✖ 54 761 ✗ 55 571 ✘ 56 677 ★ 72 816'),
  ...signs('ZapfDingbats', '● 108 791 ■ 110 761 ▲ 115 892 ▼ 116 892 ♥ 170 694 ❤ 164 910'),
])

function signs(face: SignFace, table: string) {
  return Array.from(
    table.matchAll(/(\S) (\d+) (\d+)/gu),
    ([, sign, code, width]) => [sign, { face, code: Number(code), width: Number(width) }] as const,
  )
}

/** Whether only a letter of the document's own shows the character, or one with its accents. */
export const needsLetter = (sign: string): boolean =>
  [...sign].some((each) => codeOf(each) === UNKNOWN && each !== '?' && !SIGNS.has(each))

/** A word with a letter of the document's own is written in such letters as far as they go: a strange one in it would show. */
export const printedSigns = (text: string, font: PdfFont): PrintedSign[] =>
  text.split(/(?<=\s)/).flatMap((word) => {
    const signs = needsLetter(word) ? signsOf(word) : [word]
    const isOwn = signs.some((sign) => needsLetter(sign) && ownLetter(sign, font))
    return signs.flatMap((sign): PrintedSign[] => {
      const letter = isOwn && ownLetter(sign, font)
      return letter
        ? [{ face: 'own', letter, width: letter.width }]
        : Array.from(sign, (each) => readersSign(each, font))
    })
  })

function readersSign(sign: string, font: PdfFont): PrintedSign {
  const code = codeOf(sign)
  const known = code === UNKNOWN ? SIGNS.get(sign) : undefined
  return known ?? { face: font, code, width: WIDTHS[font][code - 32] }
}
