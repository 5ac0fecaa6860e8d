// What an SVG file paints becomes regions like those that are traced in a picture, and then objects in the same way.
import { radians } from '../../geometry/angle'
import { type Box, boxDiagonal, boxHeight, boxWidth, pointsBox } from '../../geometry/box'
import { cornerFlags, distinctNodes } from '../../geometry/curve-corners'
import { type CurveLimits, fitCurve } from '../../geometry/curve-fit'
import type { CurveNodes } from '../../geometry/curve-nodes'
import type { Point } from '../../geometry/point'
import { polylineLength, polylineResampled } from '../../geometry/polyline'
import { polylineSimplified, ringSimplified } from '../../geometry/polyline-simplified'
import { regionsGrown } from '../../geometry/regions/offset'
import { regionRings } from '../../geometry/regions/region'
import { ringArea } from '../../geometry/ring'
import { UNITS_PER_MM } from '../../geometry/units'
import { MIN_REGION_AREA_MM2 } from '../../preflight/limits'
import type { DrawnRegion } from '../traced/traced-drawing'
import type { TracedRegion } from '../traced/traced-picture'
import { holesFilledLast } from './beside-holes'
import { seenByColour } from './seen-by-colour'
import { type DrawnShape, letteringAmong, withoutHidden } from './seen-parts'
import { withoutSlits } from './slits'

/** Shorter lines can't be sewn. */
const SHORTEST_LINE_MM = 1
/** An area that covers so much of the artwork's box is its page. */
const BACKGROUND_SHARE = 0.95
/** In document units, a twentieth of a thread: nobody sees a line that strays less. */
const LINE_WITHIN = 0.2
/** How closely the nodes of an area follow the drawing, in document units: to an eighth of a thread, and looked at in steps of a quarter. */
const FIT: CurveLimits = { tolerance: 0.5, turn: radians(60), nearest: 3 }
const FIT_STEP = 1

export interface DrawnArtwork {
  /** In document units, from the top left corner of the artwork. */
  readonly shapes: readonly TracedRegion[]
  readonly box: Box
  /** How many regions are too small to be sewn. */
  readonly skipped: number
  /** How many letters are left out because nobody could read them in thread. */
  readonly unreadable: number
  /** How many regions are left out because they are finer than thread, or hardly anything is seen of them. */
  readonly tooFine: number
  /** The lowest region covers the whole artwork, and others lie on it. */
  readonly hasBackground: boolean
}

/** The box round all that is drawn, in the drawing's units; null when it has no width or no height. */
export function drawingBox(regions: readonly DrawnRegion[]): Box | null {
  const box = { minX: Infinity, minY: Infinity, maxX: -Infinity, maxY: -Infinity }
  for (const { points } of regions) {
    for (const [x, y] of points) {
      if (!Number.isFinite(x) || !Number.isFinite(y)) continue
      box.minX = Math.min(box.minX, x)
      box.minY = Math.min(box.minY, y)
      box.maxX = Math.max(box.maxX, x)
      box.maxY = Math.max(box.maxY, y)
    }
  }
  return boxWidth(box) > 0 && boxHeight(box) > 0 ? box : null
}

/** `scale` is document units for each unit of the drawing. */
export function drawnArtwork(regions: readonly DrawnRegion[], drawn: Box, scale: number): DrawnArtwork {
  const box = { minX: 0, minY: 0, maxX: boxWidth(drawn) * scale, maxY: boxHeight(drawn) * scale }
  const placed = (ring: DrawnRegion['points']): Point[] => {
    const points = ring.map(([x, y]) => ({ x: (x - drawn.minX) * scale, y: (y - drawn.minY) * scale }))
    return distinctNodes(points, true).map((node) => points[node])
  }
  const painted = regions.map(({ points, holes = [], kind, open, width, fill, stroke }) => ({
    hex: fill ?? stroke ?? '#000000',
    rings: [points, ...holes].map(placed),
    isLine: kind === 'outline',
    open,
    width: width && width * scale,
  }))
  const seen = seenByColour(painted)
  const parts = seen.parts.map((part) => {
    const { hex, rings, isLine, open } = part
    const shape = isLine ? drawnLine(rings[0], open) : drawnArea(rings.map(withoutSlits))
    return { ...part, shape: shape && { ...shape, hex } }
  })
  const { unreadable, lines } = letteringAmong(parts.filter(({ isLine }) => !isLine))
  const traced = parts.map((part): DrawnShape[] => {
    const { hex, rings, shape, width } = part
    const line = lines.get(part)
    if (!line) return shape && !unreadable.has(part) ? [{ shape, width }] : []
    const heads = line.broad ? broadAreas(rings, line.broad.reach) : []
    return [
      ...heads.map((head) => ({ shape: { ...head, hex } })),
      { shape: { role: 'outline', hex, points: line.points, stands_free: true } },
    ]
  })
  const drawnShapes = traced.flat()
  const shapes = holesFilledLast(withoutHidden(drawnShapes, box))
  const tooFine = drawnShapes.length - shapes.length
  const [lowest] = shapes
  const isWhole = (area: number) => area >= BACKGROUND_SHARE * box.maxX * box.maxY
  return {
    shapes,
    box,
    tooFine,
    skipped: seen.lost + traced.filter((own) => !own.length).length - unreadable.size + tooFine,
    unreadable: unreadable.size,
    hasBackground: shapes.length > 1 && lowest.role === 'fill' && isWhole(areaOf(lowest)),
  }
}

const areaOf = ({ points, holes = [] }: TracedRegion): number =>
  holes.reduce((rest, hole) => rest - ringArea(hole), ringArea(points))

function drawnLine(points: readonly Point[], open: true | undefined): Omit<TracedRegion, 'hex'> | null {
  if (points.length < 2 || polylineLength(points) < SHORTEST_LINE_MM * UNITS_PER_MM) return null
  const simplified = open ? polylineSimplified : ringSimplified
  return { role: 'outline', points: simplified(points, LINE_WITHIN), open }
}

/** Where an area reaches so far to all sides. */
const broadAreas = ([points, ...holes]: readonly Point[][], reach: number) =>
  regionsGrown(regionsGrown([{ points, holes }], -reach), reach).flatMap(
    (region) => drawnArea(regionRings(region)) ?? [],
  )

/** In document units. Without the holes in its letters a word can't be read, so that small ones keep those that hold half a thread. */
const LARGEST_LETTER = 40
const LEAST_COUNTER_MM2 = 0.04

function drawnArea([outline, ...holes]: readonly Point[][]): Omit<TracedRegion, 'hex'> | null {
  const isLarger = (ring: readonly Point[], mm2: number) =>
    ring.length >= 3 && ringArea(ring) >= mm2 * UNITS_PER_MM ** 2
  if (!isLarger(outline, MIN_REGION_AREA_MM2)) return null
  const isLetter = boxDiagonal(pointsBox(outline)!) <= LARGEST_LETTER
  const leastHole = isLetter ? LEAST_COUNTER_MM2 : MIN_REGION_AREA_MM2
  const curve = fittedCurve(outline)
  const holeCurves = holes.filter((hole) => isLarger(hole, leastHole)).map(fittedCurve)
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
  const corners = cornerFlags(ring, true, null, false).flatMap((isCorner, i) => (isCorner ? [i] : []))
  if (!corners.length)
    return { points: fitCurve(evenly([...ring, ring[0]]).slice(0, -1), true, FIT), cornerNodes: [] }
  const points: Point[] = []
  const cornerNodes: number[] = []
  corners.forEach((from, i) => {
    const to = corners[i + 1] ?? corners[0] + ring.length
    const stretch = Array.from({ length: to - from + 1 }, (_, step) => ring[(from + step) % ring.length])
    cornerNodes.push(points.length)
    points.push(...fitCurve(evenly(stretch), false, FIT).slice(0, -1))
  })
  return { points, cornerNodes }
}

/** The same line with points at even distances, so that long edges count for as much as short ones. */
const evenly = (line: readonly Point[]): Point[] =>
  polylineResampled(line, Math.max(8, Math.ceil(polylineLength(line) / FIT_STEP)) + 1)
