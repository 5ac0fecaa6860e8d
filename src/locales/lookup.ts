// Finds the text of a key: in the running language, else in English; with the right plural and its values.
import { type BackendModule, createInstance, type i18n, type Module } from 'i18next'
import { CTRL_KEYS } from '../shared/ctrl-keys'
import {
  type LanguageId,
  type TextTree,
  type TextValue,
  valueText,
  writeNumbersAs,
  writtenNumber,
} from '../shared/localisation'
import { withMacKeys } from './mac-keys'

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

/** "{{count, number}}" sets thousands apart, too, as its language does. */
const numberFormat = {
  type: 'formatter' as const,
  init() {},
  add() {},
  addCached() {},
  format(value: TextValue | undefined, format?: string, language?: string): string {
    return format === 'number' && typeof value === 'number'
      ? writtenNumber(value, language)
      : valueText(value ?? '')
  },
}

export type Translations = { readonly [language in LanguageId]?: () => Promise<TextTree> }

/** Loads a language before it is spoken. */
const loader = (translations: Translations, written: typeof withMacKeys): BackendModule => ({
  type: 'backend',
  init() {},
  // A promise is only awaited from a function of two parameters.
  read: async (language, _namespace) => written((await translations[language as LanguageId]?.()) ?? {}),
})

/**
 * English is there from the start, and stands in for what another language lacks. On a Mac, all texts name the keys of a Mac.
 */
export function createLookup(english: TextTree, translations: Translations, isMac = false): i18n {
  const written = isMac ? withMacKeys : (texts: TextTree) => texts
  const lookup = createInstance()
  lookup
    .use(twoPlurals as Module)
    .use(numberFormat)
    .use(loader(translations, written))
  lookup.init({
    resources: { en: { translation: written(english) } },
    partialBundledLanguages: true,
    lng: 'en',
    fallbackLng: 'en',
    returnEmptyString: false,
    returnedObjectHandler: (key: string) => key,
    nsSeparator: false,
    initAsync: false,
    interpolation: { escapeValue: false, alwaysFormat: true, defaultVariables: { key: CTRL_KEYS } },
    react: { useSuspense: false },
  })
  lookup.on('languageChanged', (language) => writeNumbersAs(language as LanguageId))
  return lookup
}
