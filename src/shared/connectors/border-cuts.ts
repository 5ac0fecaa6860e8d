// A border may be cut into runs, and so may the body of an appliqué, with nothing sewn between one and the next.
import type { FlatPoints } from '../geometry/flat-points'

/** The needle points of a border before which it is cut, in order and each once. */
export const borderCutIndices = (breaks: readonly number[] | undefined, length: number): number[] =>
  [...new Set(breaks)]
    .filter((index) => Number.isInteger(index) && index > 0 && index < length)
    .sort((a, b) => a - b)

export function borderRuns(border: FlatPoints, breaks?: readonly number[]): FlatPoints[] {
  const cuts = borderCutIndices(breaks, border.length / 2)
  return [0, ...cuts].map((from, i) => border.subarray(from * 2, (cuts[i] ?? border.length / 2) * 2))
}
