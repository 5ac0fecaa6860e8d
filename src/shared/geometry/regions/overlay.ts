// Rings laid over one another, and the regions where they run round a spot as often as a rule asks.
import type { Point } from '../point'
import { type Borders, edgeBorders } from './borders'
import { type Nested, ringsNested } from './nesting'
import { type NodedEdges, ringsNoded } from './noding'
import { loopsTraced, type TracedLoop } from './tracing'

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
export type InsideRule = (windings: readonly number[], at: number) => boolean

/** A point that leaves the outline this near to where it was, in steps of the grid, is none of its corners. */
const STRAIGHT_WITHIN = 4

/** Lays the rings of several layers over one another. The answer gives the regions of one rule after another. */
export function ringsOverlaid(
  layers: readonly (readonly (readonly Point[])[])[],
): (inside: InsideRule) => Nested<TracedRing>[] {
  const rings = layers.flat()
  const edges = ringsNoded(rings)
  const plain = rings.length === 1 ? plainRing(edges, rings[0]) : null
  if (plain) {
    const none = new Array<number>(layers.length).fill(0)
    const within = layers.map((layer) => (layer.length ? plain.winding : 0))
    return (inside) => (inside(within, 0) && !inside(none, 0) ? ringsNested([plain.ring()]) : [])
  }
  const { layerOf, edgeAfter } = edgesLaid(layers)
  const borders = edgeBorders(edges, layerOf, layers.length)
  return (inside) => {
    const side = new Array<number>(borders.from.length).fill(0)
    for (let border = 0; border < side.length; border++) {
      const above = inside(borders.above, border * layers.length)
      const below = inside(borders.below, border * layers.length)
      side[border] = +below - +above
    }
    const loops = loopsTraced(borders, edges.x, edges.y, side)
    const rings = loops.map((loop) =>
      loopRing(loop, loopSources(loop, borders, edges.source), edges, edgeAfter),
    )
    return ringsNested(rings.filter(({ points }) => points.length >= 3))
  }
}

/**
 * A ring of its own whose edges meet nowhere but at their ends, as most outlines are: nothing has to be traced. It comes
 * clockwise, and begins where tracing would have begun.
 */
function plainRing({ x, y, order, from }: NodedEdges, given: readonly Point[]) {
  const count = given.length
  if (count < 3 || x.length !== count || from.length !== count) return null
  // Each point is a place of its own here, with the same number.
  const first = order[0]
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

/** Of each edge, counted over all rings, the layer and the edge that comes next in its ring. */
function edgesLaid(layers: readonly (readonly (readonly Point[])[])[]) {
  const count = layers.reduce((sum, rings) => rings.reduce((edges, ring) => edges + ring.length, sum), 0)
  const layerOf = new Array<number>(count).fill(0)
  const edgeAfter = new Array<number>(count).fill(0)
  let edge = 0
  layers.forEach((rings, layer) => {
    for (const ring of rings) {
      const first = edge
      for (const last = first + ring.length - 1; edge <= last; edge++) {
        layerOf[edge] = layer
        edgeAfter[edge] = edge === last ? first : edge + 1
      }
    }
  })
  return { layerOf, edgeAfter }
}

/** The edge that each border of a loop is a piece of: where several lie on one another, the one that was laid first. */
const loopSources = (
  loop: TracedLoop,
  { lastPiece, pieceBefore }: Borders,
  sourceOf: readonly number[],
): number[] =>
  loop.borders.map((border) => {
    let source = sourceOf[lastPiece[border]]
    for (let piece = pieceBefore[lastPiece[border]]; piece >= 0; piece = pieceBefore[piece]) {
      source = Math.min(source, sourceOf[piece])
    }
    return source
  })

/** The ring of a loop, without the places where edges that are no part of it parted one, or where two go straight on. */
function loopRing(
  { places }: TracedLoop,
  way: readonly number[],
  { x, y, givenX, givenY }: NodedEdges,
  edgeAfter: readonly number[],
): TracedRing {
  const goesStraightOn = (before: number, place: number, after: number): boolean => {
    const dx = x[after] - x[before]
    const dy = y[after] - y[before]
    const px = x[place] - x[before]
    const py = y[place] - y[before]
    const length = dx * dx + dy * dy
    const along = px * dx + py * dy
    return along > 0 && along < length && (dx * py - dy * px) ** 2 <= STRAIGHT_WITHIN ** 2 * length
  }
  const count = places.length
  const isNode = (i: number): boolean => {
    const into = way[(i + count - 1) % count]
    return edgeAfter[into] === way[i] || edgeAfter[way[i]] === into
  }

  // start where one edge ends; whether that place is a corner shows when its neighbours are known
  const start = way.findIndex((edge, i) => edge !== way[(i + count - 1) % count])
  if (start < 0) return { points: [], sources: [] }
  const corners = [start]
  for (let k = 1; k < count; k++) {
    const i = (start + k) % count
    const last = corners[corners.length - 1]
    if (way[i] === way[(i + count - 1) % count] && way[i] === way[last]) continue
    if (!isNode(i) && goesStraightOn(places[last], places[i], places[(i + 1) % count])) continue
    corners.push(i)
  }
  if (
    !isNode(start) &&
    goesStraightOn(places[corners[corners.length - 1]], places[start], places[corners[1]])
  ) {
    corners.shift()
  }
  return {
    points: corners.map((i) => ({ x: givenX[places[i]], y: givenY[places[i]] })),
    sources: corners.map((i) => way[i]),
  }
}
