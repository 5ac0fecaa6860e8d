import { degrees, radians } from '../../../../src/shared/geometry/angle'
import { type Point, pointDistance } from '../../../../src/shared/geometry/point'
import { vectorCross, vectorDot } from '../../../../src/shared/geometry/vector'
import { type FittedLine, lineFitter, linesCrossing } from './line-direction'

/**
 * A true corner keeps this share of its turn when it is judged over half the length. Small arcs keep less, and so do the ends of strokes,
 * which would become spikes.
 */
const KEPT_TURN = 0.8
/**
 * The square end of a stroke has two corners close to each other. In so few pixels a small arc turns as much, but less sharply, in
 * degrees, and its sides aren't straight to a tenth of a pixel.
 */
const CLOSE_LENGTH = 4
const CLOSE_TURN = 55
const STRAIGHT = 0.13
/** Fewer places don't tell where a line runs. */
const SHORTEST = 3
/** A corner lies no further from the line than this, in pixels: the line cuts it. Of a sharp tip pixels show less, so that it lies up to three times as far. */
const CUT = 3
const SHARPEST = 3

export interface LineCorner {
  readonly index: number
  readonly place: Point
}

/**
 * The corners of a line whose points lie a pixel apart: where it turns by `turn` degrees or more within `length` pixels. Close
 * corners are found first, unless the line is ragged; what is judged over the whole length ends at them.
 */
export function lineCorners(
  line: readonly Point[],
  closed: boolean,
  turn: number,
  length: number,
  isRagged = false,
): LineCorner[] {
  const count = line.length
  if (count < 2 * SHORTEST + 1) return []
  const longest = Math.max(SHORTEST, Math.min(Math.round(length), Math.floor(count / (closed ? 4 : 2))))

  // a closed line goes on at both ends
  const margin = closed ? longest + 1 : 0
  const points = closed ? [...line.slice(-margin), ...line, ...line.slice(0, margin)] : line
  const stretch = lineFitter(points)
  const isCorner = new Uint8Array(points.length)
  const places = new Map<number, Point>()

  const beside = (i: number, over: number): readonly [FittedLine, FittedLine] | null => {
    let before = 0
    while (before < over && i - before > 0 && !(before > 0 && isCorner[i - before])) before++
    let after = 0
    while (after < over && i + after < points.length - 1 && !(after > 0 && isCorner[i + after])) after++
    if (before < SHORTEST || after < SHORTEST) return null
    return [stretch(i - before, i - 1), stretch(i + 1, i + after)]
  }
  const find = (reach: number, least: number, straight: number) => {
    const turns = new Float64Array(points.length)
    for (let i = 0; i < points.length; i++) {
      const lines = beside(i, reach)
      if (lines && lines[0].off <= straight && lines[1].off <= straight) turns[i] = linesTurn(lines)
    }
    const found: number[] = []
    for (let i = margin; i < margin + count; i++) {
      if (turns[i] < least || !isSharpest(turns, i, reach)) continue
      const half = beside(i, Math.max(SHORTEST, reach >> 1))
      if (half && linesTurn(half) >= KEPT_TURN * turns[i]) found.push(i)
    }
    for (const i of found) {
      const lines = beside(i, reach)
      const crossing = lines && linesCrossing(...lines)
      const sharpness = lines ? Math.min(SHARPEST, 1 / Math.cos(radians(linesTurn(lines)) / 2)) : 1
      places.set(
        i - margin,
        crossing && pointDistance(crossing, points[i]) <= CUT * sharpness ? crossing : points[i],
      )
    }
    for (const i of found)
      for (const at of closed ? [i - count, i, i + count] : [i]) if (at >= 0) isCorner[at] = 1
  }

  if (longest > CLOSE_LENGTH && !isRagged) find(CLOSE_LENGTH, Math.max(turn, CLOSE_TURN), STRAIGHT)
  find(longest, turn, Infinity)
  return [...places].sort(([a], [b]) => a - b).map(([index, place]) => ({ index, place }))
}

const linesTurn = ([before, after]: readonly [FittedLine, FittedLine]): number =>
  Math.abs(
    degrees(
      Math.atan2(
        vectorCross(before.direction, after.direction),
        vectorDot(before.direction, after.direction),
      ),
    ),
  )

function isSharpest(turns: Float64Array, i: number, reach: number): boolean {
  for (let off = 1; off <= reach; off++) {
    if ((turns[i - off] ?? 0) > turns[i] || (turns[i + off] ?? 0) >= turns[i]) return false
  }
  return true
}
