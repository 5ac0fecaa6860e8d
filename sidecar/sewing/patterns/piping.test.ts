import { expect, it } from 'vitest'
import { qualityFaults, sewingQuality } from '../quality'
import { sewObject } from '../sew-object'
import { sampleBlock } from '../sheet/sample-shapes'
import { smallOutlines } from '../sheet/samples'

it.each(Object.entries(smallOutlines))('covers a %s of 3 mm without crowding it', (_, outline) => {
  const shape = sampleBlock(outline, 'piping')
  const quality = sewingQuality(shape, sewObject(shape))
  expect(qualityFaults(shape, quality)).toEqual([])
  expect(quality.barePct).toBeLessThan(1)
})
