import type { Thread } from '../thread'
import { type RowStyle, sewCell } from './back-and-forth'
import type { Cell } from './cells'
import { joinCells } from './joined-cells'
import type { Rows } from './rows'

/** Sews all rows as one unbroken thread, beginning where it is and ending at `exit` when one is given. */
export function sewRows(thread: Thread, rows: Rows, style: RowStyle, exit?: { x: number; y: number }): void {
  const { from, to } = rows
  const sewnRows = ({ row, spans }: Cell): number => {
    if (!style.picked) return spans.length
    let count = 0
    for (let i = 0; i < spans.length; i++) count += style.picked[row + i]
    return count
  }
  joinCells(
    thread,
    rows,
    {
      wanted: (cell) => sewnRows(cell) > 0,
      begin(cell, start, at, finish) {
        const firstSpan = cell.spans[start === 'first' ? 0 : cell.spans.length - 1]
        const lastSpan = cell.spans[start === 'first' ? cell.spans.length - 1 : 0]
        let low = !at || Math.abs(from[firstSpan] - at.u) <= Math.abs(to[firstSpan] - at.u)
        if (finish) {
          // Each row changes the side.
          const endsLow = Math.abs(from[lastSpan] - finish.u) <= Math.abs(to[lastSpan] - finish.u)
          low = endsLow === (sewnRows(cell) % 2 === 0)
        }
        return low ? from[firstSpan] : to[firstSpan]
      },
      sew: (cell, start, beginU) =>
        sewCell(
          thread,
          rows,
          cell,
          start,
          beginU === from[cell.spans[start === 'first' ? 0 : cell.spans.length - 1]],
          style,
        ),
    },
    exit,
  )
}
