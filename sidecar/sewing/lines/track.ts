// A track: a line as patterns are laid along it. Its legs run from one corner to the next; a place on a leg is given by how
// far along it and how far beside it lies. Where two legs meet, the places beside them meet on the corner's diagonal.
import { turnAngle } from '../../../src/shared/geometry/angle'
import { type Point, pointBetween, pointDistance } from '../../../src/shared/geometry/point'
import { polylineLength, polylineResampled } from '../../../src/shared/geometry/polyline'
import {
  type Vector,
  vectorBetween,
  vectorRight,
  vectorScaled,
  vectorSum,
  vectorUnit,
} from '../../../src/shared/geometry/vector'
import type { Line } from '../body'
import { BAND_STEP, reachBeside, SEAM_CORNER_DEG } from '../columns/band'

/** Corners nearer together than this, or than the reach of the pattern, are one bend. In document units. */
const TINY_LEG = 4
/** Mitred corners reach out by at most this many reaches of the pattern: points of the object, and notches in it. */
const LONGEST_POINT = 1.5
const LONGEST_NOTCH = 1.3
/** Inside a sharper corner than this, places beside the line stay nearer to it instead of leaning further. */
const STEEPEST_INSIDE = 1.2
/** On the inside of a tight bend a pattern is drawn in to this share of the bend's radius. */
const SHARE_OF_RADIUS = 0.75

/** What a track needs to know of a line. */
export interface TrackLine extends Pick<Line, 'points' | 'closed'> {
  corners: readonly { index: number }[]
}

/** A corner at an end of a leg. */
export interface TrackCorner {
  /** The side on which its point lies: −1 left, 1 right. */
  outside: -1 | 1
  /** How far ahead of the corner its diagonal lies for each unit beside the line: the tangent of half the turn. */
  slant: number
  /** How much of its point is sewn. */
  pointed: number
}

export class TrackLeg {
  readonly length: number
  readonly #points: readonly Point[]
  readonly #ways: Vector[]
  /** The share of the wanted reach that there is room for on both sides of each point. */
  readonly #left: number[]
  readonly #right: number[]
  /** From a corner on, places beside the line are drawn towards its diagonal on so much of the leg. */
  readonly #startZone: number
  readonly #endZone: number

  /** @param points at equal steps; `before` and `after` are such of the line that goes on smoothly at its ends */
  constructor(
    points: readonly Point[],
    before: readonly Point[],
    after: readonly Point[],
    reach: number,
    readonly start: TrackCorner | null,
    readonly end: TrackCorner | null,
    private readonly mitred: boolean,
  ) {
    this.length = polylineLength(points)
    this.#points = points
    const whole = [...before, ...points, ...after]
    const own = <T>(values: T[]) => values.slice(before.length, before.length + points.length)
    const around = Math.max(1, Math.round(reach / BAND_STEP))
    this.#ways = own(
      whole.map((_, i) =>
        vectorUnit(
          vectorBetween(whole[Math.max(0, i - around)], whole[Math.min(whole.length - 1, i + around)]),
        ),
      ),
    )
    const share = (room: number) => Math.min(1, (room * SHARE_OF_RADIUS) / reach)
    const wanted = reach / SHARE_OF_RADIUS
    this.#left = own(reachBeside(whole, -1, wanted)).map(share)
    this.#right = own(reachBeside(whole, 1, wanted)).map(share)
    const slants = (start?.slant ?? 0) + (end?.slant ?? 0)
    const zone = (corner: TrackCorner | null) =>
      corner ? Math.min((this.length * corner.slant) / slants, 2 * reach * Math.max(1, corner.slant)) : 0
    this.#startZone = zone(start)
    this.#endZone = zone(end)
  }

  /**
   * The place so far along the leg and so far to its right on screen; left is negative.
   * @param share of the reach that there is room for there
   */
  at(along: number, beside = 0, share = 1): Point {
    const last = this.#points.length - 1
    const station = Math.min(1, Math.max(0, along / (this.length || 1))) * last
    const i = Math.min(last - 1, Math.floor(station))
    const part = station - i
    const point = pointBetween(this.#points[i], this.#points[i + 1], part)
    if (beside === 0) return point
    const way = vectorUnit(pointBetween(this.#ways[i], this.#ways[i + 1], part))
    const room = beside < 0 ? this.#left : this.#right
    const wanted = beside * Math.min(share, room[i] + (room[i + 1] - room[i]) * part)
    const left = this.length - along
    if (!this.mitred) {
      const reach = besideCorner(this.end, besideCorner(this.start, wanted, along), left)
      return vectorSum(point, vectorScaled(vectorRight(way), reach))
    }
    const fromStart = towardsDiagonal(this.start, wanted, this.#startZone, along)
    const fromEnd = towardsDiagonal(this.end, wanted, this.#endZone, left)
    const within = withinCorner(this.end, withinCorner(this.start, wanted, along + fromStart), left + fromEnd)
    const reach =
      within *
      shareOfPoint(this.start, wanted, this.#startZone, along) *
      shareOfPoint(this.end, wanted, this.#endZone, left)
    return vectorSum(
      point,
      vectorSum(vectorScaled(vectorRight(way), reach), vectorScaled(way, fromStart - fromEnd)),
    )
  }
}

/** How far a place beside the line may lie to stay on its side of a corner's diagonal. */
function besideCorner(corner: TrackCorner | null, beside: number, distance: number): number {
  if (!corner || beside * corner.outside >= 0) return beside
  return Math.sign(beside) * Math.min(Math.abs(beside), (0.8 * distance) / corner.slant)
}

/** The reach of a place that leans into a sharp corner, up to the corner's diagonal. */
function withinCorner(corner: TrackCorner | null, beside: number, distance: number): number {
  if (!corner || beside * corner.outside >= 0) return beside
  return Math.sign(beside) * Math.min(Math.abs(beside), Math.max(0, distance) / corner.slant)
}

/** Towards a point that isn't sewn whole the reach gets shorter, so that it ends on the corner's diagonal. */
function shareOfPoint(corner: TrackCorner | null, beside: number, zone: number, distance: number): number {
  if (!corner || distance >= zone || beside * corner.outside <= 0) return 1
  return 1 - (1 - corner.pointed) * (1 - Math.max(0, distance) / zone)
}

/** How far a place beside the line is moved into the leg by a corner at a distance; out of it when negative. */
function towardsDiagonal(corner: TrackCorner | null, beside: number, zone: number, distance: number): number {
  if (!corner || distance >= zone) return 0
  const share = 1 - distance / zone
  if (beside * corner.outside > 0) return -Math.abs(beside) * corner.slant * corner.pointed * share
  // Inside a sharp corner of a short leg there isn't room for the whole of it.
  return Math.min(Math.abs(beside) * Math.min(corner.slant, STEEPEST_INSIDE), zone * 0.75) * share
}

/**
 * @param reach how far the pattern reaches beside the line at most
 * @param mitred whether places beside the line lean towards the diagonals of corners; else they stay square to it
 */
export function trackLegs({ points, closed, corners }: TrackLine, reach: number, mitred = false): TrackLeg[] {
  const line = closed ? [...points, points[0]] : points
  const last = line.length - 1
  const shortest = Math.max(TINY_LEG, reach)
  const cuts = [0]
  for (const { index } of corners) {
    if (pointDistance(line[index], line[cuts[cuts.length - 1]]) >= shortest) cuts.push(index)
  }
  if (cuts.length > 1 && pointDistance(line[last], line[cuts[cuts.length - 1]]) < shortest) cuts.pop()
  cuts.push(last)

  const cornerOf = (before: Point, at: Point, after: Point): TrackCorner => {
    const turn = turnAngle(before, at, after)
    const slant = Math.tan((Math.min(170, Math.abs(turn)) * Math.PI) / 360)
    return {
      outside: turn > 0 ? -1 : 1,
      slant,
      // The object lies to the right of its contour.
      pointed: Math.min(1, (closed && turn < 0 ? LONGEST_NOTCH : LONGEST_POINT) / Math.hypot(1, slant)),
    }
  }
  const found = cuts.map((index) =>
    index === 0 || index === last ? null : cornerOf(line[index - 1], line[index], line[index + 1]),
  )
  const spines = cuts.slice(1).map((to, i) => {
    const part = line.slice(cuts[i], to + 1)
    return polylineResampled(part, Math.max(2, Math.round(polylineLength(part) / BAND_STEP) + 1))
  })
  if (closed) {
    // A line may begin a hair's breadth beside a corner.
    const before = spines[spines.length - 1].at(-2)!
    const turn = turnAngle(before, line[0], spines[0][1])
    if (Math.abs(turn) >= SEAM_CORNER_DEG) {
      found[0] = found[found.length - 1] = cornerOf(before, line[0], spines[0][1])
    }
  }
  // Where a closed line begins within a bend, it is seen as one bend.
  const smooth = closed && !found[0]
  const near = Math.ceil((4 * reach) / BAND_STEP)
  return spines.map(
    (spine, i) =>
      new TrackLeg(
        spine,
        smooth && i === 0 ? spines[spines.length - 1].slice(-1 - near, -1) : [],
        smooth && i === spines.length - 1 ? spines[0].slice(1, near + 1) : [],
        reach,
        found[i],
        found[i + 1],
        mitred,
      ),
  )
}
