import { expect, it } from 'vitest'
import { spatialNoise } from './noise'
import { shadedRgb, threadRgb } from './shade'
import { threadRuns } from './thread-run'

const points = (count: number) => Float64Array.from({ length: count * 2 }, (_, i) => i)
const sewn = { stitches: points(10), underlayCount: 0, borderStitches: points(0) }

it.each<[string, Partial<Parameters<typeof threadRuns>[0]>, [first: number, count: number][]]>([
  ['leaves out under-sewing', { underlayCount: 4 }, [[4, 6]]],
  [
    'sews on after the body',
    { borderStitches: points(3) },
    [
      [0, 10],
      [10, 3],
    ],
  ],
  [
    'draws nothing across breaks',
    { runBreaks: [0, 5, 5, 10] },
    [
      [0, 5],
      [5, 5],
    ],
  ],
  [
    'draws no lone needle points',
    { runBreaks: [9], borderStitches: points(5), borderBreaks: [1] },
    [
      [0, 9],
      [11, 4],
    ],
  ],
  ['draws nothing of under-sewing alone', { underlayCount: 10 }, []],
])('%s', (_name, more, runs) => {
  expect(threadRuns({ ...sewn, ...more }).map(({ first, needles }) => [first, needles.length / 2])).toEqual(
    runs,
  )
})

it('raises a satin on foam, but never its border', () => {
  const runs = threadRuns({ ...sewn, borderStitches: points(5) }, { foamMm: 3 })
  expect(runs.map(({ foamMm }) => foamMm)).toEqual([3, 0])
})

it('shades towards black and white', () => {
  expect(shadedRgb({ r: 0, g: 0, b: 0 }, 1.5)).toEqual({ r: 128, g: 128, b: 128 })
  expect(shadedRgb(threadRgb('FF0001'), 0.5)).toEqual({ r: 128, g: 0, b: 1 })
  expect(['#ABC', 'red'].map(threadRgb)).toEqual(Array(2).fill({ r: 200, g: 200, b: 200 }))
})

it('has noise without steps', () => {
  for (const at of [-25, 0, 25, 26.3]) {
    expect(Math.abs(spatialNoise(at - 1e-6, 7) - spatialNoise(at + 1e-6, 7))).toBeLessThan(1e-5)
  }
})
