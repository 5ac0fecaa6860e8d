// What the controls are called in the language that the window speaks.
import type { Page } from '@playwright/test'
import { en } from '../../src/locales'
import { TRANSLATIONS } from '../../src/locales/translations'
import type { LanguageId, TextTree } from '../../src/shared/localisation'
import { tell } from '../../tests/application'

let texts: TextTree = en

export async function speak(page: Page, language: LanguageId): Promise<void> {
  await tell(page, { kind: 'request', id: 0, name: 'setPreferences', values: [{ language }] })
  texts = language in TRANSLATIONS ? await TRANSLATIONS[language as keyof typeof TRANSLATIONS]() : en
}

const textOf = (key: string): string => {
  const text = key.split('.').reduce<TextTree | string>((tree, name) => (tree as TextTree)[name], texts)
  if (typeof text !== 'string') throw new Error(`There is no text "${key}".`)
  return text
}

/** Menus mark the letter that opens them; any value may stand in a text. */
const pattern = (key: string): string =>
  textOf(key)
    .replace(/&(?=\S)/, '')
    .split(/\{\{.*?\}\}/)
    .map((part) => part.replace(/[.*+?^${}()|[\]\\]/g, '\\$&').replace(/\s/g, '\\s'))
    .join('.*')

export const called = (...keys: string[]): RegExp => new RegExp(`^(${keys.map(pattern).join('|')})$`)

/** More may follow, such as a number or the keys of a menu item. */
export const begins = (key: string): RegExp => new RegExp(`^${pattern(key)}`)
