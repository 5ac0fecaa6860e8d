// A text that is told where no language is spoken, and worded where the user's language is.
import { sharedT } from './shared-texts'
import type { TextValue, TextValues } from './text-values'

/** A text by its key. Its values may be such texts themselves. */
export interface QuotedText {
  readonly text: string
  readonly values?: QuotedValues
}

export type QuotedValue = TextValue | QuotedText | readonly QuotedText[]
export type QuotedValues = Readonly<Record<string, QuotedValue>>

export const quotedText = (text: string, values?: QuotedValues): QuotedText => ({
  text,
  ...(values && { values }),
})

type LookUp = (key: string, values: TextValues) => string | null

/** The words in the running language, or by another look-up; null when it has none. */
export const wordedText = ({ text, values = {} }: QuotedText, lookUp: LookUp = sharedT): string | null =>
  lookUp(text, wordedValues(values, lookUp))

/** Texts among the values are worded, too; several of them are a list. */
export function wordedValues(values: QuotedValues, lookUp: LookUp = sharedT): TextValues {
  const worded = Object.entries(values).map(([name, value]) => {
    if (typeof value !== 'object' || 'decimals' in value) return [name, value]
    const texts = 'text' in value ? [value] : value
    return [name, texts.map((text) => wordedText(text, lookUp)).join(', ')]
  })
  return Object.fromEntries(worded)
}
