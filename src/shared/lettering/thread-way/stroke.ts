// A column of a letter as thread sees it: it may be entered and left at any place of its two edges.
import { type Box, pointsBox } from '../../geometry/box'
import { type Point, pointBetween, pointDistance, pointMiddle } from '../../geometry/point'
import { polylineLength } from '../../geometry/polyline'
import { ringContains } from '../../geometry/ring'
import type { GlyphMap } from '../glyph-map'
import type { TextColumn } from '../text-plan'

/** Where thread comes to a stroke, or leaves it. */
export interface StrokePlace {
  /** At which rung of the column, or between which two. */
  readonly at: number
  /** On which rail; without one it is the end of the column, wherever its satin comes out. */
  readonly onB?: boolean
  readonly point: Point
}

export interface Stroke {
  readonly column: TextColumn
  /** Not all rungs matter here: between these the edges are as good as straight. */
  readonly rungs: readonly number[]
  /** At these rungs, in millimetres, where the column is placed. */
  readonly railA: readonly Point[]
  readonly railB: readonly Point[]
  readonly ring: readonly Point[]
  readonly box: Box
  readonly length: number
  readonly ends: readonly [start: StrokePlace, end: StrokePlace]
}

/** Rungs are left out while the steps between them stay below this share of a stroke's length. */
const STEPS = 16

export function strokeOf(column: TextColumn, place: GlyphMap): Stroke {
  const placed = (rail: TextColumn['railA']) =>
    rail.map((point): Point => {
      const [x, y] = place(point)
      return { x, y }
    })
  const a = placed(column.railA)
  const b = placed(column.railB)
  const last = a.length - 1
  const length = (polylineLength(a) + polylineLength(b)) / 2
  const rungs = [0]
  for (let rung = 1; rung < last; rung++) {
    const before = rungs[rungs.length - 1]
    const step = Math.max(pointDistance(a[before], a[rung + 1]), pointDistance(b[before], b[rung + 1]))
    if (step > length / STEPS) rungs.push(rung)
  }
  rungs.push(last)
  const railA = rungs.map((rung) => a[rung])
  const railB = rungs.map((rung) => b[rung])
  const ring = [...railA, ...railB.toReversed()]
  return {
    ...{ column, rungs, railA, railB, ring, length },
    box: pointsBox(ring)!,
    ends: [
      { at: 0, point: pointMiddle(a[0], b[0]) },
      { at: last, point: pointMiddle(a[last], b[last]) },
    ],
  }
}

export const strokeHolds = ({ ring, box }: Stroke, point: Point): boolean =>
  point.x > box.minX &&
  point.x < box.maxX &&
  point.y > box.minY &&
  point.y < box.maxY &&
  ringContains(ring, point)

/** How far a place lies above the baseline, in millimetres; below it, nothing does. */
export function placeHeight({ column }: Stroke, { onB, at }: StrokePlace): number {
  const rail = onB ? column.railB : column.railA
  return Math.max(0, -rail[Math.round(at)][1])
}

export const isAtEnd = ({ ends }: Stroke, { at }: StrokePlace): boolean => at === 0 || at === ends[1].at

/** The place of its edges that lies nearest to a point. */
export function nearestPlace({ railA, railB, rungs }: Stroke, { x, y }: Point): StrokePlace {
  let [least, onB, before, share] = [Infinity, false, 0, 0]
  for (const rail of [railA, railB]) {
    for (let i = 1; i < rail.length; i++) {
      const a = rail[i - 1]
      const dx = rail[i].x - a.x
      const dy = rail[i].y - a.y
      const along = ((x - a.x) * dx + (y - a.y) * dy) / (dx * dx + dy * dy || 1)
      const nearest = Math.min(1, Math.max(0, along))
      const squared = (a.x + dx * nearest - x) ** 2 + (a.y + dy * nearest - y) ** 2
      if (squared >= least) continue
      least = squared
      onB = rail === railB
      before = i - 1
      share = nearest
    }
  }
  const rail = onB ? railB : railA
  return {
    onB,
    at: rungs[before] + (rungs[before + 1] - rungs[before]) * share,
    point: pointBetween(rail[before], rail[before + 1], share),
  }
}

/**
 * How far the needle runs within a stroke, in millimetres, to where its satin begins, and beneath the second half of a satin that is
 * left between its ends. A stroke with an under-sew has at least one run through all of it.
 */
export function runsWithin(
  { length, ends }: Stroke,
  entry: StrokePlace | undefined,
  exit: StrokePlace,
  isUnderSewn: boolean,
): number {
  const last = ends[1].at
  const to = exit.at / last
  const from = entry ? entry.at / last : to === 0 ? 1 : 0
  const satinFromStart = to > 0
  const beginsAtStart = from === 0 || (from < 1 && satinFromStart)
  const toBeginning = from === 0 || from === 1 ? 0 : beginsAtStart ? from : 1 - from
  const passes = beginsAtStart === satinFromStart ? 0 : 1
  const beneath = to > 0 && to < 1 ? 1 - to : 0
  return length * (toBeginning + (isUnderSewn && passes === 0 ? 2 : passes) + beneath)
}
