import { expect, it } from 'vitest'
import { sampleShape, square } from '../document/design-fixtures'
import { orderWith } from './smart-path'

it('leaves what lies hidden under others below them, though it sews nothing', () => {
  const object = (id: string, color: string, x: number, size = 100) =>
    sampleShape({ id, color, points: square(size, x) })
  const shapes = [
    object('hidden', '#0000ff', 20, 50),
    object('cover', '#ff0000', 0),
    object('other', '#0000ff', 1000),
  ]
  const [hidden, cover, other] = shapes
  expect(orderWith(shapes, [other, cover])).toEqual(['hidden', 'other', 'cover'])
  expect(orderWith([other, hidden, cover], [cover, other])).toEqual(['hidden', 'cover', 'other'])
})
