// Directions that let the stitches of a ring or a stroke follow its bends: lines across it, as a user would draw them.
import { DEFAULT_MAX_STITCH_MM } from '../../../shared/document/settings/stitch-lengths'
import type { DirectionLine } from '../../../shared/document/shape'
import { type Point, pointBetween, pointDistance, pointMiddle } from '../../../shared/geometry/point'
import { polylineLength, polylineResampled } from '../../../shared/geometry/polyline'
import { fewestNodes } from '../../../shared/geometry/polyline-simplified'
import { ringArea, ringClockwise, ringContains } from '../../../shared/geometry/ring'
import { UNITS_PER_MM } from '../../../shared/geometry/units'
import { vectorBetween, vectorDot, vectorUnit } from '../../../shared/geometry/vector'
import { directionLinesCross } from '../../../shared/sewing/direction-lines'

export interface StrokeDirections {
  readonly lines: readonly DirectionLine[]
  /** Across it, in millimetres: on the whole, and at the widest place. */
  readonly widthMm: number
  readonly widestMm: number
  /** Some rows would lead across a part of the hole. */
  readonly crossesHole: boolean
}

/** Both edges are walked in so many steps. */
const STEPS = 160
/** A hole that takes less of its outline is a hole in an area. */
const LEAST_HOLE = 0.3
/** What is so much wider at one place than it is on the whole is no stroke, unless one stitch spans it everywhere. */
const MOST_UNEVEN = 2.3
const MOST_UNEVEN_SATIN = 4
/** Rows that would cross the hole for a larger share of the width lead to places behind a part of it, as between legs. */
const MOST_ACROSS_HOLE = 0.4
/** An area that is not longer than so many of its widths is no stroke. */
const LEAST_LENGTH = 3
/** How far a row may lie beside its place, in widths of the stroke. */
const TOLERANCE = 0.2
const LEAST_LINES = 6
/** The lines reach over both edges by this share. */
const BEYOND = 0.1
/** The ends of a stroke are looked for at every so manieth step of its outline. */
const LOOK = 5
/** Nearer to its ends than where it has this share of its width, rows go on side by side. */
const LEAST_END = 0.6
/** Rows that lean more than this, away from both ends of a stroke, fan out from a corner, as between the tips of a star. */
const END = 0.1
const MOST_LEANING = 0.59

/** Of a ring between its outline and its hole; null for an area that is none. */
export function ringDirections(outline: readonly Point[], hole: readonly Point[]): StrokeDirections | null {
  if (ringArea(hole) < LEAST_HOLE * ringArea(outline)) return null
  const [outer, inner] = [outline, hole].map(ringSteps)
  const [outerStart, innerStart] = nearestSteps(outer, inner)
  const across = pairedEdges(startingAt(outer, outerStart), startingAt(inner, innerStart), hole)
  return across && { ...across, lines: across.lines.slice(0, -1) }
}

/** Of a stroke from its one end to the other; null for an area that is none. */
export function strokeDirections(outline: readonly Point[]): StrokeDirections | null {
  const across = pairedEdges(...thinnestSides(polylineResampled(closed(outline), 2 * STEPS + 1)))
  if (!across) return null
  const lengths = across.lines.map(({ a, b }) => pointDistance(a, b))
  const least = (LEAST_END * lengths.reduce((sum, length) => sum + length, 0)) / lengths.length
  const first = lengths.findIndex((length) => length >= least)
  const last = lengths.findLastIndex((length) => length >= least)
  return last > first ? { ...across, lines: across.lines.slice(first, last + 1) } : null
}

/** The two sides of an outline from one end of the area to the other, where they lie nearest to each other. */
function thinnestSides(ring: readonly Point[]): [Point[], Point[]] {
  const round = ring.length - 1
  const side = (from: number, steps: number, count: number) =>
    Array.from(
      { length: count + 1 },
      (_, i) => ring[(Math.round(from + (steps * i) / count) + round) % round],
    )
  const sides = (from: number, to: number, count: number): [Point[], Point[]] => [
    side(from, to - from, count),
    side(from, to - from - round, count),
  ]
  let thinnest: [number, number] = [0, STEPS]
  let least = Infinity
  for (let from = 0; from < STEPS; from += LOOK) {
    for (let to = from + STEPS / 2; to <= from + 1.5 * STEPS; to += LOOK) {
      const [one, other] = sides(from, to, STEPS / LOOK)
      const apart = one.reduce((sum, point, i) => sum + pointDistance(point, other[i]), 0)
      if (apart >= least) continue
      least = apart
      thinnest = [from, to]
    }
  }
  return sides(...thinnest, STEPS)
}

/** Lines from one edge to the other, from where both begin to where both end. */
function pairedEdges(
  one: readonly Point[],
  other: readonly Point[],
  hole?: readonly Point[],
): StrokeDirections | null {
  const pairs = shortestPairs(one, other)
  const widths = pairs.map(([i, k]) => pointDistance(one[i], other[k]))
  const width = widths.reduce((sum, each) => sum + each, 0) / widths.length
  const widest = Math.max(...widths)
  const length = (polylineLength(one) + polylineLength(other)) / 2
  const isSpanned = widest <= DEFAULT_MAX_STITCH_MM * UNITS_PER_MM
  const isUneven = widest > (isSpanned ? MOST_UNEVEN_SATIN : MOST_UNEVEN) * width
  if (isUneven || length < LEAST_LENGTH * width) return null
  const rows = pairs.map(([i, k]) => ({ a: one[i], b: other[k] }))
  const end = Math.round(pairs.length * END)
  if (!hole && leanOf(rows.slice(end, -end)) > MOST_LEANING) return null
  const beside = (from: number, to: number, i: number) => {
    const [start, end, at] = [pairs[from], pairs[to], pairs[i]]
    const share = (at[0] + at[1] - start[0] - start[1]) / (end[0] + end[1] - start[0] - start[1])
    return Math.abs(start[0] + share * (end[0] - start[0]) - at[0]) * (length / STEPS)
  }
  const corners = fewestNodes(pairs.length, TOLERANCE * width, beside)
  const nodes = corners.flatMap((node, i) => withBetween(node, corners[i + 1], pairs.length / LEAST_LINES))
  const lines = nodes.map((node) => {
    const [a, b] = [one[pairs[node][0]], other[pairs[node][1]]]
    return { a: pointBetween(a, b, -BEYOND), b: pointBetween(a, b, 1 + BEYOND) }
  })
  // between the teeth of a comb they would
  if (directionLinesCross(lines)) return null
  const crossesHole =
    !!hole && pairs.some(([i, k]) => lengthWithin(hole, one[i], other[k]) > MOST_ACROSS_HOLE * width)
  return { lines, widthMm: width / UNITS_PER_MM, widestMm: widest / UNITS_PER_MM, crossesHole }
}

/** How much of the way from row to row leads along them: nothing where they lie square to the stroke. */
function leanOf(rows: readonly DirectionLine[]): number {
  let length = 0
  let leaning = 0
  for (let i = 1; i < rows.length; i++) {
    const [before, row] = [rows[i - 1], rows[i]]
    const way = vectorBetween(pointMiddle(before.a, before.b), pointMiddle(row.a, row.b))
    length += Math.hypot(way.x, way.y)
    leaning += Math.abs(vectorDot(way, vectorUnit(vectorBetween(row.a, row.b))))
  }
  return leaning / length
}

/** How much of the way between two places lies within a ring. */
function lengthWithin(ring: readonly Point[], a: Point, b: Point): number {
  const inside = SAMPLES.filter((share) => ringContains(ring, pointBetween(a, b, share)))
  return (inside.length / SAMPLES.length) * pointDistance(a, b)
}
const SAMPLES = Array.from({ length: 20 }, (_, i) => (i + 0.5) / 20)

/** Places from a node up to the next one, none further apart than told. */
function withBetween(from: number, to: number | undefined, most: number): number[] {
  if (to === undefined) return [from]
  const count = Math.ceil((to - from) / most)
  return Array.from({ length: count }, (_, i) => Math.round(from + ((to - from) * i) / count))
}

const closed = (ring: readonly Point[]): Point[] => {
  const clockwise = ringClockwise(ring)
  return [...clockwise, clockwise[0]]
}

/** They lie beside the corners of a regular ring: a line that ends in one may miss the hole. */
function ringSteps(ring: readonly Point[]): Point[] {
  const steps = polylineResampled(closed(ring), 2 * STEPS + 1).filter((_, i) => i % 2 === 1)
  return [...steps, steps[0]]
}

const startingAt = (ring: readonly Point[], start: number): Point[] => [
  ...ring.slice(start, -1),
  ...ring.slice(0, start + 1),
]

/** Where two rings are nearest to each other. */
function nearestSteps(outer: readonly Point[], inner: readonly Point[]): [number, number] {
  let nearest: [number, number] = [0, 0]
  let least = Infinity
  for (let i = 0; i < STEPS; i++) {
    for (let k = 0; k < STEPS; k++) {
      const distance = pointDistance(outer[i], inner[k])
      if (distance >= least) continue
      least = distance
      nearest = [i, k]
    }
  }
  return nearest
}

/** On a bend the one edge may be gone along so many times as fast as the other; their needle points would crowd there. */
const STRIDES = [
  [1, 1],
  [1, 2],
  [2, 1],
] as const

/** Goes along both edges at once, so that the ways across are as short as they can be. */
function shortestPairs(one: readonly Point[], other: readonly Point[]): [number, number][] {
  const size = STEPS + 1
  const cost = new Float64Array(size * size).fill(Infinity)
  const stride = new Uint8Array(size * size)
  cost[0] = 0
  for (let i = 1; i < size; i++) {
    for (let k = 1; k < size; k++) {
      const at = i * size + k
      const distance = pointDistance(one[i], other[k])
      STRIDES.forEach(([along, beside], which) => {
        if (i < along || k < beside) return
        const whole = cost[at - along * size - beside] + distance * (along + beside)
        if (whole >= cost[at]) return
        cost[at] = whole
        stride[at] = which
      })
    }
  }
  const pairs: [number, number][] = [[STEPS, STEPS]]
  for (let i = STEPS, k = STEPS; i > 0; pairs.push([i, k])) {
    const [along, beside] = STRIDES[stride[i * size + k]]
    i -= along
    k -= beside
  }
  return pairs.reverse()
}
