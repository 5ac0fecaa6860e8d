// The window's lookup. Plain modules call `t` at the moment they build a text, so that it is in the language
// of that moment.
import { enAtStart } from '../../locales/en'
import { createLookup } from '../../locales/lookup'
import { TRANSLATIONS } from '../../locales/translations'
import {
  LANGUAGE_IDS,
  type LanguageId,
  pseudoResources,
  registerSharedI18n,
  type Translate,
} from '../../shared/localisation'

export const lookup = createLookup(enAtStart, {
  ...TRANSLATIONS,
  pseudo: async () => pseudoResources((await import('../../locales')).en),
})

/** Asked for by the hundred whenever something is drawn: texts without values, and whether there is one for a key. */
const plainTexts = new Map<string, string>()
const keysWithText = new Map<string, boolean>()

function forgetTexts(): void {
  plainTexts.clear()
  keysWithText.clear()
}

function remember<T>(known: Map<string, T>, key: string, find: (key: string) => T): T {
  let found = known.get(key)
  if (found === undefined) {
    found = find(key)
    known.set(key, found)
  }
  return found
}

export const t: Translate = (key, values) =>
  values ? lookup.t(key, values) : remember(plainTexts, key, (key) => lookup.t(key))

// As soon as this is loaded: texts are asked for before anything is started.
registerSharedI18n(t, (key) => remember(keysWithText, key, (key) => lookup.exists(key)))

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
  lookup.addResourceBundle('en', 'translation', enLater, true)
  forgetTexts()
  hasLaterTexts = true
}

let chosen: LanguageId = 'en'

/** The language of the window, known before the preferences have come. */
const LANGUAGE_LS_KEY = 'quendle.language'

/** Texts change once those of the language are there. */
export function applyLanguage(language: LanguageId): void {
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
  await lookup.changeLanguage(last)
}
