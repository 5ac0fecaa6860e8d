// Lines that run just inside an edge: the way of an edge under-sew and of runs that a border will cover.
import { BoxGrid } from '../../src/shared/geometry/box-grid'
import { type FlatRegion, type FlatRing, flatRingDoubleArea } from './flat-region'

/** The longest way between two points of the line, in document units. */
const STEP = 20

/**
 * For each contour of a region the closed line inside the region at a distance from it, or a third of the way across
 * where the region is narrower than three times the distance.
 */
export function innerLines(region: FlatRegion, distance: number): FlatRing[] {
  const rings = [...region.outlines, ...region.holes].filter((ring) => ring.length >= 6)
  const room = new Room(rings)
  return rings.map((ring, index) => {
    // The inside lies to the right of a walk that runs clockwise on screen.
    const clockwise = flatRingDoubleArea(ring) >= 0
    const into = clockwise === index < region.outlines.length ? 1 : -1
    return innerLine(ring, into, distance, room)
  })
}

function innerLine(ring: FlatRing, into: number, distance: number, room: Room): FlatRing {
  const line: number[] = []
  const count = ring.length / 2
  const at = (i: number) => ((i % count) + count) % count
  const add = (x: number, y: number, normalX: number, normalY: number, wanted: number) => {
    const free = room.ahead(x, y, normalX, normalY, wanted * 3)
    const reach = Math.min(wanted, free / 3)
    line.push(x + normalX * reach, y + normalY * reach)
  }
  let sinceLast = STEP
  for (let i = 0; i < count; i++) {
    const x = ring[i * 2]
    const y = ring[i * 2 + 1]
    const beforeX = x - ring[at(i - 1) * 2]
    const beforeY = y - ring[at(i - 1) * 2 + 1]
    const afterX = ring[at(i + 1) * 2] - x
    const afterY = ring[at(i + 1) * 2 + 1] - y
    const lengthBefore = Math.hypot(beforeX, beforeY)
    const lengthAfter = Math.hypot(afterX, afterY)
    if (lengthAfter === 0) continue
    const normalX = (-afterY / lengthAfter) * into
    const normalY = (afterX / lengthAfter) * into

    // At a node the line follows the bisector, further in the sharper the corner is.
    const turn = lengthBefore > 0 ? (beforeX * afterX + beforeY * afterY) / (lengthBefore * lengthAfter) : 1
    if (turn < 0.97 || sinceLast >= STEP / 2) {
      const bisectorX = normalX - (beforeY / (lengthBefore || 1)) * into
      const bisectorY = normalY + (beforeX / (lengthBefore || 1)) * into
      const length = Math.hypot(bisectorX, bisectorY)
      if (length > 0.05) {
        add(x, y, bisectorX / length, bisectorY / length, Math.min(3, 2 / length) * distance)
        sinceLast = 0
      }
    }
    const parts = Math.ceil(lengthAfter / STEP)
    for (let k = 1; k < parts; k++) {
      add(x + (afterX * k) / parts, y + (afterY * k) / parts, normalX, normalY, distance)
      sinceLast = 0
    }
    sinceLast += lengthAfter / Math.max(1, parts)
  }
  return Float64Array.from(line)
}

/** Tells how far a place inside the region is from the edge ahead. */
class Room {
  readonly #edges: Float64Array
  readonly #grid: BoxGrid

  constructor(rings: readonly FlatRing[]) {
    const count = rings.reduce((sum, ring) => sum + ring.length / 2, 0)
    const edges = new Float64Array(count * 4)
    const bounds = new Float64Array(count * 4)
    let at = 0
    for (const ring of rings) {
      let x = ring[ring.length - 2]
      let y = ring[ring.length - 1]
      for (let i = 0; i < ring.length; i += 2, at += 4) {
        edges[at] = x
        edges[at + 1] = y
        x = ring[i]
        y = ring[i + 1]
        edges[at + 2] = x
        edges[at + 3] = y
        bounds[at] = Math.min(edges[at], x)
        bounds[at + 1] = Math.min(edges[at + 1], y)
        bounds[at + 2] = Math.max(edges[at], x)
        bounds[at + 3] = Math.max(edges[at + 1], y)
      }
    }
    this.#edges = edges
    this.#grid = new BoxGrid(bounds)
  }

  /** The way from a place on the edge to the next edge in a direction, looked for up to `longest`. */
  ahead(x: number, y: number, directionX: number, directionY: number, longest: number): number {
    const edges = this.#edges
    const toX = x + directionX * longest
    const toY = y + directionY * longest
    let free = longest
    this.#grid.eachMeeting(Math.min(x, toX), Math.min(y, toY), Math.max(x, toX), Math.max(y, toY), (edge) => {
      const at = edge * 4
      const edgeX = edges[at + 2] - edges[at]
      const edgeY = edges[at + 3] - edges[at + 1]
      const cross = directionX * edgeY - directionY * edgeX
      if (Math.abs(cross) < 1e-9) return
      const offX = edges[at] - x
      const offY = edges[at + 1] - y
      const share = (offX * directionY - offY * directionX) / cross
      if (share < 0 || share > 1) return
      const way = (offX * edgeY - offY * edgeX) / cross
      if (way > 0.5 && way < free) free = way
    })
    return free
  }
}
