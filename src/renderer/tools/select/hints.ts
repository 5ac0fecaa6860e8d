import { type Hints, hint } from '../../tool-kit/hints'

const HINTS = [
  ...['selClickShape', 'selMarquee', 'selDragMove', 'selArrows', 'selCtrlEdge', 'selDel', 'selHandleRotate'],
  ...['selCtrlD', 'selCtrlG', 'selPgUp'],
]

export const selectHints: Hints = ({ selected }) => (selected ? [] : HINTS.map((key) => hint(key)))
