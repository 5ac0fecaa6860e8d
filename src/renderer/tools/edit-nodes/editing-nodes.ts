import { chooseObjects, getSelection } from '../../document/selection'
import type { ToolState } from '../../tool-kit/tool-state'
import { movingUnder } from '../move-objects/moving'
import { selectSingle } from '../move-objects/select-objects'
import { deleteSelectedNode, insertNode, toggleNodeCorner } from './change-nodes'
import { draggingNode } from './dragging-node'
import { edgeUnder, nodeUnder } from './reach'
import { selectNode } from './selected-node'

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
    else if (shapeId === null) chooseObjects([])
    else selectSingle(shapeId)
  },
  doubleClick(click) {
    const node = nodeUnder(click, true)
    if (node !== null) toggleNodeCorner(getSelection()[0], node)
  },
  remove() {
    const [selected] = getSelection()
    if (selected && deleteSelectedNode(selected)) return editingNodes
  },
  cancel: () => 'select',
}
