import type { Translations } from './lookup'

export { en } from './en'

/** Brings in the texts of a language when it is chosen. */
export const TRANSLATIONS: Translations = {}
