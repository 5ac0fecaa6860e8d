// What the checks ask of each object: one function a question, in the order in which the findings are told.
import { FILL_STITCH_MM } from '../document/settings/stitch-lengths'
import type { Shape } from '../document/shape'
import { isAppliqueShape } from '../document/shape'
import { isBlockType, isRegionShape } from '../document/shape-types'
import type { FlatPoints } from '../geometry/flat-points'
import { regionArea } from '../geometry/regions/region'
import { ringRegions } from '../geometry/regions/region-operations'
import { ringArea } from '../geometry/ring'
import { UNITS_PER_MM } from '../geometry/units'
import { withDecimals } from '../localisation'
import { isPuffShape } from '../puff/eligibility'
import { columnMeanWidthMm, MIN_SATIN_WIDTH_MM, SHORT_ROW_STITCHES } from '../sewing/sewing-widths'
import type { ObjectStitches } from '../stitches/object-stitches'
import { type FindingCode, finding, type PreflightFinding, type Severity } from './findings'
import {
  CLUSTER_RADIUS_MM,
  CLUSTER_WARN_POINTS,
  MAX_UNSUPPORTED_SATIN_MM,
  MIN_REGION_AREA_MM2,
  SHORT_ROW_SHARE,
  THIN_SATIN_SHARE,
} from './limits'
import { fullestCircle } from './needle-holes'
import {
  coverageFloorDensity,
  letteringDensityBar,
  proLetteringCycles,
  satinCapMm,
  satinWidths,
  sewnRings,
  shortRowShare,
} from './sew-limits'

/** Without stitches only what the outline and the settings tell is checked. */
type ObjectCheck = (shape: Shape, stitches: ObjectStitches | undefined) => PreflightFinding | null

export function checkObject(shape: Shape, stitches?: ObjectStitches): PreflightFinding[] {
  if (!shape.closed) return [isRegionShape(shape.type) ? unclosed(shape, 'region') : unclosed(shape, 'line')]
  if (!isRegionShape(shape.type) || shape.manualStitches) return []
  const speck = degenerateRegion(shape)
  if (speck) return [speck]
  const checks =
    shape.type === 'satinColumn' ? COLUMN_CHECKS : (BODY_CHECKS[shape.sewAttributes.sewType] ?? [])
  const bodyChecks = isAppliqueShape(shape) ? [] : [clusteredHoles, ...checks]
  return bodyChecks.flatMap((check) => check(shape, stitches) ?? [])
}

const about = (
  { id }: Shape,
  code: FindingCode,
  severity: Severity,
  message: string,
  params: PreflightFinding['params'] = {},
  remedy = message,
) => finding(code, severity, message, params, { remedy, shapeIds: [id] })

const unclosed = (shape: Shape, what: 'region' | 'line') =>
  about(shape, `unclosed-${what}`, 'warning', what === 'region' ? 'unclosedRegion' : 'unclosedLine')

function degenerateRegion(shape: Shape): PreflightFinding | null {
  const [outline] = sewnRings(shape)
  const least = MIN_REGION_AREA_MM2 * UNITS_PER_MM ** 2
  if (ringArea(outline) >= least) return null
  // Where an outline crosses itself like an 8, its halves have cancelled each other out.
  const enclosed = ringRegions(outline).reduce((sum, region) => sum + regionArea(region), 0)
  if (enclosed >= least) return null
  const area = withDecimals(enclosed / UNITS_PER_MM ** 2, 2)
  const remedy = tooSmallRemedy(shape, 'degenerateRegion')
  return about(shape, 'degenerate-region', 'warning', 'degenerateRegion', { area }, remedy)
}

/** Nobody deletes a part of a letter. */
const tooSmallRemedy = ({ textGroupId }: Shape, remedy: string) =>
  textGroupId === undefined ? remedy : 'letteringTooSmall'

const clusteredHoles: ObjectCheck = (shape, stitches) => {
  if (!stitches || !isBlockType(shape.type)) return null
  const { count, at } = fullestCircle(coverOf(stitches), sewnRings(shape))
  if (count < CLUSTER_WARN_POINTS) return null
  const params = { n: count, mm: 2 * CLUSTER_RADIUS_MM }
  return { ...about(shape, 'clustered-needle-holes', 'warning', 'clusteredHoles', params), place: at! }
}

const cannotCover: ObjectCheck = (shape) => {
  const { density } = shape.sewAttributes
  const sewType = { text: `names.${shape.sewAttributes.sewType}` }
  const floor = coverageFloorDensity(shape)
  // A mesh that flattens the pile is to be open.
  if (density >= floor || shape.knockdown) return null
  const pitches = { pitch: withDecimals(1 / density, 2), pitchFloor: withDecimals(1 / floor, 2) }
  const params = { density, sewType, floor, ...pitches }
  const message = shape.type === 'satinColumn' ? 'fillCannotCoverColumn' : 'fillCannotCoverRegion'
  return about(shape, 'fill-cannot-cover', 'warning', message, params, 'fillCannotCover')
}

const letteringTooDense: ObjectCheck = (shape) => {
  const bar = letteringDensityBar(shape)
  const { density } = shape.sewAttributes
  if (bar === null || density <= bar) return null
  const width = columnMeanWidthMm(shape)
  const pro = proLetteringCycles(width)
  return about(shape, 'lettering-too-dense', 'warning', 'letteringTooDense', {
    density,
    width: withDecimals(width, 1),
    pro: withDecimals(pro, 2),
    proShort: withDecimals(pro, 1),
  })
}

const rowsTooShort: ObjectCheck = (shape) => {
  const share = shortRowShare(shape, shape.sewAttributes.density)
  return share > SHORT_ROW_SHARE
    ? about(shape, 'fill-rows-too-short', 'warning', 'fillRowsTooShort', {
        pct: Math.round(100 * share),
        rows: SHORT_ROW_STITCHES,
        mm: withDecimals(SHORT_ROW_STITCHES * FILL_STITCH_MM, 1),
      })
    : null
}

/** The body without its under-sew. */
const coverOf = ({ stitches, underlayCount }: ObjectStitches): FlatPoints =>
  stitches.subarray(underlayCount * 2)

/** The longest stitch of the cover: its own, or what the outline leads to expect. */
const longestSatinMm = (shape: Shape, stitches: ObjectStitches | undefined): number =>
  stitches ? longestStepMm(coverOf(stitches)) : Math.min(satinWidths(shape).widestMm, satinCapMm(shape))

const satinSplit: ObjectCheck = (shape, stitches) => {
  const { widestMm } = satinWidths(shape)
  const cap = satinCapMm(shape)
  if (widestMm <= cap || longestSatinMm(shape, stitches) > MAX_UNSUPPORTED_SATIN_MM) return null
  return about(shape, 'satin-split', 'info', 'satinSplit', {
    widest: Math.round(widestMm),
    cap: Math.round(cap),
  })
}

const longSatin: ObjectCheck = (shape, stitches) => {
  const longest = longestSatinMm(shape, stitches)
  if (longest <= MAX_UNSUPPORTED_SATIN_MM) return null
  const params = { longest: Math.round(longest), max: MAX_UNSUPPORTED_SATIN_MM }
  return about(shape, 'long-satin', 'warning', 'longSatin', params)
}

const satinTooNarrow: ObjectCheck = (shape) => {
  const { thinShare } = satinWidths(shape)
  if (thinShare <= THIN_SATIN_SHARE) return null
  const params = { min: MIN_SATIN_WIDTH_MM, pct: Math.round(100 * thinShare) }
  const message = shape.type === 'satinColumn' ? 'satinTooNarrowColumn' : 'satinTooNarrowRegion'
  return about(shape, 'satin-too-narrow', 'error', message, params, tooSmallRemedy(shape, 'satinTooNarrow'))
}

/** The ends may be open on purpose, where another column covers them. */
const puffOpenEnds: ObjectCheck = (shape) =>
  isPuffShape(shape) && !shape.puffAttributes!.capEnds
    ? about(shape, 'puff-open-ends', 'info', 'puffOpenEnds')
    : null

const COLUMN_CHECKS: readonly ObjectCheck[] = [
  cannotCover,
  letteringTooDense,
  longSatin,
  satinTooNarrow,
  puffOpenEnds,
]
const BODY_CHECKS: Readonly<Record<string, readonly ObjectCheck[]>> = {
  fill: [cannotCover, rowsTooShort],
  satin: [cannotCover, satinSplit, longSatin, satinTooNarrow],
}

function longestStepMm(needles: FlatPoints): number {
  let longest = 0
  for (let i = 2; i < needles.length; i += 2) {
    longest = Math.max(longest, (needles[i] - needles[i - 2]) ** 2 + (needles[i + 1] - needles[i - 1]) ** 2)
  }
  return Math.sqrt(longest) / UNITS_PER_MM
}
