// How numbers are typed and shown in the fields of the window.
import { runningMark } from '../../../shared/localisation'
import { fromMm, toMm, UNIT_SYSTEMS } from '../../units/lengths'

export interface NumberRange {
  min?: number
  max?: number
  /** The value at which a full turn starts again, such as 360; it takes the place of the bounds. */
  wrapAt?: number
  decimals?: number
}

/** What sets thousands apart: "1.000", "1,000", "1 000". */
const THOUSANDS = /(?<=\d)[.,\s](?=\d{3}(?!\d))/g

/** How inches are written beside "in". */
const INCHES = /\s*(["\u2033\u201d]|''|inch(es)?)$/

/**
 * Reads typed text: a comma or a point before the decimals, any of the minus signs. Null for what is no number.
 * A field without decimals takes "1.000" for a thousand. The field's own unit may be typed, too, and in a field of
 * lengths any other: "3 cm" are 30 mm.
 */
export function readNumber(text: string, decimals?: number, unit = ''): number | null {
  const typed = text.trim().toLowerCase().replace(INCHES, ' in')
  if (!unit || typed.endsWith(unit.toLowerCase()))
    return readPlain(unit ? typed.slice(0, -unit.length) : typed, decimals)
  const own = UNIT_SYSTEMS.find((length) => length === unit)
  const other = own && UNIT_SYSTEMS.find((length) => typed.endsWith(length))
  const value = readPlain(other ? typed.slice(0, -other.length) : typed, decimals)
  return value !== null && other ? fromMm(toMm(value, other), own) : value
}

function readPlain(text: string, decimals?: number): number | null {
  const plain = (decimals === 0 ? text.replace(THOUSANDS, '') : text)
    .trim()
    .replace(/[\u2212\u2013]/g, '-')
    .replace(',', '.')
  return /^[+-]?(\d+\.?\d*|\.\d+)$/.test(plain) ? Number(plain) : null
}

/** A half goes up. */
export function roundTo(value: number, decimals: number): number {
  const scale = 10 ** decimals
  return Math.round(value * scale) / scale
}

/** The shortest text with at most these decimals. */
export const numberText = (value: number, decimals: number): string =>
  runningMark(String(roundTo(value, decimals) + 0))

export const isWithin = (value: number, { min = -Infinity, max = Infinity }: NumberRange): boolean =>
  value >= min && value <= max

/** The value brought into the range and to its decimals. */
export function fitNumber(value: number, { min = -Infinity, max = Infinity, wrapAt, decimals }: NumberRange) {
  const inside = wrapAt ? ((value % wrapAt) + wrapAt) % wrapAt : Math.min(max, Math.max(min, value))
  return decimals === undefined ? inside : roundTo(inside, decimals)
}
