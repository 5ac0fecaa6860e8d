import { getSelection, setSelection } from '../../document/selection'
import type { ToolState } from '../../tool-kit/tool-state'
import { movingUnder } from '../move-objects/moving'
import { selectSingle } from '../move-objects/select-objects'
import { deleteNode, insertNode, toggleNodeCorner } from './change-nodes'
import { draggingNode } from './dragging-node'
import { edgeUnder, nodeUnder } from './reach'
import { getSelectedNode, selectNode } from './selected-node'

/** The nodes of one object are moved, added and taken away. */
export const editingNodes: ToolState = {
  nodeAt: (pointer) => nodeUnder(pointer, true),
  press: (press) => draggingNode(press, true) ?? movingUnder(press, true),
  click(click) {
    const { shapeId } = click
    const [selected] = getSelection()
    const node = nodeUnder(click, true)
    const edge = edgeUnder(click)
    if (node !== null) selectNode(selected, node)
    else if (edge) insertNode(selected, edge.afterIndex, edge.point)
    else if (shapeId === null) setSelection([])
    else selectSingle(shapeId)
  },
  doubleClick(click) {
    const node = nodeUnder(click, true)
    if (node !== null) toggleNodeCorner(getSelection()[0], node)
  },
  remove() {
    const [selected] = getSelection()
    const node = getSelectedNode()
    if (!selected || node === null) return
    deleteNode(selected, node)
    return editingNodes
  },
  cancel: () => 'select',
}
