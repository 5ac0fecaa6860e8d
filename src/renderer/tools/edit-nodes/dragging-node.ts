import { withNodeMoved } from '../../../shared/document/node-edits'
import type { Shape } from '../../../shared/document/shape'
import { settleEdit, showEdit } from '../../view/live-edit'
import { canvasInput } from '..'
import type { Drag } from '../drag'

export function draggingNode(shape: Shape, node: number): Drag {
  const shapes = new Set([shape])
  let at = shape.points[node]
  return {
    move({ point }) {
      at = point
      showEdit({ shapes, change: () => withNodeMoved(shape, node, point) })
    },
    end(_, isDrag) {
      if (!isDrag) return
      canvasInput.moveNode(shape.id, node, at)
      settleEdit()
    },
  }
}
