// Drawings of lines that branch and meet are sewn in satin across every one of them. The engine finds the lines.
import type { DirectionLine } from '../../../shared/document/shape'
import { type Point, pointBetween, pointDistance, pointMiddle } from '../../../shared/geometry/point'
import { polylineLength } from '../../../shared/geometry/polyline'
import { fewestNodes } from '../../../shared/geometry/polyline-simplified'
import { regionArea } from '../../../shared/geometry/regions/region'
import { ringArea, ringContains, ringLength } from '../../../shared/geometry/ring'
import { segmentDistance } from '../../../shared/geometry/segment'
import { UNITS_PER_MM } from '../../../shared/geometry/units'
import { vectorBetween, vectorDot, vectorLength, vectorUnit } from '../../../shared/geometry/vector'
import { sewnHoles, sewnOutline } from '../../../shared/outlines/shape-outline'
import { remembered } from '../../../shared/remembered'
import type { PairedRails, StrokePieces } from '../../../shared/tracing/traced/region-columns'
import { alikeParts, isExactLike, sewnAlike } from './alike-parts'
import { type RegionSewing, satinSewing } from './fitting-sewing'
import type { PlacedObject } from './placed-objects'
import { straightSatinDirection } from './row-directions'

interface Drawing {
  readonly points: readonly Point[]
  readonly holes: readonly (readonly Point[])[]
}

/** What the engine is to look at. */
export interface LineDrawing extends Drawing {
  /** What its strokes make of the object; null where there is more than lines. */
  readonly sewing: (strokes: StrokePieces) => RegionSewing | null
}

/** Wider on the whole, it is an area with a slender shape. */
const WIDEST_MM = 4
/** So much of it may lie beside the lines. */
const MOST_REST = 0.01
/** A line is longer than so many of its widths, and no broader; so much of the drawing has to be lines. */
const LINE_ASPECT = 3
const BROADEST_LINE_MM = 4
const LEAST_LINES = 0.6
/** Where so much of it lies between edges further apart, it is a body with limbs. */
const BODY_MM = 6
const MOST_BODY = 0.25
/**
 * Stitches lie square across lines, a few at a slant where these meet: this is the most that they may lean on the whole, as the
 * square of the cosine between them and their line. Else the drawing has lumps, and its satin would be a heap of fans.
 */
const MOST_LEANING = 0.185
/** Round a hole smaller than so many squares of their width, lines would crowd their needle points. */
const LEAST_HOLE = 2
/** Lines may have an eye or two, but no pattern of dots. */
const MOST_DOTS = 2
/** The directions reach over both edges by this share. */
const BEYOND = 0.12
/** How far they may leave an edge between them, in document units. */
const TOLERANCE = 1

const sum = (rings: readonly (readonly Point[])[], measure: (ring: readonly Point[]) => number): number =>
  rings.reduce((total, ring) => total + measure(ring), 0)

/** Which objects of a shape are drawings of lines. Those that are alike are seen as the first of them, by the same records. */
export function lineDrawings(objects: readonly PlacedObject[]): (LineDrawing | null)[] {
  const drawingOf = remembered(lineDrawing)
  const likes = alikeParts(objects)
  return objects.map((object, i) => {
    const like = likes[i] && isExactLike(likes[i], object) ? likes[i] : null
    const seen = like?.part ?? object
    const drawing = drawingOf(seen)
    if (!drawing) return null
    const sewing = (strokes: StrokePieces) => {
      const found = lineSewing(seen, drawing, strokes)
      return found && like ? sewnAlike(found, like, object.points) : found
    }
    return { ...drawing, sewing }
  })
}

/** Null for an object that has directions or a border, or is no drawing of lines. */
function lineDrawing(object: PlacedObject): Drawing | null {
  const { type, directionLines, borderAttributes, sewAttributes } = object
  if (type === 'runningPattern' || directionLines || borderAttributes?.enabled) return null
  if (sewAttributes?.sewType === 'notSewn') return null
  const [points, holes] = [sewnOutline(object), sewnHoles(object)]
  if (!holes.length && straightSatinDirection(points) !== undefined) return null
  const width = (2 * (ringArea(points) - sum(holes, ringArea))) / sum([points, ...holes], ringLength)
  return width <= WIDEST_MM * UNITS_PER_MM ? { points, holes } : null
}

/** Satin across each of its lines; null where there is more than lines. */
function lineSewing(
  object: PlacedObject,
  { points, holes }: Drawing,
  { columns, regions }: StrokePieces,
): RegionSewing | null {
  const { type } = object
  const area = ringArea(points) - sum(holes, ringArea)
  const rest = regions.reduce((total, region) => total + regionArea(region), 0)
  if (type === 'runningPattern' || columns.length === 0 || rest > MOST_REST * area) return null
  const areaIn = (some: readonly PairedRails[]) => some.reduce((total, column) => total + areaOf(column), 0)
  if (areaIn(columns.filter(isLine)) < LEAST_LINES * areaIn(columns)) return null
  if (columns.reduce((total, column) => total + bodyAreaOf(column), 0) > MOST_BODY * areaIn(columns))
    return null
  if (leaningOf(columns) > MOST_LEANING) return null
  const width = areaIn(columns) / columns.reduce((total, column) => total + lengthOf(column), 0)
  const dots = holes.filter((hole) => ringArea(hole) < LEAST_HOLE * width ** 2)
  const isOnLine = ([place]: readonly Point[]) =>
    columns.some((column) => ringContains(edgeOf(column), place))
  if (dots.length > MOST_DOTS || !dots.every(isOnLine)) return null
  const parted = columns.flatMap((column) => {
    const lines = acrossColumn(column)
    return [partingAt(lines[0]), ...lines]
  })
  return { sewAttributes: satinSewing(type, object), directionLines: [...parted, partingAt(parted[0])] }
}

const edgeOf = ({ railA, railB }: PairedRails) => [...railA, ...railB.toReversed()]
const areaOf = (column: PairedRails) => ringArea(edgeOf(column))
const lengthOf = ({ railA, railB }: PairedRails) => (polylineLength(railA) + polylineLength(railB)) / 2

function isLine(column: PairedRails): boolean {
  const length = lengthOf(column)
  const width = areaOf(column) / length
  return length >= LINE_ASPECT * width && width <= BROADEST_LINE_MM * UNITS_PER_MM
}

/** How much of a stroke lies where it is that wide. */
function bodyAreaOf({ railA, railB }: PairedRails): number {
  return railA.reduce((total, point, i) => {
    if (i === 0 || pointDistance(point, railB[i]) < BODY_MM * UNITS_PER_MM) return total
    return total + ringArea([railA[i - 1], point, railB[i], railB[i - 1]])
  }, 0)
}

/** How far the stitches of strokes lean on the whole. */
function leaningOf(columns: readonly PairedRails[]): number {
  let whole = 0
  let leaning = 0
  for (const { railA, railB } of columns) {
    for (let i = 1; i < railA.length; i++) {
      const along = vectorBetween(pointMiddle(railA[i - 1], railB[i - 1]), pointMiddle(railA[i], railB[i]))
      const across = vectorBetween(pointMiddle(railA[i - 1], railA[i]), pointMiddle(railB[i - 1], railB[i]))
      const size = vectorLength(along) * vectorLength(across)
      whole += size
      leaning += size * vectorDot(vectorUnit(along), vectorUnit(across)) ** 2
    }
  }
  return leaning / whole
}

const partingAt = ({ a }: DirectionLine): DirectionLine => ({ a, b: a })

function acrossColumn({ railA, railB }: PairedRails): DirectionLine[] {
  const beside = (from: number, to: number, i: number) =>
    Math.max(...[railA, railB].map((rail) => segmentDistance(rail[from], rail[to], rail[i])))
  return fewestNodes(railA.length, TOLERANCE, beside).map((i) => ({
    a: pointBetween(railA[i], railB[i], -BEYOND),
    b: pointBetween(railA[i], railB[i], 1 + BEYOND),
  }))
}
