// Where a row of colours that blend into one another is cut, so that each stretch can be sewn in one thread.
import { type Lab, labDistance } from '../../src/shared/threads/colour'

export interface CountedColour {
  readonly lab: Lab
  /** How much of the picture has it. */
  readonly count: number
}

interface BandLimits {
  readonly most: number
  /** What each band holds, counted as the colours are. */
  readonly least: number
  /** Colours of one band differ from their mean by no more than this as a rule. */
  readonly oneColour: number
}

/** The mean of some colours, and the sum of their squared differences from it. */
export function meanColour(colours: readonly CountedColour[]) {
  const count = colours.reduce((sum, colour) => sum + colour.count, 0)
  const meanOf = (axis: keyof Lab) =>
    colours.reduce((sum, colour) => sum + colour.count * colour.lab[axis], 0) / count
  const mean: Lab = { L: meanOf('L'), a: meanOf('a'), b: meanOf('b') }
  const spread = colours.reduce((sum, { lab, count }) => sum + count * labDistance(lab, mean) ** 2, 0)
  return { count, mean, spread }
}

/** The places in the list where new bands begin: for the fewest bands that are one colour each. */
export function bandCuts(
  colours: readonly CountedColour[],
  { most, least, oneColour }: BandLimits,
): readonly number[] {
  const spreadOf = (from: number, to: number) => {
    const { count, spread } = meanColour(colours.slice(from, to))
    return count > 0 && count >= least ? spread : Infinity
  }
  const all = colours.reduce((sum, { count }) => sum + count, 0)
  const end = colours.length
  /** For the colours up to each place, the cuts with the least spread. */
  let best = Array.from({ length: end + 1 }, (_, to) => ({ sum: spreadOf(0, to), cuts: [] as number[] }))
  for (let bands = 1; bands < most && best[end].sum > oneColour ** 2 * all; bands++) {
    const next = best.map((_, to) => {
      let found = { sum: Infinity, cuts: [] as number[] }
      for (let cut = 1; cut < to; cut++) {
        const sum = best[cut].sum + spreadOf(cut, to)
        if (sum < found.sum) found = { sum, cuts: [...best[cut].cuts, cut] }
      }
      return found
    })
    if (next[end].sum === Infinity) break
    best = next
  }
  return best[end].cuts
}
