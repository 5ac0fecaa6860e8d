// How an outline would sew, told without making its stitches: the rows of a fill and the width of a satin.
import { columnRails } from '../document/satin-column'
import { DENSITY_MIN } from '../document/settings/densities'
import { FILL_STITCH_MM } from '../document/settings/stitch-lengths'
import type { Shape } from '../document/shape'
import { boxHeight, boxIsUpright, boxWidth, pointsBox } from '../geometry/box'
import { type Point, pointDistance, pointMiddle } from '../geometry/point'
import { type AlongAcross, type EvenRows, pointsAlongAcross, rowCrossings } from '../geometry/row-crossings'
import { UNITS_PER_MM } from '../geometry/units'
import { autoSatinDirectionDeg } from './satin-direction'

/** A fill row of fewer stitches than this is short. */
export const SHORT_ROW_STITCHES = 1
/** A satin narrower than this has nowhere to anchor its thread. */
export const MIN_SATIN_WIDTH_MM = 0.9

const SAMPLED_ROWS = 400
/** In document units: far below what a machine can tell apart, far above what rounding does to a sum. */
const MEASURED_STEP = 1e-4

export interface FillRowSpans {
  /** the share of row pieces shorter than a short row */
  shortShare: number
  longestSpanMm: number
  spans: number
}

export interface WidthEnvelope {
  widestMm: number
  /** the longest unbroken stretch that is too narrow for satin, as a share of the whole */
  thinShare: number
}

/**
 * Lines as seen from the corner of the first. Whatever is measured on them comes out alike wherever they lie: a row that runs
 * along an edge, or a width just at a limit, would else be decided by the last digits of the place.
 */
export function seenFromCorner(lines: readonly (readonly Point[])[]): Point[][] {
  const corner = pointsBox(lines[0]) ?? { minX: 0, minY: 0 }
  const seen = (place: number, from: number) => Math.round((place - from) / MEASURED_STEP) * MEASURED_STEP
  return lines.map((line) => line.map(({ x, y }) => ({ x: seen(x, corner.minX), y: seen(y, corner.minY) })))
}

/** The pieces that the rows of a fill fall into. Without a direction the rows run along the longer side. */
export function fillRowSpans(
  outlinePoints: readonly Point[],
  densityPerMm: number,
  directionDeg: number | null,
  cutOuts: readonly (readonly Point[])[] = [],
): FillRowSpans {
  const [points, ...holes] = seenFromCorner([outlinePoints, ...cutOuts])
  const box = points.length < 3 ? null : pointsBox(points)
  if (!box || !boxWidth(box) || !boxHeight(box)) return { shortShare: 0, longestSpanMm: 0, spans: 0 }

  const direction = directionDeg ?? (boxIsUpright(box) ? 90 : 0)
  const outline = pointsAlongAcross(points, direction)
  const [start, end] = extent(outline.across)
  const pitch = rowPitch(densityPerMm)
  const count = Math.floor((end - start) / pitch)
  if (count < 1) {
    const [from, to] = extent(outline.along)
    return { shortShare: 1, longestSpanMm: to - from, spans: 0 }
  }

  let spans = 0
  let short = 0
  let longestSpanMm = 0
  for (const row of rowCrossings(withHoles(outline, holes, direction), sampledRows(start, pitch, count))) {
    for (let i = 1; i < row.length; i += 2) {
      const length = row[i] - row[i - 1]
      spans++
      if (length < SHORT_ROW_STITCHES * FILL_STITCH_MM) short++
      longestSpanMm = Math.max(longestSpanMm, length)
    }
  }
  return { shortShare: spans ? short / spans : 0, longestSpanMm, spans }
}

/** How wide the stitches of a region sewn satin are. Without a direction it is the region's automatic one. */
export function satinRegionEnvelope(
  outlinePoints: readonly Point[],
  cutOuts: readonly (readonly Point[])[],
  directionDeg: number | null,
  densityPerMm: number,
  leastWidthMm = MIN_SATIN_WIDTH_MM,
): WidthEnvelope {
  const [points, ...holes] = seenFromCorner([outlinePoints, ...cutOuts])
  if (points.length < 3) return { widestMm: 0, thinShare: 0 }
  const box = pointsBox(points)
  if (!box || !boxWidth(box) || !boxHeight(box)) return { widestMm: 0, thinShare: 1 }

  const direction = directionDeg ?? autoSatinDirectionDeg(points)
  const outline = pointsAlongAcross(points, direction)
  const [start, end] = extent(outline.across)
  const count = Math.max(1, Math.floor((end - start) / rowPitch(densityPerMm)))
  const rows = sampledRows(start, (end - start) / count, count)

  let sewn = 0
  let widestMm = 0
  let thin = 0
  let longestThin = 0
  for (const row of rowCrossings(withHoles(outline, holes, direction), rows)) {
    if (row.length < 2) continue
    let width = 0
    for (let i = 1; i < row.length; i += 2) width = Math.max(width, row[i] - row[i - 1])
    sewn++
    widestMm = Math.max(widestMm, width)
    thin = width < leastWidthMm ? thin + 1 : 0
    longestThin = Math.max(longestThin, thin)
  }
  return { widestMm, thinShare: sewn ? longestThin / sewn : 0 }
}

/** How wide a satin column is whose rails pair point by point. */
export function railWidthEnvelope(
  oneRail: readonly Point[],
  otherRail: readonly Point[],
  leastWidthMm = MIN_SATIN_WIDTH_MM,
): WidthEnvelope {
  const [railA, railB] = seenFromCorner([oneRail, otherRail])
  const count = Math.min(railA.length, railB.length)
  if (count < 2) return { widestMm: 0, thinShare: 0 }

  let widestMm = 0
  let length = 0
  let thin = 0
  let longestThin = 0
  let widthBefore = 0
  let middleBefore: Point | null = null
  for (let i = 0; i < count; i++) {
    const width = pointDistance(railA[i], railB[i]) / UNITS_PER_MM
    const middle = pointMiddle(railA[i], railB[i])
    widestMm = Math.max(widestMm, width)
    if (middleBefore) {
      const step = pointDistance(middleBefore, middle)
      length += step
      thin = width < leastWidthMm && widthBefore < leastWidthMm ? thin + step : 0
      longestThin = Math.max(longestThin, thin)
    }
    widthBefore = width
    middleBefore = middle
  }
  return { widestMm, thinShare: length ? longestThin / length : 0 }
}

/** The width envelope of any object that is sewn satin: of its rails, or of its outline as a region. */
export function satinWidthEnvelope(shape: Shape): WidthEnvelope {
  const rails = shape.type === 'satinColumn' ? columnRails(shape) : null
  if (rails) return railWidthEnvelope(rails.railA, rails.railB)
  const { direction, density } = shape.sewAttributes
  return satinRegionEnvelope(shape.points, shape.holes ?? [], direction, density)
}

/** The mean distance between the rails of a satin column, point by point; 0 for a shape without rails. */
export function columnMeanWidthMm(shape: Pick<Shape, 'points' | 'railSplit'>): number {
  const rails = columnRails(shape)
  const count = rails ? Math.min(rails.railA.length, rails.railB.length) : 0
  if (!rails || count === 0) return 0
  let sum = 0
  for (let i = 0; i < count; i++) sum += pointDistance(rails.railA[i], rails.railB[i])
  return sum / count / UNITS_PER_MM
}

const rowPitch = (densityPerMm: number): number => 1 / Math.max(DENSITY_MIN, densityPerMm)

/** Rows that are measured: all of them up to 800, then about every n-th, so that large regions take no longer. */
function sampledRows(start: number, pitch: number, count: number): EvenRows {
  const stride = Math.max(1, Math.floor(count / SAMPLED_ROWS))
  return { first: start + pitch / 2, step: pitch * stride, count: Math.ceil(count / stride) }
}

const withHoles = (
  outline: AlongAcross,
  holes: readonly (readonly Point[])[],
  direction: number,
): AlongAcross[] => [
  outline,
  ...holes.filter((hole) => hole.length >= 3).map((hole) => pointsAlongAcross(hole, direction)),
]

function extent(values: Float64Array): [number, number] {
  let least = Infinity
  let most = -Infinity
  for (const value of values) {
    if (value < least) least = value
    if (value > most) most = value
  }
  return [least, most]
}
