// The edge of a drawn stroke between its rungs. Straight stretches are straight; over curved ones the edge runs round as an
// arc would, without a bend at any rung.
import { cubicAt } from '../../../src/shared/geometry/cubic-curve'
import { type Point, pointDistance } from '../../../src/shared/geometry/point'
import {
  type Vector,
  vectorBetween,
  vectorDot,
  vectorScaled,
  vectorSum,
  vectorUnit,
} from '../../../src/shared/geometry/vector'

/** A curved stretch becomes so many straight steps. */
const STEPS = 5
/** Where an edge turns by more than this at a rung, it has a corner. */
const CORNER = Math.cos((58 * Math.PI) / 180)

/** `isCurved[i]` tells of the stretch from point i - 1 to point i. */
export function curvedRail(points: readonly Point[], isCurved: readonly boolean[]): Point[] {
  const chords = points.slice(1).map((point, i) => vectorBetween(points[i], point))
  const rail = [points[0]]
  for (let i = 1; i < points.length; i++) {
    if (isCurved[i]) {
      const [start, end] = [points[i - 1], points[i]]
      const chord = vectorUnit(chords[i - 1])
      const before = i > 1 ? wayAt(chords, isCurved, i - 1) : null
      const after = i < points.length - 1 ? wayAt(chords, isCurved, i) : null
      const leaves = before ?? (after ? mirrored(after, chord) : chord)
      const arrives = after ?? (before ? mirrored(before, chord) : chord)
      const reach = arcHandle(pointDistance(start, end), vectorDot(leaves, chord), vectorDot(arrives, chord))
      const curve = {
        start,
        control1: vectorSum(start, vectorScaled(leaves, reach)),
        control2: vectorSum(end, vectorScaled(arrives, -reach)),
        end,
      }
      for (let step = 1; step < STEPS; step++) rail.push(cubicAt(curve, step / STEPS))
    }
    rail.push(points[i])
  }
  return rail
}

/**
 * The way of the edge at a point between two stretches: along a straight one, or round a circle through its neighbours.
 * Null at a corner.
 */
function wayAt(chords: readonly Vector[], isCurved: readonly boolean[], i: number): Vector | null {
  const [into, out] = [chords[i - 1], chords[i]]
  if (vectorDot(vectorUnit(into), vectorUnit(out)) < CORNER) return null
  if (!isCurved[i]) return vectorUnit(into)
  if (!isCurved[i + 1]) return vectorUnit(out)
  const [a, b] = [Math.hypot(into.x, into.y), Math.hypot(out.x, out.y)]
  return vectorUnit(vectorSum(vectorScaled(vectorUnit(into), b), vectorScaled(vectorUnit(out), a)))
}

/** An arc leaves its chord as steeply as it comes back to it. */
const mirrored = (way: Vector, chord: Vector): Vector =>
  vectorBetween(way, vectorScaled(chord, 2 * vectorDot(way, chord)))

/** How far from its ends the curve's handles lie, when it is to be an arc. */
function arcHandle(length: number, cosStart: number, cosEnd: number): number {
  const turn =
    (Math.acos(Math.min(1, Math.max(-0.5, cosStart))) + Math.acos(Math.min(1, Math.max(-0.5, cosEnd)))) / 2
  return length / (3 * Math.cos(turn / 2) ** 2)
}
