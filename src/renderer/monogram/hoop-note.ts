import type { BuiltMonogram } from '../../bridge/monogram'
import { frameSizeMm, type HoopSize } from '../../shared/document/hoop-size'
import type { MonogramSettings } from '../../shared/monogram/settings'
import { largestSize, sizePreset } from '../../shared/monogram/sizes'
import { designFrame } from '../../shared/multi-hoop/design-frame'
import { getDesign } from '../document/open-designs'
import { t } from '../localisation'
import { NOT_TURNED, standingTurn } from './standing-turn'

/** The hoop that a new design gets with its monogram; undefined where its own is the right one. */
export function hoopForMonogram({ size }: MonogramSettings): HoopSize | undefined {
  return size === largestSize(getDesign().hoopSize).size ? undefined : sizePreset(size)?.hoop
}

/** What the user should know of the hoop before the monogram goes into the design, perhaps in the place of another. */
export function hoopNote(
  { widthMm, heightMm, payload: { replaces } }: BuiltMonogram,
  settings: MonogramSettings,
  isNewDesign: boolean,
): string | null {
  const next = isNewDesign && hoopForMonogram(settings)
  if (next) return t('monogram.hoopWillChange', { hoop: next.name })
  const hoop = designFrame(getDesign())
  const { degrees } = replaces ? standingTurn(replaces, getDesign()) : NOT_TURNED
  const liesAcross = Math.round(degrees / 90) % 2 !== 0
  const [width, height] = liesAcross ? [heightMm, widthMm] : [widthMm, heightMm]
  const fits = width <= hoop.width && height <= hoop.height
  return fits ? null : t('monogram.largerThanHoop', { hoop: frameSizeMm(hoop) })
}
