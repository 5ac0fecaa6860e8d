// How dense an object has to be to cover the cloth, how dense it may be, and how its rows would come out.
import {
  COMMERCIAL_DENSITY,
  SATIN_AREA_CROSSINGS,
  SPIRAL_DEFAULT_DENSITY,
} from '../document/settings/densities'
import { isSewnInRows } from '../document/settings/sew-types'
import {
  DEFAULT_MAX_STITCH_MM,
  FILL_STITCH_MM,
  MACHINE_MAX_STITCH_MM,
} from '../document/settings/stitch-lengths'
import type { Shape } from '../document/shape'
import { isBlockType, isRegionShape } from '../document/shape-types'
import { vectorAngle } from '../geometry/angle'
import type { Point } from '../geometry/point'
import { pointDistance, pointMiddle } from '../geometry/point'
import { pointsAlongAcross, rowCrossings } from '../geometry/row-crossings'
import { segmentDistance } from '../geometry/segment'
import { vectorBetween } from '../geometry/vector'
import { sewnHoles, sewnOutline } from '../outlines/shape-outline'
import { isPuffShape } from '../puff/eligibility'
import { FOAM_PULL_MM, isFoamSatin } from '../puff/foam-satin'
import { remembered } from '../remembered'
import { stationRails } from '../sewing/column-stations'
import { isCutByWords } from '../sewing/cut-by-words'
import { autoSatinDirectionDeg } from '../sewing/satin-direction'
import {
  columnMeanWidthMm,
  fillRowSpans,
  MIN_SATIN_WIDTH_MM,
  railWidthEnvelope,
  SHORT_ROW_STITCHES,
  satinRegionEnvelope,
  seenFromCorner,
  type WidthEnvelope,
} from '../sewing/sewing-widths'
import {
  COLUMN_CROSSINGS_PER_CYCLE,
  FILL_COVERAGE_FLOOR_DENSITY,
  LETTERING_DENSE_FACTOR,
  OVER_DENSE_FACTOR,
  PRO_LETTERING_CYCLES_PER_MM,
  SATIN_REGION_COVERAGE_FLOOR_DENSITY,
} from './limits'

/** How many stitches cross a millimetre of an object for each unit of its density. */
export function crossingsPerUnit({ type, sewAttributes }: Pick<Shape, 'type' | 'sewAttributes'>): number {
  if (type === 'satinColumn') return COLUMN_CROSSINGS_PER_CYCLE
  return sewAttributes.sewType === 'satin' ? SATIN_AREA_CROSSINGS : 1
}

/** The least density that covers the cloth. */
export function coverageFloorDensity({ type, sewAttributes }: Pick<Shape, 'type' | 'sewAttributes'>): number {
  if (type === 'satinColumn') return FILL_COVERAGE_FLOOR_DENSITY / COLUMN_CROSSINGS_PER_CYCLE
  return sewAttributes.sewType === 'satin' ? SATIN_REGION_COVERAGE_FLOOR_DENSITY : FILL_COVERAGE_FLOOR_DENSITY
}

/** The density of an open pattern is the size of its figures, which is the user's choice. */
export function usualDensity({ type, sewAttributes: { sewType } }: Pick<Shape, 'type' | 'sewAttributes'>) {
  if (type === 'satinColumn' || sewType === 'satin') return COMMERCIAL_DENSITY.SATIN
  if (sewType === 'spiral') return SPIRAL_DEFAULT_DENSITY
  return isSewnInRows(sewType) ? COMMERCIAL_DENSITY.FILL : Infinity
}

/** The most that an object may be set to; every repair and every check that calls one too dense asks here. */
export const densestOf = (usual: number): number => Math.round(100 * OVER_DENSE_FACTOR * usual) / 100

/** Foam, pile and lettering ask for densities of their own. */
export const hasUsualDensity = (shape: Shape): boolean =>
  isRegionShape(shape.type) &&
  !shape.manualStitches &&
  !shape.knockdown &&
  !(shape.type === 'satinColumn' && shape.textGroupId) &&
  !isPuffShape(shape) &&
  !isFoamSatin(shape.sewAttributes)

/** The density that professional lettering has at a column width. */
export function proLetteringCycles(widthMm: number): number {
  const next = PRO_LETTERING_CYCLES_PER_MM.findIndex(([width]) => widthMm <= width)
  if (next === 0) return PRO_LETTERING_CYCLES_PER_MM[0][1]
  if (next < 0) return PRO_LETTERING_CYCLES_PER_MM.at(-1)![1]
  const [fromWidth, from] = PRO_LETTERING_CYCLES_PER_MM[next - 1]
  const [toWidth, to] = PRO_LETTERING_CYCLES_PER_MM[next]
  return from + ((to - from) * (widthMm - fromWidth)) / (toWidth - fromWidth)
}

/** The densest that a column of lettering may be; null for everything else, and over foam, which it has to cut. */
export function letteringDensityBar(shape: Shape): number | null {
  const { type, textGroupId, sewAttributes } = shape
  if (type !== 'satinColumn' || textGroupId === undefined || sewAttributes.sewType !== 'satin') return null
  if (isPuffShape(shape) || isFoamSatin(sewAttributes)) return null
  const width = columnMeanWidthMm(shape)
  return width > 0 ? LETTERING_DENSE_FACTOR * proLetteringCycles(width) : null
}

/**
 * How many layers of thread an object lays by its settings. Foam holds a puffed one apart from what lies below, and what is
 * sewn along lines is no layer, nor is an open mesh.
 */
export function threadLayers(shape: Shape): number {
  const { type, manualStitches, sewAttributes } = shape
  if (isPuffShape(shape) || isFoamSatin(sewAttributes) || shape.knockdown) return 0
  if (manualStitches || !isRegionShape(type)) return 1
  return Math.max(1, (sewAttributes.density * crossingsPerUnit(shape)) / COMMERCIAL_DENSITY.FILL)
}

/** The outline of a region, then its holes, with curves as they are sewn. */
export const sewnRings = remembered((shape: Shape): readonly (readonly Point[])[] => [
  sewnOutline(shape),
  ...sewnHoles(shape).filter(({ length }) => length >= 3),
])

/** The angle that an object's stitches were given, by a line over it or by its setting; null leaves it to the engine. */
function fillDirectionDeg({ directionLines = [], sewAttributes }: Shape): number | null {
  const line = directionLines.find(({ a, b }) => pointDistance(a, b) > 1e-9)
  return line ? vectorAngle(vectorBetween(line.a, line.b)) : sewAttributes.direction
}

/** A place this near to an edge lies on it, in document units. */
const ON_EDGE = 0.5
/** The row of a line that lies on an edge is the one beside it, within the area. */
const BESIDE_EDGE_MM = 0.1

const isOnEdge = (ring: readonly Point[], point: Point): boolean =>
  ring.some((corner, i) => segmentDistance(ring.at(i - 1)!, corner, point) < ON_EDGE)

/** How long the rows of an area are at each of the lines that turn them, in millimetres; null where nothing turns them. */
const turnedRowsMm = remembered((shape: Shape): readonly number[] | null => {
  const { type, directionLines = [] } = shape
  const turning = directionLines.filter(({ a, b }) => pointDistance(a, b) > 1e-9)
  if (turning.length < 2 || !isBlockType(type)) return null
  const outlines = sewnRings(shape)
  const seen = seenFromCorner([...outlines, ...turning.map(({ a, b }) => [a, b])])
  const rings = seen.slice(0, outlines.length)
  return seen.slice(outlines.length).map((line) => rowLengthMm(rings, line))
})

/** How long the row along a line is. */
function rowLengthMm(rings: readonly (readonly Point[])[], line: readonly Point[]): number {
  const angle = vectorAngle(vectorBetween(line[0], line[1]))
  const { along, across } = pointsAlongAcross(line, angle)
  const seen = rings.map((ring) => pointsAlongAcross(ring, angle))
  const [before, on, after] = rowCrossings(seen, {
    first: across[0] - BESIDE_EDGE_MM,
    step: BESIDE_EDGE_MM,
    count: 3,
  }).map((row) => lengthRound(row, (along[0] + along[1]) / 2))
  const middle = pointMiddle(line[0], line[1])
  if (!rings.some((ring) => isOnEdge(ring, middle))) return on
  // Both ends of a block lie on its edge. Where a stroke begins at the side of another, that one goes on along the line.
  return Math.min(before || after, Math.abs(along[1] - along[0]))
}

/** Of the pieces of a row, the length of the one that holds a place; 0 where none does. */
function lengthRound(row: Float64Array, place: number): number {
  const end = row.findIndex((crossing, i) => i % 2 === 1 && crossing >= place)
  return end < 0 || row[end - 1] > place ? 0 : row[end] - row[end - 1]
}

const shareOf = (lengths: readonly number[], isMeant: (length: number) => boolean) =>
  lengths.filter(isMeant).length / lengths.length

/** The share of a fill's row pieces that are shorter than one stitch. Letters that are cut out of a ribbon don't make it small. */
export function shortRowShare(shape: Shape, densityPerMm: number): number {
  const turned = turnedRowsMm(shape)
  if (turned) return shareOf(turned, (length) => length < SHORT_ROW_STITCHES * FILL_STITCH_MM)
  const [outline, ...holes] = sewnRings(shape)
  const cutOuts = isCutByWords(outline, holes) ? [] : holes
  return fillRowSpans(outline, densityPerMm, fillDirectionDeg(shape), cutOuts).shortShare
}

/**
 * How wide the stitches of a satin are, measured along the curves that are sewn. Pull compensation widens a narrow one until
 * it holds its thread.
 */
export function satinWidths(shape: Shape): WidthEnvelope {
  const { density, pullCompensation } = shape.sewAttributes
  const pullMm = isPuffShape(shape) ? Math.max(FOAM_PULL_MM, pullCompensation) : pullCompensation
  const leastWidthMm = MIN_SATIN_WIDTH_MM - pullMm
  const rails = shape.type === 'satinColumn' ? stationRails(shape) : null
  if (rails) return railWidthEnvelope(rails.railA, rails.railB, leastWidthMm)
  const turned = turnedRowsMm(shape)
  if (turned)
    return { widestMm: Math.max(...turned), thinShare: shareOf(turned, (length) => length < leastWidthMm) }
  const [outline, ...holes] = sewnRings(shape)
  const direction = fillDirectionDeg(shape) ?? autoSatinDirectionDeg(shape.points)
  return satinRegionEnvelope(outline, holes, direction, density, leastWidthMm)
}

/** Longer satin stitches are split. Over foam, and where the limit is switched off, only the machine's own limit holds. */
export function satinCapMm(shape: Shape): number {
  const { maxStitchLengthMm = DEFAULT_MAX_STITCH_MM } = shape.sewAttributes
  const isFree = maxStitchLengthMm <= 0 || isPuffShape(shape)
  return isFree ? MACHINE_MAX_STITCH_MM : Math.min(maxStitchLengthMm, MACHINE_MAX_STITCH_MM)
}
