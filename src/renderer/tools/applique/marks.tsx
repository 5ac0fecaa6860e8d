import { DraftMarks } from '../marks/DraftMarks'
import { APPLIQUE } from '../marks/inks'
import { paintRing } from '../marks/paint-points'
import type { BoundaryDraft } from './drawing-boundary'

const paint = paintRing(APPLIQUE, [8, 4])
export const BoundaryMarks = () => <DraftMarks<BoundaryDraft> kind="applique" paint={paint} />
