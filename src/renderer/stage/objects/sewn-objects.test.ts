/*
 * Passes needle points, as x and y in turn, through sewnObjects and expects threadRuns to part
 * them at a trim.
 */
import { expect, it } from 'vitest'
import { sampleShape } from '../../../shared/document/design-fixtures'
import { threadRuns } from '../../../shared/thread-look/thread-run'
import { sewnObjects } from './sewn-objects'

it('draws no thread where a machine file or a photo has it cut', () => {
  const raw = sampleShape({ manualStitches: true, stitchBreaks: [{ index: 2, kind: 'trim' }] })
  const stitches = Float64Array.of(0, 0, 30, 0, 90, 0, 120, 0)
  const [{ stitches: drawn }] = sewnObjects([raw], () => ({
    stitches,
    underlayCount: 0,
    borderStitches: new Float64Array(),
  }))
  // The break at index 2 parts points 0 and 1 from 2 and 3.
  expect(threadRuns(drawn).map(({ needles }) => [...needles])).toEqual([
    [0, 0, 30, 0],
    [90, 0, 120, 0],
  ])
})
