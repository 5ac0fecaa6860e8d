/*
 * Gives the same three hints whatever is selected or drawn.
 */
import { type Hints, hint } from '../../tool-kit/hints'

export const appliqueHints: Hints = () => [
  hint('appliqueBoundary'),
  hint('appliqueEnter'),
  hint('appliqueEsc'),
]
