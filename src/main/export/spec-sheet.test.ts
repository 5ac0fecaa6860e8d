import { expect, it } from 'vitest'
import { sampleShape, square } from '../../shared/document/design-fixtures'
import { designFigures } from '../../shared/machine-files/figures'
import { layBlocks } from '../../shared/machine-files/lay-blocks'
import type { ExportStitchBlock } from '../../shared/machine-files/stitch-block'
import { buildSpecSheet, recommendedHoop } from './spec-sheet'

it.each([
  [80, 80, '100 × 100 mm (4" × 4")'],
  [95, 60, '130 × 180 mm (5" × 7")'],
  [170, 120, '130 × 180 mm (5" × 7") (rotated)'],
  [195, 294.2, 'larger than 200 × 300 mm; needs a 195 × 295 mm field'],
])('recommends a hoop for %d × %d mm', (width, height, hoop) => {
  expect(recommendedHoop(width, height)).toBe(hoop)
})

const block = (more: Partial<ExportStitchBlock> = {}): ExportStitchBlock => ({
  stitches: square(),
  border_stitches: [],
  color: '#ff0000',
  tie_in: [],
  tie_off: [{ x: 0, y: 90 }],
  lead_in: { kind: 'none' },
  ...more,
})

it('counts as the file is sewn', () => {
  const [red, blue] = ['#ff0000', '#0000ff'].map((color) => sampleShape({ color }))
  const blocks = [
    block({ border_stitches: square(100, 0, 100) }),
    block({
      lead_in: { kind: 'trim', color_change: true },
      inner: { kind: 'trim', tie_off: [{ x: 0, y: 95 }], tie_in: [] },
    }),
    block({
      manual: true,
      stitches: [...square(100, 154), ...square(100, 154)],
      tie_off: [],
      breaks: [1, 2, 8].map((index) => ({ index, kind: index === 2 ? 'jump' : 'trim' })),
      lead_in: { kind: 'stop' },
    }),
  ]
  const sheet = buildSpecSheet([red, blue, red], designFigures(layBlocks(blocks, { x: 0, y: 0 })), 'Rose', {
    spm: 500,
    variance: false,
    machineType: 'multi',
  })
  expect(sheet).toContain('- **Finished size:** 25.4 × 20.0 mm  (1.00" × 0.79")')
  expect(sheet).toContain('- **Stitch count:** 22\n')
  expect(sheet).toContain('- **Colours:** 2  |  **Colour changes:** 1  |  **Trims:** 3')
  expect(sheet).toContain('> Note: this design has 3 colour stops but only 2 distinct colours')
})
