import { expect, it } from 'vitest'
import { boxRing } from '../../geometry/box'
import { points } from '../../geometry/point-fixtures'
import { placedRegion } from './placed-region'
import { isLongPoint, isPlate, isShortBend, plateDirections, widestBendMm } from './plates'

it.each([
  ['a bent stroke as wide as satin', points(0, 0, 66, 0, 66, 334, 400, 334, 400, 400, 0, 400), true],
  [
    'a fork of such strokes',
    points(0, 0, 500, 0, 500, 66, 283, 66, 283, 400, 217, 400, 217, 66, 0, 66),
    true,
  ],
  ['a broader one', points(0, 0, 90, 0, 90, 410, 500, 410, 500, 500, 0, 500), false],
  ['a short bar', points(0, 0, 250, 0, 250, 66, 0, 66), false],
  ['a spoon', points(0, 0, 500, 0, 500, -50, 650, -50, 650, 90, 500, 90, 500, 40, 0, 40), false],
])('tells that %s may be wider where it bends: %#', (_, outline, mayBe) => {
  expect(widestBendMm(outline, [], 7) !== null).toBe(mayBe)
})

it.each([
  [
    'the line round hair, broader where a lock ends',
    points(77, 35, 365, 35, 365, 265, 35, 265, 35, 77),
    true,
  ],
  ['a plate', points(150, 100, 250, 100, 250, 200, 150, 200), false],
])('tells whether %s is drawn with a stroke', (_, hole, isStroke) => {
  expect(widestBendMm(points(0, 0, 400, 0, 400, 300, 0, 300), [hole], 7) !== null).toBe(isStroke)
})

it.each([
  [
    'a closed eye',
    points(0, 5, 10, 0, 20, 5, 25, 17, 32, 17, 37, 5, 47, 0, 57, 5, 55, 22, 40, 38, 17, 38, 2, 22),
    true,
  ],
  ['a heart', points(0, 10, 15, 0, 28, 8, 42, 0, 57, 10, 50, 28, 28, 45, 7, 28), false],
  ['a drop', points(0, 0, 15, 10, 20, 25, 10, 35, 0, 25), false],
])('takes %s for what it is: %#', (_, outline, isBend) => {
  expect(isShortBend(outline)).toBe(isBend)
})

it.each([
  ['a line that runs out to a point', points(0, 0, 300, 140, 294, 160), true],
  ['a line with even edges', points(0, 0, 300, 140, 294, 154, -6, 14), false],
  ['a broad thorn', points(0, 0, 300, 100, 260, 170), false],
])('takes %s for what it is', (_, outline, isPoint) => {
  expect(isLongPoint(outline)).toBe(isPoint)
})

it('sews a small face as one area, not as the strokes between its eyes and its mouth', () => {
  const face = points(10, 0, 80, 0, 90, 20, 90, 80, 80, 95, 10, 95, 0, 80, 0, 20)
  const features = [
    points(18, 30, 32, 30, 32, 45, 18, 45),
    points(58, 30, 72, 30, 72, 45, 58, 45),
    points(28, 62, 62, 62, 62, 72, 28, 72),
  ]
  expect(isPlate(face, features, 7)).toBe(true)
  const four = points(50, 0, 80, 0, 80, 60, 95, 60, 95, 80, 80, 80, 80, 100, 50, 100, 50, 80, 0, 80, 0, 62)
  expect(isPlate(four, [points(50, 30, 50, 62, 28, 62)], 7)).toBe(false)
})

it.each([
  [
    'the inside of a letter on a label as the label',
    boxRing({ minX: 100, minY: 100, maxX: 200, maxY: 200 }),
    1,
  ],
  ['no smile as the outline of its face', points(20, 20, 300, 20, 300, 380, 200, 380, 200, 280, 20, 280), 0],
])('sews %s', (_, hole, insides) => {
  const region = (outline: typeof hole, ...holes: (typeof hole)[]) =>
    placedRegion({ role: 'fill', hex: '#303030', points: outline, holes }, (pixel) => pixel)
  const around = region(boxRing({ minX: 0, minY: 0, maxX: 320, maxY: 400 }), hole)
  const inside = region(points(120, 140, 150, 155, 180, 140, 180, 155, 150, 170, 120, 155))
  expect(plateDirections([around, inside], 7).size).toBe(insides)
})
