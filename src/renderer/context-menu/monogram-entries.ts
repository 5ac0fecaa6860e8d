/*
 * Gives one entry that reopens the monogram found for the selection, or an empty list if there is
 * none.
 */
import { t } from '../localisation'
import { editMonogram, monogramForSelection } from '../monogram/opening'
import type { MenuItem } from '../ui'
import type { Situation } from './situation'

export function monogramEntries(
  situation: Pick<Situation, 'shapes' | 'monograms' | 'selection'>,
): MenuItem[] {
  const monogram = monogramForSelection(situation.selection, situation)
  if (!monogram) return []
  return [
    {
      label: t('app.canvasArea.editMonogram'),
      hint: t('app.canvasArea.reopenItsScreen'),
      // Just the group id is passed on, not the record found here.
      onChoose: () => editMonogram(monogram.groupId),
    },
  ]
}
