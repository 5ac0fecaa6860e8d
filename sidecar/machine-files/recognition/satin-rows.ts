// Between two columns the thread may go on from a stitch of satin in the same direction, so that both look like one long row.
import type { MachineDesign } from '../../../src/shared/machine-files/machine-design'
import { type Row, rowBetween } from './rows'

/** A row this much longer than those beside it leads from one column to the next. */
const LONGER = 1.5
const FEWEST_ROWS = 5

/** The rows of one column out of those that are sewn to and fro. */
export function satinRows(design: MachineDesign, rows: readonly Row[]): Row[] {
  const isLong = (i: number, beside: number) => rows[i].length > LONGER * rows[beside].length
  let from = 0
  let to = rows.length
  for (let i = 1; i < to; i++) {
    if (!isLong(i, i - 1) || (rows[i + 1] && !isLong(i, i + 1))) continue
    if (i - from < FEWEST_ROWS) from = i
    else to = i + 1
  }
  const own = rows.slice(from, to)
  const last = own.length - 1
  if (last < 1) return own
  return [
    ...heldRow(design, own[0], 'to', own[1].length),
    ...own.slice(1, -1),
    ...heldRow(design, own[last], 'from', own[last - 1].length),
  ]
}

/** The row from its fixed end to the needle point where it is as long as another; nothing where it has none there. */
function heldRow(design: MachineDesign, row: Row, fixed: 'from' | 'to', length: number): Row[] {
  if (row.length <= LONGER * length) return [row]
  const parts = Array.from({ length: row.to - row.from - 1 }, (_, i) => {
    const at = row.from + 1 + i
    return rowBetween(design, fixed === 'from' ? { from: row.from, to: at } : { from: at, to: row.to })
  })
  const off = (part: Row) => Math.abs(part.length - length)
  const best = parts.sort((a, b) => off(a) - off(b))[0]
  return best && best.length <= LONGER * length ? [best] : []
}
