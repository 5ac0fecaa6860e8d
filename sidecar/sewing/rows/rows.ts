// Rows: parallel lines through a region, each cut into the spans that lie inside it.
import type { FlatRegion, FlatRing } from '../flat-region'
import type { RowSpace } from './row-space'

/** Where spans begin and end along their rows. */
export interface RowEnds {
  readonly from: Float64Array
  readonly to: Float64Array
}

export interface Rows extends RowEnds {
  readonly space: RowSpace
  /** Where each row lies across the rows, ascending. */
  readonly v: Float64Array
  /** The spans of row r are those from first[r] up to first[r + 1]. */
  readonly first: Int32Array
  /** Which ends of each span lie at a hole: 1 its beginning, 2 its end, 3 both. */
  readonly atHole: Uint8Array
}

/** A region seen in row space, ready to be cut into rows. */
export interface RegionInRows {
  space: RowSpace
  outlines: FlatRing[]
  holes: FlatRing[]
  /** How far the outline reaches across the rows. */
  lowest: number
  highest: number
}

export function regionInRows(region: FlatRegion, space: RowSpace): RegionInRows {
  const outlines = region.outlines.map((ring) => space.ringInRows(ring))
  const holes = region.holes.map((ring) => space.ringInRows(ring))
  let lowest = Infinity
  let highest = -Infinity
  for (const ring of outlines) {
    for (let i = 1; i < ring.length; i += 2) {
      if (ring[i] < lowest) lowest = ring[i]
      if (ring[i] > highest) highest = ring[i]
    }
  }
  return { space, outlines, holes, lowest, highest }
}

/** Rows spread evenly over the region, about `pitch` apart; at least one. */
export function evenRows({ lowest, highest }: RegionInRows, pitch: number): Float64Array {
  const range = highest - lowest
  const count = Math.max(1, Math.floor(range / pitch + 1e-9))
  const v = new Float64Array(count)
  for (let row = 0; row < count; row++) v[row] = lowest + ((row + 0.5) * range) / count
  return v
}

// What a crossing changes about the place beyond it.
const OUTLINE = 1
const HOLE = 2

/** By how often the outlines and the holes run round a place: an island in a hole has one outline more than holes. */
export const isInside = (outlines: number, holes: number): boolean => Math.abs(outlines) > Math.abs(holes)

/** Cuts the region along the rows. An edge meets a row when one end lies at or before it and the other beyond. */
export function cutRows(region: RegionInRows, v: Float64Array): Rows {
  const rows = v.length
  const first = new Int32Array(rows + 1)
  const evenPitch = rows > 1 ? (v[rows - 1] - v[0]) / (rows - 1) : 1

  /** The first row at or beyond a place. */
  const rowFrom = (place: number): number => {
    let row = Math.min(rows, Math.max(0, Math.ceil((place - v[0]) / evenPitch)))
    while (row > 0 && v[row - 1] >= place) row--
    while (row < rows && v[row] < place) row++
    return row
  }

  // Count the crossings of each row, so that all of them fit into flat lists.
  const rings = [...region.outlines, ...region.holes]
  for (const ring of rings) {
    let row = ring.length ? rowFrom(ring[ring.length - 1]) : 0
    for (let i = 1; i < ring.length; i += 2) {
      const next = rowFrom(ring[i])
      for (let r = Math.min(row, next); r < Math.max(row, next); r++) first[r + 1]++
      row = next
    }
  }
  for (let r = 0; r < rows; r++) first[r + 1] += first[r]
  const crossings = new Float64Array(first[rows])
  const kinds = new Int8Array(first[rows])
  const filled = first.slice(0, rows)

  for (let ringIndex = 0; ringIndex < rings.length; ringIndex++) {
    const ring = rings[ringIndex]
    const kind = ringIndex < region.outlines.length ? OUTLINE : HOLE
    if (ring.length === 0) continue
    let u = ring[ring.length - 2]
    let at = ring[ring.length - 1]
    let row = rowFrom(at)
    for (let i = 0; i < ring.length; i += 2) {
      const nextU = ring[i]
      const nextAt = ring[i + 1]
      const next = rowFrom(nextAt)
      if (next !== row) {
        const slope = (nextU - u) / (nextAt - at)
        const sign = next > row ? kind : -kind
        for (let r = Math.min(row, next); r < Math.max(row, next); r++) {
          const place = filled[r]++
          crossings[place] = u + (v[r] - at) * slope
          kinds[place] = sign
        }
      }
      u = nextU
      at = nextAt
      row = next
    }
  }

  const from = new Float64Array(crossings.length >> 1)
  const to = new Float64Array(crossings.length >> 1)
  const atHole = new Uint8Array(crossings.length >> 1)
  let spans = 0
  let begin = 0
  for (let r = 0; r < rows; r++) {
    const end = first[r + 1]
    sortCrossings(crossings, kinds, begin, end)
    first[r] = spans
    let outline = 0
    let hole = 0
    let inside = false
    for (let i = begin; i < end; i++) {
      const kind = kinds[i]
      if (kind === OUTLINE || kind === -OUTLINE) outline += kind
      else hole += kind / HOLE
      const nowInside = isInside(outline, hole)
      if (nowInside === inside) continue
      inside = nowInside
      if (inside) {
        // Two spans that touch are one: a ring touched itself or a hole without width lies between them.
        if (spans > first[r] && crossings[i] - to[spans - 1] < 1e-6) spans--
        else {
          from[spans] = crossings[i]
          atHole[spans] = kind === HOLE || kind === -HOLE ? 1 : 0
        }
      } else {
        to[spans] = crossings[i]
        atHole[spans] = (atHole[spans] & 1) | (kind === HOLE || kind === -HOLE ? 2 : 0)
        if (to[spans] - from[spans] > 1e-6) spans++
      }
    }
    begin = end
  }
  first[rows] = spans
  return {
    space: region.space,
    v,
    first,
    atHole,
    from: from.subarray(0, spans),
    to: to.subarray(0, spans),
  }
}

function sortCrossings(u: Float64Array, kinds: Int8Array, begin: number, end: number): void {
  if (end - begin > 48) {
    sortManyCrossings(u, kinds, begin, end)
    return
  }
  for (let i = begin + 1; i < end; i++) {
    const place = u[i]
    const kind = kinds[i]
    let j = i - 1
    for (; j >= begin && u[j] > place; j--) {
      u[j + 1] = u[j]
      kinds[j + 1] = kinds[j]
    }
    u[j + 1] = place
    kinds[j + 1] = kind
  }
}

function sortManyCrossings(u: Float64Array, kinds: Int8Array, begin: number, end: number): void {
  const order = Uint32Array.from({ length: end - begin }, (_, i) => begin + i).sort((a, b) => u[a] - u[b])
  const sortedU = Float64Array.from(order, (i) => u[i])
  const sortedKinds = Int8Array.from(order, (i) => kinds[i])
  u.set(sortedU, begin)
  kinds.set(sortedKinds, begin)
}
