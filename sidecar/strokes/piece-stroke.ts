// One stroke over the whole of a piece: its two edges from end to end, with stitches square to them.
import { angleVector, turnAngle, vectorAngle } from '../../src/shared/geometry/angle'
import { type Point, pointDistance, pointMiddle } from '../../src/shared/geometry/point'
import { polylineResampled, polylineStations } from '../../src/shared/geometry/polyline'
import { type Vector, vectorBetween, vectorDot, vectorUnit } from '../../src/shared/geometry/vector'
import { strokeAxis } from './axis'
import { ringBends } from './bends'
import type { Piece } from './pieces'
import { type Edge, facingRails } from './rungs'
import type { Stroke } from './stroke'
import { strokeEnd } from './stroke-ends'
import type { Chord, Way, Ways } from './ways'

/** An end begins where the piece is so far from its tip, in widths of the piece there. */
const END_LENGTH = 0.8
const BEND_REACH = 0.12
/** A chord is square to its stroke when it leans less than this, seen over so many stroke widths. */
const SQUARE = 0.5
const LOOKS_AHEAD = 1.7
/** A bend is even when none of its parts has much more of the turn than others. */
const PARTS = 4
const EVEN = 0.5
/** In stroke widths: what is as thick as that at its end is a stroke that bends, and no serif. */
const THICKER_THAN_SERIF = 0.85
/** A serif reaches no farther into its stroke, in stroke widths. */
const LONGEST_SERIF = 2.8

export function pieceStroke(piece: Piece, ways: Ways, width: number): Stroke | null {
  const count = piece.length
  // the longest way through the piece leads from one end to the other
  const first = ways.longest({ from: 0, to: count - 1 })
  const back = ways.longest(ways.around(first.tip))
  const chords = chordsOf(back)
  const bends = ringBends(piece, BEND_REACH * width)
  const startAt = clearChord(piece, first.tip, chords, width)
  const endAt = chords.length - 1 - clearChord(piece, back.tip, chords.toReversed(), width)
  const axis = strokeAxis(piece, chords.slice(Math.min(startAt, endAt), Math.max(startAt, endAt) + 1))
  const start = strokeEnd(piece, ways, bends, seenFromBehind(chords[startAt], count), axis.directionAt(0))
  const end = strokeEnd(piece, ways, bends, chords[endAt], axis.directionAt(Infinity))
  const edge = (from: number, to: number, step: 1 | -1): Edge => {
    const length = ((((to - from) * step) % count) + count) % count
    const nodes = Array.from({ length: length + 1 }, (_, i) => (((from + i * step) % count) + count) % count)
    return { points: nodes.map((node) => piece[node]), places: placesOf(nodes, axis.places) }
  }
  const a = edge(start.to, end.from, 1)
  const b = edge(start.from, end.to, -1)
  const all = a.points.length + b.points.length
  if (all > count + 4 || a.points.length < 2 || b.points.length < 2) return null
  const rails = facingRails(a, b, axis.directionAt)
  // A single stitch leads nowhere.
  return rails.railA.length > 1 ? { ...rails, butt: [start.isCut, end.isCut] } : null
}

/** Nodes that no chord joins lie between those that one does. */
function placesOf(nodes: readonly number[], known: ReadonlyMap<number, number>): Float64Array {
  const places = Float64Array.from(nodes, (node) => known.get(node) ?? Number.NaN)
  let last = -1
  for (let i = 0; i <= places.length; i++) {
    if (i < places.length && Number.isNaN(places[i])) continue
    const before = last >= 0 ? places[last] : (places[i] ?? 0)
    const after = places[i] ?? before
    for (let k = last + 1; k < i; k++) places[k] = before + ((after - before) * (k - last)) / (i - last)
    last = i
  }
  return places
}

function chordsOf(way: Way): Way[] {
  const chords: Way[] = []
  for (let at: Way | null = way; at; at = at.next) chords.push(at)
  return chords
}

const seenFromBehind = ({ from, to }: Chord, count: number): Chord => ({ from: to, to: from + count })

/** Which chord is the first that runs from side to side of the stroke, rather than round its end. */
function clearChord(piece: Piece, tip: number, chords: readonly Chord[], width: number): number {
  const at = (node: number) => piece[node % piece.length]
  let widest = 0
  let seen = 0
  const widths = chords.map(({ from, to }) => pointDistance(at(from), at(to)))
  // along the way, which may curl
  const middles = chords.map(({ from, to }) => pointMiddle(at(from), at(to)))
  const depths = [...polylineStations([at(tip), ...middles]).slice(1)]
  const clear = depths.findIndex((depth) => {
    while (seen < chords.length && depths[seen] <= 1.4 * depth) widest = Math.max(widest, widths[seen++])
    return depth >= END_LENGTH * widest
  })
  const middle = Math.floor((chords.length - 1) / 2)
  const first = clear < 0 ? middle : Math.min(clear, middle)
  if (piece[tip % piece.length].cut) return first
  // at a serif the way comes in from one side: the stroke itself begins where its chords lie square to what follows
  let ahead = first
  for (let i = first; i < middle && depths[i] < LONGEST_SERIF * width; i++) {
    while (ahead < middle && depths[ahead] - depths[i] < LOOKS_AHEAD * width) ahead++
    const direction =
      widths[i] >= THICKER_THAN_SERIF * width
        ? leavingDirection(middles.slice(i, ahead + 1))
        : vectorUnit(vectorBetween(middles[i], middles[ahead]))
    const { from, to } = chords[i]
    if (Math.abs(vectorDot(direction, vectorBetween(at(from), at(to)))) <= SQUARE * widths[i]) return i
  }
  return first
}

/** The direction in which a way begins: round an even bend its first steps tell it, where it turns a corner the whole of it. */
function leavingDirection(way: readonly Point[]): Vector {
  const whole = vectorUnit(vectorBetween(way[0], way[way.length - 1]))
  if (way.length < 2) return whole
  const parts = polylineResampled(way, PARTS + 1)
  const turns = parts.slice(1, -1).map((part, i) => turnAngle(parts[i], part, parts[i + 2]))
  const turn = turns.reduce((sum, part) => sum + part, 0)
  const isEven = turns.every((part) => part * turn >= 0 && Math.abs(part) <= EVEN * Math.abs(turn))
  // an arc turns half a part more on its way to the middle of its first part
  return isEven ? angleVector(vectorAngle(whole) - (turn * PARTS) / (PARTS - 1) / 2) : whole
}
