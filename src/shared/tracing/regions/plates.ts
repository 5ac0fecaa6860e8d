// Areas with letters cut out of them. The insides of those letters are sewn like the plate: they would shine differently, and
// fill the thin letters.
import { pointsBox } from '../../geometry/box'
import { BoxGrid } from '../../geometry/box-grid'
import type { Point } from '../../geometry/point'
import { ringArea, ringContains, ringLength } from '../../geometry/ring'
import { ringLongAxis } from '../../geometry/ring-axis'
import { UNITS_PER_MM } from '../../geometry/units'
import { rememberedOfTwo } from '../../remembered'
import { autoDirectionDeg } from '../../sewing/auto-direction'
import { isCutByWords } from '../../sewing/cut-by-words'
import { regionHoldsBandMm } from '../../sewing/satin-fit'
import { isBent } from './bent'
import { areaCurves, type PlacedRegion } from './placed-region'
import { FILL_SEWING } from './suggested-sewing'

type Ring = readonly Point[]

/** The widest place of a letter is so many times as wide as its strokes on the whole; that of a disc or a box is twice as wide. */
const LETTER_BREADTH = 1.9

/** Where it bends or crosses itself an even stroke is so many times as wide as elsewhere. */
const EVEN_BREADTH = 1.45
/** A stroke is so many times as long as it is wide. */
const STROKE_LENGTH = 6
/** Where it is cut at a bend or a fork, a column is so many times as wide. */
const COLUMN_BREADTH = 1.6

export function isEvenStroke(
  outline: Ring,
  holes: readonly Ring[],
  widestMm: number,
  breadth = EVEN_BREADTH,
): boolean {
  const { width, length } = strokeSize(outline, holes)
  const isStroke = width <= widestMm * UNITS_PER_MM && length >= STROKE_LENGTH * width
  return isStroke && !regionHoldsBandMm(outline, holes, (breadth * width) / UNITS_PER_MM)
}

/** The line between two pages of a book that runs out to a point: no wider on the whole, and so many times as long. */
const LONG_POINT = { widthMm: 2, length: 12 }

export function isLongPoint(outline: Ring): boolean {
  const { width, length } = strokeSize(outline, [])
  const isSlender = width <= LONG_POINT.widthMm * UNITS_PER_MM && length >= LONG_POINT.length * width
  return isSlender && !isEvenStroke(outline, [], LONG_POINT.widthMm)
}

/** How wide a stroke with a bend may be there, when it is as wide as satin elsewhere; null for what is no even stroke. */
export function widestBendMm(outline: Ring, holes: readonly Ring[], widestSatinMm: number): number | null {
  const isStroke =
    isEvenStroke(outline, holes, widestSatinMm) ||
    (isLineRound(outline, holes) && !isPlate(outline, holes, widestSatinMm))
  return isStroke ? COLUMN_BREADTH * widestSatinMm : null
}

/** Figures are drawn in lines up to this width, in document units. */
export const WIDEST_LINE = 46

/** The line round hair, for one, is broader where a lock ends. */
function isLineRound(outline: Ring, holes: readonly Ring[]): boolean {
  if (!holes.length) return false
  const { width, length } = strokeSize(outline, holes)
  return width <= WIDEST_LINE && length >= STROKE_LENGTH * width
}

/** A closed eye is so many times as long as it is wide, and no wider: satin follows it, where straight stitches would fill it in. */
const SHORT_BEND = { least: 2.2, widthMm: 4 }

export function isShortBend(outline: Ring): boolean {
  const { width, length } = strokeSize(outline, [])
  const widthMm = width / UNITS_PER_MM
  return (
    isBent(outline) &&
    widthMm <= SHORT_BEND.widthMm &&
    length >= SHORT_BEND.least * width &&
    !regionHoldsBandMm(outline, [], EVEN_BREADTH * widthMm)
  )
}

/** Arms so many widths long in all, as those of a small cross, are no strokes. */
const STUBBY_LENGTH = 7

export function isStubby(outline: Ring): boolean {
  const { width, length } = strokeSize(outline, [])
  return length < STUBBY_LENGTH * width
}

/** How wide and how long an area is when it is taken for strokes. */
function strokeSize(outline: Ring, holes: readonly Ring[]) {
  const { area, border } = sizeOf(outline, holes)
  // The ends of a stroke that runs round nothing are part of its border, too.
  const half = border / 2
  const width = holes.length ? area / half : (half - Math.sqrt(Math.max(0, half ** 2 - 4 * area))) / 2
  return { width, length: area / width }
}

const sizeOf = (outline: Ring, holes: readonly Ring[]) => ({
  area: holes.reduce((rest, hole) => rest - ringArea(hole), ringArea(outline)),
  border: [outline, ...holes].reduce((sum, ring) => sum + ringLength(ring), 0),
})

/** Whether the area is no letter, although it may have strokes between its holes. */
export function isPlate(outline: Ring, holes: readonly Ring[], widestSatinMm: number): boolean {
  const answers = answersByWidth(outline, holes)
  const answer = answers.get(widestSatinMm) ?? looksLikePlate(outline, holes, widestSatinMm)
  answers.set(widestSatinMm, answer)
  return answer
}

const answersByWidth = rememberedOfTwo(
  (_outline: Ring, _holes: readonly Ring[]) => new Map<number, boolean>(),
)

/** The eyes, the brows and the mouth of a face take this share of it, each, at most. */
const LARGEST_FEATURE = 0.08
/** Compared with a disc; a 4 with a small hole reaches 0.62. */
const LEAST_ROUNDNESS = 0.63

/** A face isn't made of the strokes that its eyes and its mouth leave between them. */
const isFace = (outline: Ring, holes: readonly Ring[]): boolean =>
  holes.every((hole) => ringArea(hole) < LARGEST_FEATURE * ringArea(outline)) &&
  4 * Math.PI * ringArea(outline) > LEAST_ROUNDNESS * ringLength(outline) ** 2

function looksLikePlate(outline: Ring, holes: readonly Ring[], widestSatinMm: number): boolean {
  if (isCutByWords(outline, holes)) return true
  if (holes.length && isFace(outline, holes)) return looksLikePlate(outline, [], widestSatinMm)
  const { area, border } = sizeOf(outline, holes)
  const widestLetter = (LETTER_BREADTH * 2 * area) / border / UNITS_PER_MM
  return regionHoldsBandMm(outline, holes, Math.min(widestSatinMm, widestLetter))
}

/** The square of the length round a long strip, in areas. Across it rows would make combs of its edges. */
const LONG_STRIP = 40
/** In document units. A thinner one has no room for rows along it. */
const THIN_STRIP = 15

/** The direction of its own rows; null for the inside of a letter. */
function alongStrip(points: Ring): number | null {
  const [area, length] = [ringArea(points), ringLength(points)]
  return length ** 2 > LONG_STRIP * area && 2 * area > THIN_STRIP * length ? ringLongAxis(points) : null
}

/** The lines of a drawing surround more than they cover: the smile in a face isn't sewn as they are. */
export const isOutline = (outline: Ring, holes: readonly Ring[]): boolean =>
  2 * holes.reduce((sum, hole) => sum + ringArea(hole), 0) > ringArea(outline)

/** Of each region that lies in a hole of a plate with the same thread, the direction of the plate's rows, or of its own. */
export function plateDirections(
  regions: readonly PlacedRegion[],
  widestSatinMm: number,
): ReadonlyMap<PlacedRegion, number> {
  const directions = new Map<PlacedRegion, number>()
  if (!regions.some(({ traced }) => traced.holes.length)) return directions
  const solid = regions.filter(({ traced }) => !traced.holes.length)
  const places = BoxGrid.of(solid.map(({ traced }) => pointsBox(traced.points.slice(0, 1))))
  for (const plate of regions) {
    const inside = plate.traced.holes.flatMap((hole) =>
      places
        .meeting(pointsBox(hole)!)
        .map((at) => solid[at])
        .filter(({ color, traced }) => color === plate.color && ringContains(hole, traced.points[0])),
    )
    if (!inside.length) continue
    const curves = areaCurves(plate.traced)
    if (!isPlate(curves.outline, curves.holes, widestSatinMm)) continue
    const direction = autoDirectionDeg({ points: plate.trapped.points, sewAttributes: FILL_SEWING })
    const isLines = isOutline(curves.outline, curves.holes)
    for (const region of inside) {
      const { points } = region.traced
      if (!isLines || !isBent(points)) directions.set(region, alongStrip(points) ?? direction)
    }
  }
  return directions
}
