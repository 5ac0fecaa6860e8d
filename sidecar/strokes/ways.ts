// Triangles part a piece without holes. The sides that run through it lie across its strokes, and lead from one end of the
// piece to another.
import { type Point, pointDistance, pointMiddle } from '../../src/shared/geometry/point'
import { ringTriangles } from '../../src/shared/geometry/ring-triangles'
import type { Piece } from './pieces'

/**
 * A line across the piece, from node to node. What lies beyond it are the nodes between: they are counted on past the end
 * of the ring, so that `to` is always above `from`.
 */
export interface Chord {
  from: number
  to: number
}

/** The longest way on from a chord to an end of the piece. */
export interface Way extends Chord {
  length: number
  /** The node where it ends. */
  tip: number
  next: Way | null
}

export interface Ways {
  /** The node that makes a triangle with a chord, on its far side. */
  apex(chord: Chord): number
  longest(chord: Chord): Way
  /** The chord next to an end, with the whole piece beyond it. */
  around(tip: number): Chord
  /** How much lies beyond a chord. */
  area(chord: Chord): number
}

/** An end that is a cut is worth so many lengths of it on the way there: short pieces run away from the neighbour. */
const FROM_A_CUT = 0.9

export function pieceWays(piece: Piece): Ways {
  const count = piece.length
  const apexes = ringTriangles(piece)
  const at = (node: number): Point => piece[node % count]
  const swept = new Float64Array(2 * count + 1)
  for (let i = 0; i < 2 * count; i++) {
    swept[i + 1] = swept[i] + at(i).x * at(i + 1).y - at(i).y * at(i + 1).x
  }
  const apex = ({ from, to }: Chord): number => {
    for (const node of apexes(from % count, to % count)) {
      const unrolled =
        node > from % count ? node - (from % count) + from : node - (from % count) + from + count
      if (unrolled > from && unrolled < to) return unrolled
    }
    return from + 1
  }
  const known = new Map<number, Way>()
  const longest = ({ from, to }: Chord): Way => {
    const key = (from % count) * count + (to % count)
    const found = known.get(key)
    if (found) {
      const turn = from - found.from
      return turn === 0 ? found : turned(found, turn)
    }
    const tip = apex({ from, to })
    const here = pointMiddle(at(from), at(to))
    let best: Way | null = null
    for (const part of [
      { from, to: tip },
      { from: tip, to },
    ]) {
      const middle = pointMiddle(at(part.from), at(part.to))
      const step = pointDistance(here, middle)
      const isEdge = part.to - part.from === 1
      if (isEdge && !piece[part.from % count].cut) continue
      const next = isEdge ? null : longest(part)
      const length = step + (next ? next.length : FROM_A_CUT * pointDistance(at(part.from), at(part.to)))
      if (!best || length > best.length) best = { from, to, length, tip: next ? next.tip : part.from, next }
    }
    const way = best ?? { from, to, length: pointDistance(here, at(tip)), tip, next: null }
    known.set(key, way)
    return way
  }
  return {
    apex,
    longest,
    around(tip) {
      const from = (tip + 1) % count
      return { from, to: from + count - (piece[tip % count].cut ? 1 : 2) }
    },
    area: ({ from, to }) =>
      Math.abs(swept[to] - swept[from] + at(to).x * at(from).y - at(to).y * at(from).x) / 2,
  }
}

const turned = (way: Way, by: number): Way => ({
  ...way,
  from: way.from + by,
  to: way.to + by,
  tip: way.tip + by,
  next: way.next && turned(way.next, by),
})
