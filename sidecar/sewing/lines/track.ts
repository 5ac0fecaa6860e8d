// A track: a line as patterns are laid along it. Its legs run from one corner to the next; a place on a leg is given by how
// far along it and how far beside it lies. Where two legs meet, the places beside them meet on the corner's diagonal.
import { turnAngle } from '../../../src/shared/geometry/angle'
import { type Point, pointDistance } from '../../../src/shared/geometry/point'
import { polylineStations } from '../../../src/shared/geometry/polyline'
import type { Line } from '../body'
import { BAND_STEP, SEAM_CORNER_DEG } from '../columns/band'
import { type Places, placesBetween, roomShares } from './line-room'

/** Corners nearer together than this, or than the reach of the pattern, are one bend. In document units. */
const TINY_LEG = 4
/** Mitred corners reach out by at most this many reaches of the pattern: points of the object, and notches in it. */
const LONGEST_POINT = 1.5
const LONGEST_NOTCH = 1.3
/** Inside a sharper corner than this, places beside the line stay nearer to it instead of leaning further. */
const STEEPEST_INSIDE = 1.2
/** On the inside of a tight bend a pattern is drawn in to this share of the bend's radius. */
const SHARE_OF_RADIUS = 0.75
/** A mitred pattern has its whole width where there is so many times its reach of room beside the line … */
const ROOMY = 1.2
/** … and nowhere less than this share of it: it is narrower on thin legs and among the teeth of a gear. */
const NARROWEST = 0.4
/** On a line shorter than so many reaches it would only crowd. */
const LEAST_LENGTH = 7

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
  readonly #places: Places
  /** Worked out for the first place beside the line. */
  #beside: Beside | null = null
  /** From a corner on, places beside the line are drawn towards its diagonal on so much of the leg. */
  readonly #startZone: number
  readonly #endZone: number

  /**
   * @param seen at equal steps: the points of the leg from one to another, and others of the line that goes on smoothly at
   * its ends
   * @param widths what a band keeps of its width at each point of the leg
   */
  constructor(
    private readonly seen: Places,
    private readonly from: number,
    to: number,
    private readonly reach: number,
    readonly start: TrackCorner | null,
    readonly end: TrackCorner | null,
    private readonly mitred: boolean,
    private readonly widths: Float64Array | null,
  ) {
    this.#places = placesBetween(seen, from, to)
    this.length = lengthOf(this.#places)
    const slants = (start?.slant ?? 0) + (end?.slant ?? 0)
    const zone = (corner: TrackCorner | null) =>
      corner ? Math.min((this.length * corner.slant) / slants, 2 * reach * Math.max(1, corner.slant)) : 0
    this.#startZone = zone(start)
    this.#endZone = zone(end)
  }

  /** Its points, at equal steps. */
  get places(): Places {
    return this.#places
  }

  /** Whether a band is narrower somewhere on the leg. */
  get narrows(): boolean {
    return this.widths !== null
  }

  /** What a band keeps of its width at a place of the leg. */
  widthAt(along: number): number {
    const { widths } = this
    if (!widths) return 1
    const last = widths.length - 1
    const station = Math.min(1, Math.max(0, along / (this.length || 1))) * last
    const i = Math.min(last - 1, Math.floor(station))
    return widths[i] + (widths[i + 1] - widths[i]) * (station - i)
  }

  /** The place so far along the leg and so far to its right on screen; left is negative. */
  at(along: number, beside = 0): Point {
    const { x, y } = this.#places
    const last = x.length - 1
    const station = Math.min(1, Math.max(0, along / (this.length || 1))) * last
    const i = Math.min(last - 1, Math.floor(station))
    const share = station - i
    const point = { x: x[i] + (x[i + 1] - x[i]) * share, y: y[i] + (y[i + 1] - y[i]) * share }
    if (beside === 0) return point
    this.#beside ??= besideLeg(this.seen, this.from, this.from + x.length, this.reach)
    const { ways } = this.#beside
    const wayX = ways.x[i] + (ways.x[i + 1] - ways.x[i]) * share
    const wayY = ways.y[i] + (ways.y[i + 1] - ways.y[i]) * share
    const unit = 1 / (Math.sqrt(wayX * wayX + wayY * wayY) || 1)
    const room = beside < 0 ? this.#beside.left : this.#beside.right
    const wanted = beside * Math.min(this.widthAt(along), room[i] + (room[i + 1] - room[i]) * share)
    const left = this.length - along
    if (!this.mitred) {
      const reach = besideCorner(this.end, besideCorner(this.start, wanted, along), left) * unit
      point.x -= wayY * reach
      point.y += wayX * reach
      return point
    }
    const fromStart = towardsDiagonal(this.start, wanted, this.#startZone, along)
    const fromEnd = towardsDiagonal(this.end, wanted, this.#endZone, left)
    const within = withinCorner(this.end, withinCorner(this.start, wanted, along + fromStart), left + fromEnd)
    const reach =
      within *
      shareOfPoint(this.start, wanted, this.#startZone, along) *
      shareOfPoint(this.end, wanted, this.#endZone, left)
    const on = fromStart - fromEnd
    point.x += (wayX * on - wayY * reach) * unit
    point.y += (wayY * on + wayX * reach) * unit
    return point
  }
}

/** What lies beside the points of a leg. */
interface Beside {
  /** The way of the line at each point, as a unit vector. */
  ways: Places
  /** The share of the wanted reach that there is room for on both sides. */
  left: Float64Array
  right: Float64Array
}

const besideLeg = (seen: Places, from: number, to: number, reach: number): Beside => ({
  ways: waysOf(seen, from, to, Math.max(1, Math.round(reach / BAND_STEP))),
  ...roomInBends(seen, from, to, reach / SHARE_OF_RADIUS),
})

function lengthOf({ x, y }: Places): number {
  let length = 0
  for (let i = 1; i < x.length; i++) length += Math.sqrt((x[i] - x[i - 1]) ** 2 + (y[i] - y[i - 1]) ** 2)
  return length
}

/** The direction at each point, seen over so many points before and behind. */
function waysOf({ x, y }: Places, from: number, to: number, around: number): Places {
  const ways = { x: new Float64Array(to - from), y: new Float64Array(to - from) }
  for (let i = from; i < to; i++) {
    const before = Math.max(0, i - around)
    const after = Math.min(x.length - 1, i + around)
    const dx = x[after] - x[before]
    const dy = y[after] - y[before]
    const length = Math.sqrt(dx * dx + dy * dy) || 1
    ways.x[i - from] = dx / length
    ways.y[i - from] = dy / length
  }
  return ways
}

/**
 * To the left and the right of each point, the share of a reach that the largest circle has which touches the line there
 * and has no other part of the leg inside it.
 */
function roomInBends(
  { x, y }: Places,
  from: number,
  to: number,
  wanted: number,
): Pick<Beside, 'left' | 'right'> {
  const left = new Float64Array(to - from)
  const right = new Float64Array(to - from)
  const last = x.length - 1
  const around = Math.ceil((4 * wanted) / BAND_STEP)
  for (let i = from; i < to; i++) {
    const before = Math.max(0, i - 1)
    const after = Math.min(last, i + 1)
    const alongX = x[after] - x[before]
    const alongY = y[after] - y[before]
    const length = Math.sqrt(alongX * alongX + alongY * alongY) || 1
    const rightX = -alongY / length
    const rightY = alongX / length
    let onLeft = 2 * wanted
    let onRight = onLeft
    for (let k = Math.max(0, i - around), end = Math.min(last, i + around); k <= end; k++) {
      const dx = x[k] - x[i]
      const dy = y[k] - y[i]
      const beside = dx * rightX + dy * rightY
      const distance = dx * dx + dy * dy
      if (beside > 1e-6) {
        if (distance < beside * onRight) onRight = distance / beside
      } else if (beside < -1e-6 && distance < -beside * onLeft) {
        onLeft = -distance / beside
      }
    }
    left[i - from] = onLeft / 2 / wanted
    right[i - from] = onRight / 2 / wanted
  }
  return { left, right }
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
    if (index === 0 || index === last) continue
    // On stairs, the cuts of neighbouring corners may meet in one straight line.
    const turns = turnAngle(line[index - 1], line[index], line[index + 1]) !== 0
    if (turns && pointDistance(line[index], line[cuts[cuts.length - 1]]) >= shortest) cuts.push(index)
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
  // Where a closed line begins within a bend, it is seen as one bend: a little more of it lies at both ends.
  const near = closed ? Math.ceil((4 * reach) / BAND_STEP) : 0
  const stations = polylineStations(line)
  const { places, starts } = sampledLegs(line, stations, cuts, near)
  const placeAt = (i: number): Point => ({ x: places.x[i], y: places.y[i] })
  const [first, end] = [starts[0], starts[starts.length - 1]]
  if (closed) {
    // A line may begin a hair's breadth beside a corner.
    const [before, after] = [placeAt(end - 2), placeAt(first + 1)]
    if (Math.abs(turnAngle(before, line[0], after)) >= SEAM_CORNER_DEG) {
      found[0] = found[found.length - 1] = cornerOf(before, line[0], after)
    }
  }
  const smooth = closed && !found[0]
  const isLong = stations[last] > LEAST_LENGTH * reach
  const widths =
    mitred && isLong
      ? roomShares(placesBetween(places, first, end), BAND_STEP, ROOMY * reach, NARROWEST)
      : null
  return cuts.slice(1).map((_, i) => {
    const [from, to] = [starts[i], starts[i + 1]]
    const seenFrom = smooth && i === 0 ? 0 : from
    const seenTo = smooth && i === cuts.length - 2 ? places.x.length : to
    return new TrackLeg(
      placesBetween(places, seenFrom, seenTo),
      from - seenFrom,
      to - seenFrom,
      reach,
      found[i],
      found[i + 1],
      mitred,
      widths?.subarray(from - first, to - first) ?? null,
    )
  })
}

/**
 * The points of all legs at about equal steps, and where each begins among them; the last one begins where they end. Before
 * and behind them lie up to so many of the leg at the other end of the line.
 */
function sampledLegs(
  line: readonly Point[],
  stations: Float64Array,
  cuts: readonly number[],
  near: number,
): { places: Places; starts: number[] } {
  const counts = cuts
    .slice(1)
    .map((to, i) => Math.max(2, Math.round((stations[to] - stations[cuts[i]]) / BAND_STEP) + 1))
  const before = Math.min(near, counts[counts.length - 1] - 1)
  const starts = [before]
  for (const count of counts) starts.push(starts[starts.length - 1] + count)
  const end = starts[starts.length - 1]
  const after = Math.min(near, counts[0] - 1)
  const x = new Float64Array(end + after)
  const y = new Float64Array(end + after)
  counts.forEach((count, leg) => {
    const [from, to] = [stations[cuts[leg]], stations[cuts[leg + 1]]]
    for (let i = 0, at = cuts[leg] + 1; i < count; i++) {
      const station = from + ((to - from) * i) / (count - 1)
      while (at < cuts[leg + 1] && stations[at] < station) at++
      const step = stations[at] - stations[at - 1]
      const share = step > 0 ? Math.min(1, (station - stations[at - 1]) / step) : 0
      x[starts[leg] + i] = line[at - 1].x + (line[at].x - line[at - 1].x) * share
      y[starts[leg] + i] = line[at - 1].y + (line[at].y - line[at - 1].y) * share
    }
  })
  for (const values of [x, y]) {
    values.copyWithin(0, end - 1 - before, end - 1)
    values.copyWithin(end, before + 1, before + 1 + after)
  }
  return { places: { x, y }, starts }
}
