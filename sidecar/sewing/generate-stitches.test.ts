import { expect, it } from 'vitest'
import { generateStitches, generateStitchesInBulk } from './generate-stitches'
import { sampleBorder } from './sheet/sample-shapes'
import { sampleOutlines } from './sheet/samples'

it('answers requests in bulk as if each had come alone, with points or flat lists as it asks', () => {
  const shape = sampleBorder(sampleOutlines.star, 'satin')
  const nowhere = { ...shape, points: [{ x: null as unknown as number, y: 0 }] }
  const alone = generateStitches({ shape })
  const [flat, failed, points] = generateStitchesInBulk({
    requests: [{ shape, flat: true }, { shape: nowhere }, { shape }],
  })
  expect(points).toEqual({ result: alone })
  expect(failed).toMatchObject({ error: { code: 1 } })
  expect(flat).toMatchObject({
    result: {
      stitches: Float64Array.from(alone.stitches.flatMap(({ x, y }) => [x, y])),
      border_stitches: Float64Array.from(alone.border_stitches!.flatMap(({ x, y }) => [x, y])),
    },
  })
})
