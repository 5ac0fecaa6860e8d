// Where the joins between the positions of a frame run: so that few positions sew, near the middle of each overlap.
import { UNITS_PER_MM } from '../geometry/units'
import type { Band } from './split'

/** Beyond this many joins each runs in the middle of its band. */
const JOINS_CHOSEN_MAX = 3

/** A place for one join, with the best places for the joins after it. */
interface Choice {
  readonly at: number
  /** How many coordinates lie at or before the join. */
  readonly held: number
  /** Positions after the join that sew anything. */
  readonly sewing: number
  /** How far this join and those after it lie from the middles of their bands. */
  readonly offset: number
  readonly next?: Choice
}

/** One join a band, to the millimetre; NaN where there is no band. */
export function bestPositionJoins(coordinates: ArrayLike<number>, bands: readonly (Band | null)[]): number[] {
  const middles = bands.map((band) => (band ? middleOf(band) : Number.NaN))
  const real = bands.filter((band) => band !== null)
  if (!real.length || bands.length > JOINS_CHOSEN_MAX) return middles

  // From the last band to the first: what is best after a join depends on that join alone.
  const sorted = Float64Array.from(coordinates).sort()
  let after: Choice[] | null = null
  for (const band of real.reverse()) {
    const choices: Choice[] = []
    for (const at of candidates(band)) {
      const held = countUpTo(sorted, at)
      const offset = Math.abs(at - middleOf(band))
      const choice: Choice | null = after
        ? bestAfter({ at, held, sewing: 0, offset }, after)
        : { at, held, sewing: sorted.length > held ? 1 : 0, offset }
      if (choice) choices.push(choice)
    }
    after = choices
  }
  const first = after && bestAfter({ at: -Infinity, held: 0, sewing: 0, offset: 0 }, after)
  if (!first) return middles
  let pick = first.next
  return bands.map((band) => {
    if (!band || !pick) return Number.NaN
    const { at } = pick
    pick = pick.next
    return at
  })
}

const middleOf = ([low, high]: Band) => (low + high) / 2

/** The whole millimetres of a band, or its middle when it holds none. */
function candidates(band: Band): number[] {
  const first = Math.ceil(band[0] / UNITS_PER_MM)
  const count = Math.floor(band[1] / UNITS_PER_MM) - first + 1
  return count > 0
    ? Array.from({ length: count }, (_, index) => (first + index) * UNITS_PER_MM)
    : [middleOf(band)]
}

/** The choice with the best of the later ones that lie beyond it; the first of equals. */
function bestAfter({ at, held, offset }: Choice, later: readonly Choice[]): Choice | null {
  let best: Choice | null = null
  let fewest = Infinity
  for (const next of later) {
    if (next.at <= at) continue
    const sewing = next.sewing + (next.held > held ? 1 : 0)
    if (sewing > fewest || (sewing === fewest && best && next.offset >= best.offset)) continue
    best = next
    fewest = sewing
  }
  return best && { at, held, sewing: fewest, offset: offset + best.offset, next: best }
}

/** How many of the sorted values are at most the limit. */
function countUpTo(sorted: Float64Array, limit: number): number {
  let low = 0
  let high = sorted.length
  while (low < high) {
    const middle = (low + high) >> 1
    if (sorted[middle] <= limit) low = middle + 1
    else high = middle
  }
  return low
}
