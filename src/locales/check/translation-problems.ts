// What is wrong with a translation: what it lacks beside English, and signs that its language writes otherwise.
import type { TranslatedLanguage } from '../../shared/localisation'
import { type CatalogueEntry, placeholders } from './catalogue-entries'

/** Signs that mean something in the interface: a dialog follows, the browser opens, a line has parts. */
const SIGNS = /…$|↗|▾|→|·|×|›|±|\n|<\/?(?:\d+|strong)>|&(?=\p{Letter})/gu

/** The quotation marks of each language, with what they enclose. */
const QUOTED: Readonly<Record<TranslatedLanguage, RegExp>> = {
  de: /„[^„“”]*“/g,
  es: /«(?! )[^«»]*(?<! )»/g,
  pt: /“[^“”]*”/g,
  fr: /« [^«»]* »/g,
}

const quotesProblem = (text: string, language: TranslatedLanguage) =>
  /[„“”«»]|"(?!$)/.test(text.replace(QUOTED[language], '')) && 'has quotation marks of another language'

/** French sets a blank before the signs of two parts, but not in a text that only arranges values as English does. */
const frenchProblem = (text: string, english: string, language: TranslatedLanguage) =>
  language === 'fr' &&
  text !== english &&
  /[^\s:/?!]([;?!]|:(?![\w/]))/.test(text.replace(/\{\{[^}]+\}\}/g, 'x')) &&
  'lacks a blank before ":", ";", "?" or "!"'

/** "4 x 5" may stand for "4 × 5". */
const signs = (text: string) => (text.replaceAll(' x ', ' × ').match(SIGNS) ?? []).sort().join(' ')

const signsProblem = (text: string, english: string) =>
  signs(text) !== signs(english) && `should have the signs of "${english}"`

/** One or two words may be the same in both languages. */
const leftInEnglish = (text: string, english: string) =>
  text === english && /(\p{Letter}{2,}\s+){2}\p{Letter}{2,}/u.test(text) && 'is English'

/**
 * A translation may leave out a placeholder that only holds an English ending, as in "object{{v}}".
 */
function placeholderProblems(text: string, english: string): string[] {
  const expected = placeholders(english)
  const endings = [...english.matchAll(/\p{Letter}\{\{([^}]+)\}\}/gu)].map(([, name]) => name.trim())
  const got = placeholders(text)
  return [
    ...expected
      .filter((name) => !got.includes(name) && !endings.includes(name))
      .map((name) => `lacks {{${name}}}`),
    ...got.filter((name) => !expected.includes(name)).map((name) => `has {{${name}}}, which nothing fills`),
  ]
}

export function translationProblems(
  language: TranslatedLanguage,
  english: readonly CatalogueEntry[],
  translation: readonly CatalogueEntry[],
): string[] {
  const translated = new Map(translation.map((entry) => [entry.key, entry]))
  const problems: string[] = []
  for (const { key, text, place } of english) {
    const entry = translated.get(key)
    translated.delete(key)
    if (!entry) {
      problems.push(`${place}  "${key}" is not translated`)
      continue
    }
    const found = [
      ...placeholderProblems(entry.text, text),
      signsProblem(entry.text, text),
      quotesProblem(entry.text, language),
      frenchProblem(entry.text, text, language),
      leftInEnglish(entry.text, text),
    ]
    problems.push(...found.filter(Boolean).map((problem) => `${entry.place}  "${key}" ${problem}`))
  }
  for (const { key, place } of translated.values())
    problems.push(`${place}  "${key}" is not in the English catalogue`)
  return problems
}
