/*
 * Sews one small outline with the radial fill and bounds the share of cloth left bare, not the
 * stitches themselves.
 */
import { expect, it } from 'vitest'
import { sewingQuality } from '../../../bench/sewing/quality'
import { sampleBlock } from '../../../bench/sewing/sample-shapes'
import { pointList } from '../../../src/shared/geometry/flat-points'
import { sewObject } from '../sew-object'

it('covers the thin body of a small animal', () => {
  // Flat x, y pairs: a trunk 14 high on legs about 5 wide.
  const goat = new Float64Array([
    0, 14, 30, 14, 38, 0, 50, 8, 42, 14, 40, 28, 38, 46, 33, 46, 33, 28, 9, 28, 8, 46, 3, 46, 3, 28,
  ])
  const shape = sampleBlock({ points: pointList(goat) }, 'radial')
  expect(sewingQuality(shape, sewObject(shape)).barePct).toBeLessThan(0.5)
})
