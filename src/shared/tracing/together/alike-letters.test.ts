import { expect, it } from 'vitest'
import type { PlannedObject, PlannedRegion } from '../regions/region-objects'
import { smallLettersInLines } from './alike-letters'

/** An L, or the stem of an i. */
function letter(left: number, size: number, stroke: number, isStem = false): PlannedRegion {
  const wide = isStem ? stroke : 0.7 * size
  const corners = [0, 0, stroke, 0, stroke, size - stroke, wide, size - stroke, wide, size, 0, size]
  const outline = [0, 2, 4, 6, 8, 10].map((at) => ({ x: left + corners[at], y: corners[at + 1] }))
  const whole: PlannedObject = {
    entry: { type: 'curvedBlock', color: '#000000', points: outline, closed: true },
    sewn: { role: 'fill', outline },
  }
  const column: PlannedObject = { ...whole, sewn: { role: 'column', outline } }
  return { objects: [isStem ? whole : column], whole }
}

it('sews the letters of a small word alike: all in lines, or all as they are', () => {
  const areLines = (size: number, stroke: number) => {
    const word = [0, 1, 2, 3].map((i) => letter(i * size, size, stroke, i === 3))
    return smallLettersInLines(word).map(
      ({ objects: [{ sewn }] }) => !!sewn.isFine || sewn.role === 'outline',
    )
  }
  expect(areLines(30, 5)).toEqual([true, true, true, true])
  expect(areLines(45, 9)).toEqual([false, false, false, false])
})
