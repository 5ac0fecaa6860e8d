// Cells that don't touch, because something sewn later lies between them or a neck is thinner than a row, are linked
// where they come nearest, so that one thread can sew them all.
import { JoinedSets } from '../joined-sets'
import type { Cell, CellEnd } from './cells'
import type { Rows } from './rows'

/** Two spans that lie near each other, and how far they are apart. */
interface Bridge {
  a: number
  b: number
  distance: number
}

/** Parts that cover less than this are left out where there are others: 0.15 mm². */
const SPECK = 15

/**
 * Links the cells until all of them hang together. Cells are cut where a bridge leaves them in the middle. The rows may have
 * spans that belong to none of the cells.
 */
export function linkCells(cells: Cell[], rows: Rows): void {
  const cellOf = new Int32Array(rows.from.length).fill(-1)
  cells.forEach(({ spans }, cell) => {
    for (const span of spans) cellOf[span] = cell
  })
  // In each round every group but the largest finds its nearest neighbour: beside it where they share a row, else above or
  // below. There always is one, so each round leaves fewer groups.
  for (let groups = cellGroups(cells); groups.count > 1; groups = cellGroups(cells)) {
    joinGroups(cells, rows, groups, cellOf)
  }
}

function joinGroups(cells: Cell[], rows: Rows, { of: group, count }: CellGroups, cellOf: Int32Array): void {
  /** Below 0 for a span that was left out. */
  const groupOf = (span: number) => (cellOf[span] < 0 ? -1 : group[cellOf[span]])
  const joined = new JoinedSets(count)
  const sizes = new Int32Array(count)
  cells.forEach(({ spans }, cell) => {
    sizes[group[cell]] += spans.length
  })
  const largest = sizes.indexOf(sizes.reduce((most, size) => Math.max(most, size)))
  const seekers = cells.filter((_, cell) => group[cell] !== largest)
  const bridges = [...bridgesAlong(rows, groupOf), ...bridgesAcross(seekers, rows, groupOf)]
  bridges.sort((a, b) => a.distance - b.distance)
  for (const { a, b, distance } of bridges) {
    if (!joined.join(groupOf(a), groupOf(b))) continue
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
    linkEnds(cells, ends[0], ends[1], distance)
  }
}

/** The cells without parts that are too small to be seen. */
export function withoutSmallParts(cells: Cell[], { v, from, to }: Rows): Cell[] {
  const { of: group, count } = cellGroups(cells)
  if (count < 2) return cells
  const pitch = v.length > 1 ? (v[v.length - 1] - v[0]) / (v.length - 1) : 1
  const areas = new Float64Array(count)
  cells.forEach(({ spans }, cell) => {
    for (const span of spans) areas[group[cell]] += (to[span] - from[span]) * pitch
  })
  const largest = areas.reduce((most, area) => Math.max(most, area))
  return keptCells(cells, (cell) => areas[group[cell]] >= Math.min(SPECK, largest))
}

/** Some of the cells, their links renumbered. */
export function keptCells(cells: readonly Cell[], keep: (cell: number) => boolean): Cell[] {
  const place = new Int32Array(cells.length)
  let kept = 0
  for (let i = 0; i < cells.length; i++) place[i] = keep(i) ? kept++ : -1
  if (kept === cells.length) return [...cells]
  return cells
    .filter((_, i) => place[i] >= 0)
    .map((cell) => ({
      ...cell,
      links: cell.links
        .filter((link) => place[link.cell] >= 0)
        .map((link) => ({ ...link, cell: place[link.cell] })),
    }))
}

interface CellGroups {
  of: number[]
  count: number
}

/** For each cell the number of the group that it hangs together with. */
function cellGroups(cells: readonly Cell[]): CellGroups {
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
  return { of: group, count: groups }
}

/** Neighbours on one row. */
function bridgesAlong({ v, first, from, to }: Rows, groupOf: (span: number) => number): Bridge[] {
  const bridges: Bridge[] = []
  for (let row = 0; row < v.length; row++) {
    let before = -1
    for (let span = first[row]; span < first[row + 1]; span++) {
      if (groupOf(span) < 0) continue
      if (before >= 0 && groupOf(before) !== groupOf(span)) {
        bridges.push({ a: before, b: span, distance: from[span] - to[before] })
      }
      before = span
    }
  }
  return bridges
}

/** From each end of a cell to the nearest span of another group on the rows before and after it. */
function bridgesAcross(cells: readonly Cell[], rows: Rows, groupOf: (span: number) => number): Bridge[] {
  const { v, from, to } = rows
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
        for (const other of spansBeside(rows, r, from[span], to[span], groupOf)) {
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

/** The spans of a row that lie opposite a stretch, and the nearest on either side of it. */
function spansBeside(
  { first, from, to }: Rows,
  row: number,
  low: number,
  high: number,
  groupOf: (span: number) => number,
): number[] {
  let begin = first[row]
  let end = first[row + 1]
  while (begin < end) {
    const middle = (begin + end) >> 1
    if (to[middle] < low) begin = middle + 1
    else end = middle
  }
  const beside: number[] = []
  let before = begin - 1
  while (before >= first[row] && groupOf(before) < 0) before--
  if (before >= first[row]) beside.push(before)
  for (let span = begin; span < first[row + 1]; span++) {
    if (groupOf(span) < 0) continue
    beside.push(span)
    if (from[span] > high) break
  }
  return beside
}

interface CellPlace {
  cell: number
  end: CellEnd
}

function linkEnds(cells: readonly Cell[], a: CellPlace, b: CellPlace, gap?: number): void {
  cells[a.cell].links.push({ end: a.end, cell: b.cell, cellEnd: b.end, gap })
  cells[b.cell].links.push({ end: b.end, cell: a.cell, cellEnd: a.end, gap })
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
