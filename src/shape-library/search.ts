// Finds shapes of the library by their words.
import type { TranslatedLanguage } from '../shared/localisation'
import { inEnglish, isJoining } from './foreign-words'
import type { LibraryShapeDef } from './model'
import type { GroupId, SectionId } from './taxonomy'
import { FILLERS, textWords, wordForms } from './text-words'

/** A shape of the library, and the words by which it is found. */
export interface FoundShape extends LibraryShapeDef {
  readonly words: string
}

export interface LibrarySection {
  readonly id: SectionId
  readonly shapes: readonly FoundShape[]
}

export interface LibraryGroup {
  readonly id: GroupId
  readonly isOpen?: true
  readonly sections: readonly LibrarySection[]
}

export interface LibraryFinds {
  /** The groups and sections that have matches, with nothing else in them. */
  readonly groups: readonly LibraryGroup[]
  readonly count: number
  /**
   * The section with the shape that is called by the very words and few others: tents for "tent", before which stand
   * tentacles. Or one before it with many of the kind: the butterflies, not the single symbol that is just called so.
   * Null when that is the first one, which also does with a few words more: an oak leaf for "oak".
   */
  readonly nearest: SectionId | null
  /** The first one there of those that are called so. */
  readonly meant: LibraryShapeDef | null
}

/** A word of the query: any of these will do, and each needs all its words. Shapes are called by those that are meant. */
type Term = readonly {
  readonly forms: readonly string[][]
  readonly isWhole: boolean
  readonly isMeant: boolean
}[]

/** Words that are one name stay together: an "étoile de mer" is no star. */
function namesOf(words: readonly string[], language: TranslatedLanguage): string[][] {
  const count = words.length > 1 && inEnglish(words.slice(0, 2), language).length > 0 ? 2 : 1
  return words.length > 0 ? [words.slice(0, count), ...namesOf(words.slice(count), language)] : []
}

function termsOf(query: string, language: TranslatedLanguage | null): Term[] {
  const words = textWords(query)
  const telling = words.filter((word) => !FILLERS.has(word) && !(language && isJoining(word, language)))
  const meant = telling.length > 0 ? telling : words
  return (language ? namesOf(meant, language) : meant.map((word) => [word])).map((name) => [
    { forms: name.map(wordForms), isWhole: false, isMeant: true },
    ...(language ? inEnglish(name, language) : []).map(({ english, isMeant }) => ({
      forms: english.map((word) => [word]),
      isWhole: true,
      isMeant,
    })),
  ])
}

/** A section counts as one with many of the kind when it outweighs the closest name so many times. */
const MANY = 2

/**
 * The shapes that have a word for each word of the query, or one that begins with it; null for a query without words.
 * A query in another language finds the English words for it, too. What is found neither way may be one word: a "lady bug".
 */
export function searchLibrary(
  groups: readonly LibraryGroup[],
  query: string,
  language: TranslatedLanguage | null = null,
): LibraryFinds | null {
  const words = textWords(query)
  const finds = findsOf(groups, query, language)
  return finds?.count === 0 && words.length > 1 ? findsOf(groups, words.join(''), language) : finds
}

function findsOf(
  groups: readonly LibraryGroup[],
  query: string,
  language: TranslatedLanguage | null,
): LibraryFinds | null {
  const terms = termsOf(query, language)
  if (terms.length === 0) return null

  const matches = ({ words }: FoundShape) =>
    terms.every((term) =>
      term.some(({ forms, isWhole }) =>
        forms.every((any) => any.some((form) => words.includes(isWhole ? ` ${form} ` : ` ${form}`))),
      ),
    )
  const found = groups.flatMap((group) => {
    const sections = group.sections
      .map((section) => ({ ...section, shapes: section.shapes.filter(matches) }))
      .filter(({ shapes }) => shapes.length > 0)
    return sections.length > 0 ? [{ ...group, sections }] : []
  })
  const count = found.reduce(
    (sum, { sections }) => sections.reduce((all, { shapes }) => all + shapes.length, sum),
    0,
  )
  /** How many words the name of a shape has, where the very words of the query are among them. */
  const wordsBeside = ({ label }: LibraryShapeDef) => {
    const own = textWords(label).map(wordForms)
    const isNamed = (any: string[]) => own.some((word) => word.some((form) => any.includes(form)))
    const isCalled = terms.every((term) => term.some(({ forms, isMeant }) => isMeant && forms.every(isNamed)))
    return isCalled ? own.length : Infinity
  }
  const sections = found.flatMap((group) => group.sections)
  const called = sections.map(({ shapes }) => shapes.map(wordsBeside))
  const fewest = Math.min(...called.flat())
  const near = called.map((words) => words.filter((count) => count === fewest).length)
  const closest = near.indexOf(Math.max(...near))
  const weights = called.map((words) => words.reduce((sum, count) => sum + 1 / count, 0))
  const many = weights.slice(0, closest).findIndex((weight) => weight >= MANY * weights[closest])
  const isOneLetter = query.trim().length < 2
  const isNearAtFirst = fewest > terms.length && called[0]?.some((words) => words < Infinity)
  const place = isOneLetter || isNearAtFirst || fewest === Infinity ? 0 : many < 0 ? closest : many
  return {
    groups: found,
    count,
    nearest: place > 0 ? sections[place].id : null,
    meant: sections[place]?.shapes[called[place].indexOf(Math.min(...called[place]))] ?? null,
  }
}

/** How many shapes of a section a search shows at first. */
export const searchSectionCap = (query: string): number => (query.trim().length <= 1 ? 8 : 24)
