// How a satin band turns its corners. The band comes as legs, each a line with the reach of the band on both its sides;
// the answer is ladders that are sewn one after another, their rungs square to the legs.
import type { CornerSettings } from '../../../src/shared/document/settings/corner-settings'
import { turnAngle } from '../../../src/shared/geometry/angle'
import { type Point, pointBetween, pointMiddle } from '../../../src/shared/geometry/point'
import { polylineLength } from '../../../src/shared/geometry/polyline'
import {
  type Vector,
  vectorBetween,
  vectorCross,
  vectorDot,
  vectorLength,
  vectorRight,
  vectorScaled,
  vectorSum,
  vectorUnit,
} from '../../../src/shared/geometry/vector'
import { Ladder, type Rung } from '../rows/ladder'

export interface Leg {
  /** From one corner to the next, at least two different points. */
  spine: readonly Point[]
  /** How far the band reaches on the left and on the right of each point of the spine, seen on screen. */
  left: readonly number[]
  right: readonly number[]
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

export interface Corner {
  turning: Turning
  /** How far its point may reach out, in reaches of the band. */
  longestPoint: number
}

/** Corners wider than this inside turn when the style is left to the engine; sharper ones are mitred. */
const AUTO_TURNS_FROM_DEG = 110

/** How a band turns a corner of its setting. */
export function cornerTurning({ style }: CornerSettings, turn: number): Turning {
  if (style === 'mitred') return 'mitre'
  if (style === 'lapped') return 'lap'
  if (style === 'open') return 'open'
  if (style === 'auto') return 180 - turn > AUTO_TURNS_FROM_DEG ? 'turn' : 'mitre'
  return 'turn'
}

/** Stitches pivot round a point that lies at most this many reaches inside a corner. */
const FARTHEST_PIVOT = 1.6

/** A cut reaches at most this many widths of the band into a leg. */
const LONGEST_CUT = 2

/** A straight line that a leg ends at. */
interface Cut {
  from: Point
  to: Point
  /** The leg is drawn on as far as this point of the corner; absent is `to`. */
  reach?: Point
}

/** The point round which stitches pivot: a leg ends with the rung that reaches it. */
interface Pivot {
  at: Point
  /** From the corner's point to the pivot. */
  inwards: Vector
  rail: 'a' | 'b'
}

/** How a leg ends. */
interface LegEnd {
  cuts: Cut[]
  pivot?: Pivot
}

export interface BandEnds {
  /** Where the band begins and ends; absent is square to its first and last leg. */
  start?: Cut
  end?: Cut
  /** The last leg meets the first in one more corner, the seam. */
  seam?: Corner
}

/** @param corners between each leg and the next */
export function leggedLadders(
  legs: readonly Leg[],
  corners: readonly Corner[],
  ends: BandEnds = {},
): Ladder[] {
  const last = legs.length - 1
  const meetings = corners.map((corner, i) => new Meeting(legs[i], legs[i + 1], corner))
  const seam = ends.seam ? new Meeting(legs[last], legs[0], ends.seam) : null

  // A leg that is too short for the insides of both its corners shares its length between them.
  legs.forEach((leg, i) => {
    const before = meetings[i - 1] ?? seam
    const after = meetings[i] ?? seam
    if (!before || !after || before.turn * after.turn < 0) return
    const share = polylineLength(leg.spine) / Math.max(1e-9, before.insideLeaving + after.insideArriving)
    before.insideShare = Math.min(before.insideShare, share)
    after.insideShare = Math.min(after.insideShare, share)
  })

  const ladders: Ladder[] = []
  let rungs: Rung[] = []
  legs.forEach((leg, i) => {
    const before = meetings[i - 1] ?? seam
    const after = meetings[i] ?? seam
    if (meetings[i - 1]?.corner.turning === 'turn') rungs.push(meetings[i - 1].diagonal())
    const start = before?.leaving() ?? plainEnd(ends.start)
    const end = after?.arriving() ?? plainEnd(ends.end)
    for (const rung of legRungs(leg, start, end)) rungs.push(rung)
    if (meetings[i]?.corner.turning === 'turn') return
    if (rungs.length > 1) ladders.push(new Ladder(rungs))
    rungs = []
  })
  return ladders
}

/** The corner between two legs. */
class Meeting {
  readonly at: Point
  readonly turn: number
  insideShare = 1
  readonly #arriving: Vector
  readonly #leaving: Vector
  readonly #inside: Vector
  readonly #outside: Vector
  readonly #blunt: boolean

  constructor(
    before: Leg,
    after: Leg,
    readonly corner: Corner,
  ) {
    const { spine } = before
    this.at = after.spine[0]
    this.#arriving = vectorUnit(vectorBetween(spine[spine.length - 2], spine[spine.length - 1]))
    this.#leaving = vectorUnit(vectorBetween(after.spine[0], after.spine[1]))
    this.turn = turnAngle(vectorScaled(this.#arriving, -1), { x: 0, y: 0 }, this.#leaving)
    const railsMeet = (side: -1 | 1) => {
      const rails = side < 0 ? ([before.left, after.left] as const) : ([before.right, after.right] as const)
      const reach = rails[0][rails[0].length - 1]
      const cross = vectorCross(this.#arriving, this.#leaving)
      const along =
        (side * (reach * vectorDot(this.#arriving, this.#leaving) - rails[1][0])) / (cross || 1e-9)
      return vectorSum(
        vectorScaled(vectorRight(this.#arriving), side * reach),
        vectorScaled(this.#arriving, along),
      )
    }
    const toRight = this.turn > 0
    this.#inside = railsMeet(toRight ? 1 : -1)
    const outside = railsMeet(toRight ? -1 : 1)
    const reach = toRight ? before.left[before.left.length - 1] : before.right[before.right.length - 1]
    const longest = (corner.longestPoint * reach) / (vectorLength(outside) || 1)
    this.#blunt = longest < 1
    this.#outside = vectorScaled(outside, Math.min(1, longest))
    // In a very sharp corner the legs are mitred for a while before their stitches begin to pivot.
    if (corner.turning === 'turn') {
      this.insideShare = Math.min(1, (FARTHEST_PIVOT * reach) / (vectorLength(this.#inside) || 1))
    }
  }

  /** How much of each leg the corner's inside takes up. */
  get insideArriving(): number {
    return Math.abs(vectorDot(this.#inside, this.#arriving))
  }

  get insideLeaving(): number {
    return Math.abs(vectorDot(this.#inside, this.#leaving))
  }

  get inner(): Point {
    return vectorSum(this.at, vectorScaled(this.#inside, this.insideShare))
  }

  get outer(): Point {
    return vectorSum(this.at, this.#outside)
  }

  /** The corner's own rung: the last and the first one of legs that pivot. */
  diagonal(): Rung {
    return this.turn > 0 ? { a: this.outer, b: this.inner } : { a: this.inner, b: this.outer }
  }

  /** Where the leg before ends. */
  arriving(): LegEnd {
    const { turning } = this.corner
    if (turning === 'turn' || turning === 'mitre') return this.#diagonalEnd()
    // Along the next leg: at its far edge when this one sews the corner too, else at its near edge.
    const edge = turning === 'lap' ? this.outer : this.inner
    return { cuts: [{ from: edge, to: vectorSum(edge, this.#leaving), reach: this.outer }] }
  }

  /** Where the leg behind begins. */
  leaving(): LegEnd {
    const { turning } = this.corner
    if (turning === 'turn' || turning === 'mitre') return this.#diagonalEnd()
    return { cuts: [{ from: this.outer, to: vectorSum(this.outer, this.#arriving), reach: this.outer }] }
  }

  /** Both legs end at the line from the inside of the corner to its point, which may be cut off. */
  #diagonalEnd(): LegEnd {
    const { inner, outer, corner } = this
    const cuts: Cut[] = [{ from: inner, to: outer }]
    if (this.#blunt) cuts.push({ from: outer, to: vectorSum(outer, vectorRight(this.#outside)) })
    if (corner.turning === 'mitre') return { cuts }
    return { cuts, pivot: { at: inner, inwards: this.#inside, rail: this.turn > 0 ? 'b' : 'a' } }
  }
}

/** The rungs of a leg, drawn on straight beyond its ends and cut off there. */
function legRungs({ spine, left, right }: Leg, start: LegEnd, end: LegEnd): Rung[] {
  const last = spine.length - 1
  const rungAt = (point: Point, way: Vector, i: number): Rung => ({
    a: vectorSum(point, vectorScaled(vectorRight(way), -left[i])),
    b: vectorSum(point, vectorScaled(vectorRight(way), right[i])),
  })
  const rungs = spine.map((point, i) =>
    rungAt(point, vectorUnit(vectorBetween(spine[Math.max(0, i - 1)], spine[Math.min(last, i + 1)])), i),
  )
  const drawnOn = ({ cuts }: LegEnd, i: number, way: Vector): Rung[] => {
    const length = Math.max(
      0,
      ...cuts
        .flatMap(({ from, to, reach }) => [from, reach ?? to])
        .map((point) => vectorDot(vectorBetween(spine[i], point), way)),
    )
    const across = i === 0 ? vectorScaled(way, -1) : way
    return length > 0 ? [rungAt(vectorSum(spine[i], vectorScaled(way, length)), across, i)] : []
  }
  const intoStart = vectorUnit(vectorBetween(spine[0], spine[1]))
  const intoEnd = vectorUnit(vectorBetween(spine[last], spine[last - 1]))
  const whole = [
    ...drawnOn(start, 0, vectorScaled(intoStart, -1)),
    ...rungs,
    ...drawnOn(end, last, vectorScaled(intoEnd, -1)),
  ]
  const begun = rungsFrom(whole, start, intoStart)
  return rungsFrom(begun.reverse(), end, intoEnd).reverse()
}

const plainEnd = (cut: Cut | undefined): LegEnd => ({ cuts: cut ? [cut] : [] })

/** What the end near the first rung leaves of a leg; `into` leads away from it into the leg. */
function rungsFrom(rungs: Rung[], { cuts, pivot }: LegEnd, into: Vector): Rung[] {
  const cut = cuts.reduce((kept, line) => rungsCut(kept, line, into), rungs)
  if (!pivot) return cut
  const depth = (rung: Rung) => vectorDot(vectorBetween(pivot.at, rung[pivot.rail]), pivot.inwards)
  const first = cut.findIndex((rung) => depth(rung) > 0)
  if (first < 1) return cut
  const before = cut[first - 1]
  const share = depth(before) / (depth(before) - depth(cut[first]))
  return [rungBetween(before, cut[first], share), ...cut.slice(first)]
}

const rungBetween = (one: Rung, other: Rung, share: number): Rung => ({
  a: pointBetween(one.a, other.a, share),
  b: pointBetween(one.b, other.b, share),
})

/** The rungs from a cut on, which lies near the first of them; `into` leads away from it into the leg. */
function rungsCut(rungs: readonly Rung[], { from, to }: Cut, into: Vector): Rung[] {
  const way = vectorUnit(vectorBetween(from, to))
  const sign = vectorCross(way, into) < 0 ? -1 : 1
  const depth = (point: Point) => sign * vectorCross(way, vectorBetween(from, point))
  // A bent leg may come back to the line of the cut further on, where that has no meaning.
  const width = Math.max(...rungs.slice(0, 3).map(({ a, b }) => vectorLength(vectorBetween(a, b))))
  const farthest = vectorDot(from, into) + LONGEST_CUT * width
  const kept: Rung[] = []
  /** Adds what of a rung lies beyond the cut, and answers whether that is all of it. */
  const add = ({ a, b }: Rung): boolean => {
    const atA = depth(a)
    const atB = depth(b)
    if (atA < -1e-6 && atB < -1e-6) return false
    const whole = atA >= -1e-6 && atB >= -1e-6
    const cut = whole ? a : pointBetween(a, b, atA / (atA - atB))
    kept.push(whole ? { a, b } : atA < atB ? { a: cut, b } : { a, b: cut })
    return whole
  }
  for (let i = 0; i < rungs.length; i++) {
    if (vectorDot(pointMiddle(rungs[i].a, rungs[i].b), into) > farthest) return [...kept, ...rungs.slice(i)]
    if (add(rungs[i])) return [...kept, ...rungs.slice(i + 1)]
    const next = rungs[i + 1]
    if (!next) break
    // Where a rail crosses the cut between two rungs, there is one more.
    const crossings = (['a', 'b'] as const)
      .map((rail) => depth(rungs[i][rail]) / (depth(rungs[i][rail]) - depth(next[rail])))
      .filter((share) => share > 1e-6 && share < 1 - 1e-6)
      .sort((one, other) => one - other)
    for (const share of crossings) {
      add(rungBetween(rungs[i], next, share))
    }
  }
  return kept
}
