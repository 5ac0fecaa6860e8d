// All that the user chooses about a photo stitch, and how one choice changes others.

import type { Size } from '../../shared/geometry/size'
import type { PhotoPaletteEntry } from '../../shared/photo-stitch/photo-stitch'
import { PHOTO_STITCH_DEFAULTS, type PhotoStitchSettings } from '../../shared/photo-stitch/settings'
import type { ThreadChartId } from '../../shared/threads/chart'
import { squareCrop } from './crop/crop'
import { sizeOfWidth } from './sewn-size'

export interface PhotoChoices {
  readonly settings: PhotoStitchSettings
  readonly chartId: ThreadChartId
  /** The colour of the cloth that the photo is sewn on. */
  readonly fabric: string
  /** Codes of threads that must not be chosen: the user has taken others in their place. */
  readonly excluded: readonly string[]
}

export const withSettings = (choices: PhotoChoices, changes: Partial<PhotoStitchSettings>): PhotoChoices => ({
  ...choices,
  settings: { ...choices.settings, ...changes },
})

/** The width stays, and the height follows. A circle shows a square of the photo. */
export function withFraming(
  choices: PhotoChoices,
  photo: Size,
  changes: Partial<Pick<PhotoStitchSettings, 'crop' | 'shape' | 'widthMm'>>,
): PhotoChoices {
  const { shape, crop, widthMm } = { ...choices.settings, ...changes }
  const framing = { shape, crop: shape === 'circle' ? squareCrop(crop, photo) : crop }
  return withSettings(choices, { ...framing, ...sizeOfWidth(widthMm, photo, framing) })
}

/** The codes of one chart mean nothing in another. */
export const withChart = (choices: PhotoChoices, chartId: ThreadChartId): PhotoChoices => ({
  ...withSettings(choices, { locked: [], monoThread: null, borderThread: null }),
  chartId,
  excluded: [],
})

export function withThreadSwapped(choices: PhotoChoices, code: string, chosen: string): PhotoChoices {
  const { settings, excluded } = choices
  if (settings.style === 'mono') return withSettings(choices, { monoThread: chosen })
  return {
    ...withSettings(choices, { locked: [...without(settings.locked, code, chosen), chosen] }),
    excluded: [...without(excluded, code, chosen), code],
  }
}

export function withKeptSwitched(choices: PhotoChoices, { code, locked }: PhotoPaletteEntry): PhotoChoices {
  const others = without(choices.settings.locked, code)
  return withSettings(choices, { locked: locked ? others : [...others, code] })
}

export const withThreadsPickedAnew = (choices: PhotoChoices): PhotoChoices => ({
  ...withSettings(choices, { locked: PHOTO_STITCH_DEFAULTS.locked }),
  excluded: [],
})

const without = (codes: readonly string[], ...left: string[]) => codes.filter((code) => !left.includes(code))
