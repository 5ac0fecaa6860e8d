// What is seen of each colour of an artwork, and which ones lie beside each other: one thread for two that don't loses nothing.
import { boxHeight, boxUnion, boxWidth, pointsBox } from '../../geometry/box'
import { type CellGrid, cellsWithin } from '../../geometry/cells-within'
import { polylineLength, polylineResampled } from '../../geometry/polyline'
import type { TracedRegion } from '../traced/traced-picture'

/** Cells along the longer side of the artwork. */
const CELLS = 200
/** Fewer neighbouring cells are a corner. */
const LEAST_CONTACT = 3

export interface ColourInArtwork {
  /** Of the artwork's box, 0 to 1. */
  readonly share: number
  /** Those that touch it. */
  readonly beside: ReadonlySet<string>
}

export function colourContacts(shapes: readonly TracedRegion[]): ReadonlyMap<string, ColourInArtwork> {
  const contacts = new Map(shapes.map(({ hex }) => [hex, { share: 0, beside: new Set<string>() }]))
  const box = boxUnion(shapes.map(({ points }) => pointsBox(points)))
  if (!box) return contacts
  const cell = Math.max(boxWidth(box), boxHeight(box)) / CELLS || 1
  const columns = Math.ceil(boxWidth(box) / cell) + 1
  const rows = Math.ceil(boxHeight(box) / cell) + 1
  const grid: CellGrid = { x: box.minX, y: box.minY, width: cell, height: cell, columns, rows }
  const hexes = [...contacts.keys()]
  const places = new Map(hexes.map((hex, i) => [hex, i + 1]))
  const seen = new Uint16Array(columns * rows)
  for (const { hex, role, points, holes = [], open } of shapes) {
    const place = places.get(hex)!
    if (role === 'fill') {
      cellsWithin([points, ...holes], grid, (column, row) => {
        seen[row * columns + column] = place
      })
      continue
    }
    const way = open ? points : [...points, points[0]]
    for (const { x, y } of polylineResampled(way, Math.ceil(polylineLength(way) / cell) + 1))
      seen[Math.floor((y - box.minY) / cell) * columns + Math.floor((x - box.minX) / cell)] = place
  }
  const counts = new Map<number, number>()
  const look = (one: number, other: number) => {
    if (one === other || !one || !other) return
    const pair = Math.min(one, other) * 65536 + Math.max(one, other)
    counts.set(pair, (counts.get(pair) ?? 0) + 1)
  }
  seen.forEach((colour, at) => {
    if (colour) contacts.get(hexes[colour - 1])!.share += 1 / seen.length
    if ((at + 1) % columns) look(colour, seen[at + 1])
    if (at + columns < seen.length) look(colour, seen[at + columns])
  })
  for (const [pair, count] of counts) {
    if (count < LEAST_CONTACT) continue
    const [one, other] = [hexes[Math.floor(pair / 65536) - 1], hexes[(pair % 65536) - 1]]
    contacts.get(one)!.beside.add(other)
    contacts.get(other)!.beside.add(one)
  }
  return contacts
}
