// How an object that comes from artwork is sewn at first. Satin suits what one stitch can span; the rows of a fill would be too
// short there.
import { COMMERCIAL_DENSITY } from '../../document/settings/densities'
import { defaultSewAttributes, type SewAttributes } from '../../document/settings/sew-attributes'
import { angleVector, lineAngleDifference, vectorAngle } from '../../geometry/angle'
import { boxHeight, boxWidth, pointsBox } from '../../geometry/box'
import type { Point } from '../../geometry/point'
import { ringLongAxis } from '../../geometry/ring-axis'
import { UNITS_PER_MM } from '../../geometry/units'
import { vectorBetween, vectorDot } from '../../geometry/vector'
import { MAX_UNSUPPORTED_SATIN_MM, SHORT_ROW_SHARE, THIN_SATIN_SHARE } from '../../preflight/limits'
import { rememberedOfTwo } from '../../remembered'
import { isCutByWords } from '../../sewing/cut-by-words'
import { fillRowSpans, MIN_SATIN_WIDTH_MM, satinRegionEnvelope } from '../../sewing/sewing-widths'
import { type PipelineParams, resolvePipelineParams } from '../traced/pipeline-params'

type Ring = readonly Point[]

const NO_HOLES: readonly Ring[] = []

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
  const isSatin = regionWantsSatinNotTatami(points, holes)
  const mostMm = isSatin ? MAX_UNSUPPORTED_SATIN_MM : COMPACT_INSERT_MAX_STITCH_MM
  const direction = compactDirection(points, holes, mostMm)
  if (isSatin || (compactInserts && direction !== null)) return { ...SATIN_SEWING, direction }
  return areaSewing(points, holes)
}

/**
 * In the usual direction, unless most rows would be shorter than a stitch there and another one has longer rows. Where none has,
 * as in a small star or a branch, satin lies better.
 */
export const areaSewing = (points: Ring, holes: readonly Ring[] = NO_HOLES): SewAttributes =>
  rowsOrSatin(points, holes)

const rowsOrSatin = rememberedOfTwo((points: Ring, holes: readonly Ring[]): SewAttributes => {
  // Between letters that are cut out, rows are short without harm.
  const isCut = isCutByWords(points, holes)
  const cutOuts = isCut ? NO_HOLES : holes
  const shortShare = (direction: number | null) =>
    fillRowSpans(points, COMMERCIAL_DENSITY.FILL, direction, cutOuts).shortShare
  if (shortShare(null) <= SHORT_ROW_SHARE) return FILL_SEWING
  const bestOf = (directions: readonly number[]) =>
    directions
      .map((direction) => ({ direction, share: shortShare(direction) }))
      .reduce((best, other) => (other.share < best.share ? other : best))
  const best = bestOf(DIRECTIONS)
  if (best.share <= SHORT_ROW_SHARE) return { ...FILL_SEWING, direction: best.direction }
  const across = isCut ? null : satinDirection(points, holes)
  return across === null ? (dotSewing(points, holes) ?? FILL_SEWING) : { ...SATIN_SEWING, direction: across }
})

/** A dot has no rows at all. Where satin would be too narrow for thread, it is sewn so much wider, in millimetres. */
const DOT_MM = 1.5
const DOT_PULLS = [0.3, 0.4, 0.5]

function dotSewing(points: Ring, holes: readonly Ring[]): SewAttributes | null {
  const box = pointsBox(points)
  if (!box || Math.max(boxWidth(box), boxHeight(box)) > DOT_MM * UNITS_PER_MM) return null
  for (const pullCompensation of DOT_PULLS) {
    const direction = FINE_DIRECTIONS.find(
      (direction) => satinAcross(points, holes, direction, pullCompensation).thinShare <= THIN_SATIN_SHARE,
    )
    if (direction !== undefined) return { ...SATIN_SEWING, direction, pullCompensation }
  }
  return null
}

/** As in the black lines of a comic: whichever way the rows ran, most would be shorter than a stitch, and satin would look torn. */
export const hasNoRows = (points: Ring, holes: readonly Ring[] = NO_HOLES): boolean =>
  rowsAreShort(points, holes)

const rowsAreShort = rememberedOfTwo((points: Ring, holes: readonly Ring[]): boolean => {
  if (isCutByWords(points, holes)) return false
  const { sewType, direction } = areaSewing(points, holes)
  return (
    sewType === 'fill' &&
    fillRowSpans(points, COMMERCIAL_DENSITY.FILL, direction, holes).shortShare > SHORT_ROW_SHARE
  )
})

/** In a larger area with spikes or branches satin would look torn. */
const SPIKY_SATIN_MAX_BOX_MM = 40
/** Longer stitches of a satin area are split: a star is sewn from tip to tip. */
const SPIKY_SATIN_MAX_MM = 22
/** An edge that runs with the stitches leans no farther, in degrees. */
const BESIDE = 4
/** Nobody sees edges so little more ragged: of such directions the one nearest to level is taken. */
const AS_CLEAN = 1.05
const FINE_DIRECTIONS = Array.from({ length: 36 }, (_, i) => i * 5).sort(
  (a, b) => lineAngleDifference(a, 0) - lineAngleDifference(b, 0),
)

/** The direction in which satin has the cleanest edges over a small area, however it branches; null where none holds its thread. */
function satinDirection(points: Ring, holes: readonly Ring[]): number | null {
  const box = pointsBox(points)
  if (!box || Math.max(boxWidth(box), boxHeight(box)) > SPIKY_SATIN_MAX_BOX_MM * UNITS_PER_MM) return null
  const holdsThread = (direction: number) => {
    const { widestMm, thinShare } = satinAcross(points, holes, direction)
    return widestMm <= SPIKY_SATIN_MAX_MM && thinShare <= THIN_SATIN_SHARE
  }
  const tried = FINE_DIRECTIONS.filter(holdsThread).map((direction) => ({
    direction,
    ragged: raggedEdge(points, direction),
  }))
  const least = Math.min(...tried.map(({ ragged }) => ragged))
  return tried.find(({ ragged }) => ragged <= least * AS_CLEAN)?.direction ?? null
}

/** Stitches end in steps along an edge that they meet aslant, and lie neatly beside one that runs with them. */
function raggedEdge(points: Ring, direction: number): number {
  const stitch = angleVector(direction)
  return points.reduce((sum, point, i) => {
    const edge = vectorBetween(point, points[(i + 1) % points.length])
    const isBeside = lineAngleDifference(vectorAngle(edge), direction) <= BESIDE
    return isBeside ? sum : sum + Math.abs(vectorDot(edge, stitch))
  }, 0)
}

/** Pull compensation widens a narrow one until it holds its thread. */
const satinAcross = (
  points: Ring,
  holes: readonly Ring[],
  direction: number,
  pullCompensation = SATIN_SEWING.pullCompensation,
) =>
  satinRegionEnvelope(
    points,
    holes,
    direction,
    COMMERCIAL_DENSITY.SATIN,
    MIN_SATIN_WIDTH_MM - pullCompensation,
  )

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

/** Larger pieces have room for rows, and longer stitches catch on things. */
const COMPACT_INSERT_MAX_BOX_MM = 12
const COMPACT_INSERT_MAX_STITCH_MM = 7
/** Those that are tried, in degrees. */
const DIRECTIONS = Array.from({ length: 12 }, (_, i) => i * 15)

/** The angle of satin stitches across a small piece without holes, none longer than given; null for any other. */
function compactDirection(points: Ring, holes: readonly Ring[], mostMm: number): number | null {
  const box = pointsBox(points)
  if (!box || holes.some((hole) => hole.length >= 3)) return null
  if (Math.max(boxWidth(box), boxHeight(box)) > COMPACT_INSERT_MAX_BOX_MM * UNITS_PER_MM) return null
  const holdsThread = (direction: number) => {
    const { widestMm, thinShare } = satinAcross(points, [], direction)
    return widestMm <= mostMm && thinShare <= THIN_SATIN_SHARE
  }
  return [Math.round((ringLongAxis(points) ?? 0) + 90) % 180, ...DIRECTIONS].find(holdsThread) ?? null
}
