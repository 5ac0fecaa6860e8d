// A band of satin along a line: borders, steil lines and the covers of appliqués.
import { radians, turnAngle } from '../../../src/shared/geometry/angle'
import { type Point, pointDistance } from '../../../src/shared/geometry/point'
import {
  type Vector,
  vectorBetween,
  vectorDot,
  vectorRight,
  vectorScaled,
  vectorUnit,
} from '../../../src/shared/geometry/vector'
import type { Line } from '../body'
import type { Ladder } from './ladder'
import { cornerTurning, type Leg, leggedLadders, type Turning } from './legs'

/** A pointed corner reaches out by at most this many half widths; sharper ones are cut off there. */
const LONGEST_POINT = 4
/** On the inside of a bend the rail keeps this share of the way to the bend's centre. */
const INSIDE_BEND = 0.9

/**
 * The ladders of a band. Rail A runs on the left of the line on screen, rail B on its right, each at its own distance.
 * A closed band begins and ends at the first point of its line, which should be no corner.
 */
export function bandLadders(
  { points, closed, corners }: Pick<Line, 'points' | 'closed' | 'corners'>,
  left: number,
  right: number,
): Ladder[] {
  const line = closed ? [...points, points[0]] : points
  const last = line.length - 1
  const normals = line.slice(1).map((point, i) => vectorRight(vectorUnit(vectorBetween(line[i], point))))
  const isCorner = new Set(corners.map(({ index }) => index))
  const room = roomInside(line, isCorner, Math.max(left, right))
  const railA: Point[] = []
  const railB: Point[] = []
  line.forEach((point, i) => {
    const before = normals[i > 0 ? i - 1 : closed ? last - 1 : 0]
    const after = normals[i < last ? i : closed ? 0 : last - 1]
    const mitre = mitreVector(before, after)
    const beside = (distance: number) => ({
      x: point.x + mitre.x * distance,
      y: point.y + mitre.y * distance,
    })
    railA.push(beside(-Math.min(left, room[i] < 0 ? -room[i] : left)))
    railB.push(beside(Math.min(right, room[i] > 0 ? room[i] : right)))
  })

  const turnings: Turning[] = corners.map(({ settings, turn }) => cornerTurning(settings, turn))
  const cuts = [0, ...corners.map(({ index }) => index), last]
  const legs = cuts.slice(1).map((to, i): Leg => {
    const from = cuts[i]
    return {
      a: railA.slice(from, to + 1),
      b: railB.slice(from, to + 1),
      spine: line.slice(from, to + 1),
    }
  })
  return leggedLadders(legs, turnings)
}

/** From a vertex to where the parallels of both its sides meet, for a distance of 1. */
function mitreVector(before: Vector, after: Vector): Vector {
  const middle = { x: before.x + after.x, y: before.y + after.y }
  const size = 1 + vectorDot(before, after)
  return size * LONGEST_POINT ** 2 > 2
    ? vectorScaled(middle, 1 / size)
    : vectorScaled(vectorUnit(middle), LONGEST_POINT)
}

/**
 * How far each point of a line is from the centre of its bend: positive when the bend lies to the right, negative to the
 * left. Corners have a turning of their own and count as straight.
 */
function roomInside(line: readonly Point[], corners: ReadonlySet<number>, reach: number): Float64Array {
  const count = line.length
  const turned = new Float64Array(count)
  const stations = new Float64Array(count)
  for (let i = 1; i < count; i++) {
    stations[i] = stations[i - 1] + pointDistance(line[i - 1], line[i])
    const turn = i < count - 1 && !corners.has(i) ? turnAngle(line[i - 1], line[i], line[i + 1]) : 0
    turned[i] = turned[i - 1] + radians(turn)
  }
  const room = new Float64Array(count).fill(Infinity)
  let from = 0
  let to = 0
  for (let i = 0; i < count; i++) {
    while (stations[i] - stations[from] > reach) from++
    while (to < count - 1 && stations[to + 1] - stations[i] <= reach) to++
    const turn = turned[to] - turned[Math.max(0, from - 1)]
    const way = stations[Math.min(count - 1, to + 1)] - stations[Math.max(0, from - 1)]
    if (Math.abs(turn) > 0.2) room[i] = (INSIDE_BEND * way) / turn
  }
  return room
}
