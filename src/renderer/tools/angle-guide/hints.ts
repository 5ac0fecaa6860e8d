import { type Hints, hint } from '../hints'

export const guideHints: Hints = ({ shape }) => [
  hint('guideLay'),
  !!shape?.directionLines?.length && hint('guidesLinesGiveWay'),
  hint('guideEnter'),
  hint('guideEscFill'),
]
