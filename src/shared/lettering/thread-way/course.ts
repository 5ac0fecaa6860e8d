// The course of the thread through one letter after another. Of all courses that have sewn the same strokes and end with the same
// one, the cheapest goes on.
import { pointDistance } from '../../geometry/point'
import type { LetterWays } from './letter-ways'
import { runsWithin, type Stroke, type StrokePlace } from './stroke'
import { MUST_TOUCH, nearJoin, type StrokeJoin } from './stroke-join'

/** What may be seen of a thread from letter to letter, in millimetres. */
const MOST_SHOWN = 1.8

/** What it costs to cut the thread, in millimetres that nobody sees: more than any way round. */
const CUT = 100
/** And to go on far from there, a millimetre. */
const HOP = 1
/** What it costs to lay the end of a stroke on top of one under which it should run. */
const ON_TOP = 2
/** What a millimetre of a run within a stroke costs. */
const RUN = 0.2

/** Letters of more strokes are sewn in the order in which they are written. */
const MOST_ORDERED = 8

export interface LedLetter {
  readonly ways: LetterWays
  /** Among the glyphs of the lettering. */
  readonly glyph: number
  /** It begins a word, or follows something that isn't sewn in strokes: the thread is cut before it. */
  readonly isApart: boolean
}

export interface Course {
  readonly cost: number
  readonly letter: LedLetter
  readonly stroke: number
  /** The strokes of the letter that are sewn by then, this one included, a bit each. */
  readonly sewn: number
  /** How thread came to the stroke. */
  readonly join?: StrokeJoin
  readonly before?: Course
}

export const strokeOfCourse = ({ letter, stroke }: Course): Stroke => letter.ways.strokes[stroke]

const endsFree = ({ letter, stroke }: Course): boolean => letter.ways.isFree(stroke)

/**
 * Where the course is cut no thread may be seen. The connector planner would lead it over any short gap from wherever the stroke ends:
 * across an open letter, or so that two words, or a letter and a mark, read as one.
 */
export const isCutBefore = (course: Course): boolean =>
  course.before ? course.join?.isCut === true : endsFree(course)

/** The best course. An initial alone has another beside it, to which thread may lead: then its dots come first. */
export function bestCourse(courses: readonly Course[], isInitial: boolean): Course | undefined {
  return (isInitial && cheapest(courses.filter((course) => !endsFree(course)))) || cheapest(courses)
}

const cheapest = (courses: readonly Course[]): Course | undefined =>
  courses.reduce<Course | undefined>(
    (best, course) => (best && best.cost <= course.cost ? best : course),
    undefined,
  )

/** The courses through the next letter, one for each stroke that may be its last. */
export function throughLetter(
  courses: readonly Course[],
  letter: LedLetter,
  isUnderSewn: boolean,
): readonly Course[] {
  const { ways } = letter
  const { strokes } = ways
  const all = 2 ** strokes.length - 1
  const isOrdered = strokes.length > MOST_ORDERED
  let reached = new Map<number, Course>()
  const goOn = (before: Course, way: StrokeJoin | null, stroke: number) => {
    const sewn = (before.letter === letter ? before.sewn : 0) | (1 << stroke)
    const key = sewn * strokes.length + stroke
    const known = reached.get(key)?.cost ?? Infinity
    const least = before.cost + ON_TOP * ways.endsOnTop(stroke, all & ~sewn)
    if (least + (way?.cost ?? CUT) >= known) return
    const join = way ?? cutJoin(before, strokes[stroke])
    const runs = RUN * runsWithin(strokeOfCourse(before), before.join?.entry, join.exit, isUnderSewn)
    const cost = least + join.cost + runs
    if (cost < known) reached.set(key, { cost, letter, stroke, sewn, join, before })
  }

  const firsts = isOrdered ? [0] : strokes.map((_, stroke) => stroke)
  for (const course of courses) {
    const joins = joinsBetween(course, letter)
    for (const stroke of firsts) goOn(course, joins[stroke], stroke)
  }
  if (courses.length === 0) {
    for (const stroke of firsts) {
      const sewn = 1 << stroke
      reached.set(stroke, { cost: ON_TOP * ways.endsOnTop(stroke, all & ~sewn), letter, stroke, sewn })
    }
  }
  for (let count = 1; count < strokes.length; count++) {
    const begun = [...reached.values()]
    reached = new Map()
    for (const course of begun) {
      const later = all & ~course.sewn
      const joins = ways.waysFrom(course.stroke, later)
      for (let stroke = 0; stroke < strokes.length; stroke++) {
        const isNext = isOrdered ? stroke === count : (later & (1 << stroke)) !== 0
        if (isNext) goOn(course, joins[stroke], stroke)
      }
    }
  }
  return [...reached.values()]
}

/** From the last stroke of a letter to each of the next one. */
function joinsBetween({ letter: { ways: before }, stroke }: Course, { ways, isApart }: LedLetter) {
  if (isApart) return ways.strokes.map(() => null)
  const mostShown = ways.strokes.map((_, next) =>
    before.isFree(stroke) || ways.isFree(next) ? MUST_TOUCH : MOST_SHOWN,
  )
  const joins = ways.strokes.map((to, next) =>
    nearJoin(before.strokes[stroke], to, mostShown[next], before.strokes),
  )
  return ways.waysInto(joins, mostShown)
}

/** The thread is cut at the end of one stroke, and goes on at an end of the next. */
function cutJoin(before: Course, next: Stroke): StrokeJoin {
  const entry: StrokePlace | undefined = before.join?.entry
  // what is begun at one end is finished at the other
  const begun = entry?.onB === undefined ? entry?.at : undefined
  const joins = strokeOfCourse(before)
    .ends.filter(({ at }) => at !== begun)
    .flatMap((exit) =>
      next.ends.map((entry): StrokeJoin => {
        const cost = CUT + HOP * pointDistance(exit.point, entry.point)
        return { exit, entry, cost, isCut: true }
      }),
    )
  return joins.reduce((best, join) => (join.cost < best.cost ? join : best))
}
