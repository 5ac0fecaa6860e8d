// What the placeholders of a text are filled with. Numbers are handed over as numbers, so that every language can write
// them its own way; words stay as they are, be it a design named "4.5".
import { decimalText, runningMark } from './written'

/** A number of which as many decimals are shown, such as "0.50". */
export interface DecimalNumber {
  readonly value: number
  readonly decimals: number
}

export type TextValue = string | number | DecimalNumber

/** `count` also chooses between the singular and the plural of a text. */
export interface TextValues {
  count?: number
  [name: string]: TextValue | null | undefined
}

/** A value for a text, where `toFixed` would write English. Texts that are looked up later or elsewhere take it, too. */
export const withDecimals = (value: number, decimals: number): DecimalNumber => ({ value, decimals })

/** What stands in place of a placeholder in the running language. No sentence needs more than two decimals. */
export function valueText(value: TextValue): string {
  if (typeof value === 'string') return value
  return typeof value === 'number'
    ? runningMark(String(Math.round(value * 100) / 100))
    : decimalText(value.value, value.decimals)
}
