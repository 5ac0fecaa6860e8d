/*
 * Turns a press on a handle into a drag of one node of a word's line. While the pointer moves,
 * only draggedLine changes, for the canvas to draw; on release the path goes to the bridge as one
 * edit that waits its turn. The preview is cleared once that edit has answered, whether it worked
 * or not.
 */
import { createStore } from 'zustand/vanilla'
import type { TextPath } from '../../../shared/document/text-object'
import type { Point } from '../../../shared/geometry/point'
import { UNITS_PER_MM } from '../../../shared/geometry/units'
import { appBridge } from '../../bridge'
import { editOutcome } from '../../document/edits'
import { inTurn } from '../../document/edits-in-turn'
import { shownTabId } from '../../document/open-designs'
import { t } from '../../localisation'
import type { Drag } from '../../tool-kit/drag'
import type { CanvasPointer } from '../../tool-kit/pointer'
import { baseNodeUnder } from './base-lines'

/** A line whose node is being dragged, or whose word is being built along it. */
export const draggedLine = createStore<{ textId: string | null; nodes: readonly Point[] }>(() => ({
  textId: null,
  nodes: [],
}))

/** Drags a node of the line that the selected word is set along; null where there is none. */
export function draggingBaseNode(press: CanvasPointer): Drag | null {
  const under = baseNodeUnder(press)
  if (!under) return null
  const { line, node } = under
  const { id: textId, path } = line.word
  let { nodes } = line
  return {
    cursor: 'move',
    move({ point }) {
      // Starts from the nodes at the press, so only this one differs. The new array also marks the
      // drag as this one for the check in end.
      nodes = line.nodes.with(node, point)
      draggedLine.setState({ textId, nodes })
    },
    async end(_, isDrag) {
      if (isDrag) {
        const points = nodes.map(({ x, y }) => ({ x: x / UNITS_PER_MM, y: y / UNITS_PER_MM }))
        await setAlong(textId, { ...path!, points })
      }
      // Another drag may have begun during the wait: its array is a different one, so its preview
      // stays.
      if (draggedLine.getState().nodes === nodes || !isDrag) draggedLine.setState({ textId: null, nodes: [] })
    },
  }
}

function setAlong(textId: string, path: TextPath): Promise<void> {
  // Taken before the wait, as another tab may be shown when the turn comes.
  const tabId = shownTabId()
  return inTurn(async () => {
    const answer = await appBridge.editText(textId, { path }, tabId).catch(({ message }: Error) => ({
      ok: false as const,
      error: t('app.app.letteringCouldNotFollowLine', { v: message }),
    }))
    editOutcome.setState({ error: answer.ok ? null : answer.error })
  })
}
