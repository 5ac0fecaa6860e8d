import { withNewLetters } from '../../document/coming-selection'
import { dispatch } from '../../document/edits'
import { inTurn } from '../../document/edits-in-turn'
import { readDesign, shownTabId } from '../../document/open-designs'
import { type OrderPlace, orderAfterDrop } from './drop-place'

/** Sews the objects beside others. The order is that of the design when its turn comes: a drag before it may still be on its way. */
export function dropRows(dragged: ReadonlySet<string>, { beside, isBehind }: OrderPlace): Promise<unknown> {
  const tabId = shownTabId()
  const draggedIn = withNewLetters([...dragged])
  const besideIn = withNewLetters(beside)
  return inTurn(async () => {
    const { shapes } = await readDesign(tabId)
    const sewn = shapes.map(({ id }) => id)
    const place = { beside: besideIn(shapes), isBehind }
    const placed = orderAfterDrop(sewn, new Set(draggedIn(shapes)), place)
    if (placed) await dispatch({ type: 'ReorderShapes', payload: { order: placed.order } }, tabId)
  })
}
