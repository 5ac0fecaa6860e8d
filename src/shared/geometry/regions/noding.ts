// Lays rings on a fine grid of whole numbers and parts their edges where they meet, so that afterwards edges have
// nothing in common but their ends. All tests on the grid are exact; that is what makes the operations on regions safe.
import { BoxGrid, GridMemory } from '../box-grid'
import { BoxRow } from '../box-row'
import { type Point, pointIsFinite } from '../point'
import { USUAL_ROOM, withRoom } from './working-lists'

/**
 * Steps of the grid in a document unit: 0.1 µm each. A power of two, so that whole and half units fall on the grid and
 * results can be taken up again without a loss.
 */
const GRID_STEPS = 1024
/** Coordinates stay below this on the grid, where the tests' products are exact. Huge designs take a coarser grid. */
const GRID_REACH = 2 ** 25
/**
 * Places this near to each other are one, and a place this near to an edge lies on it, in steps: edges that were turned
 * and rounded still meet their neighbours. Of three places at least this far apart only one can lie on the edge between
 * the other two, so that parting edges comes to an end.
 */
const SAME_PLACE = 3
const ON_EDGE = 2
/** Places are looked up by cells of 64 steps. */
const CELL_BITS = 6
/** Each round settles what the one before has moved. Two or three are usual. */
const MOST_ROUNDS = 40
/** Lines that cross more often than this are a scribble, and would take minutes and all memory. */
const MOST_CROSSINGS = 200_000
/** So are lines of which so many lie side by side. */
const MOST_COMPARED = 25_000_000

/** Thrown for outlines that nobody can work with. */
export class TangledOutlines extends Error {
  constructor() {
    super('The outlines cross too often to be worked with.')
  }
}

/**
 * Edges and the places between which they run, in lists that are longer than what stands in them. They hold until rings are
 * noded again: lists of its own for each outline would take longer to make than most outlines take to be parted.
 */
export interface NodedEdges {
  places: number
  /** the places on the grid */
  x: Float64Array
  y: Float64Array
  /** the same places in document units: points that were given stay as they were */
  givenX: Float64Array
  givenY: Float64Array
  pieces: number
  /** each piece of an edge runs between two places, as the edge did */
  from: Int32Array
  to: Int32Array
  /** the edge that it is a piece of, counted over all rings; edges without length are counted too */
  source: Int32Array
  /** The numbers of the places from left to right, those above one another from top to bottom. */
  leftToRight(): Int32Array
}

export function ringsNoded(rings: readonly (readonly Point[])[]): NodedEdges {
  let points = 0
  for (const ring of rings) points += ring.length
  places.begin(points, stepsFor(rings))
  edges.begin(points)
  ringPlaces = withRoom(ringPlaces, points)
  let count = 0
  for (const ring of rings) {
    layRing(ring, count)
    count += ring.length
  }

  const work = { compared: 0 }
  for (let round = 0; round < MOST_ROUNDS; round++) {
    if (!findCuts(work)) break
    cutEdges()
  }
  const { x, y, givenX, givenY } = places
  const { from, to, source } = edges
  return {
    places: places.count,
    x,
    y,
    givenX,
    givenY,
    pieces: edges.count,
    from,
    to,
    source,
    leftToRight: () => places.leftToRight(),
  }
}

/** The place of each point of the ring that is laid; −1 for a point that is nowhere. */
let ringPlaces = new Int32Array(USUAL_ROOM)

/** @param first the number of the ring's first edge */
function layRing(ring: readonly Point[], first: number): void {
  let before = -1
  for (let i = 0; i < ring.length; i++) {
    const point = ring[i]
    ringPlaces[i] = pointIsFinite(point) ? places.given(point.x, point.y) : -1
    if (ringPlaces[i] >= 0) before = i
  }
  for (let i = 0; i < ring.length; i++) {
    if (ringPlaces[i] < 0) continue
    if (ringPlaces[before] !== ringPlaces[i]) edges.add(ringPlaces[before], ringPlaces[i], first + before, 1)
    before = i
  }
}

function stepsFor(rings: readonly (readonly Point[])[]): number {
  let farthest = 0
  for (const ring of rings) {
    for (const point of ring) {
      if (pointIsFinite(point)) farthest = Math.max(farthest, Math.abs(point.x), Math.abs(point.y))
    }
  }
  let steps = GRID_STEPS
  while (farthest * steps > GRID_REACH) steps /= 2
  return steps
}

class Edges {
  count = 0
  from = new Int32Array(USUAL_ROOM)
  to = new Int32Array(USUAL_ROOM)
  source = new Int32Array(USUAL_ROOM)
  /** 1 for edges that have not been compared with the others where they run now */
  moved = new Int32Array(USUAL_ROOM)

  /** Forgets the edges that it holds. */
  begin(expected: number): void {
    this.count = 0
    this.makeRoom(expected)
  }

  add(from: number, to: number, source: number, moved: number): void {
    const edge = this.count++
    if (edge === this.from.length) this.makeRoom(this.count)
    this.from[edge] = from
    this.to[edge] = to
    this.source[edge] = source
    this.moved[edge] = moved
  }

  private makeRoom(count: number): void {
    this.from = withRoom(this.from, count)
    this.to = withRoom(this.to, count)
    this.source = withRoom(this.source, count)
    this.moved = withRoom(this.moved, count)
  }
}

/** Places on the grid, each numbered once. */
class Places {
  count = 0
  x = new Float64Array(USUAL_ROOM)
  y = new Float64Array(USUAL_ROOM)
  givenX = new Float64Array(USUAL_ROOM)
  givenY = new Float64Array(USUAL_ROOM)
  /** the latest place of each group of cells, and for each place the one before it in its group */
  private latest = new Int32Array(0)
  private before = new Int32Array(USUAL_ROOM)
  private groups = 0
  private gridSteps = GRID_STEPS
  private keys = new Float64Array(USUAL_ROOM)
  private order = new Int32Array(USUAL_ROOM)

  /** Forgets the places that it holds. */
  begin(expected: number, gridSteps: number): void {
    this.count = 0
    this.gridSteps = gridSteps
    this.groups = 2 ** Math.ceil(Math.log2(expected + 1) + 1)
    this.latest = withRoom(this.latest, this.groups)
    this.latest.fill(-1, 0, this.groups)
  }

  /** The number of the place of a point in document units. */
  given(x: number, y: number): number {
    return this.numberOf(Math.round(x * this.gridSteps), Math.round(y * this.gridSteps), x, y)
  }

  /** The number of a place on the grid. */
  at(x: number, y: number): number {
    return this.numberOf(x, y, x / this.gridSteps, y / this.gridSteps)
  }

  /** A known place that is as good as the same serves as well. */
  private numberOf(x: number, y: number, givenX: number, givenY: number): number {
    const right = (x + SAME_PLACE) >> CELL_BITS
    const bottom = (y + SAME_PLACE) >> CELL_BITS
    for (let column = (x - SAME_PLACE) >> CELL_BITS; column <= right; column++) {
      for (let row = (y - SAME_PLACE) >> CELL_BITS; row <= bottom; row++) {
        for (let place = this.latest[this.group(column, row)]; place >= 0; place = this.before[place]) {
          const dx = this.x[place] - x
          const dy = this.y[place] - y
          if (dx * dx + dy * dy < SAME_PLACE * SAME_PLACE) return place
        }
      }
    }
    const place = this.count++
    if (place === this.x.length) this.makeRoom()
    const group = this.group(x >> CELL_BITS, y >> CELL_BITS)
    this.x[place] = x
    this.y[place] = y
    this.givenX[place] = givenX
    this.givenY[place] = givenY
    this.before[place] = this.latest[group]
    this.latest[group] = place
    return place
  }

  leftToRight(): Int32Array {
    const { x, y, count } = this
    this.keys = withRoom(this.keys, count)
    this.order = withRoom(this.order, count)
    // one number holds both coordinates; numbers sort many times faster than places
    const keys = this.keys.subarray(0, count)
    for (let place = 0; place < count; place++) {
      keys[place] = (x[place] + GRID_REACH) * 4 * GRID_REACH + y[place] + GRID_REACH
    }
    keys.sort()
    for (let i = 0; i < count; i++) {
      const column = Math.floor(keys[i] / (4 * GRID_REACH))
      this.order[i] = this.known(column - GRID_REACH, keys[i] - column * 4 * GRID_REACH - GRID_REACH)
    }
    return this.order
  }

  /** The number of the place that lies exactly there. */
  private known(x: number, y: number): number {
    let place = this.latest[this.group(x >> CELL_BITS, y >> CELL_BITS)]
    while (this.x[place] !== x || this.y[place] !== y) place = this.before[place]
    return place
  }

  private group(column: number, row: number): number {
    return (Math.imul(column, 0x9e3779b1) ^ Math.imul(row, 0x85ebca6b)) & (this.groups - 1)
  }

  private makeRoom(): void {
    this.x = withRoom(this.x, this.count)
    this.y = withRoom(this.y, this.count)
    this.givenX = withRoom(this.givenX, this.count)
    this.givenY = withRoom(this.givenY, this.count)
    this.before = withRoom(this.before, this.count)
  }
}

/** Where edges must be parted: for each edge its latest cut, and for each cut the one before it. */
class Cuts {
  private count = 0
  private latest = new Int32Array(USUAL_ROOM)
  private before = new Int32Array(USUAL_ROOM)
  private places = new Int32Array(USUAL_ROOM)

  begin(edges: number): void {
    this.count = 0
    this.latest = withRoom(this.latest, edges)
    this.latest.fill(-1, 0, edges)
  }

  get isEmpty(): boolean {
    return this.count === 0
  }

  add(edge: number, place: number): void {
    const cut = this.count++
    if (cut === this.places.length) {
      this.before = withRoom(this.before, this.count)
      this.places = withRoom(this.places, this.count)
    }
    this.places[cut] = place
    this.before[cut] = this.latest[edge]
    this.latest[edge] = cut
  }

  /** The places at which an edge is cut, in the order in which they were found; null for one that stays whole. */
  of(edge: number): number[] | null {
    let cut = this.latest[edge]
    if (cut < 0) return null
    const places: number[] = []
    for (; cut >= 0; cut = this.before[cut]) places.push(this.places[cut])
    return places.reverse()
  }
}

const places = new Places()
let edges = new Edges()
let parts = new Edges()
const cuts = new Cuts()
/** More edges than this are looked up in a grid. */
const MOST_IN_ROW = 1500
const row = new BoxRow()
const gridMemory = new GridMemory()
let bounds = new Float64Array(USUAL_ROOM * 4)
let freshBounds = new Float64Array(USUAL_ROOM * 4)
let fresh = new Int32Array(USUAL_ROOM)
let found = new Int32Array(USUAL_ROOM)

/** Finds the places at which edges must be parted; false when there is none. */
function findCuts(work: { compared: number }): boolean {
  const { x, y } = places
  const { count, from, to, moved } = edges
  cuts.begin(count)
  // only edges that have moved can meet others anew
  fresh = withRoom(fresh, count)
  let freshCount = 0
  for (let i = 0; i < count; i++) if (moved[i]) fresh[freshCount++] = i
  if (!freshCount) return false

  bounds = withRoom(bounds, count * 4)
  for (let i = 0, k = 0; i < count; i++) {
    const a = from[i]
    const b = to[i]
    bounds[k++] = Math.min(x[a], x[b]) - ON_EDGE
    bounds[k++] = Math.min(y[a], y[b]) - ON_EDGE
    bounds[k++] = Math.max(x[a], x[b]) + ON_EDGE
    bounds[k++] = Math.max(y[a], y[b]) + ON_EDGE
  }
  const own = freshCount < count ? boundsOf(fresh, freshCount) : bounds
  const boxes =
    freshCount > MOST_IN_ROW
      ? new BoxGrid(own.subarray(0, freshCount * 4), gridMemory)
      : row.take(own, freshCount)
  found = withRoom(found, freshCount)
  let crossings = 0
  let freshBefore = 0
  for (let edge = 0; edge < count; edge++) {
    const k = edge * 4
    const near = moved[edge]
      ? boxes.listLater(freshBefore++, found)
      : boxes.listMeeting(bounds[k], bounds[k + 1], bounds[k + 2], bounds[k + 3], found)
    work.compared += near
    if (work.compared > MOST_COMPARED) throw new TangledOutlines()
    for (let i = 0; i < near; i++) {
      if (edgesCross(edge, fresh[found[i]]) && ++crossings > MOST_CROSSINGS) throw new TangledOutlines()
    }
  }
  return !cuts.isEmpty
}

function boundsOf(chosen: Int32Array, count: number): Float64Array {
  freshBounds = withRoom(freshBounds, count * 4)
  for (let i = 0, k = 0; i < count; i++) {
    for (let at = chosen[i] * 4, end = at + 4; at < end; at++) freshBounds[k++] = bounds[at]
  }
  return freshBounds
}

/** Cuts two edges where one ends on the other, or where they cross; tells whether they do that. */
function edgesCross(i: number, j: number): boolean {
  const { x, y } = places
  const { from, to } = edges
  const a = from[i]
  const b = to[i]
  const c = from[j]
  const d = to[j]
  const welds = +weld(i, c) + +weld(i, d) + +weld(j, a) + +weld(j, b)
  if (welds > 0 || a === c || a === d || b === c || b === d) return false

  // they cross when the ends of each lie on different sides of the other
  const abX = x[b] - x[a]
  const abY = y[b] - y[a]
  const cdX = x[d] - x[c]
  const cdY = y[d] - y[c]
  const sideC = abX * (y[c] - y[a]) - abY * (x[c] - x[a])
  const sideD = abX * (y[d] - y[a]) - abY * (x[d] - x[a])
  if (sideC > 0 === sideD > 0) return false
  const sideA = cdX * (y[a] - y[c]) - cdY * (x[a] - x[c])
  const sideB = cdX * (y[b] - y[c]) - cdY * (x[b] - x[c])
  if (sideA > 0 === sideB > 0) return false
  const share = sideA / (sideA - sideB)
  const crossing = places.at(Math.round(x[a] + abX * share), Math.round(y[a] + abY * share))
  if (crossing !== a && crossing !== b) cuts.add(i, crossing)
  if (crossing !== c && crossing !== d) cuts.add(j, crossing)
  return true
}

/** Parts an edge at a place that lies on it, between its ends. */
function weld(edge: number, place: number): boolean {
  const { x, y } = places
  const a = edges.from[edge]
  const b = edges.to[edge]
  if (place === a || place === b) return false
  const dx = x[b] - x[a]
  const dy = y[b] - y[a]
  const px = x[place] - x[a]
  const py = y[place] - y[a]
  const length = dx * dx + dy * dy
  const along = px * dx + py * dy
  if (along <= 0 || along >= length) return false
  const across = dx * py - dy * px
  if (across * across > ON_EDGE * ON_EDGE * length) return false
  cuts.add(edge, place)
  return true
}

function cutEdges(): void {
  parts.begin(edges.count)
  for (let i = 0; i < edges.count; i++) {
    const from = edges.from[i]
    const to = edges.to[i]
    const source = edges.source[i]
    const between = cuts.of(i)
    if (!between) {
      parts.add(from, to, source, 0)
      continue
    }
    const moved = liesOnLine(between, from, to) ? 0 : 1
    if (between.length > 1) sortAlong(between, from, to)
    let last = from
    for (const place of between) {
      if (place !== last) parts.add(last, place, source, moved)
      last = place
    }
    if (to !== last) parts.add(last, to, source, moved)
  }
  ;[edges, parts] = [parts, edges]
}

/** Whether an edge runs exactly as before when it leads through these places. */
function liesOnLine(between: readonly number[], from: number, to: number): boolean {
  const { x, y } = places
  const dx = x[to] - x[from]
  const dy = y[to] - y[from]
  for (const place of between) if (dx * (y[place] - y[from]) !== dy * (x[place] - x[from])) return false
  return true
}

function sortAlong(between: number[], from: number, to: number): void {
  const { x, y } = places
  const dx = x[to] - x[from]
  const dy = y[to] - y[from]
  const along = (place: number) => (x[place] - x[from]) * dx + (y[place] - y[from]) * dy
  between.sort((p, q) => along(p) - along(q))
}
