// The strokes of one letter, and how thread gets from one to another: where they touch, and beneath strokes that are sewn later.
import { boxDiagonal } from '../../geometry/box'
import { pointDistance, pointMiddle } from '../../geometry/point'
import { type Stroke, strokeHolds } from './stroke'
import { MUST_TOUCH, nearJoin, type StrokeJoin, shownBeneath, shownCost, shownOverGap } from './stroke-join'

/** What may be seen of a thread from stroke to stroke, in millimetres. */
const MOST_SHOWN = 0.7
/** Dots and accents stand so far above or below their letter. */
const LEAST_APART = 0.3
/** What it costs to run beneath a stroke, beside the way. */
const BENEATH = 0.5
/** What more it costs to show a millimetre of thread from arm to arm, as of an E: the letter looks closed there. */
const ACROSS_OPENING = 40

export class LetterWays {
  /** From each stroke to each other one. */
  readonly joins: readonly (readonly (StrokeJoin | null)[])[]
  /** Dots, accents and the strokes of signs: any thread to them would change how they read. */
  readonly #marks: ReadonlySet<number>
  /** For each end of a stroke that stops against others, a bit for each of those. */
  readonly #stops: readonly (readonly number[])[]

  constructor(
    readonly strokes: readonly Stroke[],
    /** It is no letter but a full stop, a quotation mark or the like. */
    isSign = false,
  ) {
    this.#marks = new Set(isSign || isRaised(strokes) ? strokes.keys() : marksOf(strokes))
    const joins = strokes.map(() => strokes.map((): StrokeJoin | null => null))
    for (let i = 1; i < strokes.length; i++) {
      for (let k = 0; k < i; k++) {
        const join = this.#joinOf(k, i)
        joins[k][i] = join
        joins[i][k] = join && { ...join, exit: join.entry, entry: join.exit }
      }
    }
    this.joins = joins
    this.#stops = strokes.map(({ column: { butt }, railA, railB }, i) =>
      [0, railA.length - 1].flatMap((at, end) => {
        if (!butt?.[end]) return []
        const middle = pointMiddle(railA[at], railB[at])
        const others = strokes.reduce(
          (set, other, k) => (k !== i && strokeHolds(other, middle) ? set | (1 << k) : set),
          0,
        )
        return others || []
      }),
    )
  }

  #joinOf(one: number, other: number): StrokeJoin | null {
    const isFree = this.isFree(one) || this.isFree(other)
    const join = nearJoin(this.strokes[one], this.strokes[other], isFree ? MUST_TOUCH : MOST_SHOWN)
    if (!join || isFree) return join
    const shown = shownOverGap(pointDistance(join.exit.point, join.entry.point))
    return { ...join, cost: join.cost + ACROSS_OPENING * shown }
  }

  /** Whether a stroke has to stand free of all that it doesn't touch. */
  isFree(stroke: number): boolean {
    return this.#marks.has(stroke)
  }

  /** How many ends of a stroke would lie on top of those under which they should run. */
  endsOnTop(stroke: number, later: number): number {
    return this.#stops[stroke].filter((others) => (others & later) === 0).length
  }

  /** The best way from one of the strokes to each that is still to come. The planner goes round where a straight thread would show. */
  waysFrom(stroke: number, later: number): (StrokeJoin | null)[] {
    return this.#waysOn(this.joins[stroke], later, null)
  }

  /**
   * The best way into the letter, by the joins that lead to its strokes. Out of a letter that is finished thread can only go straight,
   * and no more than `mostShown` may be seen of that on the way to each.
   */
  waysInto(joins: readonly (StrokeJoin | null)[], mostShown: readonly number[]): (StrokeJoin | null)[] {
    return this.#waysOn(joins, 2 ** joins.length - 1, mostShown)
  }

  /** At once, or beneath others of them. */
  #waysOn(
    joins: readonly (StrokeJoin | null)[],
    later: number,
    mostShown: readonly number[] | null,
  ): (StrokeJoin | null)[] {
    const ways = joins.map((join, i) => (later & (1 << i) ? join : null))
    if (ways.length === 1) return ways
    const covering = this.strokes.filter((_, i) => later & (1 << i))
    for (let isBetter = true; isBetter; ) {
      isBetter = false
      ways.forEach((way, over) => {
        if (!way || this.#marks.has(over)) return
        this.joins[over].forEach((join, to) => {
          if (!join || !(later & (1 << to))) return
          const known = ways[to]?.cost ?? Infinity
          let cost = way.cost + join.cost + pointDistance(way.entry.point, join.exit.point) + BENEATH
          if (cost >= known) return
          const shown = shownBeneath(covering, way.exit.point, join.entry.point)
          const isStraight = shown <= Math.max(0, mostShown?.[to] ?? MOST_SHOWN)
          if (isStraight) cost += shownCost(shown)
          if (cost >= known || (mostShown !== null && !isStraight)) return
          ways[to] = { exit: way.exit, entry: join.entry, cost }
          isBetter = true
        })
      })
    }
    return ways
  }
}

/** The strokes that lie wholly above or below the largest one. */
function marksOf(strokes: readonly Stroke[]): number[] {
  const ranges = strokes.map(rangeOf)
  const sizes = strokes.map(({ box }) => boxDiagonal(box))
  const body = ranges[sizes.indexOf(Math.max(...sizes))]
  return ranges.flatMap(({ top, bottom }, i) =>
    bottom < body.top - LEAST_APART || top > body.bottom + LEAST_APART ? i : [],
  )
}

/** Whether it stands higher above the baseline than half its own height: no letter does. */
function isRaised(strokes: readonly Stroke[]): boolean {
  const ranges = strokes.map(rangeOf)
  const top = Math.min(...ranges.map((range) => range.top))
  const bottom = Math.max(...ranges.map((range) => range.bottom))
  return -bottom > (bottom - top) / 2
}

/** Before the letter is placed: the baseline lies at 0, and what stands above it has less. */
function rangeOf({ column: { railA, railB } }: Stroke) {
  const heights = [...railA, ...railB].map(([, y]) => y)
  return { top: Math.min(...heights), bottom: Math.max(...heights) }
}
