// Drawings of lines that branch and meet are sewn in satin across every one of them. The engine finds the lines.
import type { DirectionLine } from '../../../shared/document/shape'
import { type Point, pointBetween, pointDistance } from '../../../shared/geometry/point'
import { polylineLength } from '../../../shared/geometry/polyline'
import { fewestNodes } from '../../../shared/geometry/polyline-simplified'
import { regionArea } from '../../../shared/geometry/regions/region'
import { ringArea, ringContains, ringLength } from '../../../shared/geometry/ring'
import { segmentDistance } from '../../../shared/geometry/segment'
import { UNITS_PER_MM } from '../../../shared/geometry/units'
import { sewnHoles, sewnOutline } from '../../../shared/outlines/shape-outline'
import type { PairedRails, StrokePieces } from '../../../shared/tracing/region-columns'
import { type RegionSewing, satinSewing } from './fitting-sewing'
import type { PlacedObject } from './placed-objects'
import { straightSatinDirection } from './row-directions'

export interface LineDrawing {
  readonly points: readonly Point[]
  readonly holes: readonly (readonly Point[])[]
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
/** Round a hole smaller than so many squares of their width, lines would crowd their needle points. */
const LEAST_HOLE = 2
/** The directions reach over both edges by this share. */
const BEYOND = 0.12
/** How far they may leave an edge between them, in document units. */
const TOLERANCE = 1

const sum = (rings: readonly (readonly Point[])[], measure: (ring: readonly Point[]) => number): number =>
  rings.reduce((total, ring) => total + measure(ring), 0)

/** What the engine is to look at; null for an object that has directions or a border, or is no drawing of lines. */
export function lineDrawing(object: PlacedObject): LineDrawing | null {
  const { type, directionLines, borderAttributes, sewAttributes } = object
  if (type === 'runningPattern' || directionLines || borderAttributes?.enabled) return null
  if (sewAttributes?.sewType === 'notSewn') return null
  const [points, holes] = [sewnOutline(object), sewnHoles(object)]
  if (!holes.length && straightSatinDirection(points) !== undefined) return null
  const width = (2 * (ringArea(points) - sum(holes, ringArea))) / sum([points, ...holes], ringLength)
  return width <= WIDEST_MM * UNITS_PER_MM ? { points, holes } : null
}

/** Satin across each of its lines; null where there is more than lines. */
export function lineSewing(
  object: PlacedObject,
  { points, holes }: LineDrawing,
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
  const width = areaIn(columns) / columns.reduce((total, column) => total + lengthOf(column), 0)
  const isCrowded = (hole: readonly Point[]) =>
    ringArea(hole) < LEAST_HOLE * width ** 2 &&
    !columns.some((column) => ringContains(edgeOf(column), hole[0]))
  if (holes.some(isCrowded)) return null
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

const partingAt = ({ a }: DirectionLine): DirectionLine => ({ a, b: a })

function acrossColumn({ railA, railB }: PairedRails): DirectionLine[] {
  const beside = (from: number, to: number, i: number) =>
    Math.max(...[railA, railB].map((rail) => segmentDistance(rail[from], rail[to], rail[i])))
  return fewestNodes(railA.length, TOLERANCE, beside).map((i) => ({
    a: pointBetween(railA[i], railB[i], -BEYOND),
    b: pointBetween(railA[i], railB[i], 1 + BEYOND),
  }))
}
