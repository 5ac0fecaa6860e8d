// How an object that comes from artwork is sewn at first. Satin suits what one stitch can span; the rows of a fill would be too
// short there.
import { COMMERCIAL_DENSITY } from '../document/settings/densities'
import { defaultSewAttributes, type SewAttributes } from '../document/settings/sew-attributes'
import { boxHeight, boxWidth, pointsBox } from '../geometry/box'
import type { Point } from '../geometry/point'
import { ringLongAxis } from '../geometry/ring-axis'
import { UNITS_PER_MM } from '../geometry/units'
import { MAX_UNSUPPORTED_SATIN_MM, SHORT_ROW_SHARE, THIN_SATIN_SHARE } from '../preflight/limits'
import { fillRowSpans, MIN_SATIN_WIDTH_MM, satinRegionEnvelope } from '../sewing/sewing-widths'
import { type PipelineParams, resolvePipelineParams } from './pipeline-params'

type Ring = readonly Point[]

const LINE_SEWING: SewAttributes = defaultSewAttributes('runningPattern')
export const FILL_SEWING: SewAttributes = defaultSewAttributes('curvedBlock')
export const SATIN_SEWING: SewAttributes = defaultSewAttributes('satinColumn')

interface SuggestionOptions {
  readonly params?: Partial<PipelineParams>
  readonly holes?: readonly Ring[]
  /** Small compact pieces may become satins with a direction of their own. */
  readonly compactInserts?: boolean
}

export function suggestImageSewAttributes(
  points: Ring,
  role: 'fill' | 'outline',
  { params, holes = [], compactInserts = true }: SuggestionOptions = {},
): SewAttributes {
  if (role === 'outline') return LINE_SEWING
  if (isNarrowColumn(points, params) && satinRegionHolds(points, holes)) return SATIN_SEWING
  if (regionWantsSatinNotTatami(points, holes)) return SATIN_SEWING
  const direction = compactInserts ? compactInsertDirection(points, holes) : null
  return direction === null ? fillSewing(points, holes) : { ...SATIN_SEWING, direction }
}

/** In the usual direction, unless most rows would be shorter than a stitch there and another one has longer rows. */
export function fillSewing(points: Ring, holes: readonly Ring[] = []): SewAttributes {
  const shortShare = (direction: number | null) =>
    fillRowSpans(points, COMMERCIAL_DENSITY.FILL, direction, holes).shortShare
  if (shortShare(null) <= SHORT_ROW_SHARE) return FILL_SEWING
  const [best] = DIRECTIONS.map((direction) => ({ direction, share: shortShare(direction) })).sort(
    (a, b) => a.share - b.share,
  )
  return best.share <= SHORT_ROW_SHARE ? { ...FILL_SEWING, direction: best.direction } : FILL_SEWING
}

/** By its upright box: a thin stroke that runs aslant is none. */
export function isNarrowColumn(points: Ring, params?: Partial<PipelineParams>): boolean {
  const { satinMinShortSideMm, satinMaxShortSideMm, satinMinAspect } = resolvePipelineParams(params)
  const box = pointsBox(points)
  if (!box) return false
  const sides = [boxWidth(box) / UNITS_PER_MM, boxHeight(box) / UNITS_PER_MM]
  const short = Math.min(...sides)
  const isWithin = short >= satinMinShortSideMm && short <= satinMaxShortSideMm
  return isWithin && Math.max(...sides) / short >= satinMinAspect
}

/** Whether the rows of a fill would mostly be shorter than one stitch, and satin holds its thread there. */
function regionWantsSatinNotTatami(points: Ring, holes: readonly Ring[] = []): boolean {
  const { spans, shortShare, longestSpanMm } = fillRowSpans(points, COMMERCIAL_DENSITY.FILL, null)
  const isSmall = spans > 0 && shortShare > SHORT_ROW_SHARE && longestSpanMm <= MAX_UNSUPPORTED_SATIN_MM
  return isSmall && satinRegionHolds(points, holes)
}

/** Whether a satin over the region is neither too narrow for its thread nor too wide to lie flat. */
function satinRegionHolds(points: Ring, holes: readonly Ring[] = []): boolean {
  const { widestMm, thinShare } = satinRegionEnvelope(points, holes, null, COMMERCIAL_DENSITY.SATIN)
  return widestMm <= MAX_UNSUPPORTED_SATIN_MM && thinShare <= THIN_SATIN_SHARE
}

const COMPACT_INSERT_MAX_BOX_MM = 12
const COMPACT_INSERT_MAX_STITCH_MM = 7
/** Those that are tried, in degrees. */
const DIRECTIONS = Array.from({ length: 12 }, (_, i) => i * 15)

/** The angle of satin stitches across a small piece without holes; null for any other. */
function compactInsertDirection(points: Ring, holes: readonly Ring[] = []): number | null {
  const box = pointsBox(points)
  if (!box || holes.some((hole) => hole.length >= 3)) return null
  if (Math.max(boxWidth(box), boxHeight(box)) > COMPACT_INSERT_MAX_BOX_MM * UNITS_PER_MM) return null
  const axis = ringLongAxis(points)
  if (axis === null) return null
  const holdsThread = (direction: number) => {
    const leastMm = MIN_SATIN_WIDTH_MM - SATIN_SEWING.pullCompensation
    const { widestMm, thinShare } = satinRegionEnvelope(
      points,
      [],
      direction,
      COMMERCIAL_DENSITY.SATIN,
      leastMm,
    )
    return widestMm <= COMPACT_INSERT_MAX_STITCH_MM && thinShare <= THIN_SATIN_SHARE
  }
  return [Math.round(axis + 90) % 180, ...DIRECTIONS].find(holdsThread) ?? null
}

/** A small piece in the direction of the rows round it. It stays as small as it was drawn, so that it fills no letter. */
export function plateSewing(points: Ring, direction: number): SewAttributes {
  const { widestMm } = satinRegionEnvelope(points, [], direction, COMMERCIAL_DENSITY.SATIN)
  const sewing = widestMm <= COMPACT_INSERT_MAX_STITCH_MM ? SATIN_SEWING : FILL_SEWING
  return { ...sewing, direction, pullCompensation: 0 }
}
