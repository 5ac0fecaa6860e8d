// What is dark or light and narrow is told from what lies round it by the lightest and darkest values near each cell.
import type { PhotoRows } from './photo-rows'

/** Cells to either side, along the rows and across them. */
export type Reach = readonly [along: number, across: number]

export const reachOf = ({ cellMm, rowMm }: PhotoRows, mm: number): Reach => [
  Math.max(1, Math.round(mm / cellMm)),
  Math.max(1, Math.round(mm / rowMm)),
]

/** Places with smaller values, up to twice as wide as the reach, are filled from their edges. */
export function filled(values: Float32Array, width: number, height: number, reach: Reach): Float32Array {
  const largest = extremes(values, width, height, reach, 'largest')
  return extremes(largest, width, height, reach, 'smallest')
}

/** The other way round: such places with larger values are levelled. */
export function levelled(values: Float32Array, width: number, height: number, reach: Reach): Float32Array {
  return extremes(smallest(values, width, height, reach), width, height, reach, 'largest')
}

/** The smallest value near each place. */
export const smallest = (values: Float32Array, width: number, height: number, reach: Reach): Float32Array =>
  extremes(values, width, height, reach, 'smallest')

type Wanted = 'largest' | 'smallest'

function extremes(
  values: Float32Array,
  width: number,
  height: number,
  [along, across]: Reach,
  wanted: Wanted,
): Float32Array {
  const lines = extremesAlong(values, width, height, 1, width, along, wanted)
  return extremesAlong(lines, height, width, width, 1, across, wanted)
}

/**
 * Each line is cut into pieces as long as the reach to both sides. Every such stretch is the end of one piece and the beginning of
 * the next, so two values known for each place are enough, however far the reach.
 */
function extremesAlong(
  values: Float32Array,
  length: number,
  lines: number,
  step: number,
  lineStep: number,
  reach: number,
  wanted: Wanted,
): Float32Array {
  const isLargest = wanted === 'largest'
  const picked = (one: number, other: number) => (one > other === isLargest ? one : other)
  const result = new Float32Array(values.length)
  const piece = 2 * reach + 1
  const count = Math.ceil((length + 2 * reach) / piece) * piece
  const own = new Float32Array(count)
  const fromBegin = new Float32Array(count)
  const toEnd = new Float32Array(count)
  for (let line = 0; line < lines; line++) {
    const start = line * lineStep
    for (let i = 0; i < count; i++) {
      own[i] = values[start + Math.max(0, Math.min(length - 1, i - reach)) * step]
    }
    for (let from = 0; from < count; from += piece) {
      const last = from + piece - 1
      fromBegin[from] = own[from]
      for (let i = from + 1; i <= last; i++) fromBegin[i] = picked(fromBegin[i - 1], own[i])
      toEnd[last] = own[last]
      for (let i = last - 1; i >= from; i--) toEnd[i] = picked(toEnd[i + 1], own[i])
    }
    for (let i = 0; i < length; i++) result[start + i * step] = picked(toEnd[i], fromBegin[i + 2 * reach])
  }
  return result
}
