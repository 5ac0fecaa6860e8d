import { columnRails } from '../../../src/shared/document/satin-column'
import { isRegionShape } from '../../../src/shared/document/shape-types'
import { turnAngle } from '../../../src/shared/geometry/angle'
import type { CurvePoint } from '../../../src/shared/geometry/curve-nodes'
import { type Point, pointDistance, pointMiddle } from '../../../src/shared/geometry/point'
import { polylineLength } from '../../../src/shared/geometry/polyline'
import { UNITS_PER_MM } from '../../../src/shared/geometry/units'
import { vectorBetween, vectorCross } from '../../../src/shared/geometry/vector'
import type { RepairChange } from '../../../src/shared/repairs/change'
import { inLetteringSet } from '../../../src/shared/repairs/lettering-sets'
import type { Repair } from '../repair'
import { applied, leftNote, listed, refused, say } from '../say'
import { outlineChange, sewnLine } from '../sewn-line'

/** Sides of at least this length meet in a corner. */
const SIDE = 2 * UNITS_PER_MM
/** A longer rounding is meant. */
const ROUNDING = 2 * UNITS_PER_MM
/** Sides that lean less from each other make no corner. */
const LEAST_TURN_DEG = 25
/** A side this straight is one, in document units. */
const STRAIGHT = 0.15

/** Corners that were rounded off or bevelled get their point back. */
export const cornerSharpener: Repair = ({ targets }) => {
  const regions = targets.filter(({ type, manualStitches }) => isRegionShape(type) && !manualStitches)
  if (!regions.length) return refused(say('selectCornerToSharpen'))
  const own = regions.filter((shape) => !inLetteringSet(shape))
  if (!own.length) return refused(say('letteringCorners'))
  let corners = 0
  let settings = 0
  const changes = own.flatMap((shape): RepairChange[] => {
    const { id } = shape
    if (shape.corners && shape.corners.shape !== 'sharp') {
      settings++
      return [{ kind: 'corners', corners: { shape: 'sharp', radiusMm: null }, shapeId: id }]
    }
    const rails = shape.type === 'satinColumn' ? columnRails(shape) : null
    if (rails) {
      const sharp = sharpRails(rails.railA, rails.railB)
      corners += sharp.count
      return sharp.count ? [{ kind: 'rails', shapeId: id, railA: sharp.railA, railB: sharp.railB }] : []
    }
    const sharp = sharpRing(sewnLine(shape))
    corners += sharp.count
    return sharp.count ? [outlineChange(shape, sharp.line)] : []
  })
  if (!changes.length) return refused(say('cornersAlreadyCrisp'))
  const parts = [
    ...(corners ? [say('clauses.corners', { count: corners })] : []),
    ...(settings ? [say('clauses.cornerSettings', { count: settings })] : []),
  ]
  return applied(
    changes,
    say('sharpenedCorners', { detail: listed(parts) }),
    leftNote(targets.length - own.length),
  )
}

/** Two sides, as the places where the first ends and the second begins, and where they would meet. */
interface Blunt {
  readonly from: number
  readonly to: number
  readonly corner: Point
}

function sharpRing(line: readonly CurvePoint[]): { line: CurvePoint[]; count: number } {
  const count = line.length
  const points = line.map(({ point }) => point)
  const start = sideStarts(points)
  if (start < 0) return { line: [...line], count: 0 }
  // The ring is opened in the middle of a side, where no corner can be.
  const end = (start + 1) % count
  const opening: CurvePoint = { point: pointMiddle(points[start], points[end]), kind: 'between' }
  const open = [opening, ...line.slice(start + 1), ...line.slice(0, start + 1), opening]
  const blunts = bluntCorners(open.map(({ point }) => point))
  const sharp = open.flatMap((one, i): CurvePoint[] => {
    const blunt = blunts.find(({ from, to }) => i >= from && i <= to)
    if (!blunt) return [one]
    return i === blunt.from ? [{ point: blunt.corner, kind: 'corner' }] : []
  })
  return { line: sharp.slice(1, -1), count: count > 3 ? blunts.length : 0 }
}

/** The first point of a long side; −1 without one. */
const sideStarts = (ring: readonly Point[]) =>
  ring.findIndex((point, i) => pointDistance(point, ring[(i + 1) % ring.length]) >= SIDE)

/** Both rails of a bend have their corner at the same station. */
function sharpRails(railA: readonly Point[], railB: readonly Point[]) {
  if (railA.length !== railB.length) return { railA, railB, count: 0 }
  const onB = bluntCorners(railB)
  const both = bluntCorners(railA).flatMap((a) => {
    const b = onB.find(({ from, to }) => from <= a.to && to >= a.from)
    return b
      ? [{ from: Math.min(a.from, b.from), to: Math.max(a.to, b.to), corners: [a.corner, b.corner] }]
      : []
  })
  const sharp = (rail: readonly Point[], side: 0 | 1) =>
    rail.flatMap((point, i) => {
      const blunt = both.find(({ from, to }) => i >= from && i <= to)
      if (!blunt) return [point]
      return i === blunt.from ? [blunt.corners[side]] : []
    })
  return { railA: sharp(railA, 0), railB: sharp(railB, 1), count: both.length }
}

function bluntCorners(points: readonly Point[]): Blunt[] {
  const sides = straightSides(points)
  return sides.slice(1).flatMap((next, i): Blunt[] => {
    const side = sides[i]
    const [from, to] = [side.to, next.from]
    const rounding = polylineLength(points.slice(from, to + 1))
    if (to <= from || rounding >= ROUNDING) return []
    const [a, b, c, d] = [points[side.from], points[from], points[to], points[next.to]]
    const corner = meeting(a, b, c, d)
    if (!corner || Math.abs(turnAngle(a, corner, d)) < LEAST_TURN_DEG) return []
    const isAhead = pointDistance(corner, b) < ROUNDING && pointDistance(corner, c) < ROUNDING
    return isAhead ? [{ from, to, corner }] : []
  })
}

/** Stretches that run straight for the length of a side. */
function straightSides(points: readonly Point[]): { from: number; to: number }[] {
  const sides: { from: number; to: number }[] = []
  for (let from = 0; from < points.length - 1; ) {
    let to = from + 1
    while (to + 1 < points.length && runsStraight(points, from, to + 1)) to++
    if (pointDistance(points[from], points[to]) >= SIDE) sides.push({ from, to })
    from = to
  }
  return sides
}

function runsStraight(points: readonly Point[], from: number, to: number): boolean {
  const way = vectorBetween(points[from], points[to])
  const length = Math.hypot(way.x, way.y)
  for (let i = from + 1; i < to; i++) {
    if (Math.abs(vectorCross(way, vectorBetween(points[from], points[i]))) > STRAIGHT * length) return false
  }
  return true
}

/** Where the first side, carried on, meets the second, carried back. */
function meeting(a: Point, b: Point, c: Point, d: Point): Point | null {
  const [one, other] = [vectorBetween(a, b), vectorBetween(c, d)]
  const cross = vectorCross(one, other)
  if (Math.abs(cross) < 1e-9) return null
  const ahead = vectorCross(vectorBetween(b, c), other) / cross
  const behind = vectorCross(vectorBetween(b, c), one) / cross
  return ahead > 0 && behind < 0 ? { x: b.x + one.x * ahead, y: b.y + one.y * ahead } : null
}
