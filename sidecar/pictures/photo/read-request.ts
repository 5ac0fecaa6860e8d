// The request as the rest may rely on it: every number within its range, every word one that is known.
import type { SettingRange } from '../../../src/shared/document/settings/setting-ranges'
import type { PhotoStitchRequest } from '../../../src/shared/photo-stitch/photo-stitch'
import {
  PHOTO_STITCH_DEFAULTS as defaults,
  PHOTO_EDGES,
  PHOTO_LIGHTS,
  PHOTO_SHAPES,
  PHOTO_STYLES,
  PHOTO_STITCH_RANGES as ranges,
} from '../../../src/shared/photo-stitch/settings'
import { EngineError } from '../../protocol/engine-error'
import { listParam, numberParam, recordParam, sizeParam, textParam } from '../../protocol/params'

/**
 * Holds for the longer side alone: 2000 by 2000 passes, 2001 by 10 doesn't.
 */
const LONGEST_SIDE_MM = 2000
/**
 * A crop that is 0 or less wide or high becomes a thousandth, so it never loses its area.
 */
const SMALLEST_SHARE = 1e-3

/**
 * Draws settings that are out of range to the nearest bound and swaps unknown words for the
 * default. What can't be mended so is refused with an `EngineError`: a chart without threads, and
 * a design that is too large.
 */
export function readPhotoRequest(params: PhotoStitchRequest): PhotoStitchRequest {
  const chart = recordParam(params, 'chart')
  const threads = listParam(chart, 'threads')
  if (!threads.length) throw new EngineError('chartEmpty')
  const width_mm = sizeParam(params, 'width_mm')
  const height_mm = sizeParam(params, 'height_mm')
  if (Math.max(width_mm, height_mm) > LONGEST_SIDE_MM) throw new EngineError('tooLargeToSew')

  // Spread into a new object, so that the shared defaults aren't handed out themselves.
  const crop = recordParam(params, 'crop', { ...defaults.crop })
  const adjust = recordParam(params, 'adjust', {})
  // These four share one range, and 0 stands in for a missing one.
  const adjustment = (name: 'brightness' | 'contrast' | 'midtones' | 'saturation') =>
    within(ranges.adjust, numberParam(adjust, name, 0))
  // Switches are compared with one exact value: `auto_levels` and `underlay` stay on unless they
  // are `false`, and `fabric_shows` stays off unless it is `true`. An angle keeps its sign in the
  // remainder: 190 becomes 10, and -30 stays -30. `mono_thread` is left out altogether when it's
  // no string, as spreading `false` adds no key.
  return {
    image_path: textParam(params, 'image_path'),
    chart: { id: textParam(chart, 'id', ''), threads },
    style: oneOf(PHOTO_STYLES, params.style),
    shape: oneOf(PHOTO_SHAPES, params.shape),
    edge: oneOf(PHOTO_EDGES, params.edge),
    width_mm,
    height_mm,
    crop: {
      x: numberParam(crop, 'x', 0),
      y: numberParam(crop, 'y', 0),
      w: Math.max(SMALLEST_SHARE, numberParam(crop, 'w', 1)),
      h: Math.max(SMALLEST_SHARE, numberParam(crop, 'h', 1)),
    },
    adjust: {
      auto_levels: adjust.auto_levels !== false,
      brightness: adjustment('brightness'),
      contrast: adjustment('contrast'),
      midtones: adjustment('midtones'),
      saturation: adjustment('saturation'),
      sharpen: within(ranges.sharpen, numberParam(adjust, 'sharpen', defaults.sharpen)),
    },
    detail: within(ranges.detail, numberParam(params, 'detail', defaults.detail)),
    angle_deg: numberParam(params, 'angle_deg', defaults.angleDeg) % 180,
    stitch_mm: within(ranges.stitchMm, numberParam(params, 'stitch_mm', defaults.stitchMm)),
    fabric: textParam(params, 'fabric', '#ffffff'),
    thread_count: Math.round(
      within(ranges.threadCount, numberParam(params, 'thread_count', defaults.threadCount)),
    ),
    locked: listParam(params, 'locked', []),
    fabric_shows: params.fabric_shows === true,
    row_mm: within(ranges.rowMm, numberParam(params, 'row_mm', defaults.rowMm)),
    underlay: params.underlay !== false,
    ...(typeof params.mono_thread === 'string' && { mono_thread: params.mono_thread }),
    line_mm: within(ranges.lineMm, numberParam(params, 'line_mm', defaults.lineMm)),
    light: oneOf(PHOTO_LIGHTS, params.light),
    excluded: listParam(params, 'excluded', []),
  }
}

/**
 * With a range of 0 to 10, 12 becomes 10 and -3 becomes 0. NaN passes through as NaN, so the value
 * must be a real number before it comes here.
 */
const within = ({ min, max }: SettingRange, value: number) => Math.min(max, Math.max(min, value))

/** The first of the words is the default. */
const oneOf = <Word extends string>(words: readonly Word[], given: unknown): Word =>
  words.find((word) => word === given) ?? words[0]
