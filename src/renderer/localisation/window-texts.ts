// The window's lookup. Plain modules call `t` at the moment they build a text, so that it is in the language
// of that moment.
import { enAtStart } from '../../locales/en'
import { createLookup } from '../../locales/lookup'
import { withMacKeys } from '../../locales/mac-keys'
import { TRANSLATIONS } from '../../locales/translations'
import {
  LANGUAGE_IDS,
  type LanguageId,
  pseudoResources,
  registerSharedI18n,
  type TextTree,
  type Translate,
} from '../../shared/localisation'
import { IS_MAC } from './is-mac'

export const lookup = createLookup(
  enAtStart,
  { ...TRANSLATIONS, pseudo: async () => pseudoResources((await import('../../locales')).en) },
  IS_MAC,
)

/** Asked for by the hundred whenever something is drawn: the texts by their keys and values, and which keys have one. */
const texts = new Map<string, string>()
const keysWithText = new Map<string, boolean>()
/** While an object is dragged, its size is in a text, and every one is new. */
const MOST_TEXTS = 5000

function forgetTexts(): void {
  texts.clear()
  keysWithText.clear()
}

export const t: Translate = (key, values) => {
  const wanted = values ? `${key} ${JSON.stringify(values)}` : key
  let text = texts.get(wanted)
  if (text === undefined) {
    if (texts.size === MOST_TEXTS) texts.clear()
    text = lookup.t(key, values)
    texts.set(wanted, text)
  }
  return text
}

/** A group of texts in the running language, without their values. */
export const textsIn = (group: string) => lookup.t(group, { returnObjects: true }) as TextTree

function hasText(key: string): boolean {
  let isThere = keysWithText.get(key)
  if (isThere === undefined) {
    isThere = lookup.exists(key)
    keysWithText.set(key, isThere)
  }
  return isThere
}

// As soon as this is loaded: texts are asked for before anything is started.
registerSharedI18n(t, hasText)

/** The same function under a new name for each language: whoever drew with the last one draws again. */
let spoken: Translate = (key, values) => t(key, values)
export const spokenT = (): Translate => spoken

lookup.on('languageChanged', () => {
  forgetTexts()
  spoken = (key, values) => t(key, values)
})

export function followLanguage(hear: () => void): () => void {
  lookup.on('languageChanged', hear)
  return () => lookup.off('languageChanged', hear)
}

let hasLaterTexts = false

/** To be awaited by every part of the window that is loaded later. */
export async function loadLaterTexts(): Promise<void> {
  if (hasLaterTexts) return
  const { enLater } = await import('../../locales/en/later')
  lookup.addResourceBundle('en', 'translation', IS_MAC ? withMacKeys(enLater) : enLater, true)
  forgetTexts()
  hasLaterTexts = true
}

let chosen: LanguageId = 'en'

/** The language of the window, known before the preferences have come. */
const LANGUAGE_LS_KEY = 'quendle.language'

/** Texts change once those of the language are there. */
export function applyLanguage(language: LanguageId): void {
  // At a start the window was told already, and is still to be painted.
  if (language === chosen && language === document.documentElement.lang) return
  if (language !== chosen) void lookup.changeLanguage(language)
  chosen = language
  document.documentElement.lang = language
  try {
    localStorage.setItem(LANGUAGE_LS_KEY, language)
  } catch {
    // The next start then shows English first.
  }
}

/** Resolves when the window can be drawn in the language that it had last. */
export async function speakAsBefore(): Promise<void> {
  const last = LANGUAGE_IDS.find((id) => id === localStorage.getItem(LANGUAGE_LS_KEY)) ?? 'en'
  chosen = last
  document.documentElement.lang = last
  await lookup.changeLanguage(last)
}
