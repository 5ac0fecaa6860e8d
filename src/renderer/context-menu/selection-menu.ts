/*
 * Puts together the menu for a selection: first what is special to the selected objects, then
 * editing, submenus, tools, view and deletion. The builders read the same Situation. One that
 * doesn't apply gives an empty list or false, and `present` drops the false ones at the end, while
 * null stays as a divider.
 */
import { ctrlKey } from '../../shared/ctrl-keys'
import { alignUnits } from '../../shared/document/edits/align-units'
import { objectCount } from '../../shared/document/edits/words'
import { alignEntries } from '../actions/arrange/align-entries'
import { convertCandidate, convertToSatin } from '../actions/convert-satin/convert-to-satin'
import { tellRefusal } from '../actions/tell-refusal'
import { setHiddenShapes } from '../document/selection'
import { copy, cut } from '../editing/clipboard'
import { duplicateSelection } from '../editing/duplicate'
import { t } from '../localisation'
import { armTool } from '../tool-kit/armed-tool'
import type { ToolId } from '../tool-kit/tool-id'
import { deleteSelection } from '../tools/select/selecting'
import { TOOLS } from '../tools/tool-table'
import { type MenuEntry, type MenuItem, shortcutLabel } from '../ui'
import { keyWords } from '../ui/keys'
import { getCanvas } from '../view/canvas-handle'
import { combineMenu } from './combine-menu'
import {
  closeShapeEntry,
  fitToViewEntry,
  pasteEntry,
  present,
  selectAllEntry,
  showAllHiddenEntry,
  undoEntries,
} from './common-entries'
import { groupEntries } from './group-entries'
import { letteringEntries } from './lettering-entries'
import { placedEntries } from './placed-entries'
import { sewOrderMenu } from './sew-order-menu'
import type { Situation } from './situation'
import { transformMenu } from './transform-menu'

export function selectionMenu(situation: Situation): MenuEntry[] {
  const { shapes, selection, hidden } = situation
  // Goes to the transform submenu and decides the label at the bottom: 1 gives the singular text,
  // 2 gives 'Delete 2 Objects'.
  const n = objectCount(shapes, selection)
  const closeShape = closeShapeEntry(situation)
  // Gathered ahead of the list because the divider below them is wanted only if there is at least
  // one. Otherwise the menu would begin with a divider.
  const special = [
    ...placedEntries(situation),
    ...letteringEntries(situation),
    ...(closeShape ? [closeShape] : []),
  ]
  // Units, not shapes, are what gets aligned: two shapes of one group make a single unit, and the
  // entry is left out.
  const units = alignUnits(shapes, selection).length
  return present([
    ...special,
    special.length > 0 && null,
    ...undoEntries(),
    null,
    {
      label: t('app.canvasArea.duplicate'),
      hint: shortcutLabel(ctrlKey('duplicate')),
      onChoose: duplicateSelection,
    },
    { label: t('app.canvasArea.copy'), hint: shortcutLabel(ctrlKey('copy')), onChoose: copy },
    { label: t('app.canvasArea.cut'), hint: shortcutLabel(ctrlKey('cut')), onChoose: cut },
    pasteEntry(situation),
    null,
    { label: t('app.toolPanel.transform'), submenu: transformMenu(selection, n) },
    { label: t('app.canvasArea.sewOrder'), submenu: sewOrderMenu(situation) },
    units >= 2 && {
      label: t('app.canvasArea.align'),
      submenu: alignEntries(units, t('app.canvasArea.needs3')),
    },
    { label: t('app.canvasArea.combine'), submenu: combineMenu(situation) },
    ...groupEntries(situation),
    null,
    ...toolEntries(situation),
    convertEntry(situation),
    null,
    {
      label: t('app.canvasArea.zoomToSelection'),
      // Does nothing if there is no canvas at the time of choosing.
      onChoose: () => getCanvas()?.zoomToShapes(selection),
    },
    selectAllEntry(situation),
    fitToViewEntry(),
    {
      label: t('app.canvasArea.hide'),
      hint: t('app.canvasArea.viewAidOnly'),
      // Builds a new set that keeps what was hidden before, so hiding 'b' after 'a' leaves both
      // hidden.
      onChoose: () => setHiddenShapes(new Set([...hidden, ...selection])),
    },
    showAllHiddenEntry(situation),
    null,
    {
      label: n === 1 ? t('app.canvasArea.deleteObject') : t('app.canvasArea.deleteNObjects', { n }),
      hint: keyWords('Del'),
      danger: true,
      onChoose: deleteSelection,
    },
  ])
}

/** Tools that work on the selection. One that is in the hand already stays there. */
function toolEntries({ tool: armed, selection }: Situation): MenuItem[] {
  // Counts selected ids, unlike `n` above, which comes from `objectCount`.
  const isOne = selection.length === 1
  // The hint falls back to the tool's first key, also when undefined is passed. Stitch Direction
  // relies on this: with one object it shows its key, with two it says that it takes one at a
  // time. A tool in the hand shows 'armed' in either case.
  const entry = (tool: ToolId, needsOne: boolean, hint = TOOLS[tool].keys?.[0]): MenuItem => ({
    label: t(TOOLS[tool].name),
    hint: armed === tool ? t('app.canvasArea.armed') : hint,
    disabled: armed === tool || (needsOne && !isOne),
    onChoose: () => armTool(tool),
  })
  return [
    entry('reshape', true),
    entry('stitchDirection', true, isOne ? undefined : t('app.canvasArea.oneObject')),
    entry('corners', false),
    entry('slice', false),
  ]
}

function convertEntry({ shapes, selection, isConverting }: Situation): MenuItem | false {
  // Without a candidate the entry is missing altogether. During a conversion it stays, but
  // disabled and marked as working, so a second one can't be started from here.
  if (!convertCandidate(shapes, selection)) return false
  const label = t('app.canvasArea.convertSatinColumn')
  return {
    label,
    hint: isConverting ? t('app.canvasArea.working') : undefined,
    disabled: isConverting,
    // The conversion starts on choosing, and its promise goes to `tellRefusal` together with the
    // label.
    onChoose: () => tellRefusal(label, convertToSatin()),
  }
}
