// Finds the text of a key: in the running language, else in English; with the right plural and its values.
import {
  type LanguageId,
  localeOf,
  type TextTree,
  type TextValues,
  valueText,
  writeNumbersAs,
  writtenNumber,
} from '../shared/localisation'

export type Translations = { readonly [language in LanguageId]?: () => Promise<TextTree> }

export interface Lookup {
  readonly language: LanguageId
  /** The text of a key, or the key where there is none. */
  t(key: string, values?: TextValues): string
  exists(key: string): boolean
  /** Its texts are there when this resolves. Where they can't be loaded, English stands in for them. */
  changeLanguage(language: LanguageId): Promise<void>
  /** Answers how to end it. */
  onLanguageChanged(hear: () => void): () => void
  addEnglish(texts: TextTree): void
}

/** English is there from the start, and stands in for what another language lacks. */
export function createLookup(english: TextTree, translations: Translations): Lookup {
  const listeners = new Set<() => void>()
  let wanted: LanguageId = 'en'
  let language: LanguageId = 'en'
  let translated: TextTree = {}

  const find = (key: string, count?: number) =>
    textAt(translated, key, language, count) ?? textAt(english, key, 'en', count)

  return {
    get language() {
      return language
    },
    t: (key, values = {}) => filled(find(key, values.count) ?? key, values, language),
    exists: (key) => find(key) !== undefined,
    async changeLanguage(next) {
      wanted = next
      const texts = await translations[next]?.().catch(() => ({}))
      // Another one may have been chosen meanwhile.
      if (wanted !== next) return
      language = next
      translated = texts ?? {}
      writeNumbersAs(language)
      for (const hear of listeners) hear()
    },
    onLanguageChanged(hear) {
      listeners.add(hear)
      return () => void listeners.delete(hear)
    },
    addEnglish(texts) {
      english = merged(english, texts)
    },
  }
}

function textAt(texts: TextTree, key: string, language: LanguageId, count?: number): string | undefined {
  let group: TextTree | string | undefined = texts
  const names = key.split('.')
  const last = names.pop()!
  for (const name of names) {
    if (typeof group !== 'object') return undefined
    group = group[name]
  }
  if (typeof group !== 'object') return undefined
  const plural = typeof count === 'number' && group[`${last}_${isOne(count, language) ? 'one' : 'other'}`]
  const text = plural || group[last]
  return typeof text === 'string' && text ? text : undefined
}

/**
 * Catalogues know two plural forms. Some languages have more categories, such as "many" for whole millions in French: these
 * take the plural. Intl knows all this, too, and takes so long to load that every start would wait for it.
 */
function isOne(count: number, language: LanguageId): boolean {
  const size = Math.abs(count)
  return language === 'fr' || language === 'pt' ? size < 2 : size === 1
}

/** "{{count, number}}" sets thousands apart, too, as its language does. */
function filled(text: string, values: TextValues, language: LanguageId): string {
  if (!text.includes('{{')) return text
  return text.replace(/\{\{(\w+)(, number)?\}\}/g, (_, name: string, isNumber?: string) => {
    const value = values[name] ?? ''
    return isNumber && typeof value === 'number' ? writtenNumber(value, localeOf(language)) : valueText(value)
  })
}

/** The second tree's texts beside those of the first, or in their place. */
const merged = (texts: TextTree, more: TextTree): TextTree => {
  const all = { ...texts }
  for (const [name, branch] of Object.entries(more)) {
    const own = all[name]
    all[name] = typeof own === 'object' && typeof branch === 'object' ? merged(own, branch) : branch
  }
  return all
}
