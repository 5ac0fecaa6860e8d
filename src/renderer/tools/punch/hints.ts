import { draftOf } from '../../tool-kit/draft'
import { type Hints, hint } from '../../tool-kit/hints'
import type { PunchDraft } from './placing-pairs'

export const punchHints: Hints = ({ draft, note, swap }) => {
  const clicks = draftOf<PunchDraft>(draft, 'punch')?.clicks.length ?? 0
  return [note, hint(nextStep(clicks)), hint('punchZX'), swap]
}

function nextStep(clicks: number): string {
  if (clicks === 0) return 'punchStartSide'
  if (clicks % 2) return 'punchOtherSide'
  return clicks === 2 ? 'punchNextAgain' : 'punchNextFinish'
}
