/*
 * Shows a ribbon button that opens and closes a menu for lining up the selection. It is disabled
 * below two units, and the same number of units decides the entries of the menu.
 */
import { useState } from 'react'
import { alignUnits } from '../../shared/document/edits/align-units'
import { alignEntries } from '../actions/arrange/align-entries'
import { useDesign } from '../document/open-designs'
import { useSelection } from '../document/selection'
import { useTranslation } from '../localisation'
import { IconButton, Menu } from '../ui'

/** Opens the edges that the selected objects can be lined up by. */
export function AlignButton() {
  const { t } = useTranslation()
  const selection = useSelection()
  // Counts what alignUnits makes of the selection, which need not be the number of selected
  // shapes.
  const units = useDesign(({ shapes }) => alignUnits(shapes, selection).length)
  // The pressed button itself, or null while the menu is closed, so one value holds both place and
  // state.
  const [anchor, setAnchor] = useState<Element | null>(null)
  return (
    <>
      <IconButton
        keepFocus
        icon="alignLeft"
        label={t('app.ribbon.alignTip')}
        disabled={units < 2}
        reason={t('app.ribbon.needsTwo')}
        aria-haspopup="menu"
        aria-expanded={!!anchor}
        onClick={({ currentTarget }) => setAnchor(anchor ? null : currentTarget)}
      />
      {anchor && (
        <Menu
          anchor={anchor}
          items={alignEntries(units)}
          label={t('app.canvasArea.align')}
          onClose={() => setAnchor(null)}
        />
      )}
    </>
  )
}
