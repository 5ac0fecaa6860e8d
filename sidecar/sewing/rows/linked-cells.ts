// Cells that don't touch, because something sewn later lies between them or a neck is thinner than a row, are linked
// where they come nearest, so that one thread can sew them all.
import type { Cell, CellEnd } from './cells'
import type { Rows } from './rows'

/** Two spans that lie near each other, and how far they are apart. */
interface Bridge {
  a: number
  b: number
  distance: number
}

/** Links the cells until all of them hang together. Cells are cut where a bridge leaves them in the middle. */
export function linkCells(cells: Cell[], rows: Rows): void {
  const group = cellGroups(cells)
  let groups = Math.max(...group) + 1
  if (groups < 2) return

  const cellOf = new Int32Array(rows.from.length)
  cells.forEach(({ spans }, cell) => {
    for (const span of spans) cellOf[span] = cell
  })
  const groupOf = (span: number) => group[cellOf[span]]

  // The shortest bridges first, and none between cells that hang together already.
  const joined = Int32Array.from({ length: groups }, (_, i) => i)
  const root = (of: number): number => {
    let at = of
    while (joined[at] !== at) at = joined[at]
    joined[of] = at
    return at
  }
  const bridges = [...bridgesAlong(rows, groupOf), ...bridgesAcross(cells, rows, groupOf)]
  bridges.sort((a, b) => a.distance - b.distance)
  for (const { a, b } of bridges) {
    const from = root(groupOf(a))
    const to = root(groupOf(b))
    if (from === to) continue
    joined[from] = to
    groups--
    const ends = [a, b].map((span) => {
      const cell = cellOf[span]
      const end = cutCell(cells, cell, cells[cell].spans.indexOf(span))
      // The part that was cut off belongs to the same group.
      if (cells.length > group.length) {
        group.push(group[cell])
        for (const cut of cells[cells.length - 1].spans) cellOf[cut] = cells.length - 1
      }
      return { cell, end }
    })
    linkEnds(cells, ends[0], ends[1])
    if (groups < 2) return
  }
}

/** For each cell the number of the group that it hangs together with. */
function cellGroups(cells: readonly Cell[]): number[] {
  const group: number[] = new Array(cells.length).fill(-1)
  let groups = 0
  for (let seed = 0; seed < cells.length; seed++) {
    if (group[seed] >= 0) continue
    const members = [seed]
    group[seed] = groups
    for (const cell of members) {
      for (const link of cells[cell].links) {
        if (group[link.cell] >= 0) continue
        group[link.cell] = groups
        members.push(link.cell)
      }
    }
    groups++
  }
  return group
}

/** Neighbours on one row. */
function bridgesAlong({ v, first, from, to }: Rows, groupOf: (span: number) => number): Bridge[] {
  const bridges: Bridge[] = []
  for (let row = 0; row < v.length; row++) {
    for (let span = first[row] + 1; span < first[row + 1]; span++) {
      if (groupOf(span) === groupOf(span - 1)) continue
      bridges.push({ a: span - 1, b: span, distance: from[span] - to[span - 1] })
    }
  }
  return bridges
}

/** From each end of a cell to the nearest span of another group on the rows before and after it. */
function bridgesAcross(
  cells: readonly Cell[],
  { v, first, from, to }: Rows,
  groupOf: (span: number) => number,
): Bridge[] {
  const bridges: Bridge[] = []
  for (const { row, spans } of cells) {
    for (const [span, start, step] of [
      [spans[0], row, -1],
      [spans[spans.length - 1], row + spans.length - 1, 1],
    ]) {
      let nearest: Bridge | null = null
      for (let r = start + step; r >= 0 && r < v.length; r += step) {
        const across = Math.abs(v[r] - v[start])
        if (nearest && across >= nearest.distance) break
        for (let other = first[r]; other < first[r + 1]; other++) {
          if (groupOf(other) === groupOf(span)) continue
          const along = Math.max(0, from[other] - to[span], from[span] - to[other])
          const distance = Math.hypot(across, along)
          if (!nearest || distance < nearest.distance) nearest = { a: span, b: other, distance }
        }
      }
      if (nearest) bridges.push(nearest)
    }
  }
  return bridges
}

interface CellPlace {
  cell: number
  end: CellEnd
}

function linkEnds(cells: readonly Cell[], a: CellPlace, b: CellPlace): void {
  cells[a.cell].links.push({ end: a.end, cell: b.cell, cellEnd: b.end })
  cells[b.cell].links.push({ end: b.end, cell: a.cell, cellEnd: a.end })
}

/** Makes a row the end of its cell, by cutting the cell in two if need be, and answers which end it is. */
export function cutCell(cells: Cell[], cellIndex: number, index: number): CellEnd {
  const cell = cells[cellIndex]
  if (index === cell.spans.length - 1) return 'last'
  if (index === 0) return 'first'
  const rest: Cell = {
    row: cell.row + index + 1,
    spans: cell.spans.slice(index + 1),
    links: cell.links.filter((link) => link.end === 'last'),
  }
  const restIndex = cells.push(rest) - 1
  for (const link of rest.links) {
    for (const back of cells[link.cell].links) {
      if (back.cell === cellIndex && back.cellEnd === 'last' && back.end === link.cellEnd)
        back.cell = restIndex
    }
  }
  cell.spans = cell.spans.slice(0, index + 1)
  cell.links = cell.links.filter((link) => link.end === 'first')
  linkEnds(cells, { cell: cellIndex, end: 'last' }, { cell: restIndex, end: 'first' })
  return 'last'
}
