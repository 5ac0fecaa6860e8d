// Which colours of an artwork lie beside each other: one thread for two that don't loses nothing.
import { boxHeight, boxUnion, boxWidth, pointsBox } from '../geometry/box'
import { type CellGrid, cellsWithin } from '../geometry/cells-within'
import type { TracedRegion } from './traced-picture'

/** Cells along the longer side of the artwork. */
const CELLS = 200
/** Fewer neighbouring cells are a corner. */
const LEAST_CONTACT = 3

/** For each colour those that touch it, as far as they are seen. */
export function colourContacts(shapes: readonly TracedRegion[]): ReadonlyMap<string, ReadonlySet<string>> {
  const contacts = new Map(shapes.map(({ hex }) => [hex, new Set<string>()]))
  const box = boxUnion(shapes.map(({ points }) => pointsBox(points)))
  if (!box) return contacts
  const cell = Math.max(boxWidth(box), boxHeight(box)) / CELLS || 1
  const columns = Math.ceil(boxWidth(box) / cell) + 1
  const rows = Math.ceil(boxHeight(box) / cell) + 1
  const grid: CellGrid = { x: box.minX, y: box.minY, width: cell, height: cell, columns, rows }
  const hexes = [...contacts.keys()]
  const places = new Map(hexes.map((hex, i) => [hex, i + 1]))
  const seen = new Uint16Array(columns * rows)
  for (const { hex, role, points, holes = [] } of shapes) {
    if (role === 'outline') continue
    cellsWithin([points, ...holes], grid, (column, row) => {
      seen[row * columns + column] = places.get(hex)!
    })
  }
  const counts = new Map<number, number>()
  const look = (one: number, other: number) => {
    if (one === other || !one || !other) return
    const pair = Math.min(one, other) * 65536 + Math.max(one, other)
    counts.set(pair, (counts.get(pair) ?? 0) + 1)
  }
  seen.forEach((colour, at) => {
    if ((at + 1) % columns) look(colour, seen[at + 1])
    if (at + columns < seen.length) look(colour, seen[at + columns])
  })
  for (const [pair, count] of counts) {
    if (count < LEAST_CONTACT) continue
    const [one, other] = [hexes[Math.floor(pair / 65536) - 1], hexes[(pair % 65536) - 1]]
    contacts.get(one)!.add(other)
    contacts.get(other)!.add(one)
  }
  return contacts
}
