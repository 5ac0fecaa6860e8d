// Stitches that go on in one direction make a row. Rows that lie side by side and are sewn to and fro make a surface:
// a satin when a row is one stitch, else a fill.
import { type Point, pointMiddle } from '../../../src/shared/geometry/point'
import type { MachineDesign } from '../../../src/shared/machine-files/machine-design'

export interface Row {
  /** The needle points at its ends. */
  from: number
  to: number
  length: number
  /** Its direction, at length 1. */
  alongX: number
  alongY: number
}

/** A stitch that turns from the way of its row by more than this (45°) begins another. */
const SAME_WAY = Math.SQRT1_2

export function rowBetween({ x, y }: MachineDesign, { from, to }: { from: number; to: number }): Row {
  const [dx, dy] = [x[to] - x[from], y[to] - y[from]]
  const length = Math.hypot(dx, dy)
  return { from, to, length, alongX: dx / (length || 1), alongY: dy / (length || 1) }
}

export const rowMiddle = ({ x, y }: MachineDesign, { from, to }: Row): Point =>
  pointMiddle({ x: x[from], y: y[from] }, { x: x[to], y: y[to] })

/** The rows of an unbroken run of stitches, from the needle point `from` up to, not including, `to`. */
export function rowsOf(design: MachineDesign, from: number, to: number): Row[] {
  const { x, y } = design
  const rows: Row[] = []
  let start = from
  const close = (end: number) => {
    const row = rowBetween(design, { from: start, to: end })
    if (row.length) rows.push(row)
    start = end
  }
  for (let i = from + 1; i < to; i++) {
    const [dx, dy] = [x[i] - x[i - 1], y[i] - y[i - 1]]
    const [rowX, rowY] = [x[i - 1] - x[start], y[i - 1] - y[start]]
    const onward = dx * rowX + dy * rowY
    if (onward < SAME_WAY * Math.hypot(dx, dy) * Math.hypot(rowX, rowY)) close(i - 1)
  }
  if (start < to - 1) close(to - 1)
  return rows
}
