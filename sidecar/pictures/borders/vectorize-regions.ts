// The engine method "vectorizeRegions": the areas of a picture as outlines that meet edge to edge.
import type { Point } from '../../../src/shared/geometry/point'
import { hexToLab } from '../../../src/shared/threads/colour'
import type {
  TracedPicture,
  TracedRegion,
  TraceRequest,
} from '../../../src/shared/tracing/traced/traced-picture'
import { listParam, textParam } from '../../protocol/params'
import { colourAreas } from '../colours/colour-areas'
import { withAlikeStrokes } from './alike-strokes'
import { engravedParts, engraving } from './lines/engraving'
import { fineStrokes, isSmallEmblem, measuredEdges } from './lines/fine-strokes'
import { smallLettering } from './lines/small-lettering'
import { fineLines, partLines } from './lines/traced-lines'
import { calmThreads, isPhoto, isPhotographedDrawing } from './parts/calm-photo'
import { giveCornerShades } from './parts/corner-shades'
import { withoutFaintParts } from './parts/faint-parts'
import { partDifference, partLabs } from './parts/part-difference'
import { findParts, firstPixels, GROUND, giveParts, type Parts, sewnParts } from './parts/parts'
import { pixelThreads, type Thread, UNSEWN } from './parts/pixel-threads'
import { giveRims } from './parts/rims'
import { traceBorders } from './pieces/border-pieces'
import { drawnPiece } from './pieces/drawn-piece'
import { softEdgePlace } from './pieces/edge-place'
import { stepsOfFaintBorders } from './pieces/faint-borders'
import { partsLaidOver } from './pieces/laid-over'
import { pieceLines } from './pieces/piece-lines'
import { drawnSmallRing, isSmallRing } from './pieces/small-rings'
import { pixelsPerMm, smallestParts, traceLimits } from './pieces/trace-limits'
import { inSewingOrder } from './sewing-order'
import { smallFeatures } from './small-features'
import { longParts, spreadBeneath, strokesOnGround } from './strokes-on-ground'
import { drawnRing, partRegions } from './traced-regions'

/** What is lighter is a thin part, and no outline. */
const DARK_OUTLINE = 45

export async function vectorizeRegions(params: TraceRequest): Promise<TracedPicture> {
  const areas = await colourAreas(textParam(params, 'image_path'))
  const roles = listParam(params, 'color_roles')
  if (roles.length === 0) return { shapes: [], left_out: [] }

  const placeOf = softEdgePlace(areas)
  const { view, raster } = areas.picture
  const scale = areas.raster.width / view.width
  // the pixels of pixel art are large, and no stairs that would be smoothed away
  const stairs = scale / Math.max(1, raster.width / view.width)
  let map = pixelThreads(areas, roles)
  let found = findParts(map)
  const perMm = pixelsPerMm(params, found)
  const isOfPhoto = perMm !== null && isPhoto(areas, found)
  if (isOfPhoto) {
    map = withoutFaintParts(calmThreads(map, perMm), perMm)
    found = findParts(map)
  }
  const hasTones = isOfPhoto && !isPhotographedDrawing(map)
  const hasDetails = perMm !== null && !isOfPhoto && !!params.stroke_floor_mm
  if (hasDetails) {
    const areRimsGiven = giveRims(map, found, perMm)
    if (giveCornerShades(map, perMm) || areRimsGiven) found = findParts(map)
  }
  const smallest = smallestParts(params, found, perMm, stairs)
  const limits = traceLimits(params, perMm, stairs, areas.isExact)
  const drawRing = (line: readonly Point[], length = line.length, steps = 0) => {
    const rules = limits.rules(length, steps)
    const isFeature = perMm && !rules.straight && isSmallRing(line)
    return isFeature ? drawnSmallRing(line) : drawnPiece(line, true, rules)
  }
  let engravedLines: readonly TracedRegion[] = []
  let features: readonly TracedRegion[] = []
  let fine: ReadonlyMap<number, TracedRegion> = new Map()
  let unreadable: ReadonlyMap<number, Point> = new Map()
  let onGround: { readonly parts: Parts; readonly drawn: ReadonlySet<number> } | null = null
  if (hasDetails) {
    let edges = measuredEdges(found, perMm)
    const engraved = engravedParts(map, found, edges, perMm)
    if (engraved.length) {
      const drawn = engraving(map, found, engraved, perMm)
      map = drawn.map
      engravedLines = drawn.lines
      found = findParts(map)
      edges = measuredEdges(found, perMm)
    }
    const lightness = (part: number) => hexToLab(map.threads[found.threads[part] - 1].hex).L
    const isEmblemOutline = (part: number) =>
      isSmallEmblem(params.finished_mm) && lightness(part) < DARK_OUTLINE
    const letters = withAlikeStrokes(
      found,
      edges,
      fineStrokes(found, edges, perMm, smallest.sewn, isEmblemOutline),
    )
    const isArea = (part: number) =>
      !letters.has(part) && map.threads[found.threads[part] - 1].role === 'fill'
    const long = longParts(found, edges, perMm)
    const over = strokesOnGround(found, edges, perMm, new Set([...long].filter(isArea)), lightness)
    if (over.strokes.size) {
      const [ground] = over.into.values()
      const pixels = found.pixels.map((part) =>
        over.strokes.has(part) ? part : found.threads[part] === UNSEWN ? GROUND : ground,
      )
      onGround = { parts: { ...found, pixels }, drawn: over.strokes }
      giveParts(found, over.into)
      spreadBeneath(found, over, perMm)
    }
    const firsts = firstPixels(found)
    const { pixels, threads } = map
    const threadOf = (part: number): Thread => {
      const pixel = firsts[part]
      const hex = areas.colours[areas.labels[pixel]]?.hex ?? '#000000'
      return threads[pixels[pixel] - 1] ?? { hex, role: 'fill' }
    }
    const picture = {
      colours: roles.flatMap(({ hex, merge_into }) => (merge_into ? [] : hex.toLowerCase())),
      threads: threads.flatMap(({ hex, role }) => (role === 'fill' ? hex : [])),
    }
    const { drawn, beneath } = smallFeatures(
      found,
      perMm,
      smallest.sewn,
      { placeOf, drawRing, picture },
      threadOf,
      long,
    )
    features = drawn
    const strokes = [...letters].filter((part) => !beneath.has(part) && !over.into.has(part))
    const known = fineLines(found, new Set(strokes), edges.edges, perMm, threads)
    giveParts(found, beneath)
    const lettering = smallLettering(found, edges, perMm, smallest.sewn, known, threads)
    unreadable = lettering.unreadable
    fine = new Map([...known, ...lettering.lines].filter(([part]) => !unreadable.has(part)))
  }
  const parts = sewnParts(map, found, {
    ...smallest,
    lines: new Set([...fine.keys(), ...unreadable.keys()]),
    areLinesBroad: isSmallEmblem(params.finished_mm),
  })
  const lowerOnes = new Map<TracedRegion, readonly TracedRegion[]>()
  const drawnAreas = (parts: Parts, wanted?: ReadonlySet<number>): TracedRegion[] => {
    const { pieces, rings } = traceBorders(parts, placeOf)
    const labs = partLabs(areas, parts)
    const difference = partDifference(labs)
    const stepsOf = stepsOfFaintBorders(areas, labs)
    const lines = pieceLines(pieces, parts, limits, stepsOf)
    const drawn = lines.map((line, i) => {
      const [length, steps] = [pieces[i].places.length, stepsOf(pieces[i])]
      return pieces[i].from === null
        ? drawRing(line, length, steps)
        : drawnPiece(line, false, limits.rules(length, steps))
    })
    const shapes = new Map(
      [...rings].map(([part, walks]) => {
        if (wanted && !wanted.has(part)) return [part, []]
        const thread = map.threads[parts.threads[part] - 1]
        const own =
          thread.role === 'outline'
            ? partLines(parts, part, walks, lines, limits, thread.hex)
            : partRegions(
                walks.flatMap((ring) => drawnRing(ring, drawn) ?? []),
                thread,
              )
        return [part, own]
      }),
    )
    for (const [part, others] of partsLaidOver(pieces, lines, difference)) {
      const lower = [...others].flatMap((other) => shapes.get(other) ?? [])
      for (const shape of shapes.get(part) ?? []) lowerOnes.set(shape, lower)
    }
    return [...shapes.values()].flat()
  }
  const areaShapes = inSewingOrder([...drawnAreas(parts), ...fine.values(), ...engravedLines], lowerOnes)
  const strokeShapes = onGround ? inSewingOrder(drawnAreas(onGround.parts, onGround.drawn), lowerOnes) : []
  const place = ({ x, y }: Point) => ({
    x: rounded(view.left + x / scale),
    y: rounded(view.top + y / scale),
  })
  return {
    shapes: [...areaShapes, ...strokeShapes, ...features].map((shape) => ({
      ...shape,
      ...(hasTones && { of_photo: true as const }),
      points: shape.points.map(place),
      holes: shape.holes?.map((hole) => hole.map(place)),
      area: rounded((shape.area ?? 0) / scale),
    })),
    left_out: [...parts.leftOut, ...unreadable.values()].map(place),
  }
}

const rounded = (length: number): number => Math.round(length * 1000) / 1000
