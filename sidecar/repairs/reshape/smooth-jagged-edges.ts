import type { Shape } from '../../../src/shared/document/shape'
import { isBlockType } from '../../../src/shared/document/shape-types'
import { turnAngle } from '../../../src/shared/geometry/angle'
import { CURVE_CORNER_DEG } from '../../../src/shared/geometry/curve-corners'
import { type Point, pointDistance, pointMiddle } from '../../../src/shared/geometry/point'
import { polylineNearest } from '../../../src/shared/geometry/polyline'
import { ringSimplified } from '../../../src/shared/geometry/polyline-simplified'
import { segmentDistance } from '../../../src/shared/geometry/segment'
import { UNITS_PER_MM } from '../../../src/shared/geometry/units'
import type { ChangeOf } from '../../../src/shared/repairs/change'
import type { Repair } from '../repair'
import { applied, refused, say, told } from '../say'

/** A deeper step was drawn. */
const DEEPEST = 0.6 * UNITS_PER_MM
/** The flank of a step is no longer than this. */
const LONGEST_FLANK = 2 * DEEPEST
/** That of a tooth may be, where so many follow one another. */
const LONGEST_TOOTH = 20
const ROW_OF_TEETH = 4
const LEAST_TURN_DEG = 20
/** On the outside of a bend a tooth stands higher above its neighbours than it is deep. */
const BENT = 1.3
/** A single step may be meant. */
const FEWEST_STEPS = 3
/** Steps within this way of each other belong to one rough patch. */
const ONE_PATCH = 6 * UNITS_PER_MM
/** Nodes that lie nearer to a line than this are none of its corners. */
const SMOOTHED = 0.8

/** Stairs and teeth along an edge are laid flat. */
export const smoothJaggedEdges: Repair = ({ targets }) => {
  const blocks = targets.filter(
    ({ type, manualStitches, points }) => isBlockType(type) && !manualStitches && points.length > 3,
  )
  if (!blocks.length) return refused(say('selectShapeToSmooth'))
  let patches = 0
  let deepest = 0
  const changes = blocks.flatMap((shape): ChangeOf<'geometry'>[] => {
    const flat = flattened(shape.points)
    if (!flat) return []
    patches += flat.patches
    deepest = Math.max(deepest, flat.depth)
    return [smoothChange(shape, flat.ring)]
  })
  if (!changes.length) return refused(say('edgesAlreadySmooth'))
  const rough = say('clauses.roughPatches', { count: patches })
  const mm = told(deepest / UNITS_PER_MM)
  return applied(changes, say('smoothedEdges', { count: changes.length, patches: rough, mm }))
}

function smoothChange({ id, type }: Shape, ring: readonly Point[]): ChangeOf<'geometry'> {
  const change = { kind: 'geometry' as const, shapeId: id, points: ring }
  if (type !== 'curvedBlock') return change
  const cornerNodes = ring.flatMap((_, i) => (Math.abs(turnAt(ring, i)) > CURVE_CORNER_DEG ? i : []))
  return { ...change, cornerNodes, cornersExplicit: true }
}

const turnAt = (ring: readonly Point[], i: number): number => {
  const count = ring.length
  return turnAngle(ring[(i + count - 1) % count], ring[i % count], ring[(i + 1) % count])
}

/** Each flank shrinks to its middle: those of a stair, and of a row of teeth, lie on one line. */
function flattened(points: readonly Point[]): { ring: Point[]; patches: number; depth: number } | null {
  const ring = ringSimplified(points, SMOOTHED)
  const count = ring.length
  if (count < 3) return null
  const turns = ring.map((_, i) => turnAt(ring, i))
  const isShallow = ring.map((point, i) => {
    const [before, after] = [ring[(i + count - 1) % count], ring[(i + 1) % count]]
    return segmentDistance(before, after, point) <= BENT * DEEPEST
  })
  const lengths = ring.map((point, i) => pointDistance(point, ring[(i + 1) % count]))
  const isTooth = ring.map((_, i) => {
    const next = (i + 1) % count
    const turnsBack = turns[i] * turns[next] < 0
    const isSharp = Math.min(Math.abs(turns[i]), Math.abs(turns[next])) >= LEAST_TURN_DEG
    return turnsBack && isSharp && isShallow[i] && isShallow[next] && lengths[i] <= LONGEST_TOOTH
  })
  const inRow = (i: number): boolean => {
    let row = 1
    for (let k = 1; k < ROW_OF_TEETH && isTooth[(i + k) % count]; k++) row++
    for (let k = 1; k < ROW_OF_TEETH && isTooth[(i + count - k) % count]; k++) row++
    return row >= ROW_OF_TEETH
  }
  const isFlank = isTooth.map((is, i) => is && (lengths[i] <= LONGEST_FLANK || inRow(i)))
  const flanks = isFlank.flatMap((is, i) => (is ? i : []))
  if (flanks.length < FEWEST_STEPS) return null

  const fresh: Point[] = []
  const gone: Point[] = []
  for (let i = 0; i < count; i++) {
    if (isFlank[(i + count - 1) % count] || isFlank[i]) gone.push(ring[i])
    else fresh.push(ring[i])
    if (isFlank[i]) fresh.push(pointMiddle(ring[i], ring[(i + 1) % count]))
  }
  const smooth = ringSimplified(fresh, SMOOTHED)
  if (smooth.length < 3) return null
  const depth = Math.max(...gone.map((point) => polylineNearest(smooth, point, true)!.distance))
  if (depth > DEEPEST) return null
  const middles = flanks.map((i) => ring[i])
  const patches = middles.filter(
    (point, k) => pointDistance(point, middles[(k + middles.length - 1) % middles.length]) > ONE_PATCH,
  ).length
  return { ring: smooth, patches: Math.max(1, patches), depth }
}
