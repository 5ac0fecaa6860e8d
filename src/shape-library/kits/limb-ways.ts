// Ways for limbs that sway, curl and coil: arms of an octopus, tails of seahorses.
import type { Point } from '../../shared/geometry/point'
import { spot } from '../drawing'

/** A way of even steps that turns after each of them. */
export function wandering(
  from: Point,
  heading: number,
  steps: number,
  step: number,
  turn: (i: number) => number,
): Point[] {
  const way = [from]
  let degrees = heading
  for (let i = 0; i < steps; i++) {
    way.push(spot(step, degrees, way[i].x, way[i].y))
    degrees += turn(i)
  }
  return way
}

interface Coil {
  readonly x: number
  readonly y: number
  readonly from: number
  /** Negative: against the clock. */
  readonly turns: number
  /** How far from the middle it starts and ends. */
  readonly radii: readonly [start: number, end: number]
  readonly steps: number
}

export const coil = ({ x, y, from, turns, radii: [start, end], steps }: Coil): Point[] =>
  Array.from({ length: steps + 1 }, (_, i) =>
    spot(start + ((end - start) * i) / steps, from + (360 * turns * i) / steps, x, y),
  )
