// One stroke over the whole of a piece: its two edges from end to end, with stitches square to them.
import { type Point, pointDistance, pointMiddle } from '../../../src/shared/geometry/point'
import type { Stroke } from '../letter'
import { ringBends } from './bends'
import type { Piece } from './pieces'
import { facingRails } from './rungs'
import { strokeEnd } from './stroke-ends'
import type { Chord, Way, Ways } from './ways'

/** An end begins where the piece is so far from its tip, in widths of the piece there. */
const END_LENGTH = 0.8
const BEND_REACH = 0.12

export function pieceStroke(piece: Piece, ways: Ways, width: number): Stroke | null {
  const count = piece.length
  // the longest way through the piece leads from one end to the other
  const first = ways.longest({ from: 0, to: count - 1 })
  const back = ways.longest(aroundTip(piece, first.tip))
  const chords = chordsOf(back)
  const bends = ringBends(piece, BEND_REACH * width)
  const start = strokeEnd(piece, ways, bends, seenFromBehind(clearChord(piece, first.tip, chords), count))
  const end = strokeEnd(piece, ways, bends, clearChord(piece, back.tip, chords.toReversed()))
  const nodes = (from: number, to: number): Point[] => {
    const length = (((to - from) % count) + count) % count
    return Array.from({ length: length + 1 }, (_, i) => piece[(from + i) % count])
  }
  const railA = nodes(start.to, end.from)
  const railB = nodes(end.to, start.from).reverse()
  if (railA.length + railB.length > count + 4 || railA.length < 2 || railB.length < 2) return null
  const rails = facingRails(railA, railB)
  return { ...rails, butt: [start.isCut, end.isCut] }
}

/** A chord next to a tip, with the whole piece beyond it. */
function aroundTip(piece: Piece, tip: number): Chord {
  const count = piece.length
  const from = (tip + 1) % count
  return piece[tip % count].cut ? { from, to: from + count - 1 } : { from, to: from + count - 2 }
}

function chordsOf(way: Way): Way[] {
  const chords: Way[] = []
  for (let at: Way | null = way; at; at = at.next) chords.push(at)
  return chords
}

const seenFromBehind = ({ from, to }: Chord, count: number): Chord => ({ from: to, to: from + count })

/** The first chord that runs from side to side of the stroke, rather than round its end. */
function clearChord(piece: Piece, tip: number, chords: readonly Chord[]): Chord {
  const at = (node: number) => piece[node % piece.length]
  let widest = 0
  let seen = 0
  const widths = chords.map(({ from, to }) => pointDistance(at(from), at(to)))
  const depths = chords.map(({ from, to }) => pointDistance(at(tip), pointMiddle(at(from), at(to))))
  const clear = depths.findIndex((depth) => {
    while (seen < chords.length && depths[seen] <= 2 * depth) widest = Math.max(widest, widths[seen++])
    return depth >= END_LENGTH * widest
  })
  return chords[clear < 0 || clear > chords.length / 2 ? Math.floor(chords.length / 2) : clear]
}
