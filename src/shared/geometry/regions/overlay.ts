// Rings laid over one another, and the regions where they run round a spot as often as a rule asks.
import type { Point } from '../point'
import { type Borders, edgeBorders } from './borders'
import { type Nested, ringsNested } from './nesting'
import { type NodedEdges, ringsNoded } from './noding'
import { type TracedWay, traceLoops } from './tracing'
import { USUAL_ROOM, withRoom } from './working-lists'

/** A ring of a result that knows where it comes from. */
export interface TracedRing {
  points: Point[]
  /** for each point the edge that leads on to the next, counted over all rings that were laid */
  sources: number[]
}

/**
 * Whether a spot belongs to a result: `windings[at + layer]` is how often the rings of a layer run round it, clockwise
 * on screen counted up, anticlockwise down.
 */
export type InsideRule = (windings: ArrayLike<number>, at: number) => boolean

/** A point that leaves the outline this near to where it was, in steps of the grid, is none of its corners. */
const STRAIGHT_WITHIN = 4

type Layers = readonly (readonly (readonly Point[])[])[]

interface Overlay {
  readonly edges: NodedEdges
  readonly borders: Borders
}

/** The layers that were laid last: the lists that the overlay stands in hold until others are laid. */
let last: { readonly layers: Layers; readonly overlay: Overlay } | null = null

/** Lays the rings of several layers over one another. The answer gives the regions of one rule after another. */
export function ringsOverlaid(layers: Layers): (inside: InsideRule) => Nested<TracedRing>[] {
  last = null
  const rings = layers.flat()
  const edges = ringsNoded(rings)
  const plain = rings.length === 1 ? plainRing(edges, rings[0]) : null
  if (plain) {
    const none = new Array<number>(layers.length).fill(0)
    const within = layers.map((layer) => (layer.length ? plain.winding : 0))
    return (inside) => (inside(within, 0) && !inside(none, 0) ? ringsNested([plain.ring()]) : [])
  }
  last = { layers, overlay: laid(layers, edges) }
  return (inside) => {
    if (last?.layers !== layers) last = { layers, overlay: laid(layers, ringsNoded(rings)) }
    return ringsNested(ringsInside(last.overlay, layers.length, inside))
  }
}

function laid(layers: Layers, edges: NodedEdges): Overlay {
  numberEdges(layers)
  return { edges, borders: edgeBorders(edges, layerOf, layers.length) }
}

function ringsInside({ edges, borders }: Overlay, layers: number, inside: InsideRule): TracedRing[] {
  side = withRoom(side, borders.count)
  for (let border = 0; border < borders.count; border++) {
    const above = inside(borders.above, border * layers)
    const below = inside(borders.below, border * layers)
    side[border] = +below - +above
  }
  const rings: TracedRing[] = []
  traceLoops(borders, edges, side, (way, first, end) => {
    const ring = loopRing(way, first, end, borders, edges)
    if (ring && ring.points.length >= 3) rings.push(ring)
  })
  return rings
}

let side = new Int32Array(USUAL_ROOM)
/** Of each edge, counted over all rings, the layer and the edge that comes next in its ring. */
let layerOf = new Int32Array(USUAL_ROOM)
let edgeAfter = new Int32Array(USUAL_ROOM)

function numberEdges(layers: Layers): void {
  let edge = 0
  layers.forEach((rings, layer) => {
    for (const ring of rings) {
      const first = edge
      const end = first + ring.length
      layerOf = withRoom(layerOf, end)
      edgeAfter = withRoom(edgeAfter, end)
      for (; edge < end; edge++) {
        layerOf[edge] = layer
        edgeAfter[edge] = edge + 1 === end ? first : edge + 1
      }
    }
  })
}

/**
 * A ring of its own whose edges meet nowhere but at their ends, as most outlines are: nothing has to be traced. It comes
 * clockwise, and begins where tracing would have begun.
 */
function plainRing({ places, pieces, x, y }: NodedEdges, given: readonly Point[]) {
  const count = given.length
  if (count < 3 || places !== count || pieces !== count) return null
  // Each point is a place of its own here, with the same number.
  let first = 0
  for (let i = 1; i < count; i++) if (x[i] < x[first] || (x[i] === x[first] && y[i] < y[first])) first = i
  const before = (first + count - 1) % count
  const after = (first + 1) % count
  const turn = (x[after] - x[first]) * (y[before] - y[first]) - (y[after] - y[first]) * (x[before] - x[first])
  if (turn === 0) return null
  const isClockwise = turn > 0
  const isLast = first === count - 1
  const start = isClockwise === isLast ? first : isClockwise ? before : isLast ? after : first
  const step = isClockwise ? 1 : count - 1
  const ring = (): TracedRing => {
    const points: Point[] = []
    const sources: number[] = []
    for (let i = 0, place = start; i < count; i++, place = (place + step) % count) {
      points.push(given[place])
      sources.push(isClockwise ? place : (place + step) % count)
    }
    return { points, sources }
  }
  return { winding: isClockwise ? 1 : -1, ring }
}

/** The edge that a border is a piece of: where several lie on one another, the one that was laid first. */
function borderSource({ lastPiece, pieceBefore }: Borders, sourceOf: Int32Array, border: number): number {
  let source = sourceOf[lastPiece[border]]
  for (let piece = pieceBefore[lastPiece[border]]; piece >= 0; piece = pieceBefore[piece]) {
    source = Math.min(source, sourceOf[piece])
  }
  return source
}

/** For each border of a loop the edge that it is a piece of, and which of its places are corners. */
let loopSources = new Int32Array(USUAL_ROOM)
let corners = new Int32Array(USUAL_ROOM)

/** The ring of a loop, without the places where edges that are no part of it parted one, or where two go straight on. */
function loopRing(
  way: TracedWay,
  first: number,
  end: number,
  borders: Borders,
  { x, y, givenX, givenY, source }: NodedEdges,
): TracedRing | null {
  const count = end - first
  loopSources = withRoom(loopSources, count)
  corners = withRoom(corners, count)
  const sources = loopSources
  for (let i = 0; i < count; i++) sources[i] = borderSource(borders, source, way.borders[first + i])
  const placeAt = (i: number) => way.places[first + i]
  const goesStraightOn = (before: number, place: number, after: number): boolean => {
    const dx = x[after] - x[before]
    const dy = y[after] - y[before]
    const px = x[place] - x[before]
    const py = y[place] - y[before]
    const length = dx * dx + dy * dy
    const along = px * dx + py * dy
    return along > 0 && along < length && (dx * py - dy * px) ** 2 <= STRAIGHT_WITHIN ** 2 * length
  }
  const isNode = (i: number): boolean => {
    const into = sources[i === 0 ? count - 1 : i - 1]
    return edgeAfter[into] === sources[i] || edgeAfter[sources[i]] === into
  }

  // start where one edge ends; whether that place is a corner shows when its neighbours are known
  let start = 0
  while (start < count && sources[start] === sources[start === 0 ? count - 1 : start - 1]) start++
  if (start === count) return null
  let cornerCount = 1
  corners[0] = start
  for (let k = 1; k < count; k++) {
    const i = (start + k) % count
    const last = corners[cornerCount - 1]
    if (sources[i] === sources[i === 0 ? count - 1 : i - 1] && sources[i] === sources[last]) continue
    if (!isNode(i) && goesStraightOn(placeAt(last), placeAt(i), placeAt((i + 1) % count))) continue
    corners[cornerCount++] = i
  }
  const isCorner =
    isNode(start) ||
    !goesStraightOn(placeAt(corners[cornerCount - 1]), placeAt(start), placeAt(corners[1 % cornerCount]))
  const ring: TracedRing = { points: [], sources: [] }
  for (let k = isCorner ? 0 : 1; k < cornerCount; k++) {
    const place = placeAt(corners[k])
    ring.points.push({ x: givenX[place], y: givenY[place] })
    ring.sources.push(sources[corners[k]])
  }
  return ring
}
