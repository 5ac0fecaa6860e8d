// The problems of a split in the user's words.
import { capitalised } from '../localisation/capitalised'
import type { HoopingNumbering } from './colours'
import { hoopingText } from './hooping-texts'
import type { SplitProblem } from './split'

const PROBLEMS = {
  'outside its hooping': 'outsideHooping',
  'too big to fit one hooping and may not be cut': 'tooBig',
  'cannot stay whole without breaking the layering, and may not be cut': 'layering',
  'no room in its overlap for two marks': 'noRoom',
  'no room in its overlap for any mark': 'noMark',
  'sewn by a position the layout leaves out': 'leftOut',
} as const

/** Said once when it is so of several hoopings. */
const OF_SEVERAL: Partial<Record<string, 'outsideHoopings' | 'noRooms' | 'noMarks'>> = {
  'outside its hooping': 'outsideHoopings',
  'no room in its overlap for two marks': 'noRooms',
  'no room in its overlap for any mark': 'noMarks',
}

/** Each is said once, though it be so of all strokes of a letter. */
export function problemTexts(
  problems: readonly SplitProblem[],
  nameOf: (id: string) => string,
  numberOf: HoopingNumbering,
): string[] {
  const texts = problems.flatMap((problem) => {
    const { message, id } = problem
    const alike = problems.filter((other) => other.message === message && other.id === id)
    const ofSeveral = alike.length > 1 && OF_SEVERAL[message]
    if (!ofSeveral) return problemText(problem, nameOf, numberOf)
    if (problem !== alike[0]) return []
    const list = numberRanges(alike.flatMap(({ hooping = -1 }) => numberOf(hooping) ?? []))
    return hoopingText(`problem.${ofSeveral}`, { name: nameAtStart(id, nameOf), list })
  })
  return [...new Set(texts)]
}

/** "1, 3–5" */
export function numberRanges(numbers: readonly number[]): string {
  const ranges: [first: number, last: number][] = []
  for (const number of numbers.toSorted((a, b) => a - b)) {
    const range = ranges.at(-1)
    if (range && number === range[1] + 1) range[1] = number
    else ranges.push([number, number])
  }
  return ranges.map(([first, last]) => (first === last ? first : `${first}–${last}`)).join(', ')
}

function problemText(
  { message, id, hooping, hoopings = [] }: SplitProblem,
  nameOf: (id: string) => string,
  numberOf: HoopingNumbering,
): string {
  const problem = PROBLEMS[message as keyof typeof PROBLEMS]
  if (!problem) return asSentence(message)
  return hoopingText(`problem.${problem}`, {
    name: nameAtStart(id, nameOf),
    hooping: (hooping !== undefined && numberOf(hooping)) || '?',
    join: joinText(hoopings.flatMap((index) => numberOf(index) ?? [])),
  })
}

function joinText(numbers: number[]): string {
  const sorted = numbers.sort((a, b) => a - b)
  const [a, b] = sorted
  if (sorted.length === 2) return hoopingText('problem.join', { a, b })
  if (sorted.length > 2) return hoopingText('problem.joinsBetween', { list: sorted.join(', ') })
  return hoopingText('problem.aJoin')
}

const nameAtStart = (id: string | undefined, nameOf: (id: string) => string) =>
  capitalised(id === undefined ? hoopingText('problem.anObject') : nameOf(id))

const asSentence = (text: string) => capitalised(text).replace(/\.?$/, '.')
