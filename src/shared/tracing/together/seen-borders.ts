// Beside which others each part of an artwork is seen.
import { boxExpanded, boxHeight, boxUnion, boxWidth } from '../../geometry/box'
import { type CellGrid, cellsWithin } from '../../geometry/cells-within'
import type { Part } from './planned-parts'

/** The drawing is looked at in cells of this size. */
const CELL = 4

/** Beside how many cells of each other part a part is seen; null is the cloth. */
export type Border = ReadonlyMap<Part | null, number>

/** `parts` in the order in which they lie on one another. Hidden ones have no border. */
export function seenBorders(parts: readonly Part[]): ReadonlyMap<Part, Border> {
  const borders = new Map<Part, Map<Part | null, number>>()
  const parted = boxUnion(parts.map((part) => part.box))
  if (!parted) return borders
  // All round it, cloth is seen.
  const box = boxExpanded(parted, CELL)
  const grid: CellGrid = {
    x: box.minX,
    y: box.minY,
    width: CELL,
    height: CELL,
    columns: Math.ceil(boxWidth(box) / CELL) + 1,
    rows: Math.ceil(boxHeight(box) / CELL) + 1,
  }
  const seen = new Array<Part | null>(grid.columns * grid.rows).fill(null)
  for (const part of parts) {
    const { role, outline, holes = [] } = part.region.whole.sewn
    if (role === 'outline') continue
    cellsWithin([outline, ...holes], grid, (column, row) => {
      seen[row * grid.columns + column] = part
    })
  }
  const count = (part: Part | null, other: Part | null) => {
    if (!part) return
    const border = borders.get(part) ?? new Map<Part | null, number>()
    borders.set(part, border.set(other, (border.get(other) ?? 0) + 1))
  }
  const look = (one: Part | null, other: Part | null) => {
    if (one === other) return
    count(one, other)
    count(other, one)
  }
  seen.forEach((part, cell) => {
    look(part, (cell + 1) % grid.columns ? seen[cell + 1] : null)
    look(part, seen[cell + grid.columns] ?? null)
  })
  return borders
}
