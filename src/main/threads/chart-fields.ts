// What the fields of a thread list can be: colours, codes, and the headings over them.
import { hexToRgb, type Rgb } from '../../shared/threads/colour'

/** A channel of a colour, 0 to 255. */
export const byteOf = (field: string): number | null =>
  /^\d{1,3}$/.test(field) && Number(field) <= 255 ? Number(field) : null

const HEX_FIELD = /^(?:#|0x)?([0-9a-f]{6})$/i
const HEX_WITHIN = /(?<![0-9a-f])[0-9a-f]{6}(?![0-9a-f])/i

/** The colour of a field that is one and nothing else. */
const hexOf = (field: string): Rgb | null => {
  const digits = HEX_FIELD.exec(field)?.[1]
  return digits ? hexToRgb(digits) : null
}

/** The colour in a field that stands under a heading for colours. */
export const hexWithin = (field: string): Rgb | null => {
  const digits = HEX_WITHIN.exec(field)?.[0]
  return digits ? hexToRgb(digits) : null
}

/** "1147", "S-1024", "M5-02", "0020a": a number, with a few letters at most before it. */
export const codeLike = (field: string): boolean => /^[a-z]{0,4}[-.]?\d[\w./-]*$/i.test(field)

export const isComment = (line: string): boolean => /^(#|\/\/|;|'|--|\*)/.test(line)

export interface FoundColour extends Rgb {
  /** The fields that hold it. */
  used: readonly number[]
}

/** Three neighbouring channels, the rightmost ones, so that a number before them stays the code; else a hex colour. */
export function findColour(fields: readonly string[]): FoundColour | null {
  for (let at = fields.length - 3; at >= 0; at--) {
    const [r, g, b] = fields.slice(at, at + 3).map(byteOf)
    if (r !== null && g !== null && b !== null) return { r, g, b, used: [at, at + 1, at + 2] }
  }
  const at = fields.findLastIndex((field) => hexOf(field))
  return at < 0 ? null : { ...hexOf(fields[at])!, used: [at] }
}

/** What stands beside the word that tells a heading: "Thread number", "Código de color". */
const BESIDE =
  '(?:thread|colou?r|shade|garn|farb|faden|hilo|fil|couleur|linha|fio|cor|de|del|du|da|do|la|of)[ -]*'
const heading = (words: string) => new RegExp(`^(?:${BESIDE})*(?:${words})(?: ${BESIDE}(?:${BESIDE})*)?$`)

/**
 * The headings of a list, in English, German, Spanish, French and Portuguese. A heading that fits several takes the
 * first; "colour" stands last, since a colour's name and number have headings of their own.
 */
const HEADINGS = {
  r: /^(r|red|rot|rojo|rouge|vermelho)$/,
  g: /^(g|green|grun|gruen|verde|vert)$/,
  b: /^(b|blue|blau|azul|bleu)$/,
  hex: heading('(?:rgb |html )?hex(?: ?code| ?value|wert)?|html|#rrggbb'),
  chart: heading(
    'chart(?: name)?|brand|maker|manufacturer|range|palette|marke|hersteller|karte|carta|marca|fabricante|marque|fabricant|gamme|nuancier|tabela',
  ),
  code: heading(
    'code|codes|number|num|no|nr|n°|#|id|sku|ref|reference|referencia|codigo|nummer|numero|artikel(?:nummer)?',
  ),
  name: heading('name|names|description|bezeichnung|nombre|nom|nome|descripcion|descricao|libelle|thread'),
  colour: /^(rgb|colou?r|farbe|couleur|cor|shade)$/,
} as const

export type FieldRole = keyof typeof HEADINGS
export type Columns = { readonly [R in FieldRole]?: number }

const LONGEST_HEADING = 40

/**
 * Neighbouring headings over colours for printing, mixing and measuring: their numbers are no red, green and blue. Only the letters
 * count, as in "CIE L*" and "Cyan (%)".
 */
const OTHER_COLOURS = [
  [
    /^(c|[cz]yan|ciano?)$/,
    /^m(agenta)?$/,
    /^(y|yellow|gelb|amarillo|jaune|amarelo)$/,
    /^(k|key|black|schwarz|negro|noir|preto)$/,
  ],
  [/^(cie)?(lab)?l$/, /^(cie)?(lab)?a$/, /^(cie)?(lab)?b$/],
  [/^h$/, /^s$/, /^[vbl]$/],
]

export interface Headings {
  columns: Columns
  /** The columns with colours that can't be read. */
  otherColours: readonly number[]
}

/** Which column holds what, read from the headings; null for a line that is none. */
export function readHeadings(fields: readonly string[]): Headings | null {
  const headings = fields.map(plainHeading)
  const letters = headings.map((heading) => heading.replace(/[^a-z]/g, ''))
  const otherColours = OTHER_COLOURS.flatMap((parts) => {
    const first = letters.findIndex((_, at) => parts.every((part, i) => part.test(letters[at + i] ?? '')))
    return first < 0 ? [] : parts.map((_, i) => first + i)
  })
  const columns: { [R in FieldRole]?: number } = {}
  headings.forEach((heading, column) => {
    if (!heading || otherColours.includes(column)) return
    const role = (Object.keys(HEADINGS) as FieldRole[]).find((role) => HEADINGS[role].test(heading))
    if (role) columns[role] ??= column
  })
  return Object.keys(columns).length + otherColours.length > 0 ? { columns, otherColours } : null
}

/** "" for what is too long to be a heading. */
function plainHeading(field: string): string {
  if (field.length > LONGEST_HEADING) return ''
  const letters = field.normalize('NFKD').replace(/\p{M}/gu, '').toLowerCase()
  return letters.replace(/[\s_.:]+/g, ' ').trim()
}
