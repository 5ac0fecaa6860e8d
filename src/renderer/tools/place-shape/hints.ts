import { draftOf } from '../draft'
import { type Hints, hint } from '../hints'
import type { ShapeDraft } from './placing-shape'

export const placingHints: Hints = ({ draft }) => {
  const placing = draftOf<ShapeDraft>(draft, 'presetShape')?.shape.label
  return [
    placing ? hint('dragToSizePlace', { placing }) : hint('dragToSizePlaceShape'),
    hint('warpFreely'),
    hint('smallestClean'),
    hint('escCancel'),
  ]
}
