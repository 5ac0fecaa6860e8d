/*
 * Builds the context-menu entries that move the selection through the sewing order. One move value
 * ties each entry together: it decides whether the entry is enabled and what a press does.
 */
import { moveInSewOrder, type SewOrderMove } from '../../shared/document/edits/sew-order-moves'
import { moveSelection } from '../editing/sewing-order'
import { t } from '../localisation'
import { type MenuEntry, shortcutLabel } from '../ui'
import type { Situation } from './situation'

/** What sews later lies in front. */
export function sewOrderMenu({ shapes, selection }: Situation): MenuEntry[] {
  // moveInSewOrder is only asked here: a falsy answer greys the entry. The press hands
  // moveSelection the move alone.
  const entry = (move: SewOrderMove, name: string, hint: string): MenuEntry => ({
    label: t(`app.canvasArea.${name}`),
    hint,
    disabled: !moveInSewOrder(shapes, selection, move),
    onChoose: () => void moveSelection(move),
  })
  return [
    entry('last', 'bringToFront', t('app.canvasArea.sewsLast')),
    entry('later', 'bringForward', shortcutLabel('Ctrl+PgDn')),
    entry('earlier', 'sendBackward', shortcutLabel('Ctrl+PgUp')),
    entry('first', 'sendToBack', t('app.canvasArea.sewsFirst')),
  ]
}
