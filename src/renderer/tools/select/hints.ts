import { type Hints, hint } from '../../tool-kit/hints'

const HINTS = [
  ...['selClickShape', 'selMarquee', 'selDragMove', 'selArrows', 'selCtrlEdge', 'selDel', 'selHandleRotate'],
  ...['selDuplicates', 'selGroups', 'selPgUp'],
]

export const selectHints: Hints = ({ selected }) => (selected ? [] : HINTS.map((key) => hint(key)))
