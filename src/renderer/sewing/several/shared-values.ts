// What several selected objects have in common.
import { LEGACY_BORDER_WIDTH_MM } from '../../../shared/document/settings/border-attributes'
import {
  isBandBorder,
  PATTERNS,
  type PatternFamily,
  patternFamily,
  takesPull,
} from '../../../shared/document/settings/sew-types'
import { DEFAULT_MAX_STITCH_MM } from '../../../shared/document/settings/stitch-lengths'
import type { Shape } from '../../../shared/document/shape'
import { isRegionShape } from '../../../shared/document/shape-types'
import { takesUnderlay } from '../attributes/body'
import { isRun, stitchesPerUnit } from '../controls/density-fields'

/** The one value that all have; null when they differ. */
function sharedValue<T>(values: readonly T[]): T | null {
  // With no values, `first` is undefined and `every` holds, so the answer is undefined and not
  // null. Values are compared by identity: two objects of equal content count as different.
  const [first] = values
  return values.every((value) => value === first) ? first : null
}

/**
 * A null can also be the value that all share. Directions null and null give null, as do null and
 * 45; `areAutomatic` is true for the first pair alone and tells them apart.
 */
export function sharedBody(shapes: readonly Shape[]) {
  const bodies = shapes.map(({ sewAttributes }) => sewAttributes)
  const regions = shapes.filter(({ type }) => isRegionShape(type))
  // Patterns are compared within one family, so differing families leave `patterns` null.
  const families = sharedValue(bodies.map(({ sewType }) => patternFamily(sewType)))
  return {
    areLines: regions.length === 0,
    areRuns: bodies.every(({ sewType }) => isRun(sewType)),
    areFills: regions.length === shapes.length && bodies.every(({ sewType }) => sewType === 'fill'),
    stitchesPerUnit: sharedValue(shapes.map(stitchesPerUnit)),
    /** Direction lines and columns have ways of their own. */
    haveDirections: shapes.every(
      ({ type, directionLines }) => isRegionShape(type) && type !== 'satinColumn' && !directionLines?.length,
    ),
    takePull: shapes.some(
      ({ type, sewAttributes }) => type === 'satinColumn' || takesPull(sewAttributes.sewType),
    ),
    density: sharedValue(bodies.map(({ density }) => density)),
    pullCompensation: sharedValue(bodies.map(({ pullCompensation }) => pullCompensation)),
    areAutomatic: bodies.every(({ direction }) => direction === null),
    direction: sharedValue(bodies.map(({ direction }) => direction)),
    maxStitchLengthMm: sharedValue(
      bodies.map(({ maxStitchLengthMm }) => maxStitchLengthMm ?? DEFAULT_MAX_STITCH_MM),
    ),
    patterns: families ? sharedPattern(bodies, families) : null,
  }
}

function sharedPattern(bodies: readonly Shape['sewAttributes'][], family: PatternFamily) {
  // A body without a pattern counts as having its family's first one, so it agrees with a body
  // that names that pattern.
  return { family, value: sharedValue(bodies.map(({ patternId }) => patternId ?? PATTERNS[family][0])) ?? '' }
}

/** Whether those that take an underlay have one: null when they differ, undefined when there are none. */
export const sharedUnderlay = (shapes: readonly Shape[]): boolean | null | undefined =>
  sharedValue(
    shapes.flatMap(({ type, sewAttributes: { sewType, underSew } }) =>
      takesUnderlay(type, sewType) ? underSew : [],
    ),
  )

/**
 * Values come from enabled borders alone. If two of three shapes have one, `density` can still be
 * shared while `haveBorders` is false.
 */
export function sharedBorder(shapes: readonly Shape[]) {
  const borders = shapes.flatMap(({ borderAttributes }) =>
    borderAttributes?.enabled ? [borderAttributes] : [],
  )
  const bands = borders.filter(({ sewType }) => isBandBorder(sewType))
  // One band among two borders makes both `areBands` and `areRails` false. Without borders both
  // are true, since zero equals zero, so they mean something only along with `haveBorders`.
  return {
    density: sharedValue(borders.map(({ density }) => density)),
    widthMm: sharedValue(borders.map(({ widthMm }) => widthMm ?? LEGACY_BORDER_WIDTH_MM)),
    haveBorders: borders.length === shapes.length,
    areBands: bands.length === borders.length,
    areRails: bands.length === 0,
    areRuns: borders.every(({ sewType }) => isRun(sewType)),
    sewType: sharedValue(borders.map(({ sewType }) => sewType)) ?? '',
  }
}
