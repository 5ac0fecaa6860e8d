// The rails of a column and the sides of a block are drawn alike.
import type { Pen } from '../../stage/pen/pen'
import type { ToolClick } from '../clicked-path'

/** The colour of rails and of the sides of a block. */
export const RAIL = 'rgba(34,211,238,0.95)'
export const RAIL_LINE = { stroke: RAIL, width: 2 }
/** From each click to the one across. */
export const RUNG = { stroke: RAIL, opacity: 0.8 }

export const paintClicks = (pen: Pen, clicks: readonly ToolClick[], fill = RAIL) => {
  for (const { p } of clicks) pen.dot(p, 3, { fill, stroke: RAIL })
}
