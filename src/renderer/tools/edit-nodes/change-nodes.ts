// What the pointer and the keys do to the nodes of an object.
import type { Shape } from '../../../shared/document/shape'
import { isBlockType } from '../../../shared/document/shape-types'
import type { Point } from '../../../shared/geometry/point'
import { nodeKind } from '../../../shared/outlines/corners/node-kind'
import { commandSeries } from '../../document/command-series'
import { getDesign, shownTabId } from '../../document/open-designs'
import { t } from '../../localisation'
import { showNotice } from '../../notices/notices'
import { deselectNode, selectNode } from './selected-node'

const find = (shapeId: string) => getDesign().shapes.find(({ id }) => id === shapeId)

const fewestNodes = ({ type }: Shape) => (type === 'satinColumn' ? 4 : isBlockType(type) ? 3 : 2)

/** With fewer nodes the object would be nothing that can be sewn. */
export const canDeleteNode = (shape: Shape): boolean => shape.points.length > fewestNodes(shape)

export function deleteNode(shapeId: string, node: number): void {
  const shape = find(shapeId)
  if (!shape) return
  if (!canDeleteNode(shape)) {
    const text = t('app.canvasArea.nodesNeeded', { count: fewestNodes(shape) })
    showNotice({ tool: t('app.canvasArea.deleteNode'), text, kind: 'refused' })
    return
  }
  commandSeries().send({ type: 'DeletePoint', payload: { shapeId, pointIndex: node } })
  deselectNode()
}

export function moveNode(shapeId: string, node: number, { x, y }: Point): void {
  commandSeries().send({ type: 'MovePoint', payload: { shapeId, pointIndex: node, x, y } })
  selectNode(shapeId, node)
}

/** The new node is selected: the next drag or key is meant for it. */
export function insertNode(shapeId: string, afterIndex: number, { x, y }: Point): void {
  const { tabId, send, step } = commandSeries()
  send({ type: 'InsertPoint', payload: { shapeId, afterIndex, x, y } })
  step(async () => tabId === shownTabId() && selectNode(shapeId, afterIndex + 1))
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
