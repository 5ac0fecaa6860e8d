// A drawing of lines that branch and meet: its directions lie across one stroke after another.
import { type Point, pointBetween, pointDistance, pointMiddle } from '../../../src/shared/geometry/point'
import { polylineLength, polylineNearest, polylineStations } from '../../../src/shared/geometry/polyline'
import { ringContains } from '../../../src/shared/geometry/ring'
import { vectorBetween, vectorDot } from '../../../src/shared/geometry/vector'
import { isParting } from '../../../src/shared/sewing/direction-lines'
import type { DrawnLine, LineColumn } from './direction-lines'

export interface LineStroke {
  readonly column: LineColumn
  /** Where the thread comes to it from the stroke on which it hangs, and goes back. */
  readonly joint: Point
  /** Through its middle, away from the joint. */
  readonly middle: readonly Point[]
  readonly hanging: readonly LineStroke[]
}

/** The strokes on which others hang, the longest first; null for lines that aren't parted. */
export function lineStrokes(lines: readonly DrawnLine[]): LineStroke[] | null {
  const parted: DrawnLine[][] = [[]]
  for (const line of lines) {
    if (isParting(line)) parted.push([])
    else parted[parted.length - 1].push(line)
  }
  const added = parted.pop()!
  const strokes = parted.filter(({ length }) => length > 1)
  if (strokes.length === 0) return null
  for (const line of added) addTo(strokes, line)
  return joined(strokes)
}

/** What the user draws in addition turns the stroke on which it lies. */
function addTo(strokes: readonly DrawnLine[][], { a, b }: DrawnLine): void {
  const places = strokes.map((stroke) => polylineNearest(middleOf(stroke), pointMiddle(a, b))!)
  const nearest = places.reduce((best, { distance }, i) => (distance < places[best].distance ? i : best), 0)
  const { index } = places[nearest]
  const beside = strokes[nearest][index]
  const isAlike = vectorDot(vectorBetween(a, b), vectorBetween(beside.a, beside.b)) > 0
  strokes[nearest].splice(index + 1, 0, isAlike ? { a, b } : { a: b, b: a })
}

const middleOf = (lines: readonly DrawnLine[]): Point[] => lines.map(({ a, b }) => pointMiddle(a, b))

interface Joint {
  readonly to: number
  readonly at: Point
}

/** So far beyond its end a stroke looks for the one that it joins, in document units. */
const BEYOND = 5

function joined(strokes: readonly (readonly DrawnLine[])[]): LineStroke[] {
  const middles = strokes.map(middleOf)
  const joints = jointsOf(strokes, middles)
  const seen = new Set<number>()
  const hung = (stroke: number, joint: Point): LineStroke => {
    seen.add(stroke)
    const line = middles[stroke]
    const isForward = pointDistance(line[0], joint) <= pointDistance(line[line.length - 1], joint)
    const middle = isForward ? line : line.toReversed()
    const hanging = joints[stroke]
      .map(({ to, at }) => ({ to, at, along: alongLine(middle, at) }))
      .sort((a, b) => a.along - b.along)
      .flatMap(({ to, at }) => (seen.has(to) ? [] : [hung(to, at)]))
    const [railA, railB] = [strokes[stroke].map(({ a }) => a), strokes[stroke].map(({ b }) => b)]
    return {
      column: { railA, railB, nodes: railA.map((_, i) => [i, i]), caps: null },
      joint,
      middle,
      hanging,
    }
  }
  return middles
    .map((line, stroke) => ({ stroke, length: polylineLength(line) }))
    .sort((a, b) => b.length - a.length)
    .flatMap(({ stroke }) => (seen.has(stroke) ? [] : [hung(stroke, middles[stroke][0])]))
}

/** Where one stroke ends on the side of another, or goes on where that ends. */
function jointsOf(
  strokes: readonly (readonly DrawnLine[])[],
  middles: readonly (readonly Point[])[],
): Joint[][] {
  const joints = strokes.map((): Joint[] => [])
  const rings = strokes.map((lines) => [...lines.map(({ a }) => a), ...lines.map(({ b }) => b).reverse()])
  middles.forEach((line, i) => {
    for (const [end, before] of [
      [line[0], line[1]],
      [line[line.length - 1], line[line.length - 2]],
    ]) {
      const beyond = pointBetween(end, before, -BEYOND / Math.max(BEYOND, pointDistance(end, before)))
      rings.forEach((ring, other) => {
        if (other === i || !ringContains(ring, beyond)) return
        joints[i].push({ to: other, at: end })
        joints[other].push({ to: i, at: end })
      })
    }
  })
  return joints
}

/** How far along a line a place lies. */
export function alongLine(line: readonly Point[], place: Point): number {
  const { index, share } = polylineNearest(line, place)!
  const stations = polylineStations(line)
  return stations[index] + share * ((stations[index + 1] ?? stations[index]) - stations[index])
}
