import { type Point, pointDistance } from '../../../src/shared/geometry/point'
import { polylineLength } from '../../../src/shared/geometry/polyline'
import type { MachineDesign } from '../../../src/shared/machine-files/machine-design'
import type { RebuiltObject } from '../../../src/shared/machine-files/read-file'
import type { Row } from '../recognition/rows'
import type { SurfaceStretch } from '../recognition/stretches'
import { heldDensity } from './held-density'
import { simplifiedLine } from './simplified-line'

/** How far a rail may run beside the needle points, in tenths of a millimetre. */
const TOLERANCE = 1
/** Objects are sewn wider than drawn by this on each side. */
const WIDENED = 1
/** A row this much shorter than the one beside it is only a part of one. */
const HALF_ROW = 0.7
/** A surer column has more rows and no sudden changes of width. */
const SURE_ROWS = 12

/** The column whose satin ran from side to side like these rows. */
export function satinColumn(design: MachineDesign, stretch: SurfaceStretch, color: string): RebuiltObject {
  const { from, to } = stretch
  const rows = withoutHalfRows(stretch.rows)
  const [railA, railB] = rails(design, rows)
  const even = rows.filter(
    ({ length }, i) => i === 0 || Math.abs(length - rows[i - 1].length) < 0.3 * length + 3,
  )
  const sure = even.length / rows.length > 0.85 && rows.length >= SURE_ROWS
  return {
    kind: 'satinColumn',
    color,
    points: [...railA, ...railB.reverse()],
    railSplit: railA.length,
    density: cyclesPerMm(design, rows),
    sewKind: 'satin',
    confidence: sure ? 'high' : even.length / rows.length > 0.6 ? 'medium' : 'low',
    stitchCount: to - from,
  }
}

/** The needle may come to the first row and leave the last one in the middle of the column. */
function withoutHalfRows(rows: readonly Row[]): readonly Row[] {
  const half = (row: number, next: number) => rows[row].length < HALF_ROW * rows[next].length
  const last = rows.length - 1
  return rows.slice(half(0, 1) ? 1 : 0, half(last, last - 1) ? last : last + 1)
}

/** A cycle is a row there and a row back; they are counted along the middle of the column. */
function cyclesPerMm({ x, y }: MachineDesign, rows: readonly Row[]): number {
  const middles = rows.map(({ from, to }) => ({ x: (x[from] + x[to]) / 2, y: (y[from] + y[to]) / 2 }))
  const length = polylineLength(simplifiedLine(middles, 3 * TOLERANCE))
  return heldDensity((5 * rows.length) / length)
}

function rails({ x, y }: MachineDesign, rows: readonly Row[]): [Point[], Point[]] {
  const sides: [Point[], Point[]] = [[], []]
  for (const [i, { from, to, length, alongX, alongY }] of rows.entries()) {
    const inward = length > 4 * WIDENED ? WIDENED : 0
    const start = { x: x[from] + alongX * inward, y: y[from] + alongY * inward }
    const end = { x: x[to] - alongX * inward, y: y[to] - alongY * inward }
    addApart(sides[i % 2], start)
    addApart(sides[1 - (i % 2)], end)
  }
  const [a, b] = sides.map((side) => simplifiedLine(side, TOLERANCE))
  return [a, b]
}

/** A rail has a point for both rows that meet there. */
function addApart(side: Point[], point: Point) {
  const last = side[side.length - 1]
  if (!last || pointDistance(last, point) > 0.5) side.push(point)
}
