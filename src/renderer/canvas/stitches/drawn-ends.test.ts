import { beforeEach, expect, it, vi } from 'vitest'
import { emptyDocument } from '../../../shared/document/design-document'
import { sampleShape, square } from '../../../shared/document/design-fixtures'
import { stitchGeomKey } from '../../../shared/stitches/stitch-key'
import { openDesigns } from '../../document/open-designs'
import { getStitches, takeStitches } from '../../stitches/stitch-cache'
import { runsInPlace } from './drawn-runs'
import { drawnEnds } from './drawn-stitches'

vi.mock('../../bridge', () => ({ appBridge: {} }))

const shape = sampleShape({ id: 'a', points: square(100) })
const sewn = {
  shapeId: 'a',
  geomKey: stitchGeomKey(shape),
  stitches: Float64Array.of(90, 10, 50, 50, 10, 90),
  underlayCount: 1,
  borderStitches: Float64Array.of(0, 100, 100, 100),
}

beforeEach(() => {
  openDesigns.setState({ tabs: [], tabId: 'tab', design: { ...emptyDocument(), shapes: [shape] } })
  takeStitches('tab', 1, [{ shapeId: 'a', isGone: true }])
})

it('sewing enters at the first needle point of the body and leaves at the last of the border', () => {
  expect(drawnEnds(shape)).toBeUndefined()
  takeStitches('tab', 2, [sewn])
  expect(drawnEnds(shape)).toEqual({ entry: { x: 90, y: 10 }, exit: { x: 100, y: 100 } })
})

it('both ends go along with an object until it is sewn anew', () => {
  takeStitches('tab', 2, [sewn])
  drawnEnds(shape)
  const moved = { ...shape, points: shape.points.map(({ x, y }) => ({ x: x + 30, y })) }
  expect(drawnEnds(moved)!.entry.x).toBeCloseTo(120)
  expect(drawnEnds(moved)!.exit.x).toBeCloseTo(130)
})

it('thread to the neighbours is not drawn where an object was before', () => {
  takeStitches('tab', 2, [sewn])
  const runs = { before: [Float64Array.of(300, 300, 90, 10)], after: [] }
  const known = new Map([['a', { of: getStitches('a'), runs }]])
  expect(runsInPlace(known, [shape])).toEqual({ a: runs })
  const moved = { ...shape, points: shape.points.map(({ x, y }) => ({ x: x + 30, y })) }
  expect(runsInPlace(known, [moved])).toEqual({})
})
