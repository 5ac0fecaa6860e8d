// What an SVG file paints becomes regions like those that are traced in a picture, and then objects in the same way.
import { radians } from '../../geometry/angle'
import { type Box, boxCentre, boxDiagonal, boxHeight, boxWidth, pointsBox } from '../../geometry/box'
import { cornerFlags, distinctNodes } from '../../geometry/curve-corners'
import { type CurveLimits, fitCurve } from '../../geometry/curve-fit'
import type { CurveNodes } from '../../geometry/curve-nodes'
import { type Point, pointDistance } from '../../geometry/point'
import { polylineLength, polylineResampled } from '../../geometry/polyline'
import { polylineSimplified, ringSimplified } from '../../geometry/polyline-simplified'
import type { Region } from '../../geometry/regions/region'
import { ringArea } from '../../geometry/ring'
import { UNITS_PER_MM } from '../../geometry/units'
import { MIN_REGION_AREA_MM2 } from '../../preflight/limits'
import type { DrawnRegion } from '../traced/traced-drawing'
import type { TracedRegion } from '../traced/traced-picture'
import { changesColoursTooOften, isCrowded } from './crowded'
import { DrawnGround } from './drawn-ground'
import { eyeLights } from './eye-lights'
import { withoutFadeSteps } from './fade-steps'
import { figuresApart } from './figures-apart'
import { type DrawnDetail, withoutFineDetail, withoutHidden } from './fine-detail'
import { fineRims } from './fine-rims'
import { besideEachOther, inSharedColours, type SeenParts, seenParts } from './flattened'
import { frameAbove } from './frame-above'
import { withoutHairs } from './hairs'
import { specksJoined } from './joined-specks'
import { outlinesAbove } from './outlines-above'
import { plainAreas } from './plain-areas'
import { withoutSlits } from './slits'
import { softEdges } from './soft-edges'
import { readableWords, tinyWords, type WordPiece } from './tiny-words'

/** Shorter lines can't be sewn. */
const SHORTEST_LINE_MM = 1
/** An area that covers so much of the artwork's box is its page. */
const BACKGROUND_SHARE = 0.95
const LINE_WITHIN = 0.2
/** How closely the nodes of an area follow the drawing, in document units. */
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
  const traces: Turn[] = []
  const pieces: Piece[] = []
  regions.forEach((region, turn) => {
    const { points, holes = [], kind, open } = region
    const hex = region.fill ?? region.stroke ?? '#000000'
    const lines = [points, ...holes].map(placed)
    const rings = kind === 'outline' ? lines : lines.map(withoutSlits)
    const shape = kind === 'outline' ? drawnLine(rings[0], open) : drawnArea(rings)
    const width = region.width === undefined ? undefined : region.width * scale
    const traced = shape && { ...shape, hex }
    if (kind !== 'outline') pieces.push({ hex, rings, turn, traced })
    if (traced) traces.push({ turn, shape: traced, width })
  })
  const found = withoutFadeSteps(traces)
  const kept = new Set(found.map(({ shape }) => shape))
  const faded = traces.flatMap(({ shape }) => (kept.has(shape) ? [] : shape))
  const shown = new Set([...withoutFineDetail(found, box), ...faded])
  const isTooFine = ({ traced }: Piece) => !traced || !shown.has(traced)
  const { letters, marks } = readableWords(pieces, isTooFine)
  const isLost = (piece: Piece) =>
    isTooFine(piece) && !(piece.traced && letters.has(piece)) && !marks.has(piece)
  const unreadable = new Set([...tinyWords(pieces, isLost)].map(({ turn }) => turn))
  const written = new Set([...letters].map(({ turn }) => turn))
  const details = found.flatMap((detail) => {
    if (unreadable.has(detail.turn)) return []
    // However fine they are, letters are no rims or hairs.
    return written.has(detail.turn) ? { ...detail, width: Infinity } : detail
  })
  for (const { turn, shape } of dotStitches(marks)) details.push({ turn, shape, width: Infinity })
  const rims = fineRims(
    details.map(({ shape }) => shape),
    box,
  ).map(({ shape, on }) => ({ turn: details[on].turn, shape, width: Infinity }))
  const specks = pieces.some(isLost)
    ? piecesSeen(pieces, box).filter((piece) => isLost(piece) && !unreadable.has(piece.turn))
    : []
  for (const { hex, region, turn } of specksJoined(specks)) {
    const shape = drawnArea([region.points, ...region.holes])
    // Their edge is too wavy to tell how wide they are.
    if (shape) details.push({ turn, shape: { ...shape, hex }, width: Infinity })
  }
  details.push(...rims)
  const painted = withoutFineDetail(
    details.sort((a, b) => a.turn - b.turn),
    box,
  )
  const { shapes: laid, lost } = withoutPiles(outlinesAbove(painted), box)
  const lights = eyeLights(pieces)
  const soft = softEdges(laid, box)
  const shapes = [...laid.filter((shape) => !soft.has(shape)), ...lights]
  const left = painted.length - lost - soft.size
  const inPatches = traces.length - found.length
  const [lowest] = shapes
  const isWhole = (area: number) => area >= BACKGROUND_SHARE * box.maxX * box.maxY
  return {
    shapes,
    box,
    tooFine: details.length - left,
    skipped: Math.max(0, regions.length - inPatches - left - lights.length - unreadable.size),
    unreadable: unreadable.size,
    hasBackground:
      shapes.length > 1 &&
      lowest.role === 'fill' &&
      isWhole(ringArea(lowest.points)) &&
      // A frame was drawn with its hole. Into a page holes are only cut where something lies on it.
      pieces.some(({ rings }) => isWhole(areaWithin(rings))),
  }
}

/** The shortest line that holds its thread. */
const DOT_STITCH = 9
/** The two dots of an umlaut are no farther apart. */
const NEXT_DOT = 12

/** Dots lie flat, which keeps them off the stem of their i, and upright beside one another. */
function dotStitches(dots: Iterable<Piece>): { turn: number; shape: TracedRegion }[] {
  const placed = [...dots].map(({ turn, hex, rings }) => ({ turn, hex, at: boxCentre(pointsBox(rings[0])!) }))
  return placed.map((dot) => {
    const { turn, hex, at } = dot
    const isBeside = placed.some((other) => other !== dot && pointDistance(other.at, at) < NEXT_DOT)
    const [dx, dy] = isBeside ? [0, DOT_STITCH / 2] : [DOT_STITCH / 2, 0]
    const points = [-1, 1].map((end) => ({ x: at.x + end * dx, y: at.y + end * dy }))
    return { turn, shape: { role: 'outline', hex, points, open: true, stands_free: true } }
  })
}

/** So much of a piece has to be seen. */
const LEAST_SEEN = 0.4

function piecesSeen(pieces: readonly Piece[], box: Box): Piece[] {
  const ground = new DrawnGround(box, 1)
  for (const [i, { rings }] of pieces.entries()) ground.paint(rings, i + 1)
  const places = ground.places(pieces.length)
  return pieces.filter(({ rings }, i) => places[i + 1] > LEAST_SEEN * areaWithin(rings))
}

const areaWithin = ([outline, ...holes]: Piece['rings']): number =>
  holes.reduce((rest, hole) => rest - ringArea(hole), ringArea(outline))

/** Their widths in document units: the fewer are cut, the more looks as it was painted. */
const LARGE_PARTS = [30, 15]
/** Fewer are a figure with its features, which lie on one another for good, whoever stands beside it. */
const SOME_PARTS = 30

/** As the drawing was painted, or only what is seen of it where its parts lie too densely on one another. */
function withoutPiles(
  painted: readonly TracedRegion[],
  box: Box,
): Pick<SeenParts, 'lost'> & Pick<DrawnArtwork, 'shapes'> {
  const asPainted = inSharedColours(painted)
  const hasManyParts = ({ length }: readonly TracedRegion[]) => length >= SOME_PARTS
  if (isCrowded(asPainted) && figuresApart(asPainted).some(hasManyParts)) return flat(asPainted)
  const shapes = plainAreas(painted, areaIn)
  const inThreads = shapes === painted ? asPainted : inSharedColours(shapes)
  // What lay between two pieces that are one area now may be all but hidden beneath what lies on both.
  if (!changesColoursTooOften(inThreads))
    return { shapes: shapes === painted ? painted : withoutHidden(shapes, box, new Set(painted)), lost: 0 }
  let cut = shapes
  for (const width of LARGE_PARTS) {
    const parts = besideEachOther(inThreads, width).map(
      ({ left }, i) => left?.flatMap((region) => areaIn(inThreads[i].hex, region)) ?? [inThreads[i]],
    )
    cut = parts.flatMap((some, i) => some.map((part) => ({ ...part, hex: shapes[i].hex })))
    if (!changesColoursTooOften(parts.flat())) return { shapes: frameAbove(cut, areaIn), lost: 0 }
  }
  return shapes.length < SOME_PARTS ? { shapes: frameAbove(cut, areaIn), lost: 0 } : flat(inThreads)
}

function flat(shapes: readonly TracedRegion[]) {
  const { areas, lines, lost } = seenParts(shapes)
  return { shapes: [...areas.flatMap(({ hex, region }) => areaIn(hex, region)), ...lines], lost }
}

function areaIn(hex: string, { points, holes }: Region): TracedRegion[] {
  const shape = drawnArea([points, ...holes].map(withoutHairs))
  return shape ? [{ ...shape, hex }] : []
}

interface Turn extends DrawnDetail {
  readonly turn: number
}

/** An area of the drawing, and what it is traced as. */
interface Piece extends WordPiece {
  readonly turn: number
  readonly traced: TracedRegion | null
}

function drawnLine(points: readonly Point[], open: true | undefined): Omit<TracedRegion, 'hex'> | null {
  if (points.length < 2 || polylineLength(points) < SHORTEST_LINE_MM * UNITS_PER_MM) return null
  const simplified = open ? polylineSimplified : ringSimplified
  return { role: 'outline', points: simplified(points, LINE_WITHIN), open }
}

/** In document units. Without the holes in its letters a word can't be read. */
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
