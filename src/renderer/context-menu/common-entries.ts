// Entries that the menu offers with and without a selection.
import { ctrlKey } from '../../shared/ctrl-keys'
import { setHiddenShapes } from '../document/selection'
import { paste } from '../editing/clipboard'
import { selectAll } from '../editing/select'
import { t } from '../localisation'
import { redoForUser, undoForUser } from '../tool-kit/take-back'
import type { CloseShapeAction } from '../tools/close-shape/action'
import { closeShape } from '../tools/close-shape/close-shape'
import { type MenuEntry, type MenuItem, shortcutLabel } from '../ui'
import { getCanvas } from '../view/canvas-handle'
import type { Situation } from './situation'

/** Entries about what is not there are left out. */
export const present = (entries: readonly (MenuEntry | false)[]): MenuEntry[] =>
  entries.filter((entry) => entry !== false)

/**
 * Neither entry is ever disabled here: the situation says nothing about what could be undone or
 * redone.
 */
export const undoEntries = (): MenuEntry[] => [
  { label: t('app.canvasArea.undo'), hint: shortcutLabel(ctrlKey('undo')), onChoose: undoForUser },
  { label: t('app.canvasArea.redo'), hint: shortcutLabel(ctrlKey('redo')), onChoose: redoForUser },
]

export const pasteEntry = ({ canPaste }: Situation): MenuItem => ({
  label: t('app.canvasArea.paste'),
  hint: shortcutLabel(ctrlKey('paste')),
  disabled: !canPaste,
  onChoose: paste,
})

/**
 * `every` is true for an empty list, so a design without shapes disables this just as one whose
 * shapes are all hidden does.
 */
export const selectAllEntry = ({ shapes, hidden }: Situation): MenuItem => ({
  label: t('app.canvasArea.selectAll'),
  hint: shortcutLabel(ctrlKey('selectAll')),
  disabled: shapes.every(({ id }) => hidden.has(id)),
  onChoose: selectAll,
})

export const fitToViewEntry = (): MenuItem => ({
  label: t('app.canvasArea.fitToView'),
  // The canvas is fetched when the entry is chosen, not when the menu is built; without one
  // nothing happens.
  onChoose: () => getCanvas()?.fitToView(),
})

/**
 * Gives false while nothing is hidden, so a caller has to pass the result through `present`.
 */
export const showAllHiddenEntry = ({ hidden }: Situation): MenuItem | false =>
  hidden.size > 0 && {
    label: t('app.canvasArea.showAllHidden'),
    hint: t('app.canvasArea.nHidden', { n: hidden.size }),
    onChoose: () => setHiddenShapes(new Set()),
  }

/**
 * Kinds that are offered whatever is selected, with the shortcut as their hint.
 */
const OF_DRAWN: readonly CloseShapeAction['kind'][] = ['finish', 'finishPunch', 'closeLine', 'finishLine']
/**
 * Kinds that depend on the selection. One that is in neither table, such as 'none' or
 * 'deleteStubs', gets no entry.
 */
const CLOSE_SHAPE_HINTS: Partial<Record<CloseShapeAction['kind'], string>> = {
  complete: 'completeIt',
  closeLines: 'lineShape',
  select: 'findHalfDrawn',
}

/** Offered for what is being drawn, and for half-drawn objects unless they lie outside the selection. */
export function closeShapeEntry({ closeShape: action, selection }: Situation): MenuItem | false {
  const isDrawn = OF_DRAWN.includes(action.kind)
  const hint = CLOSE_SHAPE_HINTS[action.kind]
  // All the shapes concerned must be selected. With 'a' and 'b' selected, a 'complete' for 'c' is
  // left out; with nothing selected the same action is offered.
  const isInSelection = 'shapeIds' in action && action.shapeIds.every((id) => selection.includes(id))
  if (!isDrawn && !(hint && (!selection.length || isInSelection))) return false
  return {
    label: t('app.canvasArea.closeShape'),
    hint: isDrawn ? shortcutLabel('Shift+Enter') : t(`app.canvasArea.${hint}`),
    onChoose: () => void closeShape(),
  }
}
