import { isBlockType } from '../../../src/shared/document/shape-types'
import { angleWithin, turnAngle, vectorAngle } from '../../../src/shared/geometry/angle'
import type { CurvePoint } from '../../../src/shared/geometry/curve-nodes'
import { type Point, pointDistance } from '../../../src/shared/geometry/point'
import { polylineNearest, polylineStations } from '../../../src/shared/geometry/polyline'
import { ringSimplified } from '../../../src/shared/geometry/polyline-simplified'
import { UNITS_PER_MM } from '../../../src/shared/geometry/units'
import { vectorBetween } from '../../../src/shared/geometry/vector'
import type { ChangeOf } from '../../../src/shared/repairs/change'
import type { Repair } from '../repair'
import { applied, refused, say, told } from '../say'
import { outlineChange, sewnLine } from '../sewn-line'
import { evenLine } from '../smoothing'

/** Smaller bumps can't be sewn, and deeper ones are meant. */
const [SHALLOWEST, DEEPEST] = [0.3 * UNITS_PER_MM, 1.5 * UNITS_PER_MM]
const STEP = 2.5
/** How long a bump may be, in steps of the edge. */
const LENGTHS = [6, 8, 10, 13, 16, 20, 25, 32, 40]
/** The edge on either side that has to run smoothly, in steps. */
const BESIDE = 8
/** So much the edge may turn beside a bump, and from one side of it to the other. */
const SMOOTH_DEG = 12
const ACROSS_DEG = 40
/** How much more a bump turns than the edge does from one side of it to the other. */
const WOBBLE_DEG = 40
/** Mended edges that wobble so much alike are as good as each other. */
const ALIKE_DEG = 5

interface Bump {
  /** Steps of the edge. */
  readonly from: number
  readonly length: number
  readonly depth: number
  /** How much less the edge wobbles without it, in degrees. */
  readonly gain: number
  /** How the edge would run without it. */
  readonly smooth: readonly Point[]
}

/** Single bumps and dents in an otherwise smooth edge are evened out. */
export const autoReshape: Repair = ({ targets }) => {
  const blocks = targets.filter(
    ({ type, manualStitches, points }) => isBlockType(type) && !manualStitches && points.length > 2,
  )
  if (!blocks.length) return refused(say('selectShapeToReshape'))
  let bumps = 0
  let largest = 0
  const changes = blocks.flatMap((shape): ChangeOf<'geometry'>[] => {
    const line = sewnLine(shape)
    const found = bumpsOf(line.map(({ point }) => point))
    if (!found.length) return []
    bumps += found.length
    largest = Math.max(largest, ...found.map(({ depth }) => depth))
    const mended = withoutBumps(line, found)
    const change = outlineChange(shape, mended)
    return [shape.type === 'curvedBlock' ? change : { ...change, points: ringSimplified(change.points, 0.2) }]
  })
  if (!changes.length) return refused(say('noBulges'))
  return applied(
    changes,
    say('reshapedShapes', {
      count: changes.length,
      bumps: say('clauses.bumps', { count: bumps }),
      mm: told(largest / UNITS_PER_MM),
    }),
  )
}

/** How far the edge has turned from one heading to another; at a cusp it goes back the way it came. */
const bend = (from: number, to: number): number => Math.abs(angleWithin(to - from + 180) - 180)

/** How much a line turns for nothing: a bump turns out and back; an arch or a corner of the shape turns one way. */
function wobble(line: readonly Point[]): number {
  let [all, net] = [0, 0]
  for (let i = 1; i < line.length - 1; i++) {
    const turn = turnAngle(line[i - 1], line[i], line[i + 1])
    all += Math.abs(turn)
    net += turn
  }
  return all - Math.abs(net)
}

/** The worst first; none overlaps another. */
function bumpsOf(ring: readonly Point[]): Bump[] {
  const even = evenLine(ring, true, STEP)
  const count = even.length
  const at = (i: number) => even[((i % count) + count) % count]
  const heading = (i: number, j: number) => vectorAngle(vectorBetween(at(i), at(j)))
  // A corner beside a bump would be taken for a part of it.
  const bends = even.map((_, i) => bend(heading(i - 2, i), heading(i, i + 2)) > SMOOTH_DEG)
  const isSmooth = (from: number) => {
    for (let i = from; i <= from + BESIDE; i++) if (bends[((i % count) + count) % count]) return false
    return true
  }
  const found: Bump[] = []
  const between = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, i) => at(from + i))
  for (const length of LENGTHS) {
    if (length + 2 * BESIDE > count) break
    for (let from = 0; from < count; from++) {
      const to = from + length
      const [into, out, across] = [heading(from - 2, from), heading(to, to + 2), heading(from, to)]
      if (bend(into, out) > ACROSS_DEG || bend(into, across) > ACROSS_DEG / 2 + SMOOTH_DEG) continue
      if (!isSmooth(from - BESIDE - 2) || !isSmooth(to + 2)) continue
      const rough = wobble(between(from - 1, to + 1))
      if (rough < WOBBLE_DEG) continue
      const smooth = sweep(at(from - BESIDE), at(from), at(to), at(to + BESIDE), length)
      const mended = [...between(from - BESIDE, from - 1), ...smooth, ...between(to + 1, to + BESIDE)]
      const gain = wobble(between(from - BESIDE, to + BESIDE)) - wobble(mended)
      if (gain < rough / 2) continue
      let depth = 0
      for (let k = 1; k < length; k++)
        depth = Math.max(depth, polylineNearest(smooth, at(from + k))!.distance)
      if (depth >= SHALLOWEST && depth <= DEEPEST) found.push({ from, length, depth, gain, smooth })
    }
  }
  const chosen: Bump[] = []
  // The shortest of the windows that hold a bump whole leaves most of the edge as it was.
  const steps = ({ gain }: Bump) => Math.round(gain / ALIKE_DEG)
  for (const bump of found.sort((a, b) => steps(b) - steps(a) || a.length - b.length)) {
    const overlaps = ({ from, length }: Bump) =>
      (bump.from - from + count) % count < length + 2 || (from - bump.from + count) % count < bump.length + 2
    if (!chosen.some(overlaps)) chosen.push(bump)
  }
  return chosen
}

/** The curve from one place to another that goes on as the edge runs before and behind them. */
function sweep(before: Point, from: Point, to: Point, after: Point, steps: number): Point[] {
  const length = pointDistance(from, to)
  const tangent = (a: Point, b: Point) => {
    const way = vectorBetween(a, b)
    const scale = length / (Math.hypot(way.x, way.y) || 1)
    return { x: way.x * scale, y: way.y * scale }
  }
  const [leaving, arriving] = [tangent(before, from), tangent(to, after)]
  return Array.from({ length: steps + 1 }, (_, i) => {
    const t = i / steps
    const [a, b, c, d] = [
      2 * t ** 3 - 3 * t ** 2 + 1,
      t ** 3 - 2 * t ** 2 + t,
      3 * t ** 2 - 2 * t ** 3,
      t ** 3 - t ** 2,
    ]
    return {
      x: a * from.x + b * leaving.x + c * to.x + d * arriving.x,
      y: a * from.y + b * leaving.y + c * to.y + d * arriving.y,
    }
  })
}

function withoutBumps(line: readonly CurvePoint[], bumps: readonly Bump[]): CurvePoint[] {
  const ring = line.map(({ point }) => point)
  const stations = polylineStations([...ring, ring[0]])
  const total = stations[stations.length - 1]
  const step = total / evenLine(ring, true, STEP).length
  const spans = bumps.map(({ from, length, smooth }) => ({
    from: from * step,
    length: length * step,
    smooth,
  }))
  const within = (at: number) =>
    spans.some(({ from, length }) => (((at - from) % total) + total) % total <= length)
  const kept = line.flatMap((one, i) => (within(stations[i]) ? [] : [{ ...one, at: stations[i] }]))
  const fresh = spans.flatMap(({ from, length, smooth }) =>
    smooth.map((point, k) => ({
      point,
      kind: 'between' as const,
      at: (from + (length * k) / (smooth.length - 1)) % total,
    })),
  )
  return [...kept, ...fresh].sort((a, b) => a.at - b.at).map(({ point, kind }) => ({ point, kind }))
}
