// The languages of the interface.

/** What the `language` preference accepts. "pseudo" shows lengthened texts, to find what doesn't fit. */
export const LANGUAGE_IDS = ['en', 'de', 'es', 'fr', 'pt', 'pseudo'] as const

export type LanguageId = (typeof LANGUAGE_IDS)[number]

/** The languages that people speak. */
type SpokenLanguage = Exclude<LanguageId, 'pseudo'>

/** Those with a catalogue that is translated from the English one. */
export type TranslatedLanguage = Exclude<SpokenLanguage, 'en'>

/** The languages offered to the user, each named in its own tongue. */
export const LANGUAGE_NAMES: Readonly<Record<SpokenLanguage, string>> = {
  en: 'English',
  de: 'Deutsch',
  es: 'Español',
  pt: 'Português',
  fr: 'Français',
}
