// Texts for modules that run in more than one process: each process registers its own lookup once.
import type { TextTree } from './pseudo'
import { type TextValues, valueText } from './text-values'
import { writtenNumber } from './written'

export type Translate = (key: string, values?: TextValues) => string

let translate: Translate | null = null
let resolves: ((key: string) => boolean) | null = null

export function registerSharedI18n(t: Translate, has: (key: string) => boolean): void {
  translate = t
  resolves = has
}

/** The text of a key in the running language, or null when there is none. */
export function sharedT(key: string, values?: TextValues): string | null {
  if (!translate || !resolves) return null
  if (![key, `${key}_one`, `${key}_other`].some(resolves)) return null
  return translate(key, values)
}

/** An English text with its values, for where no catalogue is loaded. */
export const filledText = (english: string, values: TextValues): string =>
  english.replace(/\{\{\s*(\w+)(, number)?\s*\}\}/g, (whole, name: string, isNumber?: string) => {
    const value = values[name] ?? whole
    return isNumber && typeof value === 'number' ? writtenNumber(value) : valueText(value)
  })

/** "styles.mitred" for the texts of a group; one key for the forms of a plural. */
type KeyOf<Texts> = {
  [Name in keyof Texts & string]: Texts[Name] extends string
    ? Name extends `${infer Base}_${'one' | 'other'}`
      ? Base
      : Name
    : `${Name}.${KeyOf<Texts[Name]>}`
}[keyof Texts & string]

/**
 * The lookup of a section whose English stands in the code that needs it, and is the catalogue's English, too. It
 * answers the English when no catalogue is loaded.
 */
export const sectionTexts =
  <Texts extends TextTree>(section: string, english: Texts) =>
  (key: KeyOf<Texts>, values: TextValues = {}): string =>
    sharedT(`${section}.${key}`, values) ??
    filledText(
      textAt(english, key) ?? textAt(english, `${key}_${values.count === 1 ? 'one' : 'other'}`)!,
      values,
    )

function textAt(texts: TextTree, key: string): string | undefined {
  const found = key
    .split('.')
    .reduce<TextTree | string | undefined>(
      (group, name) => (typeof group === 'object' ? group[name] : undefined),
      texts,
    )
  return typeof found === 'string' ? found : undefined
}
