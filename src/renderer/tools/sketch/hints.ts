import { type Hints, hint } from '../../tool-kit/hints'

const sketchHints =
  (press: string): Hints =>
  ({ swap }) => [hint(press), swap, hint('sketchSmoothed'), hint('drawAgainEsc')]

export const sketchShapeHints = sketchHints('pressHoldShape')
export const sketchLineHints = sketchHints('pressHoldLine')
