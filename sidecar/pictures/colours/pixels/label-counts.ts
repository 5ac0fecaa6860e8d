// How many pixels have each colour.
import { NO_COLOUR } from './growing'

export function labelCounts(labels: Uint8Array): Uint32Array {
  const counts = new Uint32Array(NO_COLOUR + 1)
  for (const label of labels) counts[label]++
  return counts
}

/** The colour that most of these pixels have. */
export function commonestLabel(labels: Uint8Array, pixels: readonly number[]): number {
  const counts = new Map<number, number>()
  for (const pixel of pixels) counts.set(labels[pixel], (counts.get(labels[pixel]) ?? 0) + 1)
  return [...counts].sort((a, b) => b[1] - a[1])[0][0]
}

/** How long the border of an area is, from what it shares with each neighbour. */
export const borderLength = (edges: ReadonlyMap<number, number>): number =>
  [...edges.values()].reduce((sum, count) => sum + count, 0)
