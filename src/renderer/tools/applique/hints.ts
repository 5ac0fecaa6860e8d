import { type Hints, hint } from '../hints'

export const appliqueHints: Hints = () => [
  hint('appliqueBoundary'),
  hint('appliqueEnter'),
  hint('appliqueEsc'),
]
