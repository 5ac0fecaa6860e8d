/*
 * Applies one seeded run of additions and removals both to the index and to a plain set, and after
 * each turn compares the index's two queries with a full sort of the set.
 */
import { expect, it } from 'vitest'
import { seededChance } from '../sew-path/seeded-chance'
import { NearestPoints } from './nearest-points'
import { pointDistance } from './point'

it('finds the same as a look at every point would, while they come and go', () => {
  const chance = seededChance(1)
  // On a coarse grid many lie equally near.
  const place = () => ({ x: Math.floor(40 * chance()), y: Math.floor(9 * chance()) })
  const points = Array.from({ length: 300 }, place)
  const nearest = new NearestPoints(points)
  const there = new Set<number>()
  for (let turn = 0; turn < 2000; turn++) {
    const point = Math.floor(points.length * chance())
    // The first half mostly fills and the second mostly empties; adding a present place or
    // removing an absent one must change nothing.
    const comes = chance() < (turn < 1000 ? 0.7 : 0.2)
    if (comes) nearest.add(point)
    else nearest.remove(point)
    if (comes) there.add(point)
    else there.delete(point)
    // x runs from -10 to 50 while places end at 39, so searches also start outside the grid.
    const from = { x: 60 * chance() - 10, y: Math.floor(9 * chance()) }
    const away = (point: number) => pointDistance(from, points[point])
    const inOrder = [...there].sort((a, b) => away(a) - away(b) || a - b)
    // With nothing there, both sides are undefined.
    expect(nearest.nearest(from)).toBe(inOrder[0])
    expect(nearest.within(from, 5)).toEqual(inOrder.filter((point) => away(point) <= 5))
  }
})
