// The hoopings of a layout by their rows and columns.
import type { Box } from '../../src/shared/geometry/box'
import type { SplitCell } from '../../src/shared/multi-hoop/split'

interface Hooping {
  field: Box
  /** What of the field may be sewn. */
  usable: Box
  row: number
  column: number
}

export interface HoopingGrid {
  hoopings: readonly Hooping[]
  /** The hooping that sews each cell, row by row. A cell that the layout leaves out goes to the nearest hooping. */
  sewnBy: Int32Array
}

/** @param boundaries how many there are between columns, and between rows */
export function hoopingGrid(cells: readonly SplitCell[], boundaries: { x: number; y: number }): HoopingGrid {
  const hoopings = cells.map(({ x, y, w, h, ux, uy, uw, uh, row, col }) => ({
    field: { minX: x, minY: y, maxX: x + w, maxY: y + h },
    usable: { minX: ux, minY: uy, maxX: ux + uw, maxY: uy + uh },
    row,
    column: col,
  }))
  const columns = boundaries.x + 1
  const sewnBy = Int32Array.from({ length: columns * (boundaries.y + 1) }, (_, cell) => {
    const away = ({ row, column }: Hooping) =>
      Math.hypot(row - Math.floor(cell / columns), column - (cell % columns))
    return hoopings.reduce((best, hooping, i) => (away(hooping) < away(hoopings[best]) ? i : best), 0)
  })
  return { hoopings, sewnBy }
}
