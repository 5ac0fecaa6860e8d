import { describe, expect, it } from 'vitest'
import { MultiHoopLayoutSchema } from '../document/multi-hoop-layout'
import { positions } from './layout-fixtures'
import { bestPositionJoins } from './position-joins'
import { type FramedDesign, multiPositionLayout, multiPositionLayoutFor } from './positions'

/** A design of stitches all along a line down the frame. */
const line = (from: number, to: number) =>
  Float64Array.from({ length: 2 * Math.floor((to - from) / 10 + 1) }, (_, index) =>
    index % 2 ? from + ((index - 1) / 2) * 10 : 500,
  )
const framed = (from: number, to: number, more: Partial<FramedDesign> = {}) =>
  multiPositionLayoutFor({
    spec: positions(),
    frame: { width: 100, height: 340 },
    points: line(from, to),
    settings: { marginMm: 0 },
    ...more,
  })

it('turns every second position of a rotating frame, and moves only what was corrected', () => {
  const corrections = [0, 0, 1].map((part) => ({ dx: 0.4 * part, dy: -1.2 * part }))
  const spec = positions({ count: 3, rotating: true })
  const { hoopings, marks } = multiPositionLayout({ spec, corrections, points: line(0, 0) })
  expect(hoopings.map(({ rotated180 }) => !!rotated180)).toEqual([false, true, false])
  expect(hoopings.map(({ x, y }) => [x, y])).toEqual([
    [0, 0],
    [0, 800],
    [4, 1588],
  ])
  expect(marks).toBe(false)
})

describe('a join between positions', () => {
  const coordinates = (end: number) => Float64Array.from({ length: end / 10 + 1 }, (_, index) => index * 10)
  it.each([
    ['moves to where one position is left to sew', coordinates(250), [[100, 300]], [250]],
    ['else stays in the middle', coordinates(150), [[100, 300]], [200]],
    ['lies on a whole millimetre', new Float64Array(), [[103, 302]], [200]],
    ['lies in the middle of a band that holds none', new Float64Array(), [[101, 108]], [104.5]],
    ['has no place without a band', coordinates(250), [[100, 300], null], [250, Number.NaN]],
    ['stays in the middle of many', coordinates(250), Array(4).fill([100, 300]), Array(4).fill(200)],
  ])('%s', (_, along, bands, joins) => {
    expect(bestPositionJoins(along, bands)).toEqual(joins)
  })

  it('is found at once in the largest frame that can be entered', { timeout: 20_000 }, () => {
    const wide = [100, 200, 300].map((start) => [start, start + 20_000] as const)
    expect(bestPositionJoins(coordinates(20_000), wide)).toHaveLength(3)
  })
})

it.each([
  ['one position', 0, 150, {}, [1]],
  ['two that overlap', 0, 1500, {}, [1, 2]],
  ['every position, when all are needed', 0, 3300, {}, [0, 1, 2, 3]],
  ['a position to which an object is bound', 0, 1500, { keepPositions: [0] }, [0, 1, 2]],
])('lays a design out over %s', (_, from, to, more, expected) => {
  const layout = framed(from, to, more)
  expect(layout.hoopings.map(({ position }) => position)).toEqual(expected)
  expect(MultiHoopLayoutSchema.safeParse(layout).error).toBeUndefined()
})

it('puts the design in the middle of the frame, and a missing join between the fields', () => {
  const spec = positions({ count: 2, stepMm: 110 })
  const layout = framed(1000, 3000, { spec, frame: { width: 100, height: 210 } })
  expect(layout.hoopings.map(({ x, y }) => [x, y])).toEqual([
    [0, 950],
    [0, 2050],
  ])
  expect(layout.joinY).toEqual([2000])
})
