// The engine method "vectorizeRegions": the areas of a picture as outlines that meet edge to edge.
import type { Point } from '../../../src/shared/geometry/point'
import type {
  ColorRole,
  TracedPicture,
  TracedRegion,
  TraceFields,
} from '../../../src/shared/tracing/traced-picture'
import { listParam, textParam } from '../../protocol/params'
import { colourAreas } from '../colours/colour-areas'
import { type BorderPiece, traceBorders } from './border-pieces'
import { type DrawnPiece, drawnPiece } from './drawn-piece'
import { softEdgePlace } from './edge-place'
import { junctionPlaces } from './junctions'
import { type FoundParts, type Parts, sewnParts } from './parts'
import { smoothLine } from './smooth-line'
import { strokeWidening, type Widening } from './stroke-widening'
import { threadMap } from './thread-map'
import { pixelsPerMm, smallestParts, type TraceLimits, traceLimits } from './trace-limits'
import { drawnRing, partRegions } from './traced-regions'

export async function vectorizeRegions(
  params: Readonly<Record<string, unknown>> & TraceFields,
): Promise<TracedPicture> {
  const areas = await colourAreas(textParam(params, 'image_path'))
  const roles = listParam<ColorRole>(params, 'color_roles')
  if (roles.length === 0) return { shapes: [] }

  const scale = areas.raster.width / areas.picture.width
  let perMm: number | null = null
  const map = threadMap(areas, roles)
  const parts = sewnParts(map, (found: FoundParts) => {
    perMm = pixelsPerMm(params, found)
    return smallestParts(params, perMm, scale)
  })
  const limits = traceLimits(params, perMm, scale, areas.isExact)
  const { pieces, rings } = traceBorders(parts, softEdgePlace(areas))
  const drawn = drawPieces(pieces, limits, parts)

  const shapes = [...rings].flatMap(([part, walks]) => {
    const found = walks.flatMap((ring) => drawnRing(ring, drawn) ?? [])
    return partRegions(found, map.threads[parts.threads[part] - 1])
  })
  return { shapes: inSewingOrder(shapes).map((shape) => inPicturePixels(shape, 1 / scale)) }
}

function drawPieces(pieces: readonly BorderPiece[], limits: TraceLimits, parts: Parts): DrawnPiece[] {
  const junctions = junctionPlaces(pieces, parts.width + 1, limits.nearestNodes)
  const widened: Widening =
    limits.strokeFloor > 0 ? strokeWidening(parts, limits.strokeFloor) : (line) => line
  return pieces.map(({ from, to, left, right, places }) => {
    const rules = limits.rules(places.length)
    if (from === null || to === null) {
      return drawnPiece(widened(smoothLine(places, true, limits.smoothing), true, left, right), true, rules)
    }
    const [start, end] = [junctions.get(from) as Point, junctions.get(to) as Point]
    if (start === end && places.length <= 2 * limits.nearestNodes + 2) {
      return { nodes: [start], corners: [true] }
    }
    const line = smoothLine([start, ...places.slice(1, -1), end], false, limits.smoothing)
    return drawnPiece(widened(line, false, left, right), false, rules)
  })
}

/** Areas before lines, one thread after another, what covers most first. */
function inSewingOrder(shapes: readonly TracedRegion[]): TracedRegion[] {
  const covered = new Map<string, number>()
  const thread = ({ role, hex }: TracedRegion) => `${role} ${hex}`
  for (const shape of shapes)
    covered.set(thread(shape), (covered.get(thread(shape)) ?? 0) + (shape.area ?? 0))
  return shapes.toSorted(
    (a, b) =>
      Number(a.role === 'outline') - Number(b.role === 'outline') ||
      (covered.get(thread(b)) ?? 0) - (covered.get(thread(a)) ?? 0) ||
      (thread(a) < thread(b) ? -1 : thread(a) > thread(b) ? 1 : 0) ||
      (b.area ?? 0) - (a.area ?? 0),
  )
}

function inPicturePixels(shape: TracedRegion, scale: number): TracedRegion {
  const rounded = (length: number) => Math.round(length * scale * 1000) / 1000
  const placed = (points: readonly Point[]) => points.map(({ x, y }) => ({ x: rounded(x), y: rounded(y) }))
  return {
    ...shape,
    points: placed(shape.points),
    holes: shape.holes?.map(placed),
    area: rounded((shape.area ?? 0) * scale),
  }
}
