// How much room a line leaves for what is sewn beside it: less among small teeth, on thin legs and on tight bends.
import type { Point } from '../../../src/shared/geometry/point'
import { polylineLength, polylineResampled } from '../../../src/shared/geometry/polyline'
import { BAND_STEP } from '../columns/band'

/** Places along a line at about equal steps. */
export interface Places {
  readonly x: Float64Array
  readonly y: Float64Array
}

/** Around each place the line is looked at over so many wanted reaches: a single corner takes no room from anything. */
const AROUND = 3
/** To know the usual one it's enough to look at every so many places. */
const LOOKED_AT = 4
/** Rooms are compared in so many levels. */
const LEVELS = 64

function placesOf(points: readonly Point[]): Places {
  const x = new Float64Array(points.length)
  const y = new Float64Array(points.length)
  for (let i = 0; i < points.length; i++) {
    x[i] = points[i].x
    y[i] = points[i].y
  }
  return { x, y }
}

export const placesBetween = ({ x, y }: Places, from: number, to: number): Places => ({
  x: x.subarray(from, to),
  y: y.subarray(from, to),
})

/** The room that half of a line has, up to what is wanted. */
export function usualRoom(line: readonly Point[], wanted: number): number {
  const places = polylineResampled(line, Math.max(2, Math.round(polylineLength(line) / BAND_STEP)))
  const rooms = roomsBeside(placesOf(places), wanted, LOOKED_AT).sort()
  return rooms[rooms.length >> 1]
}

/** The share of the wanted room that there is around each place, at least a least one; nothing where there is room everywhere. */
export function roomShares(places: Places, step: number, wanted: number, least: number): Float64Array | null {
  const rooms = roomsBeside(places, wanted)
  const around = Math.ceil((AROUND * wanted) / step / 2)
  const medians = medianLevels(rooms, wanted, around)
  if (medians.every((level) => level === LEVELS)) return null
  const count = rooms.length
  const sums = new Float64Array(count + 1)
  for (let i = 0; i < count; i++) sums[i + 1] = sums[i] + medians[i]
  const shares = new Float64Array(count)
  for (let i = 0; i < count; i++) {
    const from = Math.max(0, i - around)
    const to = Math.min(count, i + around + 1)
    shares[i] = Math.max(least, (sums[to] - sums[from]) / (to - from) / LEVELS)
  }
  return shares
}

/** The median of the rooms around each one, in levels. */
function medianLevels(rooms: Float64Array, wanted: number, around: number): Uint8Array {
  const count = rooms.length
  const levels = new Uint8Array(count)
  for (let i = 0; i < count; i++) levels[i] = Math.round((rooms[i] / wanted) * LEVELS)
  const found = new Uint8Array(count)
  const counts = new Uint16Array(LEVELS + 1)
  let median = LEVELS
  /** How many of those around are less than the median. */
  let less = 0
  const add = (level: number, by: 1 | -1) => {
    counts[level] += by
    if (level < median) less += by
  }
  for (let i = -around; i < count; i++) {
    if (i + around < count) add(levels[i + around], 1)
    if (i > around) add(levels[i - around - 1], -1)
    if (i < 0) continue
    const half = (Math.min(count, i + around + 1) - Math.max(0, i - around)) >> 1
    while (less > half) less -= counts[--median]
    while (less + counts[median] <= half) less += counts[median++]
    found[i] = median
  }
  return found
}

/** The radius of the largest circle that touches the line at every so many places, on either side, and has no other part of it inside. */
function roomsBeside({ x, y }: Places, wanted: number, every = 1): Float64Array {
  const count = x.length
  const size = 2 * wanted
  let minX = Infinity
  let minY = Infinity
  let maxX = -Infinity
  let maxY = -Infinity
  for (let i = 0; i < count; i++) {
    minX = Math.min(minX, x[i])
    minY = Math.min(minY, y[i])
    maxX = Math.max(maxX, x[i])
    maxY = Math.max(maxY, y[i])
  }
  // The places in the order of cells, with an empty cell around them all.
  const columns = Math.floor((maxX - minX) / size) + 3
  const rows = Math.floor((maxY - minY) / size) + 3
  const cells = new Uint32Array(count)
  const starts = new Uint32Array(columns * rows + 1)
  for (let i = 0; i < count; i++) {
    cells[i] = (Math.floor((y[i] - minY) / size) + 1) * columns + Math.floor((x[i] - minX) / size) + 1
    starts[cells[i] + 1]++
  }
  for (let cell = 0; cell < columns * rows; cell++) starts[cell + 1] += starts[cell]
  const next = starts.slice()
  const sortedX = new Float64Array(count)
  const sortedY = new Float64Array(count)
  for (let i = 0; i < count; i++) {
    const at = next[cells[i]]++
    sortedX[at] = x[i]
    sortedY[at] = y[i]
  }

  const rooms = new Float64Array(Math.ceil(count / every))
  for (let i = 0; i < count; i += every) {
    const before = Math.max(0, i - 1)
    const after = Math.min(count - 1, i + 1)
    const alongX = x[after] - x[before]
    const alongY = y[after] - y[before]
    const length = Math.sqrt(alongX * alongX + alongY * alongY) || 1
    const acrossX = -alongY / length
    const acrossY = alongX / length
    let widest = size
    for (let row = cells[i] - columns; row <= cells[i] + columns; row += columns) {
      for (let k = starts[row - 1]; k < starts[row + 2]; k++) {
        const dx = sortedX[k] - x[i]
        const dy = sortedY[k] - y[i]
        const beside = Math.abs(dx * acrossX + dy * acrossY)
        const distance = dx * dx + dy * dy
        if (distance < beside * widest && beside > 1e-6) widest = distance / beside
      }
    }
    rooms[i / every] = widest / 2
  }
  return rooms
}
