// How sharply an outline bends at each of its nodes, seen from a short way before and behind.
import { type Point, pointBetween, pointDistance } from '../../src/shared/geometry/point'
import {
  type Vector,
  vectorBetween,
  vectorCross,
  vectorDot,
  vectorUnit,
} from '../../src/shared/geometry/vector'

export interface Bend {
  /** In radians: above 0 at a corner that stands out, below 0 at one that runs into the letter. */
  turn: number
  into: Vector
  out: Vector
}

export const ringBends = (ring: readonly Point[], reach: number): Bend[] =>
  ring.map((point, i) => {
    const into = vectorUnit(vectorBetween(pointAlong(ring, i, -reach), point))
    const out = vectorUnit(vectorBetween(point, pointAlong(ring, i, reach)))
    return { turn: Math.atan2(vectorCross(into, out), vectorDot(into, out)), into, out }
  })

/** The place so far on round the ring, or back when the distance is below 0. */
export function pointAlong(ring: readonly Point[], from: number, distance: number): Point {
  const step = distance < 0 ? ring.length - 1 : 1
  let left = Math.abs(distance)
  let at = from
  for (let walked = 0; walked < ring.length; walked++) {
    const next = (at + step) % ring.length
    const length = pointDistance(ring[at], ring[next])
    if (length >= left) return pointBetween(ring[at], ring[next], length > 0 ? left / length : 0)
    left -= length
    at = next
  }
  return ring[at]
}

/** The nodes where the outline bends most, one for each bend: those that a measure puts above all others nearby. */
export function sharpestNodes(
  ring: readonly Point[],
  measures: readonly number[],
  least: number,
  apart: number,
): number[] {
  const order = measures.map((_, i) => i).filter((i) => measures[i] >= least)
  order.sort((a, b) => measures[b] - measures[a] || a - b)
  const kept: number[] = []
  for (const i of order) if (kept.every((k) => pointDistance(ring[k], ring[i]) >= apart)) kept.push(i)
  return kept
}
