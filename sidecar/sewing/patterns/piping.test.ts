/*
 * Sews sample blocks in piping and measures the result, for small outlines and for one shape with
 * a sharp notch.
 */
import { expect, it } from 'vitest'
import { qualityFaults, sewingQuality } from '../../../bench/sewing/quality'
import { sampleBlock } from '../../../bench/sewing/sample-shapes'
import { smallOutlines } from '../../../bench/sewing/samples'
import { pointList } from '../../../src/shared/geometry/flat-points'
import { sewObject } from '../sew-object'

it.each(Object.entries(smallOutlines))('covers a %s of 3 mm without crowding it', (_, outline) => {
  const shape = sampleBlock(outline, 'piping')
  const quality = sewingQuality(shape, sewObject(shape))
  // Compared with an empty list, a failure shows the faults themselves.
  expect(qualityFaults(shape, quality)).toEqual([])
  expect(quality.barePct).toBeLessThan(1)
})

it('leaves the cloth free in sharp notches', () => {
  // Nine corners as x, y pairs, ten units to the millimetre: an upright bar with an arm on its
  // left. The edges at -22, -81 enclose a notch of about 50 degrees.
  const corners = new Float64Array([
    -22, 71, -22, -24, -155, -43, -194, -138, -79, -129, -22, -81, -22, -291, 16, -291, 16, 71,
  ])
  const shape = sampleBlock({ points: pointList(corners) }, 'piping')
  expect(sewingQuality(shape, sewObject(shape)).outsideMm).toBeLessThan(0.2)
})
