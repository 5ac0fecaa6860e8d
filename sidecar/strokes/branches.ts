// Strokes may also meet without a corner. Where three ways of a piece lead off from one triangle, the two that continue
// each other best stay together, and the third is cut off.
import { pointDistance, pointMiddle } from '../../src/shared/geometry/point'
import { type Vector, vectorBetween, vectorDot, vectorUnit } from '../../src/shared/geometry/vector'
import type { Piece } from './pieces'
import type { Chord, Way, Ways } from './ways'

/** What lies beyond a chord is a stroke when it is long for its mouth; a shorter one mustn't taper off. */
const LONG = 1.5
const STROKE_SHAPE = 0.38
/** A serif or the outside of a bend has less area, in squares of the stroke width, and is shorter. */
const LEAST_AREA = 0.6
const LEAST_LENGTH = 1.2

export function branchToCut(piece: Piece, ways: Ways, width: number): Chord | null {
  const count = piece.length
  const at = (node: number) => piece[node % count]
  const isStroke = (chord: Chord): boolean => {
    if (chord.to - chord.from < 3) return false
    const area = ways.area(chord)
    const length = ways.longest(chord).length
    if (area < LEAST_AREA * width * width && length < LEAST_LENGTH * width) return false
    const mouth = pointDistance(at(chord.from), at(chord.to))
    return length > LONG * mouth || (length / mouth) * ((2 * area) / (length * mouth) - 1) > STROKE_SHAPE
  }
  const open: Chord[] = [{ from: 0, to: count - 1 }]
  for (let chord = open.pop(); chord; chord = open.pop()) {
    if (chord.to - chord.from < 2) continue
    const apex = ways.apex(chord)
    const parts = [
      { from: chord.from, to: apex },
      { from: apex, to: chord.to },
    ]
    const legs = [...parts, { from: chord.to, to: chord.from + count }]
    if (legs.every(isStroke)) return leastContinued(piece, ways, legs)
    open.push(...parts)
  }
  return null
}

/** A difference in width weighs like a turn by so much, in radians. */
const WIDTH_WEIGHT = 0.5

function leastContinued(piece: Piece, ways: Ways, legs: readonly Chord[]): Chord {
  const at = (node: number) => piece[node % piece.length]
  const widths = legs.map(({ from, to }) => pointDistance(at(from), at(to)))
  const directions = legs.map((leg, i) => directionOf(piece, ways.longest(leg), widths[i]))
  let best = 0
  let least = Infinity
  legs.forEach((_, i) => {
    const [a, b] = [(i + 1) % 3, (i + 2) % 3]
    const turn = Math.acos(Math.max(-1, Math.min(1, -vectorDot(directions[a], directions[b]))))
    const cost = turn + WIDTH_WEIGHT * Math.abs(Math.log(widths[a] / widths[b]))
    if (cost >= least) return
    least = cost
    best = i
  })
  return legs[best]
}

/** Where a leg leads, looked at from half a width on: nearer by, the meeting bends it. */
function directionOf(piece: Piece, way: Way, width: number): Vector {
  const middle = ({ from, to }: Chord) => pointMiddle(piece[from % piece.length], piece[to % piece.length])
  const start = middle(way)
  let near = start
  let far = start
  for (let at: Way | null = way; at; at = at.next) {
    far = middle(at)
    const off = pointDistance(start, far)
    if (off < 0.5 * width) near = far
    if (off > 1.7 * width) break
  }
  if (pointDistance(near, far) < 0.2 * width) far = piece[way.tip % piece.length]
  return vectorUnit(vectorBetween(near, far))
}
