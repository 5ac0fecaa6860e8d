import type { Pen } from '../../stage/pen/pen'
import { clickedPath } from '../../tool-kit/clicked-path'
import { DraftMarks, type DraftScene } from '../../tool-kit/marks/DraftMarks'
import { WHITE } from '../../tool-kit/marks/inks'
import { paintClicks, RAIL, RAIL_LINE, RUNG } from '../../tool-kit/marks/paint-clicks'
import type { PunchDraft } from './placing-pairs'

function paintSides(pen: Pen, { clicks }: PunchDraft, { cursor }: DraftScene): void {
  const sideA = clicks.filter((_, i) => i % 2 === 0)
  const sideB = clicks.filter((_, i) => i % 2 === 1)
  for (const side of [sideA, sideB]) pen.line(clickedPath(side), RAIL_LINE)
  sideB.forEach(({ p }, pair) => {
    pen.line([sideA[pair].p, p], RUNG)
  })
  const last = sideA.at(-1)
  if (last && cursor) pen.line([last.p, cursor], { stroke: RAIL, width: 1.5, dash: [6, 4], opacity: 0.75 })
  paintClicks(pen, sideA)
  paintClicks(pen, sideB, WHITE)
}

export const PunchMarks = () => <DraftMarks<PunchDraft> kind="punch" paint={paintSides} />
