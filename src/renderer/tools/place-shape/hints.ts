/*
 * Lists the hints shown while a shape is placed. The first names the shape if a presetShape draft
 * has a label.
 */
import { draftOf } from '../../tool-kit/draft'
import { type Hints, hint } from '../../tool-kit/hints'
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
