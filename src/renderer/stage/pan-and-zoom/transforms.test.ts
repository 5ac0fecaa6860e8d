import { expect, it } from 'vitest'
import { documentPoint, fittedTo, keptInView, NO_INSETS, screenPoint, zoomedAt, zoomStep } from './transforms'

it.each([
  [1, 1.5, 0.75],
  [0.6, 0.75, 0.5],
  [50, 50, 33],
  [0.1, 0.25, 0.05],
  [0.05, 0.1, 0.05],
  [0.1 - 1e-7, 0.25, 0.05],
])('steps from a zoom of %s', (from, nearer, farther) => {
  expect([zoomStep(from, 1), zoomStep(from, -1)]).toEqual([nearer, farther])
})

it('zooms round a point, and not beyond the limits', () => {
  const view = { scale: 2, x: 30, y: -40 }
  const on = { x: 300, y: 200 }
  const under = documentPoint(view, on)
  for (const scale of [0.3, 7, 999]) {
    const { x, y } = screenPoint(zoomedAt(view, scale, on), under)
    expect([x, y]).toEqual([expect.closeTo(on.x), expect.closeTo(on.y)])
  }
  const nearest = zoomedAt(view, 999, on)
  expect(zoomedAt(nearest, 9999, on)).toEqual(nearest)
})

it('fits a box between the margins', () => {
  const box = { minX: 100, minY: 0, maxX: 300, maxY: 100 }
  const margins = { ...NO_INSETS, left: 100, top: 50 }
  expect(fittedTo(box, { width: 500, height: 450 }, margins)).toEqual({ scale: 2, x: -100, y: 150 })
})

const before = { width: 1000, height: 800 }
it.each([
  ['moves up', { minY: 100, maxY: 700 }, { width: 1000, height: 600 }, { scale: 1, x: 0, y: -100 }],
  ['zooms out', { minY: 20, maxY: 780 }, { width: 1000, height: 600 }, { scale: 600 / 760 }],
  ['stays when it still fits', { minY: 20, maxY: 500 }, { width: 1000, height: 600 }, null],
  ['stays when it was not wholly seen', { minY: -20, maxY: 700 }, { width: 1000, height: 600 }, null],
  ['stays when the width changes too', { minY: 100, maxY: 700 }, { width: 900, height: 600 }, null],
])('a design %s in a canvas that gets shorter', (_name, side, after, expected) => {
  const kept = keptInView(before, after, { scale: 1, x: 0, y: 0 }, { minX: 100, maxX: 900, ...side })
  if (expected) expect(kept).toMatchObject(expected)
  else expect(kept).toBeNull()
})
