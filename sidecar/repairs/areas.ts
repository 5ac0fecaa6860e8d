// Areas that reach under others, and areas that become the outline of an object again.
import type { Shape } from '../../src/shared/document/shape'
import { turnAngle } from '../../src/shared/geometry/angle'
import { CURVE_CORNER_DEG } from '../../src/shared/geometry/curve-corners'
import { type CurvePoint, curveNodes } from '../../src/shared/geometry/curve-nodes'
import { type Point, pointDistance } from '../../src/shared/geometry/point'
import { ringSimplified } from '../../src/shared/geometry/polyline-simplified'
import { regionsGrown } from '../../src/shared/geometry/regions/offset'
import { type Region, regionArea, regionIsSliver } from '../../src/shared/geometry/regions/region'
import {
  regionsDifference,
  regionsIntersection,
  regionsUnion,
} from '../../src/shared/geometry/regions/region-operations'
import { regionsMeet } from '../../src/shared/geometry/regions/regions-meet'
import { areaOf } from '../../src/shared/overlap/thread-areas'
import type { ChangeOf } from '../../src/shared/repairs/change'
import { sewnLine } from './sewn-line'

/** A seam that is shorter is the place where two edges cross, in document units. */
const SHORTEST_SEAM = 40
/** Parts this near to each other touch, in document units. */
const TOUCHING = 0.5

const touches = (part: Region, others: readonly Region[]): boolean =>
  regionsMeet(regionsGrown([part], TOUCHING), others)

export interface Tuck {
  /** What the area gets. */
  readonly added: readonly Region[]
  /** How long the seam is, in document units. */
  readonly seam: number
}

const NO_TUCK: Tuck = { added: [], seam: 0 }

/**
 * Lets an area reach so far under others that border it. Gaps between them are filled; where it lies under them already,
 * it stays.
 */
export function tuckedUnder(
  area: readonly Region[],
  over: readonly Region[],
  gap: number,
  depth: number,
): Tuck {
  const outside = regionsDifference(over, area)
  if (areaOf(outside) < 1 || !regionsMeet(regionsGrown(area, gap + depth), outside)) return NO_TUCK
  const together = regionsUnion([...area, ...over])
  const half = gap / 2 + 0.1
  const closed = regionsGrown(regionsGrown(together, half), -half)
  const between = regionsDifference(closed, together).filter(
    (part) => regionArea(part) > 1 && touches(part, area) && touches(part, over),
  )
  const reached = regionsGrown(regionsUnion([...area, ...between]), depth)
  const rim = regionsDifference(over, regionsGrown(over, -depth))
  const under = regionsDifference(regionsIntersection(reached, rim), area).filter(
    (part) => regionArea(part) >= SHORTEST_SEAM * depth * 0.8 && !regionIsSliver(part),
  )
  if (!under.length) return NO_TUCK
  const filled = between.filter((part) => touches(part, under))
  return { added: [...filled, ...under], seam: areaOf(under) / depth }
}

const SMOOTHED = 0.1

/** Gives a block the outline of an area. What was a curve is one again, and corners stay corners. */
export function areaChange(shape: Shape, { points, holes }: Region): ChangeOf<'geometry'> {
  const change = { kind: 'geometry' as const, shapeId: shape.id }
  if (shape.type !== 'curvedBlock') {
    const rings = holes.map((hole) => ringSimplified(hole, SMOOTHED)).filter(({ length }) => length > 2)
    return {
      ...change,
      points: ringSimplified(points, SMOOTHED),
      ...(hasHoles(shape, rings) && { holes: rings }),
    }
  }
  const holeLine = (hole: readonly Point[], i: number) => {
    const cornerNodes = shape.cornersExplicit ? shape.holeCornerNodes?.[i] : undefined
    return sewnLine({ ...shape, points: hole, cornerNodes })
  }
  const drawn = [sewnLine(shape), ...(shape.holes ?? []).map(holeLine)].flat()
  const outline = curveNodes(curveLine(points, drawn), true)
  const rings = holes.map((hole) => curveNodes(curveLine(hole, drawn), true))
  return {
    ...change,
    ...outline,
    cornersExplicit: true,
    ...(hasHoles(shape, rings) && {
      holes: rings.map((ring) => ring.points),
      holeCornerNodes: rings.map((ring) => ring.cornerNodes),
    }),
  }
}

const hasHoles = ({ holes }: Shape, rings: readonly unknown[]) => rings.length > 0 || !!holes?.length

/** A ring that follows a curve, with its corners: those that were drawn, and sharp turns where it is new. */
function curveLine(ring: readonly Point[], drawn: readonly CurvePoint[] = []): CurvePoint[] {
  const near = (point: Point) => drawn.find((other) => pointDistance(other.point, point) < TOUCHING)
  return ring.map((point, i) => {
    const old = near(point)
    if (old) return { point, kind: old.kind === 'corner' ? 'corner' : 'between' }
    const turn = turnAngle(ring[(i + ring.length - 1) % ring.length], point, ring[(i + 1) % ring.length])
    return { point, kind: Math.abs(turn) > CURVE_CORNER_DEG ? 'corner' : 'between' }
  })
}
