import { commandSeries } from '../../document/command-series'
import { getSelection, setSelection } from '../../document/selection'
import { t } from '../../localisation'
import { deleteNode, insertNode } from '../edit-nodes/node-edits'
import { getSelectedNode, selectNode } from '../edit-nodes/selected-node'
import type { ToolState } from '../tool-state'
import { selectByClick } from './select-objects'

/** Clicks choose the objects that everything else works on; the nodes of a single one are in reach too. */
export const selecting: ToolState = {
  click(click) {
    const { shapeId, node, edge, ctrl } = click
    const [selected, ...others] = getSelection()
    const single = selected && !others.length ? selected : null
    if (single && ctrl && edge) insertNode(single, edge.afterIndex, edge.point)
    else if (single && typeof node === 'number') selectNode(single, node)
    else if (shapeId === null) setSelection([])
    else if (!ctrl || shapeId !== single) selectByClick(shapeId, click)
  },
  cancel: () => setSelection([]),
  remove() {
    const selection = getSelection()
    const node = getSelectedNode()
    if (!selection.length) return
    if (selection.length === 1 && node !== null) deleteNode(selection[0], node)
    else deleteObjects(selection)
    return selecting
  },
}

export function deleteObjects(shapeIds: readonly string[]): void {
  const commands = shapeIds.map((shapeId) => ({ type: 'DeleteShape' as const, payload: { shapeId } }))
  const [first, ...others] = commands
  const label = t('app.canvasArea.deleteNObjects', { n: commands.length })
  commandSeries().send(others.length ? { type: 'CompositeEdit', payload: { label, commands } } : first)
  setSelection([])
}
