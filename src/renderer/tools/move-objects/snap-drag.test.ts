import { expect, it } from 'vitest'
import { SNAP_THRESHOLD_PX, snapDrag } from './snap-drag'

const options = { enabled: true, thresholdPx: SNAP_THRESHOLD_PX, scale: 0.5, gridSize: 100 }
const box = (minX: number, minY: number, size: number) => ({
  minX,
  minY,
  maxX: minX + size,
  maxY: minY + size,
})

it('pulls the centre onto a grid line within reach, and shows the line beyond the box', () => {
  expect(snapDrag(box(0, 0, 50), 78, 133, [], options)).toEqual({
    dx: 75,
    dy: 133,
    guides: [{ axis: 'x', pos: 100, kind: 'grid', from: 93, to: 223 }],
  })
})

it('prefers another object to a nearer grid line, and shows both boxes', () => {
  const { dx, guides } = snapDrag(box(0, 0, 40), 199, 130, [box(160, 400, 100)], options)
  expect(dx).toBe(190)
  expect(guides[0]).toEqual({ axis: 'x', pos: 210, kind: 'object', from: 130, to: 500 })
})

it.each([
  ['at a larger zoom', { scale: 2 }, 96],
  ['while it is off', { enabled: false }, 96],
  ['on a canvas without a size', { scale: 0 }, 96],
  ['with a grid alone, and none there', { gridSize: 0 }, 96],
])('leaves a drag alone that is out of reach %s', (_name, change, dx) => {
  expect(snapDrag(box(0, 0, 50), dx, 0, [], { ...options, ...change }).dx).toBe(dx)
})
