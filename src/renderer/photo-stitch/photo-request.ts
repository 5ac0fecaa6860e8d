// What the engine is asked for.
import type { PhotoChart, PhotoStitchRequest } from '../../shared/photo-stitch/photo-stitch'
import { DEFAULT_FABRIC_COLOR } from '../../shared/preferences/preferences'
import { remembered } from '../../shared/remembered'
import { type ThreadChart, threadName } from '../../shared/threads/chart'
import { rgbToHex } from '../../shared/threads/colour'
import type { PhotoChoices } from './choices'

/**
 * Only the id and, per entry, a code, a name from threadName and a hex colour reach the engine.
 * Whatever else a thread entry holds stays behind.
 */
const photoChart = remembered(
  ({ id, entries }: ThreadChart): PhotoChart => ({
    id,
    threads: entries.map((entry) => ({ code: entry.code, name: threadName(entry), rgb: rgbToHex(entry) })),
  }),
)

export function photoRequest(
  { settings, fabric, excluded }: PhotoChoices,
  imagePath: string,
  chart: ThreadChart,
): PhotoStitchRequest {
  // These six are taken out by name because they travel together under adjust, where only
  // autoLevels changes its spelling.
  const { autoLevels, brightness, contrast, midtones, saturation, sharpen } = settings
  // Rows of colour hide the cloth: nobody waits for the same photo again because it lies on another one.
  const isHidden = settings.style === 'colour' && !settings.fabricShows
  // Lengths and distances go out in millimetres, as the settings hold them. A null monoThread
  // becomes undefined, so the request never carries null there. The excluded list joins the user's
  // choices with the chart's own close list, if it has one. Nothing removes duplicates: an item in
  // both is sent twice.
  return {
    image_path: imagePath,
    chart: photoChart(chart),
    style: settings.style,
    shape: settings.shape,
    edge: settings.edge,
    width_mm: settings.widthMm,
    height_mm: settings.heightMm,
    crop: settings.crop,
    adjust: { auto_levels: autoLevels, brightness, contrast, midtones, saturation, sharpen },
    detail: settings.detail,
    angle_deg: settings.angleDeg,
    stitch_mm: settings.stitchMm,
    fabric: isHidden ? DEFAULT_FABRIC_COLOR : fabric,
    thread_count: settings.threadCount,
    locked: settings.locked,
    fabric_shows: settings.fabricShows,
    row_mm: settings.rowMm,
    underlay: settings.underlay,
    mono_thread: settings.monoThread ?? undefined,
    line_mm: settings.lineMm,
    light: settings.light,
    excluded: [...excluded, ...(chart.close ?? [])],
  }
}
