import { type Lab, labDistance } from '../../../src/shared/threads/colour'
import { type Channels, channelsToLab, colourDistance, FULLY_SEEN } from './pixels/colour-distance'

/** One colour given up: its areas take another, which keeps its own exact colour. */
export interface ColourJoin {
  readonly from: number
  readonly into: number
}

/**
 * How much a colour counts grows more slowly than its area, and faster than what sets it apart: the eyes of a small figure stay,
 * and the folds of its jacket go.
 */
const AREA_POWER = 0.75
const CONTRAST_POWER = 2.5

/** A part that takes the colour of the ground is gone, not just of another shade, and missed three times as much. */
const GONE = 3
/** For whoever looks at a face, so is a nose that takes the colour of what lies all round it: it's missed twice as much. */
const LOST_INSIDE = 2

/**
 * Between strong colours the eye forgives much, but not brown eyes that turn red: the plain distance counts by this share, where
 * it isn't dark.
 */
const PLAIN = 0.5
const strangeness = (p: Lab, q: Lab): number => {
  const share = PLAIN * Math.min(1, (p.L + q.L) / 2 / FULLY_SEEN)
  return (1 - share) * colourDistance(p, q) + share * labDistance(p, q)
}

/** Of the colours that may take its place, a loud one is stranger than a dark one: brown eyes may turn black, but never red. */
const LOUDER = 0.8
const louderBy = (colour: Lab, into: Lab): number =>
  Math.max(0, Math.hypot(into.a, into.b) - Math.hypot(colour.a, colour.b))

/** A red mouth or heart that turns brown is missed more than brown eyes that turn dark: a colour is vivid from this chroma on. */
const VIVID = 40
const vividnessLost = (colour: Lab, into: Lab): number =>
  Math.max(0, Math.hypot(colour.a, colour.b) - Math.max(VIVID, Math.hypot(into.a, into.b)))

/** How long the border between two colours is, in any unit. */
export interface SharedBorder {
  readonly p: number
  readonly q: number
  readonly edges: number
}

/**
 * The order in which colours are given up until one is left: always the one whose areas change the picture least. A number
 * of colours is reached by the first joins alone, so that a colour that stays keeps its exact value. A strange colour counts for more than a shade.
 *
 * @param ground the colour round the artwork
 */
export function colourJoins(
  colours: readonly Channels[],
  areas: readonly number[],
  ground: number,
  borders: readonly SharedBorder[],
): ColourJoin[] {
  const labs = colours.map(channelsToLab)
  const area = [...areas]
  const shared = colours.map(() => colours.map(() => 0))
  for (const { p, q, edges } of borders) {
    if (p === q) continue
    shared[p][q] += edges
    shared[q][p] += edges
  }
  const around = shared.map((edges) => edges.reduce((sum, count) => sum + count, 0) || 1)
  const change = (colour: number, into: number) =>
    strangeness(labs[colour], labs[into]) + vividnessLost(labs[colour], labs[into])
  const costs = colours.map((_, colour) =>
    colours.map((_, into) => areas[colour] ** AREA_POWER * change(colour, into) ** CONTRAST_POWER),
  )
  const left = colours.map((_, i) => i).filter((i) => area[i] > 0)
  /** The colours that each one stands for, which count as they were drawn: a shade may have taken in the eyes of a face. */
  const drawn = colours.map((_, i) => [i])
  const joins: ColourJoin[] = []
  const mayJoin = (from: number, into: number) =>
    from !== into && (area[from] < area[into] || (area[from] === area[into] && from > into))
  const costOf = (from: number, into: number) => {
    const isGone = from === ground || into === ground
    return drawn[from].reduce((sum, colour) => {
      const inside = drawn[into].reduce((edges, other) => edges + shared[colour][other], 0) / around[colour]
      return sum + (isGone ? GONE : 1 + (LOST_INSIDE - 1) * inside) * costs[colour][into]
    }, 0)
  }
  while (left.length > 1) {
    let least = Infinity
    let cheapest: ColourJoin = { from: left[0], into: left[1] }
    for (const from of left) {
      for (const into of left) {
        if (!mayJoin(from, into)) continue
        const cost = costOf(from, into)
        if (cost >= least) continue
        least = cost
        cheapest = { from, into }
      }
    }
    const { from } = cheapest
    const strange = (into: number) =>
      costOf(from, into) *
      (1 + (LOUDER * louderBy(labs[from], labs[into])) / (change(from, into) || 1)) ** CONTRAST_POWER
    const into = left
      .filter((other) => mayJoin(from, other))
      .reduce((best, other) => (strange(other) < strange(best) ? other : best), cheapest.into)
    area[into] += area[from]
    drawn[into].push(...drawn[from])
    left.splice(left.indexOf(from), 1)
    joins.push({ from, into })
  }
  return joins
}
