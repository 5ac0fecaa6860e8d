// The languages of the interface.

/** What the `language` preference accepts. "pseudo" shows lengthened texts, to find what doesn't fit. */
export const LANGUAGE_IDS = ['en', 'de', 'es', 'fr', 'pt', 'pseudo'] as const

export type LanguageId = (typeof LANGUAGE_IDS)[number]

/** The languages offered to the user, each named in its own tongue. */
export const UI_LANGUAGES: readonly { id: LanguageId; name: string }[] = [
  { id: 'en', name: 'English' },
  { id: 'de', name: 'Deutsch' },
  { id: 'es', name: 'Español' },
  { id: 'pt', name: 'Português' },
  { id: 'fr', name: 'Français' },
]
