import { moveInSewOrder, type SewOrderMove } from '../../shared/document/edits/sew-order-moves'
import { dispatch } from '../document/edits'
import { getDesign } from '../document/open-designs'
import { getSelection } from '../document/selection'

/** Lets the selected objects sew earlier or later. */
export async function moveSelection(move: SewOrderMove): Promise<void> {
  const order = moveInSewOrder(getDesign().shapes, getSelection(), move)
  if (order) await dispatch({ type: 'ReorderShapes', payload: { order } })
}
