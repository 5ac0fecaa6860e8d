// How a region of a ready shape is sewn: rows only where they are long enough, satin on what one stitch can span, and both
// round a ring.
import type { BorderRoom } from '../../../shape-library/finest-detail'
import { defaultSewAttributes, type SewAttributes } from '../../../shared/document/settings/sew-attributes'
import { DEFAULT_MAX_STITCH_MM } from '../../../shared/document/settings/stitch-lengths'
import type { DirectionLine } from '../../../shared/document/shape'
import type { RegionShapeType } from '../../../shared/document/shape-types'
import type { Point } from '../../../shared/geometry/point'
import { ringLongAxis } from '../../../shared/geometry/ring-axis'
import { pointsAlongAcross, rowCrossings } from '../../../shared/geometry/row-crossings'
import { sewnHoles, sewnOutline } from '../../../shared/outlines/shape-outline'
import { SHORT_ROW_SHARE, THIN_SATIN_SHARE } from '../../../shared/preflight/limits'
import { fitSatinRegion, type RegionGeometry } from '../../../shared/sewing/satin-fit'
import { fillRowSpans, MIN_SATIN_WIDTH_MM, satinRegionEnvelope } from '../../../shared/sewing/sewing-widths'
import { cleanDirection, DIRECTIONS, straightSatinDirection } from './row-directions'
import { ringDirections, strokeDirections } from './stroke-directions'

export interface RegionSewing {
  readonly sewAttributes: SewAttributes
  readonly directionLines?: readonly DirectionLine[]
}

/** A narrower satin has nowhere to anchor its thread, widened as it is against the thread's pull. */
const LEAST_SATIN_MM = MIN_SATIN_WIDTH_MM - defaultSewAttributes('curvedBlock').pullCompensation
/** Rows across a ring that are shorter on the whole would mostly be a single stitch. */
const LEAST_ROW_MM = 5
/** A stroke that is thinner on the whole is sewn across, however long its rows would be: along it they end in steps. */
const THIN_STROKE_MM = 4
/** A satin may have to split so many of its stitches where all rows would be short otherwise. */
const FEW_SPLIT = 0.25
/** They are looked at so far from each other. */
const ROW_MM = 0.3

export const satinSewing = (
  type: RegionShapeType,
  geometry: RegionGeometry,
  direction: number | null = null,
): SewAttributes =>
  fitSatinRegion({ ...defaultSewAttributes(type), sewType: 'satin', direction }, type, geometry)

export function fittingSewing(
  stitch: 'fill' | 'satin',
  type: RegionShapeType,
  geometry: RegionGeometry,
  border?: BorderRoom,
): RegionSewing {
  const outline = sewnOutline({ ...geometry, type })
  const holes = sewnHoles({ ...geometry, type })
  const fill = defaultSewAttributes(type)
  const satin = (direction?: number | null) => satinSewing(type, geometry, direction)

  const ring = holes.length === 1 ? ringDirections(outline, holes[0]) : null
  if (ring && ring.widthMm >= LEAST_SATIN_MM) {
    const isNarrow = isSpanned(ring.widestMm) || ring.widthMm < LEAST_ROW_MM
    if (isNarrow || !ring.crossesHole)
      return { sewAttributes: stitch === 'satin' || isNarrow ? satin() : fill, directionLines: ring.lines }
  }
  if (stitch === 'satin') return { sewAttributes: satin() }

  const widths = (direction: number | null) =>
    satinRegionEnvelope(outline, holes, direction, satin().density, LEAST_SATIN_MM)
  const holdsThread = (direction: number | null) => widths(direction).thinShare <= THIN_SATIN_SHARE
  const fitsSatin = (direction: number | null) =>
    isSpanned(widths(direction).widestMm) && holdsThread(direction)

  const stroke = holes.length === 0 ? strokeDirections(outline) : null
  const isStroke = stroke && isSpanned(stroke.widestMm) && stroke.widthMm >= LEAST_SATIN_MM
  if (isStroke && stroke.widthMm < THIN_STROKE_MM) {
    const straight = straightSatinDirection(outline)
    return straight !== undefined && fitsSatin(straight)
      ? { sewAttributes: satin(straight) }
      : { sewAttributes: satin(), directionLines: stroke.lines }
  }

  const rowsAt = (direction: number | null) => fillRowSpans(outline, fill.density, direction, holes)
  const hasLongRows = (direction: number | null) => rowsAt(direction).shortShare <= SHORT_ROW_SHARE
  const isCovered = (ring: number) => !!border?.outline && (ring === 0 || border.holes)
  const fillAlong = () => cleanDirection([outline, ...holes], isCovered, hasLongRows)
  if (hasLongRows(null)) return { sewAttributes: { ...fill, direction: fillAlong() ?? null } }

  for (const direction of [null, Math.round((ringLongAxis(outline) ?? 0) + 90) % 180]) {
    if (fitsSatin(direction)) return { sewAttributes: satin(direction) }
  }
  if (isStroke) return { sewAttributes: satin(), directionLines: stroke.lines }

  const along = fillAlong()
  if (along !== undefined) return { sewAttributes: { ...fill, direction: along } }
  const across = DIRECTIONS.find(
    (direction) => splitShare([outline, ...holes], direction) <= FEW_SPLIT && holdsThread(direction),
  )
  return { sewAttributes: across === undefined ? fill : satin(across) }
}

/** How many of the stitches across an area are too long to be one. */
function splitShare(rings: readonly (readonly Point[])[], direction: number): number {
  const seen = rings.map((ring) => pointsAlongAcross(ring, direction))
  const places = [...seen[0].across].sort((a, b) => a - b)
  const rows = {
    first: places[0] + ROW_MM / 2,
    step: ROW_MM,
    count: Math.ceil((places.at(-1)! - places[0]) / ROW_MM),
  }
  const lengths = rowCrossings(seen, rows).flatMap((row) =>
    Array.from({ length: row.length >> 1 }, (_, i) => row[2 * i + 1] - row[2 * i]),
  )
  return lengths.filter((length) => !isSpanned(length)).length / Math.max(1, lengths.length)
}

/** One stitch reaches across. */
const isSpanned = (widthMm: number) => widthMm <= DEFAULT_MAX_STITCH_MM
