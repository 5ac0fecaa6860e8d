import type { Thread } from '../thread'
import { type RowStyle, sewCell } from './back-and-forth'
import type { Cell, CellEnd } from './cells'
import { joinCells } from './joined-cells'
import { otherEnd } from './route'
import type { Rows } from './rows'

/** What a way counts that leads under the rows of its cell, and not over finished ones. */
const COVERED = 0.1

/** Sews all rows as one unbroken thread, beginning where it is and ending at `exit` when one is given. */
export function sewRows(thread: Thread, rows: Rows, style: RowStyle, exit?: { x: number; y: number }): void {
  const { from, to } = style.ends
  const sewnRows = ({ row, spans }: Cell): number => {
    if (!style.picked) return spans.length
    let count = 0
    for (let i = 0; i < spans.length; i++) count += style.picked[row + i]
    return count
  }
  /** The first row of a cell that is sewn when the work begins at an end. */
  const firstSewn = ({ row, spans }: Cell, start: CellEnd): number => {
    const step = start === 'first' ? 1 : -1
    let index = start === 'first' ? 0 : spans.length - 1
    while (style.picked && !style.picked[row + index]) index += step
    return index
  }
  joinCells(
    thread,
    rows,
    {
      open: style.open,
      isSewn: (row) => !style.picked || style.picked[row] === 1,
      grooved: style.grooved,
      ground: style.ground,
      isCover: style.isCover,
      ends: style.borderEnds,
      wanted: (cell) => sewnRows(cell) > 0,
      begin(cell, start, at, onward) {
        const first = firstSewn(cell, start)
        const firstSpan = cell.spans[first]
        const lastSpan = cell.spans[firstSewn(cell, otherEnd(start))]
        // Each row changes the side.
        const isEven = sewnRows(cell) % 2 === 0
        const wayFrom = (low: boolean): number => {
          const end = low === isEven ? from[lastSpan] : to[lastSpan]
          const leaving = onward ? Math.max(0, onward.from - end, end - onward.to) : 0
          const arriving = at ? Math.abs((low ? from : to)[firstSpan] - at.u) : 0
          return leaving + COVERED * arriving
        }
        const low = wayFrom(true) <= wayFrom(false)
        return { u: low ? from[firstSpan] : to[firstSpan], v: rows.v[cell.row + first] }
      },
      sew: (cell, start, begin) =>
        sewCell(thread, rows, cell, start, begin.u === from[cell.spans[firstSewn(cell, start)]], style),
    },
    exit,
  )
}
