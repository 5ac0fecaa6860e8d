// The borders between spots that rings run round differently often, and how often on either side.
import type { NodedEdges } from './noding'

/**
 * Pieces of edges that lie on one another are one border. It runs from the place that comes first, from left to right,
 * to the other.
 */
export interface Borders {
  from: number[]
  to: number[]
  /** how often the rings of each layer run round the spots beside it, layer by layer: above it on screen, and below */
  above: number[]
  below: number[]
  /** the pieces of a border: its last one, and the one before each; −1 ends the row */
  lastPiece: number[]
  pieceBefore: number[]
}

/** @param layerOf the layer of each edge that was laid */
export function edgeBorders(edges: NodedEdges, layerOf: ArrayLike<number>, layers: number): Borders {
  const { x, y } = edges
  const pieces = edges.from.length
  const borders: Borders = {
    from: [],
    to: [],
    above: new Array<number>(pieces * layers).fill(0),
    below: new Array<number>(pieces * layers).fill(0),
    lastPiece: [],
    pieceBefore: new Array<number>(pieces).fill(-1),
  }
  const { starts, startingAt } = piecesByFirstPlace(edges)

  // go through the places from left to right with the borders that pass them, from top to bottom
  const passing: number[] = []
  for (const place of edges.order) {
    const first = firstNotAbove(passing, place)
    let past = first
    while (past < passing.length && borders.to[passing[past]] === place) past++

    const starting: number[] = []
    for (let i = starts[place]; i < starts[place + 1]; i++) joinPiece(startingAt[i], place, starting)
    passing.splice(first, past - first, ...starting)

    // a clockwise ring is on its way to the right along the upper side of what it runs round
    for (let i = first; i < first + starting.length; i++) {
      const border = passing[i]
      for (let layer = 0; layer < layers; layer++) {
        const at = border * layers + layer
        const outside = i > 0 ? borders.below[passing[i - 1] * layers + layer] : 0
        borders.above[at] = outside
        borders.below[at] += outside
      }
    }
  }
  return borders

  /** Adds a piece to the border that it lies on, or makes one, in order from top to bottom. */
  function joinPiece(piece: number, place: number, starting: number[]): void {
    const rightward = edges.from[piece] === place
    const to = rightward ? edges.to[piece] : edges.from[piece]
    const dx = x[to] - x[place]
    const dy = y[to] - y[place]
    let position = starting.length
    let border = -1
    while (position > 0) {
      const other = starting[position - 1]
      if (borders.to[other] === to) {
        border = other
        break
      }
      const end = borders.to[other]
      if ((x[end] - x[place]) * dy - (y[end] - y[place]) * dx > 0) break
      position--
    }
    if (border < 0) {
      border = borders.from.length
      borders.from.push(place)
      borders.to.push(to)
      borders.lastPiece.push(-1)
      starting.splice(position, 0, border)
    }
    borders.pieceBefore[piece] = borders.lastPiece[border]
    borders.lastPiece[border] = piece
    borders.below[border * layers + layerOf[edges.source[piece]]] += rightward ? 1 : -1
  }

  /** The position of the first passing border that does not run above a place. */
  function firstNotAbove(list: readonly number[], place: number): number {
    let low = 0
    let high = list.length
    while (low < high) {
      const middle = (low + high) >> 1
      const from = borders.from[list[middle]]
      const to = borders.to[list[middle]]
      const side = (x[to] - x[from]) * (y[place] - y[from]) - (y[to] - y[from]) * (x[place] - x[from])
      if (side > 0) low = middle + 1
      else high = middle
    }
    return low
  }
}

/** The pieces that start at a place, seen from left to right, are `startingAt[starts[place]]` and on to the next place's. */
function piecesByFirstPlace({ x, y, from, to }: NodedEdges) {
  const count = from.length
  const firstPlace = new Array<number>(count).fill(0)
  const starts = new Array<number>(x.length + 1).fill(0)
  for (let piece = 0; piece < count; piece++) {
    const a = from[piece]
    const b = to[piece]
    const first = x[a] < x[b] || (x[a] === x[b] && y[a] < y[b]) ? a : b
    firstPlace[piece] = first
    starts[first + 1]++
  }
  for (let place = 0; place < x.length; place++) starts[place + 1] += starts[place]
  const next = starts.slice()
  const startingAt = new Array<number>(count).fill(0)
  for (let piece = 0; piece < count; piece++) startingAt[next[firstPlace[piece]]++] = piece
  return { starts, startingAt }
}
