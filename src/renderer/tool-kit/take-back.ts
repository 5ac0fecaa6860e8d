// While an object is being drawn, undo takes back its last click rather than the last edit of the design.
import { shapesNamed } from '../../shared/document/named-shapes'
import { takeBackComing } from '../document/coming-results'
import { redo, undo } from '../document/edits'
import { handInEdits, inTurn } from '../document/edits-in-turn'
import { getDesign, shownTabId } from '../document/open-designs'
import { getSelection, setSelection } from '../document/selection'
import type { ToolState } from './tool-state'

let takeBackClick: (() => boolean) | null = null

/** Called by what draws; `takeBack` answers false when there is no click to take back. */
export function provideTakeBack(takeBack: () => boolean): () => void {
  takeBackClick = takeBack
  return () => {
    if (takeBackClick === takeBack) takeBackClick = null
  }
}

/** The state after Escape: until the next click, undo brings back the one that it dropped. */
export const afterDropping = (dropped: ToolState, next: ToolState): ToolState => ({
  ...next,
  takeBack: () => dropped,
})

/** What was drawn last may still be on its way to the design. */
export async function undoForUser(): Promise<void> {
  const tabId = shownTabId()
  if (takeBackClick?.()) return
  void handInEdits()
  await inTurn(async () => {
    if (tabId !== shownTabId() || !(await takeBackComing())) await undo(tabId)
  })
}

/** After an undo that still waits. */
export async function redoForUser(): Promise<void> {
  const tabId = shownTabId()
  await inTurn(async () => {
    const before = new Map(getDesign().shapes.map(({ id, groupId }) => [id, groupId]))
    await redo(tabId)
    // What is in a new group by now is selected with that: copied alone, a motif would leave its fabric behind.
    const selection = getSelection()
    const { shapes } = getDesign()
    const joined = new Set(
      shapesNamed(shapes, selection).flatMap(({ id, groupId = [] }) =>
        before.get(id) === groupId ? [] : groupId,
      ),
    )
    const others = shapes.filter(({ groupId }) => groupId && joined.has(groupId))
    if (others.length) setSelection([...new Set([...selection, ...others.map(({ id }) => id)])])
  })
}
