/*
 * Lets 16 rays run to one middle and checks their inner ends after spreading: how many share a
 * hole, and how far they have drawn back.
 */
import { expect, it } from 'vitest'
import { pointDistance } from '../../geometry/point'
import type { PlannedObject } from '../regions/region-objects'
import { endsApart } from './ends-apart'

it('ends no more than two of the rays of a sun in one hole', () => {
  const middle = { x: 500, y: 500 }
  const rays = Array.from({ length: 16 }, (_, i) => {
    const angle = (i * Math.PI) / 8
    const points = [{ x: 500 + 60 * Math.cos(angle), y: 500 + 60 * Math.sin(angle) }, middle]
    const ray: PlannedObject = {
      entry: { type: 'runningPattern', color: '#f9b80c', points, closed: true },
      sewn: { role: 'outline', outline: points },
    }
    return { objects: [ray], whole: ray }
  })
  const ends = endsApart(rays).map(({ objects }) => objects[0].entry.points![1])
  // Each end finds itself too, so 2 means a single neighbour. Ends less than 1.5 apart lie in the
  // same cell of 2 or in touching ones.
  const inOneHole = ends.map((end) => ends.filter((other) => pointDistance(end, other) < 1.5).length)
  expect(Math.max(...inOneHole)).toBe(2)
  // A ray is 60 long and may lose a quarter at each end, so 15 is the limit, reached in steps of
  // 3.
  expect(Math.max(...ends.map((end) => pointDistance(end, middle)))).toBeLessThan(15)
})
