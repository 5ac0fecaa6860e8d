import { withNodeMoved } from '../../../shared/document/edits/node-edits'
import { isSelectionComing } from '../../document/coming-selection'
import type { Drag } from '../../tool-kit/drag'
import type { CanvasPointer } from '../../tool-kit/pointer'
import { settleEdit, showEdit } from '../../view/live-edit'
import { singleSelected } from '../../view/shown-objects'
import { moveNode } from './change-nodes'
import { nodeUnder } from './reach'

/** Drags the node under the pointer; null where there is none. */
export function draggingNode(press: CanvasPointer, areEdited = false): Drag | null {
  // The nodes that are still seen are those of what was copied.
  const node = isSelectionComing() ? null : nodeUnder(press, areEdited)
  if (node === null) return null
  const shape = singleSelected()!
  const shapes = new Set([shape])
  let at = shape.points[node]
  return {
    move({ point }) {
      at = point
      showEdit({ shapes, change: () => withNodeMoved(shape, node, point) })
    },
    end(_, isDrag) {
      if (!isDrag) return
      moveNode(shape.id, node, at)
      settleEdit()
    },
  }
}
