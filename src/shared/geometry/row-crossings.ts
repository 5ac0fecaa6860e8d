import { radians } from './angle'
import type { Point } from './point'
import { UNITS_PER_MM } from './units'

/** Parallel lines across a region, evenly spaced in millimetres. */
export interface EvenRows {
  /** where the first row lies, across the rows */
  first: number
  step: number
  count: number
}

/** Points as seen along a direction: how far along it and how far across it, in millimetres. */
export interface AlongAcross {
  along: Float64Array
  across: Float64Array
}

export function pointsAlongAcross(points: readonly Point[], angle: number): AlongAcross {
  const cos = Math.cos(radians(angle)) / UNITS_PER_MM
  const sin = Math.sin(radians(angle)) / UNITS_PER_MM
  const along = new Float64Array(points.length)
  const across = new Float64Array(points.length)
  for (let i = 0; i < points.length; i++) {
    const { x, y } = points[i]
    along[i] = x * cos + y * sin
    across[i] = y * cos - x * sin
  }
  return { along, across }
}

const FEW = 12

/**
 * Where each row crosses the rings, in order along the row: the first two make the first span inside, and so on.
 * An edge is crossed when it has one end at or below the row and the other above it.
 */
export function rowCrossings(rings: readonly AlongAcross[], rows: EvenRows): Float64Array[] {
  const starts = new Int32Array(rows.count + 1)
  eachCrossing(rings, rows, (row) => starts[row + 1]++)
  for (let row = 0; row < rows.count; row++) starts[row + 1] += starts[row]
  const crossings = new Float64Array(starts[rows.count])
  const next = starts.slice()
  eachCrossing(rings, rows, (row, along) => {
    crossings[next[row]++] = along
  })
  const inRow: Float64Array[] = []
  for (let row = 0; row < rows.count; row++)
    inRow.push(sorted(crossings.subarray(starts[row], starts[row + 1])))
  return inRow
}

/** Most rows cross a region once or twice: to begin a sort takes longer than to put those in order. */
function sorted(numbers: Float64Array): Float64Array {
  if (numbers.length > FEW) return numbers.sort()
  for (let i = 1; i < numbers.length; i++) {
    const number = numbers[i]
    let place = i
    for (; place > 0 && numbers[place - 1] > number; place--) numbers[place] = numbers[place - 1]
    numbers[place] = number
  }
  return numbers
}

function eachCrossing(
  rings: readonly AlongAcross[],
  { first, step, count }: EvenRows,
  tell: (row: number, along: number) => void,
): void {
  for (const { along, across } of rings) {
    for (let i = 0, before = along.length - 1; i < along.length; before = i++) {
      const low = Math.min(across[before], across[i])
      const high = Math.max(across[before], across[i])
      if (!(high > low)) continue
      const slope = (along[i] - along[before]) / (across[i] - across[before])
      for (let row = Math.max(0, Math.ceil((low - first) / step) - 1); row < count; row++) {
        const place = first + row * step
        if (place >= high) break
        if (place >= low) tell(row, along[before] + (place - across[before]) * slope)
      }
    }
  }
}
