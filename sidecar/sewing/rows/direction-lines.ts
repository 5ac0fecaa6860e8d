// Stitch-direction lines drawn across a region. Two or more that make one column through it turn the stitches from line
// to line.
import type { DirectionLine } from '../../../src/shared/document/shape'
import { type Point, pointBetween, pointDistance } from '../../../src/shared/geometry/point'
import { ringIsClockwise } from '../../../src/shared/geometry/ring'
import {
  type Vector,
  vectorBetween,
  vectorCross,
  vectorDot,
  vectorRight,
  vectorScaled,
  vectorSum,
  vectorUnit,
} from '../../../src/shared/geometry/vector'

/** The region between the first line and the last as two rails, and what lies beyond them. */
export interface LineColumn {
  railA: Point[]
  railB: Point[]
  /** The points of both rails at which the lines meet them. */
  nodes: [number, number][]
  /** The parts before the first line and behind the last; a ring of lines round a hole has none. */
  caps: [before: Point[], behind: Point[]] | null
  /** Its rows keep their order, whatever its edges do. */
  isCalm?: true
}

/** Where a line meets a contour. */
interface Meeting {
  /** Which contour: 0 the outline, then the holes. */
  ring: number
  /** The way along the contour from its first point. */
  station: number
  point: Point
}

/** The column that the lines make, or why they make none. */
export function lineColumn(
  lines: readonly DirectionLine[],
  outline: readonly Point[],
  holes: readonly (readonly Point[])[],
): LineColumn | 'holes' | 'shape' {
  const rings = [outline, ...holes].map((points) => new StationedRing(points))
  const chords = lines.map((line) => chordOf(line, rings))
  if (!chords.every((chord) => chord !== null)) return 'shape'
  const atHoles = new Set(chords.flatMap((ends) => ends.map(({ ring }) => ring).filter((ring) => ring > 0)))
  if (atHoles.size === 0) return columnThrough(chords, rings[0]) ?? 'shape'
  if (atHoles.size > 1) return 'holes'
  const [hole] = atHoles
  const toHole = chords.map((ends, i) => chordToHole(ends, lines[i], rings, hole))
  return (toHole.every((chord) => chord !== null) && columnRound(toHole, rings[0], rings[hole])) || 'holes'
}

/**
 * The way out of the column into one of its caps.
 * @param cap the first or the second
 * @param direction of the line between them, from rail A to rail B
 */
export function capOutward(ring: readonly Point[], cap: number, direction: Vector): Vector {
  // A contour has its inside on its right, and the line closes that of the cap: from rail A to B the first, back the second.
  const isRight = ringIsClockwise(ring) === (cap === 0)
  return vectorScaled(vectorRight(direction), isRight ? 1 : -1)
}

type Chord = [Meeting, Meeting]

/** The first and the last line of a punched block run along its edge: this far beside them they cross it. */
const BESIDE_EDGE = 0.5

/** The stretch of the region that a line crosses, or runs along. */
function chordOf({ a, b }: DirectionLine, rings: readonly StationedRing[]): Chord | null {
  const direction = vectorUnit(vectorBetween(a, b))
  for (const beside of [0, BESIDE_EDGE, -BESIDE_EDGE]) {
    const aside = vectorScaled(vectorRight(direction), beside)
    const chord = crossedBy({ a: vectorSum(a, aside), b: vectorSum(b, aside) }, direction, rings)
    if (chord) return chord
  }
  return null
}

/** Where the others end at a hole, a line that was drawn on beyond a narrow place of it does so as well. */
function chordToHole(
  ends: Chord,
  { a, b }: DirectionLine,
  rings: readonly StationedRing[],
  hole: number,
): Chord | null {
  if (ends.some(({ ring }) => ring === hole)) return ends.some(({ ring }) => ring === 0) ? ends : null
  const direction = vectorUnit(vectorBetween(a, b))
  const length = pointDistance(a, b)
  const along = ({ point }: Meeting) => vectorDot(vectorBetween(a, point), direction)
  const inHole = rings[hole]
    .crossings(a, direction)
    .filter((crossing) => crossing.along > along(ends[0]) && crossing.along < along(ends[1]))
  if (!inHole.length) return null
  const [into, out] = [inHole[0], inHole[inHole.length - 1]]
  const before = into.along - Math.max(0, along(ends[0]))
  const behind = Math.min(length, along(ends[1])) - out.along
  return before > behind ? [ends[0], { ring: hole, ...into }] : [{ ring: hole, ...out }, ends[1]]
}

/** An end that was drawn inside a hole stops at its edge. */
function crossedBy(
  { a, b }: DirectionLine,
  direction: Vector,
  rings: readonly StationedRing[],
): Chord | null {
  const length = vectorDot(vectorBetween(a, b), direction)
  const across = rings[0].crossings(a, direction)
  let best: [Crossing, Crossing] | null = null
  let most = 0
  for (let i = 1; i < across.length; i += 2) {
    const overlap = Math.min(length, across[i].along) - Math.max(0, across[i - 1].along)
    if (overlap <= most) continue
    most = overlap
    best = [across[i - 1], across[i]]
  }
  if (!best) return null
  const ends = best.map((crossing): Meeting => ({ ring: 0, ...crossing })) as Chord
  for (let ring = 1; ring < rings.length; ring++) {
    const crossings = rings[ring].crossings(a, direction)
    for (let i = 1; i < crossings.length; i += 2) {
      const [into, out] = [crossings[i - 1], crossings[i]]
      if (into.along < 0 && out.along > 0) ends[0] = { ring, ...out }
      if (into.along < length && out.along > length) ends[1] = { ring, ...into }
    }
  }
  return ends
}

/** Lines from edge to edge, one behind the other. */
function columnThrough(chords: readonly Chord[], ring: StationedRing): LineColumn | null {
  for (const [one, other] of chords) {
    // Walk from this line round the side on which the others lie: their near ends come in order, their far ends back.
    for (const [start, end] of [
      [one, other],
      [other, one],
    ]) {
      const place = ({ station }: Meeting) => ring.wayBetween(start.station, station)
      const whole = place(end)
      const rest = chords
        .filter((chord) => chord[0] !== one)
        .map(([a, b]): Chord => (place(a) < place(b) ? [a, b] : [b, a]))
        .sort((a, b) => place(a[0]) - place(b[0]))
      const ordered = [[start, end] as Chord, ...rest]
      const nested = rest.every(
        ([a, b], i) => place(a) > 0 && place(b) < (i === 0 ? whole : place(rest[i - 1][1])),
      )
      if (!nested) continue
      const last = ordered[ordered.length - 1]
      const sideA = ring.part(start.station, last[0].station)
      const sideB = ring.part(last[1].station, end.station).reverse()
      return {
        ...withNodes(sideA, sideB, ordered),
        caps: [ring.part(end.station, start.station), ring.part(last[0].station, last[1].station)],
      }
    }
  }
  return null
}

/** Lines from the outline to one hole, in order round it. */
function columnRound(chords: readonly Chord[], outer: StationedRing, hole: StationedRing): LineColumn | null {
  const ordered = chords
    .map(([a, b]): Chord => (a.ring === 0 ? [a, b] : [b, a]))
    .sort((a, b) => a[0].station - b[0].station)
  const first = ordered[0]
  // Both contours are followed the same way round, or the rows between two lines would cross.
  const backwards = outer.isClockwise !== hole.isClockwise
  const place = ({ station }: Meeting) =>
    backwards ? hole.wayBetween(station, first[1].station) : hole.wayBetween(first[1].station, station)
  if (!ordered.every(([, end], i) => i === 0 || place(end) > (i === 1 ? 0 : place(ordered[i - 1][1]))))
    return null
  const round = hole.part(first[1].station, first[1].station)
  return {
    ...withNodes(outer.part(first[0].station, first[0].station), backwards ? round.reverse() : round, [
      ...ordered,
      first,
    ]),
    caps: null,
  }
}

/** Both rails with the ends of the lines as points of their own. */
function withNodes(
  sideA: readonly Point[],
  sideB: readonly Point[],
  chords: readonly Chord[],
): Pick<LineColumn, 'railA' | 'railB' | 'nodes'> {
  const [railA, nodesA] = railThrough(
    sideA,
    chords.map(([a]) => a.point),
  )
  const [railB, nodesB] = railThrough(
    sideB,
    chords.map(([, b]) => b.point),
  )
  return { railA, railB, nodes: nodesA.map((node, i): [number, number] => [node, nodesB[i]]) }
}

/** A line with some places on it, in order, added as points; and where these stand. */
function railThrough(side: readonly Point[], places: readonly Point[]): [Point[], number[]] {
  const rail: Point[] = [places[0]]
  const nodes = [0]
  let segment = 0
  /** How far along this segment the last place lies: the whole way round leads to the first one again. */
  let passed = 0
  for (let next = 1; next < places.length; next++) {
    const target = places[next]
    for (; segment < side.length - 1; segment++) {
      const from = side[segment]
      const to = side[segment + 1]
      const step = vectorBetween(from, to)
      const offset = vectorBetween(from, target)
      const length = Math.hypot(step.x, step.y)
      const along = length > 0 ? vectorDot(offset, step) / length : 0
      const beside =
        length > 0 ? Math.abs(vectorCross(step, offset)) / length : Math.hypot(offset.x, offset.y)
      if (beside < 1e-3 && along >= passed - 1e-6 && along <= length + 1e-6) {
        passed = along
        break
      }
      rail.push(to)
      passed = 0
    }
    rail.push(target)
    nodes.push(rail.length - 1)
  }
  return [rail, nodes]
}

interface Crossing {
  along: number
  station: number
  point: Point
}

/** A contour on which places are told by the way from its first point. */
class StationedRing {
  readonly #stations: number[] = [0]

  constructor(private readonly points: readonly Point[]) {
    points.forEach((point, i) => {
      const next = points[(i + 1) % points.length]
      this.#stations.push(this.#stations[i] + Math.hypot(next.x - point.x, next.y - point.y))
    })
  }

  get length(): number {
    return this.#stations[this.points.length]
  }

  get isClockwise(): boolean {
    return ringIsClockwise(this.points)
  }

  wayBetween(from: number, to: number): number {
    return to >= from ? to - from : to - from + this.length
  }

  /** Where a straight line without ends crosses the contour, in the order of the line. */
  crossings(from: Point, direction: Point): Crossing[] {
    const found: Crossing[] = []
    this.points.forEach((a, i) => {
      const b = this.points[(i + 1) % this.points.length]
      const atA = vectorCross(direction, vectorBetween(from, a))
      const atB = vectorCross(direction, vectorBetween(from, b))
      if (atA <= 0 === atB <= 0) return
      const point = pointBetween(a, b, atA / (atA - atB))
      const station = this.#stations[i] + Math.hypot(point.x - a.x, point.y - a.y)
      found.push({ point, station, along: vectorDot(vectorBetween(from, point), direction) })
    })
    return found.sort((a, b) => a.along - b.along)
  }

  /** The contour from one place on to another; the same place twice is the whole way round. */
  part(from: number, to: number): Point[] {
    const end = to > from ? to : to + this.length
    const part = [this.#at(from)]
    for (let round = 0; round < 2; round++) {
      this.points.forEach((point, i) => {
        const station = this.#stations[i] + round * this.length
        if (station > from && station < end) part.push(point)
      })
    }
    part.push(this.#at(to))
    return part
  }

  #at(station: number): Point {
    let i = 0
    while (i < this.points.length - 1 && this.#stations[i + 1] < station) i++
    const length = this.#stations[i + 1] - this.#stations[i]
    const share = length > 0 ? Math.min(1, (station - this.#stations[i]) / length) : 0
    return pointBetween(this.points[i], this.points[(i + 1) % this.points.length], share)
  }
}
