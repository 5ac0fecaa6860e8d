// The pseudo-locale: every text lengthened, accented and bracketed, to find texts that are cut off or were
// never put into the catalogue.

const VOWELS: Record<string, string> = {
  a: 'á',
  e: 'é',
  i: 'í',
  o: 'ó',
  u: 'ú',
  A: 'Á',
  E: 'É',
  I: 'Í',
  O: 'Ó',
  U: 'Ú',
}

export type TextTree = { [name: string]: string | TextTree }

export function pseudoString(text: string): string {
  if (typeof text !== 'string' || text === '') return text
  const accented = text
    .split(/(\{\{[^}]*\}\})/)
    .map((part) => (part.startsWith('{{') ? part : part.replace(/[aeiou]/gi, (vowel) => VOWELS[vowel])))
    .join('')
  return `⟦${accented}${'~'.repeat(Math.max(2, Math.round(text.length * 0.3)))}⟧`
}

/** The same catalogue with every text changed. */
export const mapTexts = (tree: TextTree, change: (text: string) => string): TextTree =>
  Object.fromEntries(
    Object.entries(tree).map(([name, branch]) => [
      name,
      typeof branch === 'string' ? change(branch) : mapTexts(branch, change),
    ]),
  )

export const pseudoResources = (tree: TextTree): TextTree => mapTexts(tree, pseudoString)
