// How many pixels have each colour.
import { NO_COLOUR } from './growing'

export function labelCounts(labels: Uint8Array): Uint32Array {
  const counts = new Uint32Array(NO_COLOUR + 1)
  for (const label of labels) counts[label]++
  return counts
}

/** How long the border of an area is, from what it shares with each neighbour. */
export const borderLength = (edges: ReadonlyMap<number, number>): number =>
  [...edges.values()].reduce((sum, count) => sum + count, 0)
