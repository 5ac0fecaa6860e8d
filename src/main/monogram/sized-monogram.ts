import type { Shape } from '../../shared/document/shape'
import { boxHeight, boxWidth } from '../../shared/geometry/box'
import { flatPointsBox } from '../../shared/geometry/flat-points'
import { trimMm, UNITS_PER_MM } from '../../shared/geometry/units'
import type { MonogramSettings } from '../../shared/monogram/settings'
import { monogramSizeBox } from '../../shared/monogram/sizes'
import type { GeneratedStitches } from '../../shared/stitches/object-stitches'
import { type BuiltMonogram, buildMonogram, type MonogramPlace } from './build-monogram'
import type { LetterSource } from './builder'

type Stitches = readonly (GeneratedStitches | null)[]

const CLOSE_ENOUGH_MM = 0.2
const TRIES = 4

/**
 * A width that the user types is that of the thread, whatever the template leaves free round its letters and however far its
 * satin reaches over the outline. So what comes out wider or narrower is built again.
 * @param growth makes it so many times as large as its settings say
 */
export async function sizedMonogram(
  settings: MonogramSettings,
  place: MonogramPlace,
  source: LetterSource,
  sew: (shapes: readonly Shape[]) => Promise<Stitches>,
  growth = 1,
): Promise<BuiltMonogram> {
  const wanted = monogramSizeBox(settings.size, settings.widthMm)
  let built = await buildMonogram(settings, place, source)
  let room = 1
  for (let tries = 1; settings.size === 'custom' && tries < TRIES; tries++) {
    const size = sewnSize(await sew(built.shapes))
    if (!size) break
    const missing = Math.min(wanted.w / size.widthMm, wanted.h / size.heightMm)
    if (Math.abs(missing - 1) * size.widthMm <= CLOSE_ENOUGH_MM) break
    room *= missing
    built = await buildMonogram(settings, { ...place, room }, source)
  }
  return growth === 1 ? built : buildMonogram(settings, { ...place, room: room * growth }, source)
}

/** How large the thread lies; null when there is none. */
export function sewnSize(stitches: Stitches): { widthMm: number; heightMm: number } | null {
  const box = flatPointsBox(stitches.flatMap((sewn) => (sewn ? [sewn.stitches, sewn.borderStitches] : [])))
  return (
    box && {
      widthMm: trimMm(boxWidth(box) / UNITS_PER_MM),
      heightMm: trimMm(boxHeight(box) / UNITS_PER_MM),
    }
  )
}
