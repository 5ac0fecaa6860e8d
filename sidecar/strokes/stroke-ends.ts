// Where the two edges of a stroke end: at the corners of a blunt or slanted end, at a cut, or on both sides of a round tip.
import { type Point, pointDistance } from '../../src/shared/geometry/point'
import { type Vector, vectorDot } from '../../src/shared/geometry/vector'
import type { Bend } from './bends'
import type { Piece } from './pieces'
import type { Chord, Ways } from './ways'

/** Cloth that stays bare beyond an end, an end that leans, one that narrows the stroke, and less than the whole of a serif. */
const BARE = 7
const LEANS = 0.5
const NARROWS = 0.35
const NOT_WHOLE = 0.08
/** What speaks for an end at a cut, where the stroke should end. */
const AT_A_CUT = 0.3
/** A corner bends by at least this much. */
const CORNER = (25 * Math.PI) / 180
/** So many other nodes are tried. */
const MOST_TRIED = 16

export interface StrokeEnd extends Chord {
  isCut: boolean
}

/** The best of all pairs of nodes beyond a chord, seen by someone who walks the ring round the end. */
export function strokeEnd(
  piece: Piece,
  ways: Ways,
  bends: readonly Bend[],
  mouth: Chord,
  direction: Vector,
): StrokeEnd {
  const count = piece.length
  const at = (node: number): Point => piece[node % count]
  const width = pointDistance(at(mouth.from), at(mouth.to))
  const every = Math.max(1, (mouth.to - mouth.from) / MOST_TRIED)
  const tried: number[] = []
  let next = mouth.from
  for (let node = mouth.from; node <= mouth.to; node++) {
    const isCorner = bends[node % count].turn >= CORNER
    const isCut = piece[node % count].cut || piece[(node + count - 1) % count].cut
    if (!isCorner && !isCut && node < next) continue
    tried.push(node)
    if (node >= next) next = node + every
  }
  let best: StrokeEnd = { ...mouth, isCut: false }
  let least = Infinity
  for (const from of tried) {
    for (const to of tried) {
      if (to <= from) continue
      const length = pointDistance(at(from), at(to))
      if (length === 0) continue
      const rung = { x: (at(to).x - at(from).x) / length, y: (at(to).y - at(from).y) / length }
      const lean = vectorDot(rung, direction) ** 2
      const isCut = to === from + 1 && piece[from % count].cut
      const cost =
        (BARE * ways.area({ from, to })) / (width * width) +
        LEANS * lean +
        NARROWS * Math.max(0, 1 - length / width) -
        (NOT_WHOLE * length) / width -
        (isCut ? AT_A_CUT : 0)
      if (cost >= least) continue
      least = cost
      best = { from, to, isCut }
    }
  }
  return best
}
