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
  /** The groups and sections that have matches, with nothing else in them. What is called by the very words comes first. */
  readonly groups: readonly LibraryGroup[]
  readonly count: number
  /** The shape that is called so, with the fewest other words. */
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
  /** Whether the very words of the query are among these, which each come in their forms. */
  const areNamed = (own: readonly string[][]) =>
    terms.every((term) =>
      term.some(
        ({ forms, isMeant }) =>
          isMeant && forms.every((any) => own.some((word) => word.some((form) => any.includes(form)))),
      ),
    )
  /** The fewer other words a name has, the more its shape is meant: one "heart" comes before dozens of "flaming hearts". */
  const nearness = ({ label }: LibraryShapeDef) => {
    const own = textWords(label).map(wordForms)
    return areNamed(own) ? 1 / own.length ** 6 : 0
  }
  /** What a section is called, all of its shapes are found by: a fish needn't have "fish" in its name. */
  const isNamed = ({ shapes }: LibrarySection, found: readonly FoundShape[]) =>
    found.length === shapes.length && found.every(({ words }) => areNamed([words.split(' ')]))

  const found = groups.flatMap((group) => {
    const sections = group.sections.flatMap((section) => {
      const shapes = section.shapes.filter(matches)
      const weight = isNamed(section, shapes) ? shapes.length : sum(shapes.map(nearness))
      return shapes.length > 0 ? [{ ...section, shapes, weight }] : []
    })
    const [first, ...others] = heaviestFirst(sections)
    return first ? [{ ...group, sections: [first, ...others], weight: first.weight }] : []
  })
  const sorted = heaviestFirst(found)
  const closest = sorted[0]?.sections[0].shapes ?? []
  const near = closest.map(nearness)
  return {
    groups: sorted,
    count: sum(found.flatMap(({ sections }) => sections.map(({ shapes }) => shapes.length))),
    meant: closest[near.indexOf(Math.max(...near))] ?? null,
  }
}

const sum = (values: readonly number[]) => values.reduce((total, value) => total + value, 0)

/** What weighs the same stays in the order of the library. */
const heaviestFirst = <T extends { weight: number }>(all: readonly T[]): T[] =>
  all.toSorted((a, b) => b.weight - a.weight)

/** How many shapes of a section a search shows at first. */
export const searchSectionCap = (query: string): number => (query.trim().length <= 1 ? 8 : 24)
