const ACCENTS = /[\u0300-\u036f]/g

/** The words of a text, small and without accents. */
export const textWords = (text: string): string[] =>
  text
    .replace(/([a-z0-9])([A-Z])/g, '$1 $2')
    .normalize('NFD')
    .replace(ACCENTS, '')
    .toLowerCase()
    .replace(/ß/g, 'ss')
    .replace(/œ/g, 'oe')
    .split(/[^a-z0-9]+/)
    .filter(Boolean)

/** They only count when nothing else is asked for. The s is that of "Valentine's". */
export const FILLERS = new Set(['and', 'of', 'the', 'a', 'an', 'with', 'in', 'on', 'for', 's'])

/** The word, and what it may be the plural of. */
export function wordForms(word: string): string[] {
  if (word.length <= 3 || !/[^sui]s$/.test(word)) return [word]
  const singulars: [ending: RegExp, singular: string][] = [
    [/s$/, ''],
    [/(?<=..)ies$/, 'y'],
    [/es$/, ''],
    [/ves$/, 'f'],
    [/ves$/, 'fe'],
  ]
  const found = singulars
    .filter(([ending]) => ending.test(word))
    .map(([ending, singular]) => word.replace(ending, singular))
  return [...new Set([word, ...found])]
}
