import { groupCloneIds, wholeWordCloneIds } from '../../shared/document/edits/paste'
import { copyIds, idsWithoutShadows, withShadows } from '../../shared/document/edits/shadows'
import { bringSelection, selectionInTurn } from '../document/coming-selection'
import { dispatch } from '../document/edits'
import { readDesign, shownTabId } from '../document/open-designs'
import { newStamp } from '../document/shape-ids'
import { selectLater } from './select'

/** How far a copy lies from its original, in document units. */
const DUPLICATE_OFFSET = 20

/**
 * Copies the selected objects with their shadows beside themselves. Copies of a group are a group, those of a whole word a
 * word. The copies are selected then: one that is asked for meanwhile waits, and lies beside them.
 */
export function duplicateSelection(): Promise<unknown> {
  const tabId = shownTabId()
  const selection = selectionInTurn()
  const select = selectLater(tabId)
  return bringSelection(async () => {
    const copies = await duplicateIn(tabId, await selection())
    if (copies) select(copies)
    return copies
  })
}

/** Answers the copies, if there are any, without their shadows. */
async function duplicateIn(
  tabId: string,
  selection: readonly string[],
): Promise<readonly string[] | undefined> {
  const { shapes } = await readDesign(tabId)
  const shapeIds = withShadows(shapes, selection)
  if (!shapeIds.length) return
  const stamp = newStamp()
  const newIds = copyIds(shapeIds, stamp)
  const newTextIds = wholeWordCloneIds(shapes, shapeIds, stamp)
  const newGroupIds = groupCloneIds(shapes, shapeIds, stamp, newTextIds)
  const isSome = (ids: object) => Object.keys(ids).length > 0
  const answer = await dispatch(
    {
      type: 'DuplicateShapes',
      payload: {
        shapeIds,
        newIds,
        dx: DUPLICATE_OFFSET,
        dy: DUPLICATE_OFFSET,
        ...(isSome(newGroupIds) && { newGroupIds }),
        ...(isSome(newTextIds) && { newTextIds }),
      },
    },
    tabId,
  )
  return answer.ok ? idsWithoutShadows(newIds) : undefined
}
