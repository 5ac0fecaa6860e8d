import { NodeHandles } from '../edit-nodes/NodeHandles'
import { Marquee } from './Marquee'
import { SelectionBox } from './SelectionBox'
import { SnapGuides } from './SnapGuides'

export const SelectMarks = () => (
  <>
    <NodeHandles />
    <Marquee />
    <SnapGuides />
    <SelectionBox />
  </>
)
