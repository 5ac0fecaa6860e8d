// The borders between spots that rings run round differently often, and how often on either side.
import type { NodedEdges } from './noding'
import { USUAL_ROOM, withRoom } from './working-lists'

/**
 * Pieces of edges that lie on one another are one border. It runs from the place that comes first, from left to right,
 * to the other. The lists are longer than what stands in them, and hold until other borders are looked for.
 */
export interface Borders {
  count: number
  from: Int32Array
  to: Int32Array
  /** how often the rings of each layer run round the spots beside it, layer by layer: above it on screen, and below */
  above: Int32Array
  below: Int32Array
  /** the pieces of a border: its last one, and the one before each; −1 ends the row */
  lastPiece: Int32Array
  pieceBefore: Int32Array
}

const numbers = () => new Int32Array(USUAL_ROOM)
const borders: Borders = {
  count: 0,
  from: numbers(),
  to: numbers(),
  above: numbers(),
  below: numbers(),
  lastPiece: numbers(),
  pieceBefore: numbers(),
}
/** The borders that pass the place that is looked at, and those that start there, from top to bottom. */
let passing = numbers()
let starting = numbers()

/** @param layerOf the layer of each edge that was laid */
export function edgeBorders(edges: NodedEdges, layerOf: ArrayLike<number>, layers: number): Borders {
  const { pieces } = edges
  makeRoom(pieces, layers)
  borders.count = 0
  const { to, above, below } = borders
  above.fill(0, 0, pieces * layers)
  below.fill(0, 0, pieces * layers)
  const { starts, startingAt } = piecesByFirstPlace(edges)

  // go through the places from left to right with the borders that pass them
  const order = edges.leftToRight()
  let passingCount = 0
  for (let i = 0; i < edges.places; i++) {
    const place = order[i]
    const first = firstNotAbove(edges, passingCount, place)
    let past = first
    while (past < passingCount && to[passing[past]] === place) past++

    let startingCount = 0
    for (let k = starts[place]; k < starts[place + 1]; k++) {
      startingCount = joinPiece(edges, startingAt[k], place, startingCount, layerOf, layers)
    }
    if (first + startingCount !== past) passing.copyWithin(first + startingCount, past, passingCount)
    passingCount += first + startingCount - past
    for (let k = 0; k < startingCount; k++) passing[first + k] = starting[k]

    // a clockwise ring is on its way to the right along the upper side of what it runs round
    for (let k = first; k < first + startingCount; k++) {
      const border = passing[k]
      for (let layer = 0; layer < layers; layer++) {
        const at = border * layers + layer
        const outside = k > 0 ? below[passing[k - 1] * layers + layer] : 0
        above[at] = outside
        below[at] += outside
      }
    }
  }
  return borders
}

function makeRoom(pieces: number, layers: number): void {
  borders.from = withRoom(borders.from, pieces)
  borders.to = withRoom(borders.to, pieces)
  borders.above = withRoom(borders.above, pieces * layers)
  borders.below = withRoom(borders.below, pieces * layers)
  borders.lastPiece = withRoom(borders.lastPiece, pieces)
  borders.pieceBefore = withRoom(borders.pieceBefore, pieces)
  passing = withRoom(passing, pieces)
  starting = withRoom(starting, pieces)
}

/** Adds a piece to the border that it lies on, or makes one, in order. Answers how many start at the place by now. */
function joinPiece(
  { x, y, from, to, source }: NodedEdges,
  piece: number,
  place: number,
  count: number,
  layerOf: ArrayLike<number>,
  layers: number,
): number {
  const rightward = from[piece] === place
  const end = rightward ? to[piece] : from[piece]
  const dx = x[end] - x[place]
  const dy = y[end] - y[place]
  let position = count
  let border = -1
  while (position > 0) {
    const other = starting[position - 1]
    const otherEnd = borders.to[other]
    if (otherEnd === end) {
      border = other
      break
    }
    if ((x[otherEnd] - x[place]) * dy - (y[otherEnd] - y[place]) * dx > 0) break
    position--
  }
  if (border < 0) {
    border = borders.count++
    borders.from[border] = place
    borders.to[border] = end
    borders.lastPiece[border] = -1
    for (let i = count++; i > position; i--) starting[i] = starting[i - 1]
    starting[position] = border
  }
  borders.pieceBefore[piece] = borders.lastPiece[border]
  borders.lastPiece[border] = piece
  borders.below[border * layers + layerOf[source[piece]]] += rightward ? 1 : -1
  return count
}

/** The position of the first passing border that does not run above a place. */
function firstNotAbove({ x, y }: NodedEdges, count: number, place: number): number {
  let low = 0
  let high = count
  while (low < high) {
    const middle = (low + high) >> 1
    const from = borders.from[passing[middle]]
    const to = borders.to[passing[middle]]
    const side = (x[to] - x[from]) * (y[place] - y[from]) - (y[to] - y[from]) * (x[place] - x[from])
    if (side > 0) low = middle + 1
    else high = middle
  }
  return low
}

let firstPlace = numbers()
let starts = numbers()
let next = numbers()
let startingAt = numbers()

/** The pieces that start at a place, seen from left to right, are `startingAt[starts[place]]` and on to the next place's. */
function piecesByFirstPlace({ places, pieces, x, y, from, to }: NodedEdges) {
  firstPlace = withRoom(firstPlace, pieces)
  startingAt = withRoom(startingAt, pieces)
  starts = withRoom(starts, places + 1)
  next = withRoom(next, places + 1)
  starts.fill(0, 0, places + 1)
  for (let piece = 0; piece < pieces; piece++) {
    const a = from[piece]
    const b = to[piece]
    const first = x[a] < x[b] || (x[a] === x[b] && y[a] < y[b]) ? a : b
    firstPlace[piece] = first
    starts[first + 1]++
  }
  for (let place = 0; place < places; place++) {
    starts[place + 1] += starts[place]
    next[place] = starts[place]
  }
  for (let piece = 0; piece < pieces; piece++) startingAt[next[firstPlace[piece]]++] = piece
  return { starts, startingAt }
}
