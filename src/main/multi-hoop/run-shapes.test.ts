import { expect, it } from 'vitest'
import { sampleShape } from '../../shared/document/design-fixtures'
import { defaultConnectorSettings } from '../../shared/document/settings/connector-settings'
import type { Point } from '../../shared/geometry/point'
import type { SplitSegment } from '../../shared/multi-hoop/split'
import { pathTie } from './path-tie'
import { borderRunShapes, stitchRunShapes } from './run-shapes'

const line = (...xs: number[]): Point[] => xs.map((x) => ({ x, y: 0 }))
const xs = (points: readonly Point[]) => points.map(({ x }) => x)

it.each([
  ['out along the path and back', line(0, 4, 10), true, 3, [6, 0, 6]],
  ['from the end', line(0, 4, 10), false, 3, [4, 10, 4]],
  ['an odd number of stitches', line(0, 10), true, 2, [6, 0, 6]],
  ['whole stitches only', line(0, 10), true, 3.7, [6, 0, 6]],
  ['none when no stitch is wanted', line(0, 10), true, 0, []],
  ['none on a path that stays near', line(0, 5, 1), true, 3, []],
])('ties a cut path: %s', (_, path, atStart, count, expected) => {
  expect(xs(pathTie(path, atStart, count))).toEqual(expected)
})

const segment = (from: number, to: number, more: Partial<SplitSegment> = {}): SplitSegment => ({
  points: [
    [from, 0],
    [to, 0],
  ],
  ...more,
})
const settings = { ...defaultConnectorSettings(), tieStitchCount: 1 }
const raw = sampleShape({
  id: 'raw',
  manualStitches: true,
  points: line(0, 20, 40, 60),
  stitchLeadKind: 'continue',
  uncutThread: { from: { x: -10, y: 0 }, to: { x: 70, y: 0 } },
})

it('keeps the breaks of raw stitches, and lets only their own ends lead on to other objects', () => {
  const runs = [
    {
      cell: 0,
      segments: [segment(0, 20, { tieEnd: true }), { points: [] }, segment(50, 55, { lead: 'stop' })],
    },
    { cell: 1, segments: [] },
    { cell: 1, segments: [segment(20, 60, { tieStart: true })] },
  ]
  const [first, last] = stitchRunShapes(raw, runs, settings).map(({ shape }) => shape)
  expect([first.id, last.id]).toEqual(['raw~r0-0', 'raw~r1-2'])
  expect(xs(first.points)).toEqual([0, 20, 14, 50, 55])
  expect(first.stitchBreaks).toEqual([{ index: 3, kind: 'stop' }])
  expect(first).toMatchObject({ stitchLeadKind: 'continue', uncutThread: { from: { x: -10 } } })
  expect(xs(last.points)).toEqual([26, 20, 60])
  expect(last.stitchLeadKind).toBeUndefined()
  expect(last.uncutThread).toEqual({ to: { x: 70, y: 0 } })
})

it('stops where it stopped between two hoopings, and leaves the tie to the planner', () => {
  const segments = [segment(20, 60, { lead: 'stop', tieStart: true })]
  const [{ shape }] = stitchRunShapes(raw, [{ cell: 1, segments }], settings)
  expect(shape).toMatchObject({ stitchLeadKind: 'stop', uncutThread: { from: { x: 20, y: 0 } } })
  expect(xs(shape.points)).toEqual([20, 60])
})

it('ties every thread of a border that is sewn without its object', () => {
  const [{ shape }] = borderRunShapes(
    raw,
    [{ cell: 0, segments: [segment(0, 20), segment(30, 50)] }],
    settings,
  )
  expect(xs(shape.points)).toEqual([6, 0, 20, 14, 36, 30, 50, 44])
  expect(shape.stitchBreaks).toEqual([{ index: 4, kind: 'trim' }])
})
