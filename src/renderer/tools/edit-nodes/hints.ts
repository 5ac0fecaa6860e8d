import { type Hints, hint } from '../../tool-kit/hints'

export const editNodesHints: Hints = ({ selected }) => [
  selected !== 1 && hint('reshapeNodes'),
  hint('reshapeDragAdd'),
  hint('reshapeDelete'),
  hint('reshapeDouble'),
]
