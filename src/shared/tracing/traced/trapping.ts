// Traced areas meet edge to edge. Trapping lets neighbours overlap a little, so that no cloth shows between them when the
// thread pulls.
import type { Point } from '../../geometry/point'
import { ringArea } from '../../geometry/ring'
import { UNITS_PER_MM } from '../../geometry/units'
import { vectorBetween, vectorDot } from '../../geometry/vector'
import { offsetPolygon } from './polygon-offset'

/** How far two neighbours overlap; each grows by half of it. */
export const TRAP_OVERLAP_MM = 0.25
export const TRAP_GROW_UNITS = (TRAP_OVERLAP_MM / 2) * UNITS_PER_MM

export interface TrappedRegion {
  /** As many as before. */
  readonly points: Point[]
  /** Without those that have closed up. */
  readonly holes: Point[][]
  /** Of each hole that is left, its place among the holes before. */
  readonly keptHoles: number[]
}

/** How much of the trap the edge behind each node goes: those of the outline first, then those of the holes. */
export type TrapShares = readonly (readonly number[])[]

export function trapRegion(
  points: readonly Point[],
  holes: readonly (readonly Point[])[] = [],
  [shares, ...holeShares]: TrapShares = [],
): TrappedRegion {
  const kept = holes.flatMap((hole, index) => {
    if (hole.length < 3) return []
    const shrunk = offsetPolygon(hole, -TRAP_GROW_UNITS)
    const own = holeShares[index]
    return hasClosedUp(hole, shrunk)
      ? []
      : [{ shrunk: own ? offsetPolygon(hole, -TRAP_GROW_UNITS, own) : shrunk, index }]
  })
  return {
    points: offsetPolygon(points, TRAP_GROW_UNITS, shares),
    holes: kept.map(({ shrunk }) => shrunk),
    keptHoles: kept.map(({ index }) => index),
  }
}

/** A hole that is smaller than the trap doesn't shrink, or comes out at its other side, where its edges run backwards. */
function hasClosedUp(before: readonly Point[], after: readonly Point[]): boolean {
  let along = 0
  for (let i = 0, last = before.length - 1; i < before.length; last = i++) {
    along += vectorDot(vectorBetween(before[last], before[i]), vectorBetween(after[last], after[i]))
  }
  return along <= 0 || ringArea(after) >= ringArea(before)
}
