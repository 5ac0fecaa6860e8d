// The sew settings of an object as the stitch makers use them: absent ones filled in, lengths in document units.
import { DENSITY_MAX, DENSITY_MIN } from '../../src/shared/document/settings/densities'
import {
  GRADIENT_DEFAULT_END_PCT,
  GRADIENT_DEFAULT_START_PCT,
  JAG_DEFAULT_DEPTH_MM,
  type JaggedSides,
  STEIL_DEFAULT_WIDTH_MM,
  type UnderlayPattern,
} from '../../src/shared/document/settings/sew-attributes'
import type { SewType } from '../../src/shared/document/settings/sew-types'
import {
  DEFAULT_MAX_STITCH_MM,
  FILL_STITCH_LENGTH_MIN_MM,
  FILL_STITCH_MM,
  WEARABLE_MAX_STITCH_MM,
} from '../../src/shared/document/settings/stitch-lengths'
import { vectorAngle } from '../../src/shared/geometry/angle'
import { pointDistance } from '../../src/shared/geometry/point'
import { UNITS_PER_MM } from '../../src/shared/geometry/units'
import { vectorBetween } from '../../src/shared/geometry/vector'
import type { SewnRecord } from '../../src/shared/stitches/sewn-record'
import { MACHINE_LONGEST } from './thread'

export interface BodySettings {
  sewType: SewType
  /** Per millimetre, in the unit of the sew type. */
  density: number
  /** From one row, crossing or stitch to the next: 1 / density. */
  pitch: number
  /** Degrees clockwise on screen; null leaves the choice to the stitch maker. */
  direction: number | null
  /** By how much stitches, columns and bands are widened as a whole. */
  pull: number
  /** Longer stitches are cut into equal parts. */
  longest: number
  /** The length of the stitches along the rows of a fill. */
  fillStitch: number
  underSew: UnderlayPattern | null
  gradation: boolean
  feathered: boolean
  patternId: string | null
  shortStitches: boolean
  /** Shares of the density, 0 to 1. */
  gradientStart: number
  gradientEnd: number
  jagged: Jagged | null
  width: number
}

export interface LineSettings
  extends Pick<BodySettings, 'density' | 'pitch' | 'pull' | 'underSew' | 'patternId' | 'jagged' | 'width'> {
  /** The companion run of a fancy border; null leaves it to the type. */
  lock: boolean | null
}

export interface Jagged {
  sides: JaggedSides
  depth: number
}

/** Longest stitch of a setting: absent is the engine's own, 0 lets the machine decide. */
export function longestStitch(maxStitchLengthMm: number | null | undefined): number {
  const length = maxStitchLengthMm ?? DEFAULT_MAX_STITCH_MM
  return length > 0 ? Math.min(MACHINE_LONGEST, Math.max(10, length * UNITS_PER_MM)) : MACHINE_LONGEST
}

export const jaggedSettings = (settings: {
  jaggedSides?: JaggedSides
  jaggedDepthMm?: number
}): Jagged | null =>
  settings.jaggedSides
    ? { sides: settings.jaggedSides, depth: (settings.jaggedDepthMm ?? JAG_DEFAULT_DEPTH_MM) * UNITS_PER_MM }
    : null

const held = (value: number, least: number, most: number): number =>
  Math.min(most, Math.max(least, value || 0))

/** A density outside the range that can be set would lay no stitch at all, or more than fit into memory. */
export const sewnDensity = (density: number): number => held(density, DENSITY_MIN, DENSITY_MAX)

export function bodySettings({
  sewAttributes: sew,
  directionLines,
}: Pick<SewnRecord, 'sewAttributes' | 'directionLines'>): BodySettings {
  const density = sewnDensity(sew.density)
  return {
    sewType: sew.sewType,
    density,
    pitch: UNITS_PER_MM / density,
    direction: lineAngle(directionLines) ?? sew.direction ?? null,
    pull: (sew.pullCompensation ?? 0) * UNITS_PER_MM,
    longest: longestStitch(sew.maxStitchLengthMm),
    fillStitch:
      held(sew.fillStitchLengthMm ?? FILL_STITCH_MM, FILL_STITCH_LENGTH_MIN_MM, WEARABLE_MAX_STITCH_MM) *
      UNITS_PER_MM,
    underSew: sew.underSew ? sew.underSewPattern : null,
    gradation: sew.gradation === true,
    feathered: sew.featheredEdge === true,
    patternId: sew.patternId ?? null,
    shortStitches: sew.shortStitches === true,
    gradientStart: (sew.gradientStart ?? GRADIENT_DEFAULT_START_PCT) / 100,
    gradientEnd: (sew.gradientEnd ?? GRADIENT_DEFAULT_END_PCT) / 100,
    jagged: jaggedSettings(sew),
    width: (sew.widthMm ?? STEIL_DEFAULT_WIDTH_MM) * UNITS_PER_MM,
  }
}

/** The first direction line that is a line sets the angle. */
function lineAngle(lines: SewnRecord['directionLines']): number | null {
  const line = lines?.find(({ a, b }) => pointDistance(a, b) > 1e-9)
  return line ? vectorAngle(vectorBetween(line.a, line.b)) : null
}

export const lineSettings = ({
  density,
  pitch,
  pull,
  underSew,
  patternId,
  jagged,
  width,
}: BodySettings): LineSettings => ({
  density,
  pitch,
  pull,
  underSew,
  patternId,
  jagged,
  width,
  lock: null,
})
