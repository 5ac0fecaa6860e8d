// What is wrong with the texts: between the code and the catalogue, and between a language and English.
import { type CatalogueEntry, placeholderNames } from './catalogue-entries'
import type { TextUse } from './text-uses'

const PLURAL = /_(one|other)$/

const escaped = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')

/** Keys that the code looks up and the catalogue lacks, and placeholders that nothing fills. */
export function useProblems(uses: readonly TextUse[], entries: readonly CatalogueEntry[]): string[] {
  const texts = new Map(entries.map(({ key, text }) => [key, text]))
  const keys = [...texts.keys()].map((key) => key.replace(PLURAL, ''))

  return uses.flatMap(({ key, values, place }) => {
    if (key.includes('*')) {
      const pattern = new RegExp(`^${key.split('*').map(escaped).join('.*')}$`)
      return keys.some((one) => pattern.test(one)) ? [] : [`${place}  no text has a key like "${key}"`]
    }
    const forms = [texts.get(key), texts.get(`${key}_one`), texts.get(`${key}_other`)].filter(
      (one) => one !== undefined,
    )
    if (!forms.length) return [`${place}  "${key}" is not in the catalogue`]
    if (!values) return []
    const wanted = new Set(forms.flatMap(placeholderNames))
    if (!texts.has(key)) wanted.add('count')
    return [...wanted]
      .filter((name) => !values.includes(name))
      .map((name) => `${place}  "${key}" needs a value for {{${name}}}`)
  })
}

/** What begins or ends in the middle of a sentence, or holds an English plural ending, as in "object{{v}}". */
const FRAGMENT = /^([\s,;:)]|\.\s)|[\s,;(]$|\p{Letter}\{\{/u

/** Texts that only make sense in English word order. */
export const fragments = (entries: readonly CatalogueEntry[]): CatalogueEntry[] =>
  entries.filter(({ text }) => FRAGMENT.test(text))

/** Texts that nothing looks up. A lookup counts when the code tells their group, not only their section. */
export function unusedTexts(
  uses: readonly TextUse[],
  written: ReadonlySet<string>,
  entries: readonly CatalogueEntry[],
): CatalogueEntry[] {
  const keys = [...new Set(uses.map(({ key }) => key))]
  const patterns = keys
    .filter((key) => /^(app\.)?[\w-]+\.[^*]*\*/.test(key) && !key.startsWith('app.*'))
    .map((key) => new RegExp(`^${key.split('*').map(escaped).join('.*')}$`))
  return entries.filter(({ key, isTyped }) => {
    const plain = key.replace(PLURAL, '')
    const isNamed = [key, plain].some((one) => keys.includes(one) || written.has(one))
    return !isTyped && !isNamed && !patterns.some((pattern) => pattern.test(plain))
  })
}

/** Such as "Ctrl+Shift+S", in any language. */
const COMMAND_KEY = /\b(?:Ctrl|Strg)\+(?:\p{Letter}{2,}\+)?[A-Z\d](?!\p{Letter})/u

/** Texts that stand twice, plurals with one form missing, and keys that stay behind when a command gets another. */
export function entryProblems(entries: readonly CatalogueEntry[]): string[] {
  const places = new Map<string, string>()
  const problems: string[] = []
  for (const { key, text, place } of entries) {
    if (COMMAND_KEY.test(text))
      problems.push(`${place}  "${key}" should ask for the key, as in "Ctrl+{{key.save}}"`)
    const first = places.get(key)
    if (first) problems.push(`${place}  "${key}" is already at ${first}`)
    else places.set(key, place)
  }
  for (const [key, place] of places) {
    const [, form] = PLURAL.exec(key) ?? []
    const other = key.replace(PLURAL, form === 'one' ? '_other' : '_one')
    if (form && !places.has(other)) problems.push(`${place}  "${key}" has no "${other}"`)
    if (/_(zero|two|few|many)$/.test(key))
      problems.push(`${place}  "${key}": texts have the forms _one and _other`)
  }
  return problems
}
