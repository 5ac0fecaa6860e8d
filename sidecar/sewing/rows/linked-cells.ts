// Cells that don't touch, because something sewn later lies between them or a neck is thinner than a row, are linked
// where they come nearest, so that one thread can sew them all.
import type { Cell, CellEnd } from './cells'
import type { Rows } from './rows'

interface Place {
  cell: number
  end: CellEnd
  u: number
  v: number
}

/** Links the cells until all of them hang together. */
export function linkCells(cells: Cell[], rows: Rows): void {
  const group = new Int32Array(cells.length).fill(-1)
  const groups: number[][] = []
  for (let seed = 0; seed < cells.length; seed++) {
    if (group[seed] >= 0) continue
    const members = [seed]
    group[seed] = groups.length
    for (const cell of members) {
      for (const link of cells[cell].links) {
        if (group[link.cell] >= 0) continue
        group[link.cell] = groups.length
        members.push(link.cell)
      }
    }
    groups.push(members)
  }
  if (groups.length < 2) return

  // Grow one group by whichever other lies nearest to it. Only the ends of cells are compared: there the thread leaves.
  const places = groups.map((members) => members.flatMap((cell) => cellPlaces(cells[cell], cell, rows)))
  const nearest = groups.map((_, i) => (i === 0 ? null : nearestPlaces(places[0], places[i])))
  for (let step = 1; step < groups.length; step++) {
    let next = -1
    for (let i = 1; i < groups.length; i++) {
      const link = nearest[i]
      if (link && (next < 0 || link.distance < nearest[next]!.distance)) next = i
    }
    const { a, b } = nearest[next]!
    cells[a.cell].links.push({ end: a.end, cell: b.cell, cellEnd: b.end, apart: true })
    cells[b.cell].links.push({ end: b.end, cell: a.cell, cellEnd: a.end, apart: true })
    nearest[next] = null
    for (let i = 1; i < groups.length; i++) {
      if (!nearest[i]) continue
      const link = nearestPlaces(places[next], places[i])
      if (link.distance < nearest[i]!.distance) nearest[i] = link
    }
  }
}

function cellPlaces({ row, spans }: Cell, cell: number, { v, from, to }: Rows): Place[] {
  const last = spans.length - 1
  return [
    { cell, end: 'first', u: (from[spans[0]] + to[spans[0]]) / 2, v: v[row] },
    { cell, end: 'last', u: (from[spans[last]] + to[spans[last]]) / 2, v: v[row + last] },
  ]
}

function nearestPlaces(as: readonly Place[], bs: readonly Place[]): { a: Place; b: Place; distance: number } {
  let best = { a: as[0], b: bs[0], distance: Infinity }
  for (const a of as) {
    for (const b of bs) {
      const distance = (a.u - b.u) ** 2 + (a.v - b.v) ** 2
      if (distance < best.distance) best = { a, b, distance }
    }
  }
  return best
}
