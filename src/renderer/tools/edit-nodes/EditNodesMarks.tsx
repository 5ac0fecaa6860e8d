import { SnapGuides } from '../select/SnapGuides'
import { NodeHandles } from './NodeHandles'

export const EditNodesMarks = () => (
  <>
    <NodeHandles areEdited />
    <SnapGuides />
  </>
)
