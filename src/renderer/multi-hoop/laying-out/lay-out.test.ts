/*
 * Checks that a design with no points yet gets its grid centred on the design's own middle, which
 * is what laidOut does when the point list is empty.
 */
import { expect, it } from 'vitest'
import { MULTI_HOOP_DEFAULTS } from '../../../shared/document/multi-hoop-limits'
import { layoutArea } from '../../../shared/multi-hoop/layout'
import { laidOut } from './lay-out'

it('lays a design without stitches out round the middle of its frame', () => {
  const design = { points: new Float64Array(), keepWhole: [], failed: 0, middle: { x: 500, y: 900 } }
  const setup = {
    ...({ kind: 'rehoop', hoopId: 'design', order: 'rows' } as const),
    settings: MULTI_HOOP_DEFAULTS,
    fixed: { cols: 2 },
  }
  const hoop = { id: 'design', group: '', label: '', width: 100, height: 180 }
  // The centre is compared, not the size, so the hoopings' extent is free to differ.
  const { x, y, w, h } = layoutArea(laidOut(design, setup, hoop)!)
  expect([x + w / 2, y + h / 2]).toEqual([500, 900])
})
