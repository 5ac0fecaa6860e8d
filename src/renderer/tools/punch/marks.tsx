import { sewnHoles, sewnOutline } from '../../../shared/outlines/shape-outline'
import type { Pen } from '../../stage/pen/pen'
import { DraftMarks, type DraftScene } from '../../tool-kit/marks/DraftMarks'
import { WHITE } from '../../tool-kit/marks/inks'
import { paintClicks, RAIL, RAIL_LINE, RUNG } from '../../tool-kit/marks/paint-clicks'
import type { PunchDraft } from './placing-pairs'
import { punchBlock, punchSides } from './punch-block'

/** The block as it would be made now, and the click that has no partner yet. */
function paintBlock(pen: Pen, { clicks }: PunchDraft, { cursor }: DraftScene): void {
  const block = punchBlock(clicks)
  if (block) pen.rings([sewnOutline(block), ...sewnHoles(block)], RAIL_LINE)
  const [sideA, sideB] = punchSides(clicks)
  sideB.forEach(({ p }, pair) => {
    pen.line([sideA[pair].p, p], RUNG)
  })
  const single = clicks.slice(2 * sideB.length)
  const next = [...sideA.slice(-1), ...single].map(({ p }) => p)
  pen.line(next, RAIL_LINE)
  const last = next.at(-1)
  if (last && cursor) pen.line([last, cursor], { stroke: RAIL, width: 1.5, dash: [6, 4], opacity: 0.75 })
  paintClicks(pen, [...sideA, ...single])
  paintClicks(pen, sideB, WHITE)
}

export const PunchMarks = () => <DraftMarks<PunchDraft> kind="punch" paint={paintBlock} />
