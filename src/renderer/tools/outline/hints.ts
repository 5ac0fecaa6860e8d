import { draftOf } from '../../tool-kit/draft'
import { type Hints, hint } from '../../tool-kit/hints'
import type { OutlineDraft } from './drawing'

export const outlineHints: Hints = ({ draft, swap }) => {
  const isDrawing = draftOf<OutlineDraft>(draft, 'outline') !== null
  return [
    hint(isDrawing ? 'clickAddPoints' : 'clickCanvasStart'),
    isDrawing && swap !== null && hint('zxMidShape'),
    swap,
    hint('altClickSelect'),
  ]
}
