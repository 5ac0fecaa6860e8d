/*
 * Checks the plane geometry helpers in independent cases, partly against values worked out by hand
 * and partly against a plainer calculation of the same result. A 40 by 10 rectangle serves as the
 * common shape for hulls, rings and box searches. Curves and the box grid are instead compared
 * with dense sampling and with a look at every box.
 */
import { describe, expect, it } from 'vitest'
import { angleWithin, lineAngleDifference, pointSnappedToAngle, turnAngle } from './angle'
import { pointsBox } from './box'
import { BoxGrid } from './box-grid'
import { cubicAt, cubicFlattened, quadraticAsCubic } from './cubic-curve'
import { convexHull, smallestRectangle } from './hull'
import { type Point, pointDistance } from './point'
import { regularRing } from './point-fixtures'
import { polylineNearest } from './polyline'
import { ringCleaned, ringCrossesItself } from './ring-repair'
import {
  pointsTransformed,
  pointTransformed,
  transformInverse,
  transformMove,
  transformRotation,
  transformScale,
  transformSequence,
} from './transform'

const oblong: Point[] = [
  { x: 0, y: 0 },
  { x: 40, y: 0 },
  { x: 40, y: 10 },
  { x: 0, y: 10 },
]

describe('angles', () => {
  // In doubles -1e-20 + 360 is 360 itself, outside the range, yet 0 is expected. Lines have no
  // direction, so 178 and 2 differ by 4 and not by 176.
  it.each([
    [angleWithin(-90), 270],
    [angleWithin(-1e-20), 0],
    [angleWithin(540, 180), 0],
    [lineAngleDifference(178, 2), 4],
    [lineAngleDifference(0, 90), 90],
    [turnAngle({ x: 0, y: 0 }, { x: 1, y: 0 }, { x: 1, y: 1 }), 90],
  ])('%d is %d', (angle, expected) => {
    expect(angle).toBeCloseTo(expected, 9)
  })

  it('snap a point round another at its distance', () => {
    // The point stands at about 12.1 degrees, so the nearest multiple of 15 is 15 itself; its
    // distance √(14² + 3²) ≈ 14.318 must stay.
    const snapped = pointSnappedToAngle({ x: 0, y: 0 }, { x: 14, y: 3 }, 15)
    expect(pointDistance(snapped, { x: 0, y: 0 })).toBeCloseTo(14.318, 3)
    expect(snapped.y / snapped.x).toBeCloseTo(Math.tan(Math.PI / 12), 9)
  })
})

describe('transforms', () => {
  it('follow one another and can be undone', () => {
    const pivot = { x: 5, y: 5 }
    const all = transformSequence(
      transformRotation(33, pivot),
      transformScale(2, -3, pivot),
      transformMove(7, 1),
    )
    const back = transformInverse(all)!
    const there = pointTransformed({ x: 5, y: 6 }, all)
    // The steps apply in the order given: turning and scaling leave the pivot at (5, 5), and only
    // then the move takes it to (12, 6).
    expect(pointTransformed(pivot, all)).toEqual({ x: 12, y: 6 })
    expect(pointDistance(pointTransformed(there, back), { x: 5, y: 6 })).toBeLessThan(1e-12)
    // A scale of 0 flattens the plane to a line, which nothing can undo.
    expect(transformInverse(transformScale(0, 1))).toBeNull()
  })

  it('turn by quarters without a rounding error', () => {
    // The comparison is exact, and a cosine of 270 degrees taken from `Math.cos` is not quite 0,
    // so quarter turns must give whole factors.
    expect(pointTransformed({ x: 3.3, y: 0 }, transformRotation(-270))).toEqual({ x: 0, y: 3.3 })
  })
})

describe('hulls', () => {
  it('leave out points inside and on the edges', () => {
    // One point lies inside, one on an edge and one repeats a corner; only the four corners may
    // stay.
    expect(convexHull([...oblong, { x: 20, y: 5 }, { x: 20, y: 0 }, oblong[0]])).toHaveLength(4)
    // Points on one line leave just the two ends, which `smallestRectangle` takes as a hull
    // without area.
    expect(convexHull([oblong[0], { x: 1, y: 1 }, { x: 2, y: 2 }])).toHaveLength(2)
  })

  it('find the smallest rectangle at any angle', () => {
    const rectangle = smallestRectangle(convexHull(pointsTransformed(oblong, transformRotation(30))))!
    expect(rectangle.longSide).toBeCloseTo(40, 9)
    expect(rectangle.shortSide).toBeCloseTo(10, 9)
    expect(rectangle.angle).toBeCloseTo(30, 9)
    expect(
      pointDistance(rectangle.centre, pointTransformed({ x: 20, y: 5 }, transformRotation(30))),
    ).toBeLessThan(1e-9)
  })
})

it('a flattened curve stays within its tolerance', () => {
  const curve = quadraticAsCubic({ x: 0, y: 0 }, { x: 100, y: 200 }, { x: 200, y: 0 })
  const line = cubicFlattened(curve, 0.1)
  // The bound on the count keeps the tolerance from being met merely by cutting the curve into
  // very many pieces.
  expect(line.length).toBeLessThan(40)
  for (let t = 0; t <= 1; t += 0.003)
    expect(polylineNearest(line, cubicAt(curve, t))!.distance).toBeLessThan(0.1)
})

describe('rings', () => {
  // The bow tie takes the corners so that both diagonals are edges, meeting at (20, 5). The spur's
  // tip only touches the right edge at (40, 5), and that already counts as crossing.
  it.each([
    ['a convex ring', regularRing(500, 100), false],
    ['a bow tie', [oblong[0], oblong[2], oblong[1], oblong[3]], true],
    ['a spur that touches the far side', [...oblong, { x: 40, y: 5 }], true],
  ])('%s crosses itself or not', (_, ring, crossed) => {
    expect(ringCrossesItself(ring)).toBe(crossed)
  })

  it('are cleaned of what is no outline', () => {
    // Once the NaN point is gone, the two (0, 10) stand side by side and must become one; the
    // repeated start at the end goes too.
    expect(ringCleaned([...oblong, { x: Number.NaN, y: 0 }, oblong[3], oblong[0]])).toEqual(oblong)
    // A way there and back encloses nothing, so no ring is left.
    expect(ringCleaned([oblong[0], oblong[1], oblong[0]])).toEqual([])
  })
})

it('a grid of boxes finds the same as a look at all of them', () => {
  // The multipliers scatter the boxes the same way on every run. Every fiftieth entry is null and
  // must never be found, but must still keep its number.
  const boxes = Array.from({ length: 300 }, (_, i) => {
    const x = (i * 7919) % 1000
    const y = (i * 104729) % 700
    return i % 50 === 0 ? null : { minX: x, minY: y, maxX: x + (i % 40), maxY: y + (i % 23) }
  })
  const grid = BoxGrid.of(boxes)
  for (const area of [pointsBox(oblong)!, { minX: 300, minY: 200, maxX: 500, maxY: 210 }]) {
    // Boxes that merely touch the area count, and the numbers must come in ascending order.
    const expected = boxes.flatMap((box, i) =>
      box && box.minX <= area.maxX && box.maxX >= area.minX && box.minY <= area.maxY && box.maxY >= area.minY
        ? [i]
        : [],
    )
    expect(grid.meeting(area)).toEqual(expected)
  }
  expect(new BoxGrid(new Float64Array(0)).meeting(pointsBox(oblong)!)).toEqual([])
})
