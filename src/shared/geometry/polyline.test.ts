/*
 * Checks walking, cutting, nearest places, crossings and simplification of polylines on small
 * shapes whose answers can be worked out by hand. Most cases share one right-angled line with a
 * repeated node, so that an edge without length is met throughout.
 */
import { describe, expect, it } from 'vitest'
import { points, regularRing } from './point-fixtures'
import {
  polylineAt,
  polylineCrossings,
  polylineLength,
  polylineNearest,
  polylinePart,
  polylineResampled,
} from './polyline'
import { polylineSimplified, ringSimplified } from './polyline-simplified'

/**
 * Total length is 20; the edge from node 1 to node 2 has length 0 but still takes an index.
 */
const corner = points(0, 0, 10, 0, 10, 0, 10, 10)

describe('a polyline', () => {
  // Lengths below 0 or beyond the end give the end points; 12 is the whole first edge and 2 down
  // the last one.
  it.each([
    [-5, 0, 0],
    [0, 0, 0],
    [4, 4, 0],
    [10, 10, 0],
    [12, 10, 2],
    [99, 10, 10],
  ])('has a point at length %d', (length, x, y) => {
    expect(polylineAt(corner, length)).toEqual({ x, y })
  })

  it('is walked in equal steps from end to end', () => {
    expect(polylineResampled(corner, 5)).toEqual(points(0, 0, 5, 0, 10, 0, 10, 5, 10, 10))
    // A line without length keeps both its points.
    expect(polylineResampled(points(3, 3, 3, 3), 2)).toEqual(points(3, 3, 3, 3))
  })

  it('is parted between two lengths', () => {
    expect(polylineLength(polylinePart(corner, 4, 13))).toBe(9)
    expect(polylinePart(corner, 11, 13)).toEqual(points(10, 1, 10, 3))
  })

  // The last edge has index 2 because the empty one counts. When closed, index 3 runs from (10,
  // 10) back to (0, 0), and (4, 6) meets it halfway at (5, 5).
  it.each([
    [{ x: 5, y: 3 }, false, { index: 0, share: 0.5, distance: 3 }],
    [{ x: 12, y: 12 }, false, { index: 2, share: 1 }],
    [{ x: 4, y: 6 }, true, { index: 3, share: 0.5 }],
  ])('knows its nearest place (%#)', (target, closed, place) => {
    expect(polylineNearest(corner, target, closed)).toMatchObject(place)
  })

  it.each([
    [
      'a crossing through a node counts once',
      points(10, -5, 10, 5),
      points(0, 0, 10, 0, 20, 0),
      false,
      [0.5],
    ],
    ['a line that starts on the path crosses it', points(5, 0, 5, 5), points(0, 0, 10, 0), false, [0]],
    ['a line that ends on the path does not', points(5, 5, 5, 0), points(0, 0, 10, 0), false, []],
    [
      'the closing edge counts on a ring',
      points(-5, 5, 15, 5),
      points(0, 0, 10, 0, 10, 10, 0, 10),
      true,
      [0.25, 0.75],
    ],
    ['parallel lines do not cross', points(0, 0, 10, 0), points(2, 0, 8, 0), false, []],
  ])('%s', (_, line, path, closed, along) => {
    // Places are shares of the line's length: from x = -5 to 15 the ring's sides at 0 and 10 give
    // 0.25 and 0.75. The start of a line counts and its end does not, so two lines joined on the
    // path cross it once.
    expect(polylineCrossings(line, path, closed).map(({ alongLine }) => alongLine)).toEqual(along)
  })

  it('loses the points that it does not need', () => {
    // (5, 0.4) is only 0.4 off and (10, 5) lies on its edge, while the corner is about 7 off the
    // straight way between the ends.
    expect(polylineSimplified(points(0, 0, 5, 0.4, 10, 0, 10, 5, 10, 10), 0.5)).toEqual(
      points(0, 0, 10, 0, 10, 10),
    )
    // Each half has about 10,000 nodes, enough to reach the parting of long stretches near their
    // middle.
    const circle = regularRing(20_000, 500)
    const simple = ringSimplified(circle, 1)
    expect(simple.length).toBeLessThan(80)
    for (const point of circle.slice(0, 2000))
      expect(polylineNearest(simple, point, true)!.distance).toBeLessThanOrEqual(1)
  })
})
