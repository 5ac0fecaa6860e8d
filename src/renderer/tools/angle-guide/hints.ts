/*
 * Lists the hints; the one on direction lines shows only while the shape has some.
 */
import { type Hints, hint } from '../../tool-kit/hints'

export const guideHints: Hints = ({ shape }) => [
  hint('guideLay'),
  !!shape?.directionLines?.length && hint('guidesLinesGiveWay'),
  hint('guideEnter'),
  hint('guideEscFill'),
]
