import { expect, it, vi } from 'vitest'
import type { MultiHoopCalibration } from '../../../shared/document/multi-hoop-layout'
import { positions } from '../../../shared/multi-hoop/layout-fixtures'
import { designFromStored } from '../../design-file/stored-design'
import { calibrationDesign } from './calibration-design'

vi.mock('../../folders')

const wish = (more: Partial<MultiHoopCalibration> = {}): MultiHoopCalibration => ({
  name: 'Frame',
  frame: { width: 100, height: 260 },
  spec: positions({ count: 3 }),
  ...more,
})
const crosses = (more?: Partial<MultiHoopCalibration>) =>
  calibrationDesign(wish(more))
    .shapes.filter(({ id }) => id.includes('with'))
    .map(({ id, points }) => [id.replace('calibration-', ''), points[0].x, points[0].y])

it('has neighbouring positions sew crosses at the same places', () => {
  expect(crosses()).toEqual([
    ['1-with-2-1', 180, 900],
    ['1-with-2-2', 820, 900],
    ['2-with-1-1', 180, 900],
    ['2-with-1-2', 820, 900],
    ['2-with-3-1', 180, 1700],
    ['2-with-3-2', 820, 1700],
    ['3-with-2-1', 180, 1700],
    ['3-with-2-2', 820, 1700],
  ])
  // The second position is known to lie 4 mm lower.
  const moved = crosses({
    corrections: [
      { dx: 0, dy: 0 },
      { dx: 0, dy: 4 },
    ],
  })
  expect(moved[0]).toEqual(['1-with-2-1', 180, 920])
})

it('sews one cross where there is room for no second, and none where positions hardly share fabric', () => {
  const spec = (width: number, stepMm: number) =>
    positions({ count: 2, field: { width, height: 100 }, stepMm })
  expect(crosses({ spec: spec(36, 80) })).toEqual([
    ['1-with-2-1', 180, 900],
    ['2-with-1-1', 180, 900],
  ])
  expect(crosses({ spec: spec(100, 90) })).toEqual([])
})

it('comes back whole from a design file', () => {
  const design = calibrationDesign(wish({ spec: positions({ count: 10 }) }))
  expect(design.shapes.filter(({ id }) => id.startsWith('calibration-10-number'))).toHaveLength(2)
  const stored = designFromStored(JSON.parse(JSON.stringify(design)), 1)
  expect(stored).toMatchObject({ damage: null, design: { name: 'Frame calibration' } })
  expect(stored!.design.shapes).toEqual(design.shapes)
})
