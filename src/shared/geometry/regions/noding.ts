// Lays rings on a fine grid of whole numbers and parts their edges where they meet, so that afterwards edges have
// nothing in common but their ends. All tests on the grid are exact; that is what makes the operations on regions safe.
import { BoxGrid, GridMemory } from '../box-grid'
import { type Point, pointIsFinite } from '../point'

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
const MOST_COMPARED = 50_000_000

/** Thrown for outlines that nobody can work with. */
export class TangledOutlines extends Error {
  constructor() {
    super('The outlines cross too often to be worked with.')
  }
}

export interface NodedEdges {
  /** the places on the grid, and their numbers from left to right, those above one another from top to bottom */
  x: number[]
  y: number[]
  order: number[]
  /** the same places in document units: points that were given stay as they were */
  givenX: number[]
  givenY: number[]
  /** each piece of an edge runs between two places, as the edge did */
  from: number[]
  to: number[]
  /** the edge that it is a piece of, counted over all rings; edges without length are counted too */
  source: number[]
}

export function ringsNoded(rings: readonly (readonly Point[])[]): NodedEdges {
  const gridSteps = stepsFor(rings)
  const places = new Places(
    rings.reduce((count, ring) => count + ring.length, 0),
    gridSteps,
  )
  let edges: Edges = { from: [], to: [], source: [], moved: [] }
  let count = 0
  for (const ring of rings) {
    const nodes = ring.map((point) => (pointIsFinite(point) ? places.given(point.x, point.y) : -1))
    let before = nodes.findLastIndex((node) => node >= 0)
    for (let i = 0; i < nodes.length; i++) {
      if (nodes[i] < 0) continue
      if (nodes[before] !== nodes[i]) addEdge(edges, nodes[before], nodes[i], count + before, 1)
      before = i
    }
    count += nodes.length
  }

  const work = { compared: 0 }
  for (let round = 0; round < MOST_ROUNDS; round++) {
    const cuts = findCuts(places, edges, work)
    if (cuts.size === 0) break
    edges = cutEdges(places, edges, cuts)
  }
  const { x, y, givenX, givenY } = places
  return {
    x,
    y,
    givenX,
    givenY,
    order: places.leftToRight(),
    from: edges.from,
    to: edges.to,
    source: edges.source,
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

interface Edges {
  from: number[]
  to: number[]
  source: number[]
  /** 1 for edges that have not been compared with the others where they run now */
  moved: number[]
}

function addEdge(edges: Edges, from: number, to: number, source: number, moved: number): void {
  edges.from.push(from)
  edges.to.push(to)
  edges.source.push(source)
  edges.moved.push(moved)
}

let working = new Float64Array(4096)

/**
 * Numbers to work with until the next call. A typed array takes longer to make than a small outline takes to be parted:
 * one serves all, and lists that are kept are plain arrays.
 */
function workingNumbers(count: number): Float64Array {
  if (count > working.length) working = new Float64Array(count * 2)
  return working.subarray(0, count)
}

/** Places on the grid, each numbered once. */
class Places {
  readonly x: number[] = []
  readonly y: number[] = []
  readonly givenX: number[] = []
  readonly givenY: number[] = []
  /** the latest place of each group of cells, and for each place the one before it in its group */
  private readonly latest: number[]
  private readonly before: number[] = []

  constructor(
    expected: number,
    private readonly gridSteps: number,
  ) {
    this.latest = new Array<number>(2 ** Math.ceil(Math.log2(expected + 1) + 1)).fill(-1)
  }

  /** The number of the place of a point in document units. */
  given(x: number, y: number): number {
    return this.at(Math.round(x * this.gridSteps), Math.round(y * this.gridSteps), x, y)
  }

  /** The number of the place, or of a known one that is as good as the same. */
  at(x: number, y: number, givenX = x / this.gridSteps, givenY = y / this.gridSteps): number {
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
    const place = this.x.length
    const group = this.group(x >> CELL_BITS, y >> CELL_BITS)
    this.x.push(x)
    this.y.push(y)
    this.givenX.push(givenX)
    this.givenY.push(givenY)
    this.before.push(this.latest[group])
    this.latest[group] = place
    return place
  }

  leftToRight(): number[] {
    const { x, y } = this
    const count = x.length
    // one number holds both coordinates; numbers sort many times faster than places
    const keys = workingNumbers(count)
    for (let place = 0; place < count; place++) {
      keys[place] = (x[place] + GRID_REACH) * 4 * GRID_REACH + y[place] + GRID_REACH
    }
    keys.sort()
    const order = new Array<number>(count).fill(0)
    for (let i = 0; i < count; i++) {
      const column = Math.floor(keys[i] / (4 * GRID_REACH))
      order[i] = this.known(column - GRID_REACH, keys[i] - column * 4 * GRID_REACH - GRID_REACH)
    }
    return order
  }

  /** The number of the place that lies exactly there. */
  private known(x: number, y: number): number {
    let place = this.latest[this.group(x >> CELL_BITS, y >> CELL_BITS)]
    while (this.x[place] !== x || this.y[place] !== y) place = this.before[place]
    return place
  }

  private group(column: number, row: number): number {
    return (Math.imul(column, 0x9e3779b1) ^ Math.imul(row, 0x85ebca6b)) & (this.latest.length - 1)
  }
}

const gridMemory = new GridMemory()

/** The places at which edges must be parted, by edge. */
function findCuts(
  places: Places,
  { from, to, moved }: Edges,
  work: { compared: number },
): Map<number, number[]> {
  const { x, y } = places
  const bounds = workingNumbers(from.length * 4)
  for (let i = 0, k = 0; i < from.length; i++) {
    const a = from[i]
    const b = to[i]
    bounds[k++] = Math.min(x[a], x[b]) - ON_EDGE
    bounds[k++] = Math.min(y[a], y[b]) - ON_EDGE
    bounds[k++] = Math.max(x[a], x[b]) + ON_EDGE
    bounds[k++] = Math.max(y[a], y[b]) + ON_EDGE
  }

  const cuts = new Map<number, number[]>()
  let crossings = 0
  const cut = (edge: number, place: number) => {
    if (place === from[edge] || place === to[edge]) return
    const others = cuts.get(edge)
    if (others) others.push(place)
    else cuts.set(edge, [place])
  }
  /** Parts an edge at a place that lies on it, between its ends. */
  const weld = (edge: number, place: number): boolean => {
    const a = from[edge]
    const b = to[edge]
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
    cut(edge, place)
    return true
  }
  const meet = (i: number, j: number) => {
    const a = from[i]
    const b = to[i]
    const c = from[j]
    const d = to[j]
    const welds = +weld(i, c) + +weld(i, d) + +weld(j, a) + +weld(j, b)
    if (welds > 0 || a === c || a === d || b === c || b === d) return

    // they cross when the ends of each lie on different sides of the other
    const abX = x[b] - x[a]
    const abY = y[b] - y[a]
    const cdX = x[d] - x[c]
    const cdY = y[d] - y[c]
    const sideC = abX * (y[c] - y[a]) - abY * (x[c] - x[a])
    const sideD = abX * (y[d] - y[a]) - abY * (x[d] - x[a])
    if (sideC > 0 === sideD > 0) return
    const sideA = cdX * (y[a] - y[c]) - cdY * (x[a] - x[c])
    const sideB = cdX * (y[b] - y[c]) - cdY * (x[b] - x[c])
    if (sideA > 0 === sideB > 0) return
    if (++crossings > MOST_CROSSINGS) throw new TangledOutlines()
    const share = sideA / (sideA - sideB)
    const crossing = places.at(Math.round(x[a] + abX * share), Math.round(y[a] + abY * share))
    cut(i, crossing)
    cut(j, crossing)
  }

  // only edges that have moved can meet others anew
  const fresh: number[] = []
  for (let i = 0; i < moved.length; i++) if (moved[i]) fresh.push(i)
  if (!fresh.length) return cuts
  const grid = new BoxGrid(fresh.length < from.length ? boundsOf(fresh, bounds) : bounds, gridMemory)
  let edge = 0
  const compare = (found: number) => {
    if (++work.compared > MOST_COMPARED) throw new TangledOutlines()
    const other = fresh[found]
    if (other > edge || !moved[edge]) meet(edge, other)
  }
  for (; edge < from.length; edge++) {
    const k = edge * 4
    grid.eachMeeting(bounds[k], bounds[k + 1], bounds[k + 2], bounds[k + 3], compare)
  }
  return cuts
}

function boundsOf(edges: readonly number[], bounds: Float64Array): Float64Array {
  const chosen = new Float64Array(edges.length * 4)
  for (let i = 0; i < chosen.length; i++) chosen[i] = bounds[edges[i >> 2] * 4 + (i & 3)]
  return chosen
}

function cutEdges({ x, y }: Places, edges: Edges, cuts: ReadonlyMap<number, number[]>): Edges {
  const parts: Edges = { from: [], to: [], source: [], moved: [] }
  for (let i = 0; i < edges.from.length; i++) {
    const from = edges.from[i]
    const to = edges.to[i]
    const source = edges.source[i]
    const between = cuts.get(i)
    if (!between) {
      addEdge(parts, from, to, source, 0)
      continue
    }
    const dx = x[to] - x[from]
    const dy = y[to] - y[from]
    const along = (place: number) => (x[place] - x[from]) * dx + (y[place] - y[from]) * dy
    const moved = between.some((place) => dx * (y[place] - y[from]) !== dy * (x[place] - x[from])) ? 1 : 0
    let last = from
    for (const place of [...between.sort((p, q) => along(p) - along(q)), to]) {
      if (place !== last) addEdge(parts, last, place, source, moved)
      last = place
    }
  }
  return parts
}
