// Which part of an artwork lies on top in each place, and beside which others it's seen.
import { boxExpanded, boxHeight, boxUnion, boxWidth } from '../geometry/box'
import { type CellGrid, cellsWithin } from '../geometry/cells-within'
import type { Point } from '../geometry/point'
import type { Part } from './planned-parts'

/** The drawing is looked at in cells of this size. */
const CELL = 4

/** The number of the part that lies on top at a place; none where that is the cloth. */
export type SeenAt = (place: Point) => number | undefined

/** `cells` has the number of the part on top of each, or `CLOTH`. */
export interface Topmost {
  readonly at: SeenAt
  readonly cells: Int32Array
  readonly columns: number
}

export const CLOTH = -1

export function topmost(parts: readonly Part[]): Topmost {
  const parted = boxUnion(parts.map((part) => part.box))
  // All round it, cloth is seen.
  const box = parted && boxExpanded(parted, CELL)
  if (!box) return { at: () => undefined, cells: new Int32Array(0), columns: 1 }
  const grid: CellGrid = {
    x: box.minX,
    y: box.minY,
    width: CELL,
    height: CELL,
    columns: Math.ceil(boxWidth(box) / CELL) + 1,
    rows: Math.ceil(boxHeight(box) / CELL) + 1,
  }
  const cells = new Int32Array(grid.columns * grid.rows).fill(CLOTH)
  for (const [at, { region }] of parts.entries()) {
    const { role, outline, holes = [] } = region.whole.sewn
    if (role === 'outline') continue
    cellsWithin([outline, ...holes], grid, (column, row) => {
      cells[row * grid.columns + column] = at
    })
  }
  const at: SeenAt = ({ x, y }) => {
    const [column, row] = [Math.floor((x - box.minX) / CELL), Math.floor((y - box.minY) / CELL)]
    if (column < 0 || row < 0 || column >= grid.columns || row >= grid.rows) return undefined
    const found = cells[row * grid.columns + column]
    return found === CLOTH ? undefined : found
  }
  return { at, cells, columns: grid.columns }
}

/** Beside how many cells of each other part, or of the cloth, a part is seen. */
export type Border = ReadonlyMap<number, number>

export function seenBorders({ cells, columns }: Topmost): ReadonlyMap<number, Border> {
  const borders = new Map<number, Map<number, number>>()
  const count = (part: number, other: number) => {
    const border = borders.get(part) ?? new Map<number, number>()
    borders.set(part, border.set(other, (border.get(other) ?? 0) + 1))
  }
  const look = (one: number, other: number) => {
    if (one === other) return
    count(one, other)
    count(other, one)
  }
  cells.forEach((part, cell) => {
    look(part, (cell + 1) % columns ? cells[cell + 1] : CLOTH)
    look(part, cells[cell + columns] ?? CLOTH)
  })
  return borders
}
