// While an object is being drawn, undo takes back its last click rather than the last edit of the design.

import { inTurn } from '../document/command-series'
import { undo } from '../document/edits'

let takeBackClick: (() => boolean) | null = null

/** Called by what draws; `takeBack` answers false when there is no click to take back. */
export function provideTakeBack(takeBack: () => boolean): () => void {
  takeBackClick = takeBack
  return () => {
    if (takeBackClick === takeBack) takeBackClick = null
  }
}

/** What was drawn last may still be on its way to the design. */
export async function undoForUser(): Promise<void> {
  if (!takeBackClick?.()) await inTurn(undo)
}
