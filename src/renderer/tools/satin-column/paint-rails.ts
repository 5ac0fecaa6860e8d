// The rails of a satin column and the two sides of a block, while they are placed.
import { railRunsBack } from '../../../shared/document/satin-column'
import type { Pen } from '../../stage/pen/pen'
import { clickedPath, type ToolClick } from '..'
import type { DraftOf, DraftScene } from '../marks/draft-scene'
import { RAIL, WHITE } from '../marks/inks'

type Clicks = readonly ToolClick[]

const LINE = { stroke: RAIL, width: 2 }
const RUNG = { stroke: RAIL, opacity: 0.8 }

const dots = (pen: Pen, clicks: Clicks, fill = RAIL) => {
  for (const { p } of clicks) pen.dot(p, 3, { fill, stroke: RAIL })
}

export function paintColumn(pen: Pen, draft: DraftOf<'satinColumn'>, { cursor }: DraftScene): void {
  const { rail } = draft
  const places = (clicks: Clicks) => clicks.map(({ p }) => p)
  const runsBack =
    rail.length > 0 && draft.railA.length > 0 && railRunsBack(places(draft.railA), places(rail))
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
  pen.line(pathA, LINE)
  dots(pen, railA)
  if (rail.length) pen.line(cursor ? [...path, cursor] : path, { ...LINE, dash: [6, 4] })
  dots(pen, rail)
}

export function paintBlockSides(pen: Pen, { clicks }: DraftOf<'punch'>, { cursor }: DraftScene): void {
  const sideA = clicks.filter((_, i) => i % 2 === 0)
  const sideB = clicks.filter((_, i) => i % 2 === 1)
  for (const side of [sideA, sideB]) pen.line(clickedPath(side), LINE)
  sideB.forEach(({ p }, pair) => {
    pen.line([sideA[pair].p, p], RUNG)
  })
  const last = sideA.at(-1)
  if (last && cursor) pen.line([last.p, cursor], { stroke: RAIL, width: 1.5, dash: [6, 4], opacity: 0.75 })
  dots(pen, sideA)
  dots(pen, sideB, WHITE)
}
