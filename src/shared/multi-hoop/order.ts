// The order in which the hoopings of a grid are sewn, and numbered.
import type { Hooping, MultiHoopLayout } from '../document/multi-hoop-layout'
import { cellIndex } from './layout'

export const MULTI_HOOP_ORDERS = ['rows', 'columns', 'centre'] as const
export type HoopingOrder = (typeof MULTI_HOOP_ORDERS)[number]

type Cell = Pick<Hooping, 'row' | 'col'>

export const rowByRowOrder = (rows: number, cols: number): Cell[] =>
  Array.from({ length: rows * cols }, (_, index) => ({ row: Math.floor(index / cols), col: index % cols }))

function orderCells(rows: number, cols: number, order: HoopingOrder): Cell[] {
  const cells = rowByRowOrder(rows, cols)
  if (order === 'columns') return cells.sort((a, b) => a.col - b.col || a.row - b.row)
  // Twice the distance from the middle, squared, is a whole number: cells that are equally far stay in their order.
  const fromCentre = ({ row, col }: Cell) => (2 * row - rows + 1) ** 2 + (2 * col - cols + 1) ** 2
  return order === 'centre' ? cells.sort((a, b) => fromCentre(a) - fromCentre(b)) : cells
}

/** The positions of a frame keep the frame's order, and a grid that lacks a cell keeps its own. */
export function withOrder(layout: MultiHoopLayout, order: HoopingOrder): MultiHoopLayout {
  if (layout.kind === 'multiPosition') return layout
  const places = orderCells(layout.rows, layout.cols, order).map(({ row, col }) =>
    cellIndex(layout, row, col),
  )
  if (places.includes(-1)) return layout
  return { ...layout, hoopings: places.map((place) => layout.hoopings[place]) }
}

export function orderOf({ rows, cols, hoopings }: MultiHoopLayout): HoopingOrder | 'custom' {
  const matches = (order: HoopingOrder) =>
    hoopings.length === rows * cols &&
    orderCells(rows, cols, order).every(
      ({ row, col }, index) => hoopings[index].row === row && hoopings[index].col === col,
    )
  return MULTI_HOOP_ORDERS.find(matches) ?? 'custom'
}
