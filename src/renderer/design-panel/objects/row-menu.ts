import type { DesignDocument } from '../../../shared/document/design-document'
import { sewnAsOne } from '../../../shared/document/edits/design-rows'
import { moveInSewOrder } from '../../../shared/document/edits/sew-order-moves'
import { shapesNamed } from '../../../shared/document/named-shapes'
import { groupEntries } from '../../context-menu/group-entries'
import { wordEntries } from '../../context-menu/lettering-entries'
import { placedEntries } from '../../context-menu/placed-entries'
import { moveSelection } from '../../editing/sewing-order'
import { type TextValues, t } from '../../localisation'
import { sewPathEntries } from '../../sew-path/menu-entries'
import { closeShape, currentCloseShape } from '../../tools/close-shape/close-shape'
import { deleteSelection } from '../../tools/select/selecting'
import { type MenuEntry, type MenuItem, shortcutLabel } from '../../ui'
import { keyWords } from '../../ui/keys'
import { getCanvas } from '../../view/canvas-handle'
import { areHidden, setHidden } from './toggle-hidden'

interface RowMenuFacts {
  readonly design: DesignDocument
  readonly selection: readonly string[]
  readonly hidden: ReadonlySet<string>
  /** Missing where the menu belongs to a group's heading. */
  readonly onRename?: () => void
}

const text = (key: string, values?: TextValues) => t(`app.objectsPanelMenu.${key}`, values)

const SEW_ORDER = {
  first: 'moveToTop',
  earlier: 'moveUp',
  later: 'moveDown',
  last: 'moveToBottom',
} as const
const SEW_ORDER_HINTS = {
  first: () => t('app.canvasArea.sewsFirst'),
  earlier: () => keyWords('Ctrl+PgUp'),
  later: () => keyWords('Ctrl+PgDn'),
  last: () => t('app.canvasArea.sewsLast'),
} as const

export function rowMenu({ design, selection, hidden, onRename }: RowMenuFacts): MenuEntry[] {
  const { shapes } = design
  const chosen = new Set(selection)
  const count = sewnAsOne(shapes).filter((ids) => ids.some((id) => chosen.has(id))).length
  const isAllHidden = areHidden(selection, hidden)
  const opening = [
    ...placedEntries({ ...design, selection }),
    ...wordEntries({ ...design, selection }),
    ...closeEntries(selection),
  ]
  const moves = (Object.keys(SEW_ORDER) as (keyof typeof SEW_ORDER)[]).map(
    (move): MenuItem => ({
      label: text(SEW_ORDER[move]),
      hint: SEW_ORDER_HINTS[move](),
      disabled: !moveInSewOrder(shapes, selection, move),
      onChoose: () => void moveSelection(move),
    }),
  )
  const onCanvas = shapesNamed(shapes, selection).length > 0 && [
    { label: text('zoomTo', { count }), onChoose: () => getCanvas()?.zoomToShapes(selection) },
    {
      label: text(isAllHidden ? 'showOnCanvas' : 'hideOnCanvas'),
      hint: isAllHidden ? undefined : t('app.canvasArea.viewAidOnly'),
      onChoose: () => setHidden(selection, !isAllHidden),
    },
    null,
    { label: t('app.sewAttributePanel.sewingPath'), heading: true },
    ...groupEntries({ shapes, selection }),
    ...sewPathEntries(shapes, selection),
  ]
  return [
    ...(opening.length ? [...opening, null] : []),
    ...(onRename ? [{ label: text('rename'), hint: 'F2', onChoose: onRename }] : []),
    ...(onCanvas || []),
    null,
    { label: t('app.activeDesignPanel.sewOrder'), heading: true },
    ...moves,
    null,
    {
      label: text('delete', { count }),
      hint: keyWords('Del'),
      danger: true,
      onChoose: deleteSelection,
    },
  ]
}

/** Offered when everything that is half-drawn is selected. */
function closeEntries(selection: readonly string[]): MenuItem[] {
  const action = currentCloseShape()
  if (action.kind !== 'complete' || !action.shapeIds.every((id) => selection.includes(id))) return []
  return [
    {
      label: t('app.canvasArea.closeShape'),
      hint: shortcutLabel('Shift+Enter'),
      onChoose: () => void closeShape(),
    },
  ]
}
