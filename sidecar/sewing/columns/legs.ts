// How a satin band turns its corners. The band comes as legs with a corner between each two; the answer is ladders that
// are sewn one after another, their rungs square to the legs.

import type { CornerSettings } from '../../../src/shared/document/corner-settings'
import type { Point } from '../../../src/shared/geometry/point'
import {
  type Vector,
  vectorBetween,
  vectorCross,
  vectorDot,
  vectorLength,
} from '../../../src/shared/geometry/vector'
import { Ladder, type Rung } from './ladder'

/** The two rails from one corner to the next. At a corner they end in its inner and its outer point. */
export interface Leg {
  a: readonly Point[]
  b: readonly Point[]
  /** The line between the rails, to which the rungs stand square. */
  spine: readonly Point[]
}

export type Turning =
  /** the stitches pivot round the inside of the corner */
  | 'turn'
  /** both legs end at the corner's diagonal */
  | 'mitre'
  /** both legs sew the whole corner */
  | 'lap'
  /** the first leg stops against the second, which sews on through the corner */
  | 'open'

/** What becomes of the end of one leg. */
type LegEnd = 'square' | 'diagonal' | 'through' | 'stopped'

const LEG_ENDS: Record<Turning, { first: LegEnd; second: LegEnd }> = {
  turn: { first: 'square', second: 'square' },
  mitre: { first: 'diagonal', second: 'diagonal' },
  lap: { first: 'through', second: 'through' },
  open: { first: 'stopped', second: 'through' },
}

/** Corners wider than this inside turn when the style is left to the engine; sharper ones are mitred. */
const AUTO_TURNS_FROM_DEG = 110

/** Ends of a leg that lean by less than this are sewn square, in document units. */
const SQUARE_WITHIN = 4

/** How a band turns a corner of its setting. */
export function cornerTurning({ style }: CornerSettings, turn: number): Turning {
  if (style === 'mitred') return 'mitre'
  if (style === 'lapped') return 'lap'
  if (style === 'open') return 'open'
  if (style === 'auto') return 180 - turn > AUTO_TURNS_FROM_DEG ? 'turn' : 'mitre'
  return 'turn'
}

/** @param turnings from each leg to the next */
export function leggedLadders(legs: readonly Leg[], turnings: readonly Turning[]): Ladder[] {
  const ladders: Ladder[] = []
  let rungs: Rung[] = []
  legs.forEach((drawn, i) => {
    const start = turnings[i - 1] as Turning | undefined
    const end = turnings[i] as Turning | undefined
    let leg = drawn
    if (start) leg = reversed(legWithEnd(reversed(leg), reversed(legs[i - 1]), LEG_ENDS[start].second))
    if (end) leg = legWithEnd(leg, legs[i + 1], LEG_ENDS[end].first)
    // Stitches that pivot go on over the corner's own rung.
    if (start === 'turn') rungs.push({ a: drawn.a[0], b: drawn.b[0] })
    rungs.push(...squareRungs(leg))
    if (end === 'turn') return
    ladders.push(new Ladder(rungs))
    rungs = []
  })
  return ladders
}

const reversed = ({ a, b, spine }: Leg): Leg => ({
  a: [...a].reverse(),
  b: [...b].reverse(),
  spine: [...spine].reverse(),
})

/** The leg with its last corner sewn in one of the ways; `next` leaves that corner. */
function legWithEnd(leg: Leg, next: Leg, end: LegEnd): Leg {
  if (end === 'diagonal') return leg
  const arriving = lastWay(leg.spine)
  // Only the line of the next leg counts, not which way it runs.
  const leaving = lastWay([...next.spine].reverse())
  const along = (point: Point) => vectorDot(point, arriving)
  const aLast = leg.a[leg.a.length - 1]
  const bLast = leg.b[leg.b.length - 1]
  const outerIsA = along(aLast) > along(bLast)
  const outer = outerIsA ? aLast : bLast
  const inner = outerIsA ? bLast : aLast
  const diagonal = vectorBetween(inner, outer)
  const away = (from: Point, way: Vector, length: number) => ({
    x: from.x + way.x * length,
    y: from.y + way.y * length,
  })

  let outerRail = outerIsA ? leg.a : leg.b
  let innerRail = outerIsA ? leg.b : leg.a
  if (end === 'square') {
    outerRail = cutOrDrawnOut(outerRail, away(outer, arriving, -vectorDot(diagonal, arriving)), along)
  } else if (end === 'stopped') {
    // Where the near edge of the next leg, drawn on, meets the outer rail.
    const cross = vectorCross(arriving, leaving)
    const length =
      Math.abs(cross) > 0.1 ? -vectorCross(diagonal, leaving) / cross : -vectorDot(diagonal, arriving)
    outerRail = cutOrDrawnOut(outerRail, away(outer, arriving, length), along)
  } else {
    // The inner rail goes on across the next leg to its far edge.
    const far = away(outer, leaving, -vectorDot(diagonal, leaving))
    innerRail = cutOrDrawnOut(innerRail, far, along)
    if (along(far) > along(outer)) outerRail = [...outerRail, far]
  }
  return { a: outerIsA ? outerRail : innerRail, b: outerIsA ? innerRail : outerRail, spine: leg.spine }
}

/** Ends a rail at a point, which lies on it or ahead of it. */
function cutOrDrawnOut(rail: readonly Point[], end: Point, along: (point: Point) => number): Point[] {
  const place = along(end)
  let kept = rail.length
  while (kept > 1 && along(rail[kept - 1]) >= place) kept--
  return [...rail.slice(0, kept), end]
}

/** The direction in which a line ends. */
function lastWay(line: readonly Point[]): Vector {
  const end = line[line.length - 1]
  for (let i = line.length - 2; i >= 0; i--) {
    const way = vectorBetween(line[i], end)
    const length = vectorLength(way)
    if (length > 2 || (i === 0 && length > 0)) return { x: way.x / length, y: way.y / length }
  }
  return { x: 1, y: 0 }
}

/** Rungs at right angles to the leg, between its rails and the straight lines that join their ends. */
function squareRungs({ a, b, spine }: Leg): Rung[] {
  const placesA = placesAlong(a, spine)
  const placesB = placesAlong(b, spine)
  const railA = [...a]
  const railB = [...b]
  squareEnd(placesA, placesB, 0, 0)
  squareEnd(placesA, placesB, a.length - 1, b.length - 1)
  // Where one rail reaches further than the other, the line between their ends takes the other's place.
  if (placesA[0] > placesB[0]) {
    placesA.unshift(placesB[0])
    railA.unshift(railB[0])
  } else if (placesB[0] > placesA[0]) {
    placesB.unshift(placesA[0])
    railB.unshift(railA[0])
  }
  const endA = placesA[placesA.length - 1]
  const endB = placesB[placesB.length - 1]
  if (endA < endB) {
    placesA.push(endB)
    railA.push(railB[railB.length - 1])
  } else if (endB < endA) {
    placesB.push(endA)
    railB.push(railA[railA.length - 1])
  }

  const places = [...new Set([...placesA, ...placesB])].sort((x, y) => x - y)
  const onA = railWalk(railA, placesA)
  const onB = railWalk(railB, placesB)
  return places.map((place) => ({ a: onA(place), b: onB(place) }))
}

/** Ends that lean a little are taken for square. */
function squareEnd(placesA: number[], placesB: number[], a: number, b: number): void {
  if (Math.abs(placesA[a] - placesB[b]) > SQUARE_WITHIN) return
  const outermost = a === 0 ? Math.min(placesA[a], placesB[b]) : Math.max(placesA[a], placesB[b])
  placesA[a] = outermost
  placesB[b] = outermost
}

/** How far along a spine each point of a rail lies, never falling back. */
function placesAlong(rail: readonly Point[], spine: readonly Point[]): number[] {
  let segment = 0
  let walked = 0
  let last = -Infinity
  return rail.map((point) => {
    for (;;) {
      const from = spine[segment]
      const to = spine[segment + 1] ?? from
      const way = vectorBetween(from, to)
      const length = vectorLength(way)
      const along = length > 0 ? vectorDot(vectorBetween(from, point), way) / length : 0
      if (along > length && segment < spine.length - 2) {
        walked += length
        segment++
        continue
      }
      last = Math.max(last, walked + along)
      return last
    }
  })
}

/** Answers the point of a rail at a place; places are asked for in ascending order. */
function railWalk(rail: readonly Point[], places: readonly number[]): (place: number) => Point {
  let i = 0
  return (place) => {
    while (i < rail.length - 2 && places[i + 1] < place) i++
    const way = places[i + 1] - places[i]
    const share = way > 0 ? Math.min(1, Math.max(0, (place - places[i]) / way)) : place > places[i] ? 1 : 0
    return {
      x: rail[i].x + (rail[i + 1].x - rail[i].x) * share,
      y: rail[i].y + (rail[i + 1].y - rail[i].y) * share,
    }
  }
}
