import { draftOf } from '../../tool-kit/draft'
import { type Hints, hint } from '../../tool-kit/hints'
import type { ColumnDraft } from './placing-rails'

export const columnHints: Hints = ({ draft, swap }) => {
  const column = draftOf<ColumnDraft>(draft, 'satinColumn')
  return [
    hint(column?.railA.length ? 'satinRailB' : 'satinRailA'),
    hint(column?.curve ? 'satinCurved' : 'satinStraight'),
    swap,
    hint('escDiscardRail'),
    hint('railsNotCross'),
  ]
}
