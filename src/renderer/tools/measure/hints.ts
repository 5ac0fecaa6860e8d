import { type Hints, hint } from '../hints'

export const measureHints: Hints = () => [hint('measureDrag'), hint('measureLine')]
