import { type Hints, hint } from '../../tool-kit/hints'

export const measureHints: Hints = () => [hint('measureDrag'), hint('measureLine')]
