// Small layouts for tests: hoops of 100 × 100 mm, usable to their edges unless a test asks for a margin.
import type { MultiHoopLayout, MultiPositionSpec } from '../document/multi-hoop-layout'
import { MULTI_HOOP_DEFAULTS } from '../document/multi-hoop-limits'
import { rowByRowOrder } from './order'

/** Fields of neighbouring hoopings overlap by 20 mm. */
export function grid(rows: number, cols: number, changes: Partial<MultiHoopLayout> = {}): MultiHoopLayout {
  const joins = (count: number) => Array.from({ length: count - 1 }, (_, index) => 900 + index * 800)
  return {
    ...MULTI_HOOP_DEFAULTS,
    marginMm: 0,
    kind: 'rehoop',
    hoop: { width: 100, height: 100 },
    turned: false,
    rows,
    cols,
    hoopings: rowByRowOrder(rows, cols).map(({ row, col }) => ({ x: col * 800, y: row * 800, row, col })),
    joinX: joins(cols),
    joinY: joins(rows),
    ...changes,
  }
}

/** Positions one below the other, their fields overlapping by 20 mm. */
export const positions = (changes: Partial<MultiPositionSpec> = {}): MultiPositionSpec => ({
  field: { width: 100, height: 100 },
  count: 4,
  axis: 'vertical',
  stepMm: 80,
  ...changes,
})
