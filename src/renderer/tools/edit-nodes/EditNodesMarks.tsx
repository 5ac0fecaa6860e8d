/*
 * Draws the selected object's nodes as edited ones, with snap guides.
 */
import { SnapGuides } from '../move-objects/SnapGuides'
import { NodeHandles } from './NodeHandles'

export const EditNodesMarks = () => (
  <>
    <NodeHandles areEdited />
    <SnapGuides />
  </>
)
