import { expect, it } from 'vitest'
import type { Size } from '../../../shared/geometry/size'
import { scaleTo, withSide } from './sizes'

const tenth = (length: number) => Math.round(length * 10) / 10
const none: Size = { width: 0, height: 0 }

it.each<[string, Size, 'width' | 'height', number, boolean, string]>([
  ['the height follows the width', { width: 80, height: 40 }, 'width', 120, false, '120×60: 1.5, 1.5'],
  ['the width follows the height', { width: 80, height: 40 }, 'height', 20, false, '40×20: 0.5, 0.5'],
  ['each side goes by itself', { width: 80, height: 40 }, 'width', 120, true, '120×40: 1.5, 1'],
  ['a level line counts as square', { width: 50, height: 0 }, 'width', 100, false, '100×100: 2, 2'],
  ['an upright line goes by its height', { width: 0, height: 50 }, 'height', 100, false, '0×100: 2, 2'],
])('%s', (_, current, side, typed, isFree, expected) => {
  const size = withSide(current, side, typed, current, isFree, tenth)
  const { x, y } = scaleTo(current, size, isFree)
  expect(`${size.width}×${size.height}: ${x}, ${y}`).toBe(expected)
  expect(scaleTo(none, size, isFree)).toEqual({ x: 1, y: 1 })
})
