import { moveInSewOrder, type SewOrderMove } from '../../shared/document/edits/sew-order-moves'
import { selectionInTurn } from '../document/coming-selection'
import { dispatch } from '../document/edits'
import { inTurn } from '../document/edits-in-turn'
import { readDesign, shownTabId } from '../document/open-designs'

/** Lets the selected objects sew earlier or later: each of several moves goes on from the one before it. */
export function moveSelection(move: SewOrderMove): Promise<unknown> {
  const tabId = shownTabId()
  const selection = selectionInTurn()
  return inTurn(async () => {
    const order = moveInSewOrder((await readDesign(tabId)).shapes, await selection(), move)
    if (order) await dispatch({ type: 'ReorderShapes', payload: { order } }, tabId)
  })
}
