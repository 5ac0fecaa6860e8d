import { getDesign } from '../document/open-designs'
import { openScreen } from '../open-screens'

/** Opens the screen again for a monogram that was placed. */
export function editMonogram(groupId: string): void {
  const edit = getDesign().monograms?.find((record) => record.groupId === groupId)
  if (edit) openScreen('monogram', { edit })
}
