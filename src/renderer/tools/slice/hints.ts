/*
 * Picks the hints of the cutting tool from its draft, the note and the number of selected objects.
 */
import { draftOf } from '../../tool-kit/draft'
import { type Hints, hint } from '../../tool-kit/hints'
import type { CutDraft } from './placing-cut'

export const sliceHints: Hints = ({ draft, note, selected }) => [
  note,
  hint(draftOf<CutDraft>(draft, 'slice')?.cut.length ? 'sliceBendCut' : 'sliceStartBend'),
  selected ? hint('sliceCutsCount', { count: selected }) : hint('sliceCutsAll'),
  hint('shiftSteps'),
]
