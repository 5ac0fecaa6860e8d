// The border of a photo stitch: an object of its own along its outline.
import type { BorderSewAttributes } from '../../../shared/document/settings/border-attributes'
import { defaultSewAttributes } from '../../../shared/document/settings/sew-attributes'
import type { Shape } from '../../../shared/document/shape'
import type { Point } from '../../../shared/geometry/point'
import { UNITS_PER_MM } from '../../../shared/geometry/units'
import type { PhotoPaletteEntry, PhotoStitchResult } from '../../../shared/photo-stitch/photo-stitch'
import type { PhotoStitchSettings } from '../../../shared/photo-stitch/settings'
import { borderSewTypePatch } from '../../../shared/sewing/borders'
import type { ThreadChartId } from '../../../shared/threads/chart'
import { hexToLab } from '../../../shared/threads/colour'
import { t } from '../../localisation'

export type BorderSettings = Pick<PhotoStitchSettings, 'border' | 'borderWidthMm' | 'borderThread'>

/**
 * Lab lightness, so that threads are compared by how dark they look and not by the sum of their
 * red, green and blue.
 */
const lightness = ({ rgb }: PhotoPaletteEntry) => hexToLab(rgb).L

/** The darkest thread sews last, so that a border in it adds no colour change. */
export function borderThreadOf(
  { palette }: Pick<PhotoStitchResult, 'palette'>,
  borderThread: string | null,
): PhotoPaletteEntry | undefined {
  // A chosen code that the palette lacks falls back to the darkest thread, just as null does.
  // Starting the search from the first entry makes an empty palette answer undefined instead of
  // throwing, and of two equally dark threads the earlier one wins.
  const [first, ...others] = palette
  return (
    palette.find(({ code }) => code === borderThread) ??
    others.reduce((darkest, entry) => (lightness(entry) < lightness(darkest) ? entry : darkest), first)
  )
}

function borderAttributes({ border, borderWidthMm }: BorderSettings): BorderSewAttributes {
  // Anything but satin becomes a running stitch here. 'none' never gets this far, because
  // photoBorder has returned by then.
  const attributes = borderSewTypePatch(null, border === 'satin' ? 'satin' : 'running')
  // Only satin takes the chosen width. For a running stitch the spread adds nothing, so the patch
  // stays as it is.
  return { ...attributes, ...(border === 'satin' && { widthMm: borderWidthMm }) } as BorderSewAttributes
}

/** Null where there is none, as on a photo that its own transparency shapes. */
export function photoBorder(
  result: PhotoStitchResult,
  settings: BorderSettings,
  chart: ThreadChartId,
  { id, groupId, by }: { id: string; groupId: string; by: Point },
): Shape | null {
  const thread = borderThreadOf(result, settings.borderThread)
  // Fewer than three points enclose nothing, and an empty palette leaves no thread to sew with.
  if (settings.border === 'none' || !thread || !result.outline || result.outline.length < 3) return null
  const { code, name, rgb } = thread
  // The outline is in millimetres from the photo's top left corner, so it is scaled and rounded
  // before the shift. At ten units to the millimetre, a corner 40 mm across lands at 400 + by.x.
  // The block itself is not sewn; only its border attributes make stitches.
  return {
    id,
    type: 'straightBlock',
    points: result.outline.map(([x, y]) => ({
      x: Math.round(x * UNITS_PER_MM) + by.x,
      y: Math.round(y * UNITS_PER_MM) + by.y,
    })),
    closed: true,
    color: rgb,
    sewAttributes: { ...defaultSewAttributes('straightBlock'), sewType: 'notSewn' },
    borderAttributes: borderAttributes(settings),
    name: t('photoStitch.borderName'),
    provenance: 'auto',
    groupId,
    thread: { chart, code, name, rgb },
  }
}
