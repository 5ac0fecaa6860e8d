/*
 * Builds bars, triangles, leaves and pairs of rails in document units and checks what is read off
 * them before a stitch is made: the automatic satin direction, the row pieces of a fill and the
 * width envelope of a satin. The shapes go straight to the measuring functions, except in the last
 * test, where a whole shape has to lead to its rails or its outline.
 */
import { describe, expect, it } from 'vitest'
import { boxIsUpright, pointsBox } from '../geometry/box'
import type { Point } from '../geometry/point'
import { pointsTransformed, transformRotation } from '../geometry/transform'
import { testShape } from '../outlines/shape-fixtures'
import { autoSatinDirectionDeg } from './satin-direction'
import {
  columnMeanWidthMm,
  fillRowSpans,
  railWidthEnvelope,
  satinRegionEnvelope,
  satinWidthEnvelope,
} from './sewing-widths'

/**
 * Lengths are in millimetres, at ten units each, so half a side is the length times 5. The bar is
 * centred on the origin before it is turned.
 */
const bar = (lengthMm: number, widthMm: number, angle = 0): Point[] => {
  const x = lengthMm * 5
  const y = widthMm * 5
  const corners = [
    { x: -x, y: -y },
    { x, y: -y },
    { x, y },
    { x: -x, y },
  ]
  return pointsTransformed(corners, transformRotation(angle))
}
const line = (...widthsMm: number[]): [Point[], Point[]] => [
  widthsMm.map((width, i) => ({ x: i * 100, y: -width * 5 })),
  widthsMm.map((width, i) => ({ x: i * 100, y: width * 5 })),
]
/**
 * Covers about 48% of its convex hull: 51,100 of 105,550 square units.
 */
const letterL: Point[] = [
  { x: 0, y: 0 },
  { x: 70, y: 0 },
  { x: 70, y: 330 },
  { x: 400, y: 330 },
  { x: 400, y: 400 },
  { x: 0, y: 400 },
]

describe('the automatic direction of a satin region', () => {
  // Upright stitches through the first bar would be 7 / cos 45° = 9.9 mm long, so it turns to 45 +
  // 90 = 135. In the second they are 5 / cos 30° = 5.8 mm and the box direction stays.
  it.each([
    ['a slanted bar whose stitches would be split is sewn across its axis', bar(40, 7, 45), 135],
    ['one whose stitches are short enough keeps the box direction', bar(40, 5, 30), 90],
    ['so does one that hardly leans', bar(40, 7, 2), 90],
    ['a square', bar(10, 10), 90],
    ['an upright bar', bar(5, 40), 0],
    ['an outline that fills little of its hull', pointsTransformed(letterL, transformRotation(30)), 0],
    ['points on a line', bar(40, 0), 90],
    ['nothing', [], 90],
  ])('%s', (_, points, direction) => {
    expect(autoSatinDirectionDeg(points)).toBeCloseTo(direction, 6)
  })
})

it.each([0, 20.1, 153.7, 1234.3])('copies of a square sew alike wherever they lie (at %s)', (at) => {
  // Thirds and odd offsets leave width and height unequal in their last digits, which must not
  // make the square upright.
  const square = pointsBox(bar(10, 10).map(({ x, y }) => ({ x: x / 3 + at, y: y / 3 + at / 7 })))!
  expect(boxIsUpright(square)).toBe(false)
})

describe('the rows of a fill', () => {
  it('run along the longer side', () => {
    expect(fillRowSpans(bar(10, 4), 4.5, null)).toEqual({ shortShare: 0, longestSpanMm: 10, spans: 18 })
    expect(fillRowSpans(bar(4, 10), 4.5, null).spans).toBe(18)
  })

  // The hole is crossed by two of four rows, each left with two pieces of 2 mm: 4 short of 6. The
  // large region has 200 × 4.5 = 900 rows, and every second one is measured.
  it.each([
    ['a region thinner than a row is all short', fillRowSpans(bar(10, 0.2), 4.5, null), 1, 10, 0],
    ['a region without height has no rows', fillRowSpans(bar(10, 0), 4.5, null), 0, 0, 0],
    ['a hole parts the rows that cross it', fillRowSpans(bar(10, 4), 1, 0, [bar(6, 2)]), 0.666, 10, 6],
    ['a large region is sampled', fillRowSpans(bar(300, 200), 4.5, 0), 0, 300, 450],
  ])('%s', (_, rows, shortShare, longestSpanMm, spans) => {
    expect(rows.shortShare).toBeCloseTo(shortShare, 2)
    expect(rows.longestSpanMm).toBeCloseTo(longestSpanMm, 9)
    expect(rows.spans).toBe(spans)
  })
})

describe('the width of a satin', () => {
  const triangle = [
    { x: 0, y: 0 },
    { x: 200, y: 0 },
    { x: 0, y: 20 },
  ]
  const leaf = [
    { x: 0, y: 10 },
    { x: 100, y: 0 },
    { x: 200, y: 10 },
    { x: 100, y: 20 },
  ]
  // The triangle gets 60 rows, and the last 27 are under 0.9 mm: 27 / 60 = 0.45. Thin ends are not
  // added up: the column has three thin steps of ten at either end, which gives 0.3, not 0.6.
  it.each([
    ['a bar', satinRegionEnvelope(bar(20, 3), [], null, 3), 3, 0],
    ['a region without height', satinRegionEnvelope(bar(20, 0), [], null, 3), 0, 1],
    ['two points', satinRegionEnvelope(bar(20, 3).slice(0, 2), [], null, 3), 0, 0],
    ['a region that runs out in a point', satinRegionEnvelope(triangle, [], null, 3), 1.98, 0.45],
    ['a leaf with a point at both ends', satinRegionEnvelope(leaf, [], null, 3), 1.98, 0.23],
    [
      'a column thin at both ends',
      railWidthEnvelope(...line(0.5, 0.5, 0.5, 0.5, 2, 2, 2, 0.5, 0.5, 0.5, 0.5)),
      2,
      0.3,
    ],
    ['a column of one station', railWidthEnvelope(...line(2)), 0, 0],
  ])('%s', (_, envelope, widestMm, thinShare) => {
    expect(envelope.widestMm).toBeCloseTo(widestMm, 1)
    expect(envelope.thinShare).toBeCloseTo(thinShare, 2)
  })
})

it('measures a column by its rails, and one without rails by its outline', () => {
  const [railA, railB] = line(2, 3, 4)
  const column = { type: 'satinColumn', railSplit: 3 } as const
  // One rail runs forward and the other back, so railSplit is the number of points in the first.
  const outline = [...railA, ...railB.toReversed()]
  expect(columnMeanWidthMm(testShape(outline, column))).toBeCloseTo(3, 9)
  expect(satinWidthEnvelope(testShape(outline, column)).widestMm).toBeCloseTo(4, 9)
  expect(columnMeanWidthMm(testShape(outline))).toBe(0)
  expect(satinWidthEnvelope(testShape(bar(20, 3))).widestMm).toBeCloseTo(3, 9)
})
