import { encodeSatinColumn } from '../../../src/shared/document/satin-column'
import { pointDistance } from '../../../src/shared/geometry/point'
import { UNITS_PER_MM } from '../../../src/shared/geometry/units'
import type { MachineDesign } from '../../../src/shared/machine-files/machine-design'
import type { RebuiltObject } from '../../../src/shared/machine-files/read-file'
import { median } from '../../../src/shared/median'
import { type Row, rowMiddle } from '../recognition/rows'
import type { SurfaceStretch } from '../recognition/stretches'
import { heldDensity } from './sewn-anew'
import { stationsOf } from './stations'

/** A row this much shorter than the one beside it is only a part of one. */
const HALF_ROW = 0.7
/** A surer column has more rows and no sudden changes of width. */
const SURE_ROWS = 12

/** The column whose satin ran from side to side like these rows. */
export function satinColumn(design: MachineDesign, stretch: SurfaceStretch, color: string): RebuiltObject {
  const { from, to } = stretch
  const rows = withoutHalfRows(stretch.rows)
  const stations = stationsOf(design, rows)
  const even = rows.filter(
    ({ length }, i) => i === 0 || Math.abs(length - rows[i - 1].length) < 0.3 * length + 3,
  )
  const sure = even.length / rows.length > 0.85 && rows.length >= SURE_ROWS
  return {
    kind: 'satinColumn',
    color,
    ...encodeSatinColumn(
      stations.map(({ a }) => a),
      stations.map(({ b }) => b),
    ),
    density: cyclesPerMm(design, stretch.rows),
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

/** Where a bend fans the rows out, every other cycle may stop short: after so many rows they are alike again. */
const ALIKE_AFTER = 4

/** A cycle is a row there and a row back. It takes the step that most rows take along the middle of the column. */
function cyclesPerMm(design: MachineDesign, rows: readonly Row[]): number {
  const middles = rows.map((row) => rowMiddle(design, row))
  const apart = Math.min(ALIKE_AFTER, rows.length - 1)
  const steps = middles.slice(apart).map((middle, i) => pointDistance(middles[i], middle) / apart)
  return heldDensity(UNITS_PER_MM / (2 * median(steps)))
}
