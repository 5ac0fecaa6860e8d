// While an object is being drawn, undo takes back its last click rather than the last edit of the design.
import { takeBackComing } from '../document/coming-results'
import { inTurn } from '../document/command-series'
import { redo, undo } from '../document/edits'
import { shownTabId } from '../document/open-designs'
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
  await inTurn(async () => {
    if (tabId !== shownTabId() || !(await takeBackComing())) await undo(tabId)
  })
}

/** After an undo that still waits. */
export async function redoForUser(): Promise<void> {
  const tabId = shownTabId()
  await inTurn(() => redo(tabId))
}
