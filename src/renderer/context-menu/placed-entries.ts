/*
 * Looks the selection up among the monograms and, separately, among the photo stitches. Each
 * record found gives an entry that opens its screen by group id.
 */
import { recordOfSelection } from '../document/placed-record'
import { t } from '../localisation'
import { editMonogram } from '../monogram/opening'
import { editPhotoStitch } from '../photo-stitch/opening'
import type { MenuItem } from '../ui'
import type { Situation } from './situation'

/** Leads back into the screen that made what is selected. */
export function placedEntries({
  shapes,
  monograms,
  photoStitches,
  selection,
}: Pick<Situation, 'shapes' | 'monograms' | 'photoStitches' | 'selection'>): MenuItem[] {
  // Shared by both entries, whose labels tell them apart.
  const hint = t('app.canvasArea.reopenItsScreen')
  const monogram = recordOfSelection(selection, shapes, monograms)
  const photo = recordOfSelection(selection, shapes, photoStitches)
  // A selection without a record gives an empty list, which the menu can spread in as it is.
  return [
    ...(monogram
      ? [{ label: t('app.canvasArea.editMonogram'), hint, onChoose: () => editMonogram(monogram.groupId) }]
      : []),
    ...(photo
      ? [{ label: t('app.canvasArea.editPhotoStitch'), hint, onChoose: () => editPhotoStitch(photo.groupId) }]
      : []),
  ]
}
