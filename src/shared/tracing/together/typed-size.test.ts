/*
 * Checks that a plan slightly off the typed width is scaled to it, and that the outline by which
 * its sewing is judged is scaled along.
 */
import { expect, it } from 'vitest'
import type { PlannedObject } from '../regions/region-objects'
import { madeToTypedSize } from './typed-size'

it('judges how an area is sewn at the size that it gets, where its rows are shorter', () => {
  const points = [
    { x: 0, y: 0 },
    { x: 503, y: 0 },
    { x: 0, y: 252 },
  ]
  const whole: PlannedObject = {
    entry: { type: 'curvedBlock', color: '#ffc44d', points, closed: true },
    sewn: { role: 'fill', outline: points },
  }
  const frame = { minX: 0, minY: 0, maxX: 1000, maxY: 1000 }
  // Only the typed side counts: 503 units shrink to 500, and the height follows to about 250.5.
  const placement = {
    sizeBox: frame,
    targetWidthMm: 50,
    targetHeightMm: 25,
    typedSide: 'width',
    frame,
  } as const
  const [{ objects }] = madeToTypedSize([{ objects: [whole], whole }], placement)
  expect(objects[0].entry.points![1].x - objects[0].entry.points![0].x).toBeCloseTo(500)
  expect(objects[0].sewn.outline).toEqual(objects[0].entry.points)
})
