// What an SVG file paints becomes regions like those that are traced in a picture, and then objects in the same way.
import { type Box, boxHeight, boxWidth, pointsBox } from '../geometry/box'
import { cornerFlags, distinctNodes } from '../geometry/curve-corners'
import { type CurveNodes, type CurvePoint, curveNodes } from '../geometry/curve-nodes'
import { type Point, pointBetween, pointDistance } from '../geometry/point'
import { polylineLength } from '../geometry/polyline'
import { polylineSimplified } from '../geometry/polyline-simplified'
import { ringArea } from '../geometry/ring'
import { UNITS_PER_MM } from '../geometry/units'
import { MIN_REGION_AREA_MM2 } from '../preflight/limits'
import type { DrawnRegion } from './traced-drawing'
import type { TracedRegion } from './traced-picture'

/** Shorter lines can't be sewn. */
const SHORTEST_LINE_MM = 1
/** An area that covers so much of the artwork's box is its page. */
const BACKGROUND_SHARE = 0.95
/** Long edges are looked at in steps of this, so that no curve bulges over them. */
const EDGE_STEP = 5
const LINE_WITHIN = 0.2

export interface DrawnArtwork {
  /** In document units, from the top left corner of the artwork. */
  readonly shapes: readonly TracedRegion[]
  readonly box: Box
  /** How many regions are too small to be sewn. */
  readonly skipped: number
  /** The lowest region covers the whole artwork. */
  readonly hasBackground: boolean
}

/** The box round all that is drawn, in the drawing's units; null when it has no width or no height. */
export function drawingBox(regions: readonly DrawnRegion[]): Box | null {
  const box = pointsBox(regions.flatMap(({ points }) => points.map(([x, y]) => ({ x, y }))))
  return box && boxWidth(box) > 0 && boxHeight(box) > 0 ? box : null
}

/** `scale` is document units for each unit of the drawing. */
export function drawnArtwork(regions: readonly DrawnRegion[], drawn: Box, scale: number): DrawnArtwork {
  const box = { minX: 0, minY: 0, maxX: boxWidth(drawn) * scale, maxY: boxHeight(drawn) * scale }
  const placed = (ring: DrawnRegion['points']): Point[] => {
    const points = ring.map(([x, y]) => ({ x: (x - drawn.minX) * scale, y: (y - drawn.minY) * scale }))
    return distinctNodes(points, true).map((node) => points[node])
  }
  const shapes = regions.flatMap((region) => {
    const { points, holes = [], kind, open } = region
    const shape =
      kind === 'outline' ? drawnLine(placed(points), !open) : drawnArea([points, ...holes].map(placed))
    return shape ? { ...shape, hex: region.fill ?? region.stroke ?? '#000000' } : []
  })
  const [lowest] = shapes
  return {
    shapes,
    box,
    skipped: regions.length - shapes.length,
    hasBackground:
      lowest?.role === 'fill' && ringArea(lowest.points) >= BACKGROUND_SHARE * box.maxX * box.maxY,
  }
}

/** A line that is closed ends where it begins. */
function drawnLine(points: readonly Point[], isClosed: boolean): Omit<TracedRegion, 'hex'> | null {
  const line = isClosed ? [...points, points[0]] : points
  if (line.length < 2 || polylineLength(line) < SHORTEST_LINE_MM * UNITS_PER_MM) return null
  return { role: 'outline', points: polylineSimplified(line, LINE_WITHIN) }
}

function drawnArea([outline, ...holes]: readonly Point[][]): Omit<TracedRegion, 'hex'> | null {
  const isSewable = (ring: readonly Point[]) =>
    ring.length >= 3 && ringArea(ring) >= MIN_REGION_AREA_MM2 * UNITS_PER_MM ** 2
  if (!isSewable(outline)) return null
  const curve = fittedCurve(outline)
  const holeCurves = holes.filter(isSewable).map(fittedCurve)
  return {
    role: 'fill',
    points: curve.points,
    corner_nodes: curve.cornerNodes,
    corners_explicit: true,
    holes: holeCurves.map(({ points }) => points),
    hole_corner_nodes: holeCurves.map(({ cornerNodes }) => cornerNodes),
  }
}

/** The many short edges of a drawn curve as a few nodes that can be edited. */
function fittedCurve(ring: readonly Point[]): CurveNodes {
  const isCorner = cornerFlags(ring, true, null, false)
  const line = ring.flatMap((from, i): CurvePoint[] => {
    const to = ring[(i + 1) % ring.length]
    const steps = Math.max(1, Math.ceil(pointDistance(from, to) / EDGE_STEP))
    return Array.from({ length: steps }, (_, step) => ({
      point: pointBetween(from, to, step / steps),
      kind: step === 0 && isCorner[i] ? 'corner' : 'between',
    }))
  })
  return curveNodes(line, true)
}
