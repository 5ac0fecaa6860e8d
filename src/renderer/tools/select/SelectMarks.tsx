import { NodeHandles } from '../edit-nodes/NodeHandles'
import { SnapGuides } from '../move-objects/SnapGuides'
import { Marquee } from './Marquee'
import { SelectionBox } from './SelectionBox'

export const SelectMarks = () => (
  <>
    <NodeHandles />
    <Marquee />
    <SnapGuides />
    <SelectionBox />
  </>
)
