// Finds the text of a key: in the running language, else in English; with the right plural and its values.

import { type BackendModule, createInstance, type i18n, type Module } from 'i18next'
import {
  type LanguageId,
  runningMark,
  type TextTree,
  type TextValue,
  valueText,
  writeNumbersAs,
  writtenNumber,
} from '../shared/localisation'

/**
 * Catalogues know two plural forms. Some languages have more categories, such as "many" for whole millions in
 * French: these take the plural of their own language, not the English text.
 */
const twoPlurals = {
  type: 'i18nFormat',
  name: 'two plurals',
  handleAsObject: true,
  addLookupKeys(
    keys: string[],
    key: string,
    language: string,
    _namespace: string,
    values: { count?: unknown },
  ) {
    if (typeof values.count !== 'number') return keys
    const one = new Intl.PluralRules(language).select(values.count) === 'one'
    // The last one is tried first.
    keys.push(`${key}${one ? '_one' : '_other'}`)
    return keys
  },
}

/** Placeholders for words that somebody chose: "2.5" may be the name of a design. */
const CHOSEN_WORDS =
  /name|title|file|folder|path|word|font|char|query|search|version|code|detail|label|letter|^text$/i

/** "2.5", or "4.5–5" of several; not "3.490", which a language that groups digits with a full stop has written. */
const DECIMAL = /^-?(0\.\d+|\d+\.(?!\d{3}$)\d+)$/
const isDecimal = (text: string) =>
  text.includes('.') && text.split('–').every((part) => DECIMAL.test(part) || /^\d+$/.test(part))

/**
 * "{{count, number}}" writes a number the way its language does. Decimals that come as text get the decimal mark of the
 * running language.
 */
const numberFormat = {
  type: 'formatter' as const,
  init() {},
  add() {},
  addCached() {},
  format(
    value: unknown,
    format?: string,
    language?: string,
    { interpolationkey = '' }: { interpolationkey?: string } = {},
  ): string {
    if (format === 'number' && typeof value === 'number') return writtenNumber(value, language)
    if (typeof value === 'object' && value) return valueText(value as TextValue)
    const takesMark = isDecimal(String(value)) && !CHOSEN_WORDS.test(interpolationkey)
    return (takesMark ? runningMark(String(value)) : value) as string
  },
}

export type Translations = { readonly [language in LanguageId]?: () => Promise<TextTree> }

/** Loads a language before it is spoken. */
const loader = (translations: Translations): BackendModule => ({
  type: 'backend',
  init() {},
  // A promise is only awaited from a function of two parameters.
  read: async (language, _namespace) => (await translations[language as LanguageId]?.()) ?? {},
})

/** English is there from the start, and stands in for what another language lacks. */
export function createLookup(english: TextTree, translations: Translations): i18n {
  const lookup = createInstance()
  lookup
    .use(twoPlurals as Module)
    .use(numberFormat)
    .use(loader(translations))
  lookup.init({
    resources: { en: { translation: english } },
    partialBundledLanguages: true,
    lng: 'en',
    fallbackLng: 'en',
    returnEmptyString: false,
    returnedObjectHandler: (key: string) => key,
    nsSeparator: false,
    initAsync: false,
    interpolation: { escapeValue: false, alwaysFormat: true },
    react: { useSuspense: false },
  })
  lookup.on('languageChanged', writeNumbersAs)
  return lookup
}
