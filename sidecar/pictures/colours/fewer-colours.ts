import { type Channels, channelsToLab, colourDistance } from './colour-distance'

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

/** A part that takes the colour of the ground is gone, not just of another shade. */
const GONE = 2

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
): ColourJoin[] {
  const labs = colours.map(channelsToLab)
  const area = [...areas]
  const left = colours.map((_, i) => i).filter((i) => area[i] > 0)
  /** The colours that each one stands for, which count as they were drawn: a shade may have taken in the eyes of a face. */
  const drawn = colours.map((_, i) => [i])
  const joins: ColourJoin[] = []
  while (left.length > 1) {
    let least = Infinity
    let join: ColourJoin = { from: left[0], into: left[1] }
    for (const from of left) {
      for (const into of left) {
        if (from === into || area[from] > area[into] || (area[from] === area[into] && from < into)) continue
        const weight = from === ground || into === ground ? GONE : 1
        const change = drawn[from].reduce(
          (sum, colour) =>
            sum +
            weight * areas[colour] ** AREA_POWER * colourDistance(labs[colour], labs[into]) ** CONTRAST_POWER,
          0,
        )
        if (change >= least) continue
        least = change
        join = { from, into }
      }
    }
    area[join.into] += area[join.from]
    drawn[join.into].push(...drawn[join.from])
    left.splice(left.indexOf(join.from), 1)
    joins.push(join)
  }
  return joins
}
