// How wide an area is at its widest place: the radius of the largest circle that fits into it.
import { pointsBox } from '../geometry/box'
import type { Point } from '../geometry/point'

type Rings = readonly (readonly Point[])[]

const MOST_CELLS = 200_000

/** A square that may hold the centre of the circle. */
interface Cell {
  x: number
  y: number
  half: number
  /** Of its centre, from the nearest edge; below 0 outside the area. */
  distance: number
  /** The most that any of its points can have. */
  promise: number
}

/**
 * In the units of the points, to within the precision. The holes belong to the area's outside.
 * @param wanted whoever only asks whether the radius is greater than this is answered sooner, with any radius that tells it
 */
export function inscribedRadius(
  outline: readonly Point[],
  holes: Rings = [],
  precision = 0.5,
  wanted?: number,
): number {
  const box = pointsBox(outline)
  if (outline.length < 3 || !box) return 0
  const size = Math.min(box.maxX - box.minX, box.maxY - box.minY)
  if (!(size > 0)) return 0

  const edges = ringEdges([outline, ...holes.filter((hole) => hole.length >= 3)])
  const cellAt = (x: number, y: number, half: number): Cell => {
    const distance = signedDistance(edges, x, y)
    return { x, y, half, distance, promise: distance + half * Math.SQRT2 }
  }

  const cells: Cell[] = []
  const half = size / 2
  for (let x = box.minX; x < box.maxX; x += size) {
    for (let y = box.minY; y < box.maxY; y += size) addCell(cells, cellAt(x + half, y + half, half))
  }
  let best = cellAt((box.minX + box.maxX) / 2, (box.minY + box.maxY) / 2, 0).distance

  for (let taken = 0; cells.length > 0 && taken < MOST_CELLS; taken++) {
    const cell = takeCell(cells)
    best = Math.max(best, cell.distance)
    // No other cell can promise more than this one.
    if (cell.promise - best <= precision) break
    if (wanted !== undefined && (best > wanted || cell.promise <= wanted)) break
    const quarter = cell.half / 2
    for (const dx of [-quarter, quarter]) {
      for (const dy of [-quarter, quarter]) addCell(cells, cellAt(cell.x + dx, cell.y + dy, quarter))
    }
  }
  return Math.max(0, best)
}

/** Every edge as its two ends, one after another. */
function ringEdges(rings: Rings): Float64Array {
  const edges = new Float64Array(rings.reduce((sum, ring) => sum + ring.length * 4, 0))
  let at = 0
  for (const ring of rings) {
    let from = ring[ring.length - 1]
    for (const to of ring) {
      edges[at++] = from.x
      edges[at++] = from.y
      edges[at++] = to.x
      edges[at++] = to.y
      from = to
    }
  }
  return edges
}

/** The distance from the nearest edge, below 0 outside: where a ray to the right crosses an even number of edges. */
function signedDistance(edges: Float64Array, x: number, y: number): number {
  let nearest = Infinity
  let isInside = false
  for (let i = 0; i < edges.length; i += 4) {
    const ax = edges[i]
    const ay = edges[i + 1]
    const dx = edges[i + 2] - ax
    const dy = edges[i + 3] - ay
    if (ay > y !== ay + dy > y && x < ax + (dx * (y - ay)) / dy) isInside = !isInside
    const length = dx * dx + dy * dy
    const share = length > 0 ? Math.min(1, Math.max(0, ((x - ax) * dx + (y - ay) * dy) / length)) : 0
    const offX = x - ax - share * dx
    const offY = y - ay - share * dy
    nearest = Math.min(nearest, offX * offX + offY * offY)
  }
  return isInside ? Math.sqrt(nearest) : -Math.sqrt(nearest)
}

// The cells form a heap: the one that promises most stands first, each before the two that hang from it.

function addCell(cells: Cell[], cell: Cell): void {
  let place = cells.length
  while (place > 0) {
    const above = (place - 1) >> 1
    if (cells[above].promise >= cell.promise) break
    cells[place] = cells[above]
    place = above
  }
  cells[place] = cell
}

function takeCell(cells: Cell[]): Cell {
  const first = cells[0]
  const last = cells.pop()!
  if (cells.length === 0) return first
  let place = 0
  for (;;) {
    let below = place * 2 + 1
    if (below + 1 < cells.length && cells[below + 1].promise > cells[below].promise) below++
    if (below >= cells.length || cells[below].promise <= last.promise) break
    cells[place] = cells[below]
    place = below
  }
  cells[place] = last
  return first
}
