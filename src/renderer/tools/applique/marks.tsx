/*
 * Draws the draft of kind 'applique' as a dashed ring; the kind must match the one in
 * BoundaryDraft.
 */
import { DraftMarks } from '../../tool-kit/marks/DraftMarks'
import { APPLIQUE } from '../../tool-kit/marks/inks'
import { paintRing } from '../../tool-kit/marks/paint-points'
import type { BoundaryDraft } from './drawing-boundary'

const paint = paintRing(APPLIQUE, [8, 4])
export const BoundaryMarks = () => <DraftMarks<BoundaryDraft> kind="applique" paint={paint} />
