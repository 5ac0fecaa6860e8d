import { getSelection, setSelection } from '../../document/selection'
import { selectSingle } from '../select/select-objects'
import type { ToolState } from '../tool-state'
import { deleteNode, insertNode, toggleNodeCorner } from './node-edits'
import { getSelectedNode, selectNode } from './selected-node'

/** The nodes of one object are moved, added and taken away. */
export const editingNodes: ToolState = {
  click({ shapeId, node, edge }) {
    const [selected, ...others] = getSelection()
    const single = selected && !others.length ? selected : null
    if (single && typeof node === 'number') selectNode(single, node)
    else if (single && edge) insertNode(single, edge.afterIndex, edge.point)
    else if (shapeId === null) setSelection([])
    else selectSingle(shapeId)
  },
  doubleClick({ node }) {
    const [selected] = getSelection()
    if (selected && typeof node === 'number') toggleNodeCorner(selected, node)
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
