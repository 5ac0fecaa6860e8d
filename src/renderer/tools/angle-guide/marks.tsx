/*
 * Draws the draft of kind 'angleGuide' as a dashed line; the kind must match the one in
 * GuideDraft.
 */
import { DraftMarks } from '../../tool-kit/marks/DraftMarks'
import { GUIDE } from '../../tool-kit/marks/inks'
import { paintLine } from '../../tool-kit/marks/paint-points'
import type { GuideDraft } from './laying-guide'

const paint = paintLine(GUIDE, [6, 4])
export const GuideMarks = () => <DraftMarks<GuideDraft> kind="angleGuide" paint={paint} />
