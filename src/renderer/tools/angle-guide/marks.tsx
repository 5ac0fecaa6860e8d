import { DraftMarks } from '../marks/DraftMarks'
import { GUIDE } from '../marks/inks'
import { paintLine } from '../marks/paint-points'
import type { GuideDraft } from './laying-guide'

const paint = paintLine(GUIDE, [6, 4])
export const GuideMarks = () => <DraftMarks<GuideDraft> kind="angleGuide" paint={paint} />
