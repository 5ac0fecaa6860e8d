// The line round a whole design, for borders, cut-lines and echo rings.
import { isRegionShape } from '../../document/shape-types'
import { radians } from '../../geometry/angle'
import { outlineCorners } from '../../geometry/corners/outline-corners'
import { type CornerRequest, cornersShaped } from '../../geometry/corners/shaped-corners'
import type { Point } from '../../geometry/point'
import { ringSimplified } from '../../geometry/polyline-simplified'
import { partsJoined } from '../../geometry/regions/joined-parts'
import { lineStroked, regionsGrown } from '../../geometry/regions/offset'
import { type Region, regionArea, regionIsSliver } from '../../geometry/regions/region'
import { regionsDifference, regionsUnion, ringRegions } from '../../geometry/regions/region-operations'
import { UNITS_PER_MM } from '../../geometry/units'
import { THREAD_WIDTH_BODY } from '../../threads/thread-width'
import { type OutlineRecord, sewnOutline, sewnPath } from '../shape-outline'
import { stitchedArea } from './stitched-area'

/** Smoothing takes no more than this off a point, in smoothing radii. */
const DEEPEST_CUT = 0.5
/** Points that the contours can do without at this tolerance, in document units. */
const IDLE_POINT = 0.05
/** A strip along an edge that is no wider, in document units, comes of reckoning with arcs as short lines. */
const ARC_ERROR = 1
/** So does a spot of less area, in square document units. */
const IDLE_AREA = 1

/**
 * The outer contours at a distance from everything that is drawn: outside it, or inside when negative. With
 * `mergeOutline` there is one round all parts, whatever lies between them. Smoothing rounds bays and points to a radius.
 * Round a design, a band of the given width lies on itself nowhere: contours leave out bays that are too narrow for it, and
 * parts too near to each other share one.
 */
export function tracePerimeter(
  shapes: readonly OutlineRecord[],
  distanceMm: number,
  mergeOutline: boolean,
  smoothingMm: number,
  bandWidthMm = 0,
): { contours: Point[][] } {
  const drawn = filled(shapes.flatMap(drawnArea))
  const grown = filled(regionsGrown(drawn, distanceMm * UNITS_PER_MM)).filter((part) => !regionIsSliver(part))
  const parts = mergeOutline ? filled(partsJoined(grown)) : grown
  const smooth =
    smoothingMm > 0 ? filled(parts.flatMap((part) => smoothed(part, smoothingMm * UNITS_PER_MM))) : parts
  // A band that is to lie on the edge keeps to it, also where it has little room.
  const half = Math.min(bandWidthMm / 2, distanceMm) * UNITS_PER_MM
  const roomy = half > 0 ? withRoomForBand(smooth, half) : smooth
  return { contours: roomy.map(({ points }) => ringSimplified(points, IDLE_POINT)) }
}

function drawnArea(shape: OutlineRecord): Region[] {
  if (shape.manualStitches) return stitchedArea(shape)
  if (isRegionShape(shape.type ?? 'straightBlock') && shape.points.length >= 3)
    return ringRegions(sewnOutline(shape))
  return lineStroked(sewnPath(shape), THREAD_WIDTH_BODY)
}

/** The regions without their holes. */
const filled = (regions: readonly Region[]): Region[] =>
  regionsUnion(regionsUnion(regions).map(({ points }) => ({ points, holes: [] })))

/** Bays are filled up to an arc. Points are rounded too, sharp ones less, so that the contour stays round what it holds. */
function smoothed(part: Region, radius: number): Region[] {
  const closed = regionsGrown(regionsGrown([part], radius), -radius)
  return closed.flatMap(({ points }) => {
    const requests = outlineCorners(points, points, true).map(({ index, turn }): CornerRequest => {
      const cutOff = 1 / Math.cos(radians(turn) / 2) - 1
      return { index, shape: 'round', radius: radius * Math.min(1, DEEPEST_CUT / cutOff) }
    })
    return ringRegions(cornersShaped(points, true, requests).points)
  })
}

/** The parts, with all filled that a band along their edge would cover from two sides. */
function withRoomForBand(parts: readonly Region[], half: number): Region[] {
  const baysFilled = (regions: readonly Region[]) => {
    const reach = half + THREAD_WIDTH_BODY
    return filled(regionsGrown(regionsGrown(filled(regions), reach), -reach))
  }
  const joined = baysFilled(parts)
  // Parts that only just meet have a neck between them, which has to hold the band of either side.
  const wide = regionsGrown(regionsGrown(joined, -half), half + ARC_ERROR)
  const necks = regionsDifference(regionsDifference(joined, parts), wide)
  const narrow = necks.filter((neck) => regionArea(neck) > IDLE_AREA)
  return narrow.length > 0 ? baysFilled([...joined, ...regionsGrown(narrow, half)]) : joined
}
