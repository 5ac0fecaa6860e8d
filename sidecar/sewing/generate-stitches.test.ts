import { expect, it } from 'vitest'
import { sampleBorder } from '../../bench/sewing/sample-shapes'
import { sampleOutlines } from '../../bench/sewing/samples'
import { unpackedNeedles } from '../../src/node/packed-needles'
import type { StitchAnswer } from '../../src/shared/stitches/stitch-answer'
import { generateStitches, generateStitchesInBulk } from './generate-stitches'

it('answers requests in bulk as if each had come alone, with points or packed as it asks', () => {
  const shape = sampleBorder(sampleOutlines.star, 'satin')
  const nowhere = { ...shape, points: [{ x: null as unknown as number, y: 0 }] }
  const alone = generateStitches({ shape })
  const [packed, failed, points] = generateStitchesInBulk({
    requests: [{ shape, packed: true }, { shape: nowhere }, { shape }],
  })
  expect(points).toEqual({ result: alone })
  expect(failed).toMatchObject({ error: { code: 1 } })
  const { stitches, border_stitches } = (packed as { result: StitchAnswer<string> }).result
  expect([...unpackedNeedles(stitches)]).toEqual(alone.stitches.flatMap(({ x, y }) => [x, y]))
  expect([...unpackedNeedles(border_stitches!)]).toEqual(alone.border_stitches!.flatMap(({ x, y }) => [x, y]))
})
