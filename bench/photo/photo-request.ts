import type { PhotoStitchRequest } from '../../src/shared/photo-stitch/photo-stitch'
import { PHOTO_STITCH_DEFAULTS as defaults } from '../../src/shared/photo-stitch/settings'
import { THREAD_CHARTS } from '../../src/shared/threads/charts'
import { rgbToHex } from '../../src/shared/threads/colour'

/** As the window asks with untouched settings. */
export function photoRequest(
  image_path: string,
  width_mm: number,
  height_mm: number,
  changes: Partial<PhotoStitchRequest> = {},
): PhotoStitchRequest {
  const { id, entries, close = [] } = THREAD_CHARTS.quendleUniversal
  return {
    image_path,
    chart: {
      id,
      threads: entries.map((entry) => ({ code: entry.code, name: entry.name, rgb: rgbToHex(entry) })),
    },
    style: defaults.style,
    shape: defaults.shape,
    edge: defaults.edge,
    width_mm,
    height_mm,
    crop: defaults.crop,
    adjust: {
      auto_levels: defaults.autoLevels,
      brightness: 0,
      contrast: 0,
      midtones: 0,
      saturation: 0,
      sharpen: defaults.sharpen,
    },
    detail: defaults.detail,
    angle_deg: defaults.angleDeg,
    stitch_mm: defaults.stitchMm,
    fabric: '#ffffff',
    thread_count: defaults.threadCount,
    locked: [],
    fabric_shows: false,
    row_mm: defaults.rowMm,
    underlay: true,
    line_mm: defaults.lineMm,
    light: defaults.light,
    excluded: close,
    ...changes,
  }
}
