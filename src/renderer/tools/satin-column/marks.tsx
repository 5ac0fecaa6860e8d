import { railRunsBack } from '../../../shared/document/satin-column'
import type { Pen } from '../../stage/pen/pen'
import { clickedPath, type ToolClick } from '../../tool-kit/clicked-path'
import { DraftMarks, type DraftScene } from '../../tool-kit/marks/DraftMarks'
import { paintClicks, RAIL, RAIL_LINE, RUNG } from '../../tool-kit/marks/paint-clicks'
import type { ColumnDraft } from './placing-rails'

function paintColumn(pen: Pen, draft: ColumnDraft, { cursor }: DraftScene): void {
  const { rail } = draft
  const places = (clicks: readonly ToolClick[]) => clicks.map(({ p }) => p)
  // Where a rail begins tells more than where it has come to.
  const known = rail.length < draft.railA.length ? rail.slice(0, 1) : rail
  const runsBack =
    rail.length > 0 && draft.railA.length > 0 && railRunsBack(places(draft.railA), places(known))
  const railA = runsBack ? draft.railA.toReversed() : draft.railA
  const pathA = clickedPath(railA)
  const path = clickedPath(rail)
  const across = railA[rail.length]?.p
  const next = cursor && (across || !railA.length) ? cursor : null

  if (railA.length >= 2 && rail.length) {
    const far = across && next ? [next] : []
    pen.rings([[...pathA, ...far, ...path.toReversed()]], { fill: RAIL, opacity: 0.12 })
    rail.slice(0, railA.length).forEach(({ p }, i) => {
      pen.line([railA[i].p, p], RUNG)
    })
  }
  if (across && next && railA.length >= 2)
    pen.line([across, next], { stroke: RAIL, dash: [5, 4], opacity: 0.7 })
  pen.line(pathA, RAIL_LINE)
  paintClicks(pen, railA)
  if (rail.length) pen.line(cursor ? [...path, cursor] : path, { ...RAIL_LINE, dash: [6, 4] })
  paintClicks(pen, rail)
}

export const ColumnMarks = () => <DraftMarks<ColumnDraft> kind="satinColumn" paint={paintColumn} />
