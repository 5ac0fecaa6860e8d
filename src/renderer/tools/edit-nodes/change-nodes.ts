// What the pointer and the keys do to the nodes of an object.
import type { Command } from '../../../shared/document/commands'
import type { Shape } from '../../../shared/document/shape'
import { isBlockType } from '../../../shared/document/shape-types'
import type { Point } from '../../../shared/geometry/point'
import { nodeKind } from '../../../shared/outlines/corners/node-kind'
import { isSelectionComing } from '../../document/coming-selection'
import { commandSeries } from '../../document/command-series'
import { getDesign, shownTabId } from '../../document/open-designs'
import { getSelection } from '../../document/selection'
import { t } from '../../localisation'
import { showNotice } from '../../notices/notices'
import { deselectNode, getSelectedNode, selectNode } from './selected-node'

const find = (shapeId: string) => getDesign().shapes.find(({ id }) => id === shapeId)

const fewestNodes = ({ type }: Shape) => (type === 'satinColumn' ? 4 : isBlockType(type) ? 3 : 2)

/** With fewer nodes the object would be nothing that can be sewn. */
export const canDeleteNode = (shape: Shape): boolean => shape.points.length > fewestNodes(shape)

/** Null, and a word to the user, when the object needs all its nodes. */
function deletion(shapeId: string, node: number): Command | null {
  const shape = find(shapeId)
  if (!shape) return null
  if (canDeleteNode(shape)) return { type: 'DeletePoint', payload: { shapeId, pointIndex: node } }
  const text = t('app.canvasArea.nodesNeeded', { count: fewestNodes(shape) })
  showNotice({ tool: t('app.canvasArea.deleteNode'), text, kind: 'refused' })
  return null
}

export function deleteNode(shapeId: string, node: number): void {
  const command = deletion(shapeId, node)
  if (!command) return
  commandSeries().send(command)
  deselectNode()
}

/** The objects that new nodes are on their way to. */
const comingTo: string[] = []

/** Deletes the selected node of the one selected object, or the one that is on its way to it; false without either. */
export function deleteSelectedNode(shapeId: string): boolean {
  if (isSelectionComing()) return false
  const selected = getSelectedNode()
  if (!comingTo.includes(shapeId)) {
    if (selected !== null) deleteNode(shapeId, selected)
    return selected !== null
  }
  const { tabId, step } = commandSeries()
  step(async (send) => {
    const node = getSelectedNode()
    if (node === null || tabId !== shownTabId() || getSelection()[0] !== shapeId) return
    const command = deletion(shapeId, node)
    if (!command) return
    deselectNode()
    await send(command)
  })
  return true
}

export function moveNode(shapeId: string, node: number, { x, y }: Point): void {
  commandSeries().send({ type: 'MovePoint', payload: { shapeId, pointIndex: node, x, y } })
  selectNode(shapeId, node)
}

/** The new node is selected: the next drag or key is meant for it. */
export function insertNode(shapeId: string, afterIndex: number, { x, y }: Point): void {
  const { tabId, step } = commandSeries()
  comingTo.push(shapeId)
  step(async (send) => {
    try {
      const { ok } = await send({ type: 'InsertPoint', payload: { shapeId, afterIndex, x, y } })
      if (ok && tabId === shownTabId()) selectNode(shapeId, afterIndex + 1)
    } finally {
      comingTo.shift()
    }
  })
}

/** A corner becomes smooth and a smooth node a corner, where the object allows it. */
export function toggleNodeCorner(shapeId: string, node: number): void {
  const shape = find(shapeId)
  const kind = shape && nodeKind(shape, node)
  if (!kind || (kind.corner ? kind.smoothBlocked : kind.cornerBlocked)) return
  commandSeries().send({
    type: 'SetNodeCorner',
    payload: { shapeId, pointIndex: node, corner: !kind.corner },
  })
}
