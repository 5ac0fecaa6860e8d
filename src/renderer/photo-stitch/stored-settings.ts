// The settings that a design has kept of a photo stitch. What is not usable of them gives way to the default.

import type { PhotoStitchRecord } from '../../shared/document/placed-records'
import type { SettingRange } from '../../shared/document/settings/setting-ranges'
import {
  PHOTO_BORDERS,
  PHOTO_EDGES,
  PHOTO_LIGHTS,
  PHOTO_SHAPES,
  PHOTO_STITCH_DEFAULTS,
  PHOTO_STYLES,
  type PhotoStitchSettings,
  PHOTO_STITCH_RANGES as ranges,
} from '../../shared/photo-stitch/settings'

/**
 * Takes unknown because a stored value may be of another type than its setting.
 */
type Test = (value: unknown) => boolean

/**
 * The cast only satisfies includes: a value that is no string is simply not found.
 */
const isOneOf =
  (words: readonly string[]): Test =>
  (value) =>
    words.includes(value as string)
/**
 * Both ends belong to the range. A numeric string is refused by the check of its type, and NaN by
 * the comparisons.
 */
const isWithin =
  ({ min, max }: SettingRange): Test =>
  (value) =>
    typeof value === 'number' && value >= min && value <= max
const isSwitch: Test = (value) => typeof value === 'boolean'
/**
 * Null is a usable choice of its own and is kept; undefined is refused.
 */
const isCode: Test = (value) => value === null || typeof value === 'string'

/** The height of a wide photo may lie under the least width. */
const isLength = isWithin({ min: 0.1, max: ranges.sizeMm.max })
const isShare = isWithin({ min: 0, max: 1 })

/**
 * A crop that is null or absent becomes an empty object, whose undefined sides fail isShare. A
 * width or height of 0 is a valid share but would leave no part to sew, so it is refused as well.
 */
const isCrop: Test = (value) => {
  const { x, y, w, h } = (value ?? {}) as Record<string, number>
  return [x, y, w, h].every(isShare) && w > 0 && h > 0
}

/**
 * The Record type demands a test for every setting. These keys are also the list that
 * settingsFromRecord goes through, so other names in a record are dropped.
 */
const IS_USABLE: Readonly<Record<keyof PhotoStitchSettings, Test>> = {
  style: isOneOf(PHOTO_STYLES),
  shape: isOneOf(PHOTO_SHAPES),
  edge: isOneOf(PHOTO_EDGES),
  border: isOneOf(PHOTO_BORDERS),
  borderWidthMm: isWithin(ranges.borderWidthMm),
  borderThread: isCode,
  widthMm: isLength,
  heightMm: isLength,
  crop: isCrop,
  autoLevels: isSwitch,
  brightness: isWithin(ranges.adjust),
  contrast: isWithin(ranges.adjust),
  midtones: isWithin(ranges.adjust),
  saturation: isWithin(ranges.adjust),
  sharpen: isWithin(ranges.sharpen),
  detail: isWithin(ranges.detail),
  angleDeg: isWithin(ranges.angleDeg),
  stitchMm: isWithin(ranges.stitchMm),
  threadCount: isWithin(ranges.threadCount),
  // An empty list passes too: no thread is locked.
  locked: (value) => Array.isArray(value) && value.every((code) => typeof code === 'string'),
  fabricShows: isSwitch,
  rowMm: isWithin(ranges.rowMm),
  underlay: isSwitch,
  monoThread: isCode,
  lineMm: isWithin(ranges.lineMm),
  light: isOneOf(PHOTO_LIGHTS),
}

/**
 * Each setting is judged by itself: if brightness is stored as a word and sharpen lies within its
 * range, sharpen is kept and only brightness takes its default.
 */
export function settingsFromRecord({ settings }: Pick<PhotoStitchRecord, 'settings'>): PhotoStitchSettings {
  const names = Object.keys(IS_USABLE) as (keyof PhotoStitchSettings)[]
  // A setting that the record lacks reads as undefined, which none of the tests lets through.
  const usable = names.filter((name) => IS_USABLE[name](settings[name]))
  return { ...PHOTO_STITCH_DEFAULTS, ...Object.fromEntries(usable.map((name) => [name, settings[name]])) }
}
