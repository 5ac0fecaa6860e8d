import { expect, it } from 'vitest'
import { View } from './view'

const box = (side: number) => ({ minX: 0, minY: 0, maxX: side, maxY: side })
const SIZE = { width: 256, height: 256 }

it('fits its content until the user moves it, and again when it is let go', () => {
  let side = 100
  const view = new View({ content: () => box(side) })
  view.setSize(SIZE)
  expect(view.transform).toEqual({ scale: 2, x: 28, y: 28 })
  side = 200
  view.follow()
  expect(view.transform.scale).toBe(1)

  view.panBy(5, 0)
  side = 100
  view.follow()
  view.setSize({ width: 500, height: 500 })
  expect(view.transform).toEqual({ scale: 1, x: 33, y: 28 })
  view.setSize(SIZE)
  view.letGo()
  expect(view.transform).toEqual({ scale: 2, x: 28, y: 28 })
})

it('zooms a small content as far as a large one, whatever other views do', () => {
  const [small, large] = [20, 20_000].map((side) => new View({ content: () => box(side) }))
  for (const view of [small, large]) view.setSize(SIZE)
  small.zoomBy(1e6)
  large.zoomBy(1e-6)
  expect([small.transform.scale, large.transform.scale]).toEqual([400, 0.005])
})
