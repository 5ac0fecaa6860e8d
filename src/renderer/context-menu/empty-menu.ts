/*
 * Lists what the canvas menu offers while nothing is selected: the shared entries, and one that
 * centres the design and needs at least one shape.
 */
import { moveToCentre } from '../actions/arrange/arrange'
import { t } from '../localisation'
import type { MenuEntry } from '../ui'
import {
  closeShapeEntry,
  fitToViewEntry,
  pasteEntry,
  present,
  selectAllEntry,
  showAllHiddenEntry,
  undoEntries,
} from './common-entries'
import type { Situation } from './situation'

/** While nothing is selected. */
export function emptyMenu(situation: Situation): MenuEntry[] {
  // Brings its own divider along, so that without it the menu doesn't begin with one.
  const closeShape = closeShapeEntry(situation)
  return present([
    ...(closeShape ? [closeShape, null] : []),
    ...undoEntries(),
    null,
    pasteEntry(situation),
    selectAllEntry(situation),
    null,
    {
      label: t('app.canvasArea.centreDesignHoop'),
      disabled: !situation.shapes.length,
      onChoose: moveToCentre,
    },
    fitToViewEntry(),
    showAllHiddenEntry(situation),
  ])
}
