// What the checks ask of each object: one function a question.
import { BAND_CROSSINGS, COMMERCIAL_DENSITY, stitchesApartMm } from '../document/settings/densities'
import type { SewType } from '../document/settings/sew-types'
import { FILL_STITCH_MM } from '../document/settings/stitch-lengths'
import type { Shape } from '../document/shape'
import { isAppliqueShape } from '../document/shape'
import { isBlockType, isRegionShape } from '../document/shape-types'
import type { FlatPoints } from '../geometry/flat-points'
import { regionArea } from '../geometry/regions/region'
import { ringRegions } from '../geometry/regions/region-operations'
import { ringArea } from '../geometry/ring'
import { UNITS_PER_MM } from '../geometry/units'
import { type QuotedText, type TextValue, withDecimals } from '../localisation'
import { isPuffShape } from '../puff/eligibility'
import { columnMeanWidthMm, MIN_SATIN_WIDTH_MM, SHORT_ROW_STITCHES } from '../sewing/sewing-widths'
import type { ObjectStitches } from '../stitches/object-stitches'
import type { ChecksOf, FindingCode } from './checks'
import { finding, type PreflightFinding, type Severity, type Words } from './findings'
import {
  CLUSTER_RADIUS_MM,
  CLUSTER_WARN_POINTS,
  MAX_THREAD_LAYERS,
  MAX_UNSUPPORTED_SATIN_MM,
  MIN_REGION_AREA_MM2,
  SHORT_ROW_SHARE,
  THIN_SATIN_SHARE,
} from './limits'
import { fullestCircle } from './needle-holes'
import {
  coverageFloorDensity,
  crossingsPerUnit,
  densestOf,
  hasUsualDensity,
  letteringDensityBar,
  proLetteringCycles,
  satinCapMm,
  satinWidths,
  sewnRings,
  shortRowShare,
  usualDensity,
} from './sew-limits'

/** Without stitches only what the outline and the settings tell is checked. */
type ObjectCheck = (shape: Shape, stitches: ObjectStitches | undefined) => PreflightFinding | null

/** An object whose outline can't be sewn has no other trouble yet. */
export function checkObject(shape: Shape, stitches?: ObjectStitches): PreflightFinding[] {
  for (const check of Object.values(OUTLINE_CHECKS)) {
    const found = check(shape, stitches)
    if (found) return [found]
  }
  const { type, manualStitches, sewAttributes } = shape
  if (!shape.closed || !isRegionShape(type) || manualStitches || isAppliqueShape(shape)) return []
  const kind = type === 'satinColumn' ? 'column' : sewAttributes.sewType
  return Object.values(BODY_CHECKS).flatMap(({ of, check }) =>
    !of || of.includes(kind) ? (check(shape, stitches) ?? []) : [],
  )
}

const about = <Code extends FindingCode>(
  { id }: Shape,
  code: Code,
  severity: Severity,
  words: Words<Code>,
  params?: PreflightFinding['params'],
) => finding(code, severity, words, params, { shapeIds: [id] })

const unclosedRegion: ObjectCheck = (shape) =>
  !shape.closed && isRegionShape(shape.type)
    ? about(shape, 'unclosed-region', 'warning', 'unclosedRegion')
    : null

const unclosedLine: ObjectCheck = (shape) =>
  !shape.closed && !isRegionShape(shape.type)
    ? about(shape, 'unclosed-line', 'warning', 'unclosedLine')
    : null

const degenerateRegion: ObjectCheck = (shape) => {
  if (!isRegionShape(shape.type) || shape.manualStitches) return null
  const [outline] = sewnRings(shape)
  const least = MIN_REGION_AREA_MM2 * UNITS_PER_MM ** 2
  if (ringArea(outline) >= least) return null
  // Where an outline crosses itself like an 8, its halves have cancelled each other out.
  const enclosed = ringRegions(outline).reduce((sum, region) => sum + regionArea(region), 0)
  if (enclosed >= least) return null
  const area = withDecimals(enclosed / UNITS_PER_MM ** 2, 2)
  const remedy = tooSmallRemedy(shape, 'degenerateRegion')
  return about(shape, 'degenerate-region', 'warning', ['degenerateRegion', remedy], { area })
}

/** Nobody deletes a part of a letter. */
const tooSmallRemedy = <Remedy extends string>({ textGroupId }: Shape, remedy: Remedy) =>
  textGroupId === undefined ? remedy : 'letteringTooSmall'

const clusteredHoles: ObjectCheck = (shape, stitches) => {
  if (!stitches || !isBlockType(shape.type)) return null
  const { count, at } = fullestCircle(coverOf(stitches), sewnRings(shape))
  if (count < CLUSTER_WARN_POINTS) return null
  const params = { n: count, mm: 2 * CLUSTER_RADIUS_MM }
  return { ...about(shape, 'clustered-needle-holes', 'warning', 'clusteredHoles', params), place: at! }
}

/** The number alone means another distance for each way to sew. */
const densityText = (density: number, crossings: number, shown: TextValue = density): QuotedText => ({
  text: 'preflight.clause.density',
  values: { density: shown, mm: withDecimals(stitchesApartMm(density, crossings), 2) },
})

const cannotCover: ObjectCheck = (shape) => {
  const { density } = shape.sewAttributes
  const sewType = { text: `names.${shape.sewAttributes.sewType}` }
  const floor = coverageFloorDensity(shape)
  // A mesh that flattens the pile is to be open.
  if (density >= floor || shape.knockdown || isPuffShape(shape)) return null
  const apart = (perMm: number) => withDecimals(1 / (perMm * crossingsPerUnit(shape)), 2)
  const params = { density, sewType, floor, pitch: apart(density), pitchFloor: apart(floor) }
  const message = shape.type === 'satinColumn' ? 'fillCannotCoverColumn' : 'fillCannotCoverRegion'
  return about(shape, 'fill-cannot-cover', 'warning', [message, 'fillCannotCover'], params)
}

const tooDense: ObjectCheck = (shape) => {
  const { sewAttributes, borderAttributes: border } = shape
  if (!hasUsualDensity(shape)) return null
  const isSatinBorder = border?.enabled && border.sewType === 'satin'
  const set = [
    { density: sewAttributes.density, usual: usualDensity(shape), crossings: crossingsPerUnit(shape) },
    ...(isSatinBorder
      ? [{ density: border.density, usual: COMMERCIAL_DENSITY.SATIN_BORDER, crossings: BAND_CROSSINGS }]
      : []),
  ]
  const dense = set.find(({ density, usual }) => density > densestOf(usual))
  if (!dense) return null
  const { density, usual, crossings } = dense
  const severity = density < MAX_THREAD_LAYERS * usual ? 'warning' : 'error'
  return about(shape, 'density-overload', severity, 'tooDense', {
    density: densityText(density, crossings),
    usual: densityText(usual, crossings),
  })
}

const letteringTooDense: ObjectCheck = (shape) => {
  const bar = letteringDensityBar(shape)
  const { density } = shape.sewAttributes
  if (bar === null || density <= bar) return null
  const width = columnMeanWidthMm(shape)
  const pro = proLetteringCycles(width)
  const crossings = crossingsPerUnit(shape)
  return about(shape, 'lettering-too-dense', 'warning', 'letteringTooDense', {
    density: densityText(density, crossings),
    width: withDecimals(width, 1),
    pro: densityText(pro, crossings, withDecimals(pro, 1)),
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
  // Who switched the limit off is not told that the object has one.
  if (shape.sewAttributes.maxStitchLengthMm === 0) return null
  const { widestMm } = satinWidths(shape)
  const cap = satinCapMm(shape)
  if (widestMm <= cap || longestSatinMm(shape, stitches) > MAX_UNSUPPORTED_SATIN_MM) return null
  // Where the rows of a fill would be too short, nobody is to be sent from one to the other.
  if (shortRowShare(shape, COMMERCIAL_DENSITY.FILL) > SHORT_ROW_SHARE) return null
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
  const remedy = tooSmallRemedy(shape, 'satinTooNarrow')
  return about(shape, 'satin-too-narrow', 'error', [message, remedy], params)
}

/** The ends may be open on purpose, where another column covers them. */
const puffOpenEnds: ObjectCheck = (shape) =>
  isPuffShape(shape) && !shape.puffAttributes!.capEnds
    ? about(shape, 'puff-open-ends', 'info', 'puffOpenEnds')
    : null

const OUTLINE_CHECKS: Readonly<Record<ChecksOf<'outline'>, ObjectCheck>> = {
  'unclosed-region': unclosedRegion,
  'unclosed-line': unclosedLine,
  'degenerate-region': degenerateRegion,
}

interface BodyCheck {
  /** Satin columns and sew types that are asked; absent is all. */
  readonly of?: readonly (SewType | 'column')[]
  readonly check: ObjectCheck
}

/** In the order in which the findings are told. */
const BODY_CHECKS: Readonly<Record<ChecksOf<'body'>, BodyCheck>> = {
  'clustered-needle-holes': { check: clusteredHoles },
  'density-overload': { check: tooDense },
  'fill-cannot-cover': { of: ['column', 'fill', 'satin'], check: cannotCover },
  'lettering-too-dense': { of: ['column'], check: letteringTooDense },
  'fill-rows-too-short': { of: ['fill'], check: rowsTooShort },
  'satin-split': { of: ['satin'], check: satinSplit },
  'long-satin': { of: ['column', 'satin'], check: longSatin },
  'satin-too-narrow': { of: ['column', 'satin'], check: satinTooNarrow },
  'puff-open-ends': { of: ['column'], check: puffOpenEnds },
}

function longestStepMm(needles: FlatPoints): number {
  let longest = 0
  for (let i = 2; i < needles.length; i += 2) {
    longest = Math.max(longest, (needles[i] - needles[i - 2]) ** 2 + (needles[i + 1] - needles[i - 1]) ** 2)
  }
  return Math.sqrt(longest) / UNITS_PER_MM
}
