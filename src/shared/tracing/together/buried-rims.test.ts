/*
 * Lays one disc on another and counts the objects left in each region; a buried disc keeps its
 * place in the list with 0.
 */
import { expect, it } from 'vitest'
import { circleRing } from '../../geometry/ring'
import type { PlannedObject, PlannedRegion } from '../regions/region-objects'
import { withoutBuriedRims } from './buried-rims'

function disc(radius: number, i: number): PlannedRegion {
  const outline = circleRing({ x: 0, y: 0 }, radius, 16)
  const entry = {
    type: 'curvedBlock',
    color: i ? '#ffd800' : '#000000',
    points: outline,
    closed: true,
  } as const
  const whole: PlannedObject = { entry, sewn: { role: 'fill', outline } }
  return { objects: [whole], whole }
}

it('leaves out what would only be the rim of a small area, where thread is broader than that', () => {
  // `map` passes the index as `i`, so the two discs differ in colour; alike ones would not be
  // buried.
  const sewn = (...radii: number[]) => withoutBuriedRims(radii.map(disc)).map(({ objects }) => objects.length)
  // The rim is 2, under 3, and the box diagonal about 34, under 40. Below, first the rim is too
  // broad at 5, then the diagonal too long at about 141.
  expect(sewn(12, 10)).toEqual([0, 1])
  expect(sewn(12, 7)).toEqual([1, 1])
  expect(sewn(50, 48)).toEqual([1, 1])
})
