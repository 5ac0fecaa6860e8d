import { expect, it } from 'vitest'
import { type Point, pointDistance } from '../../../shared/geometry/point'
import { sketchOutline } from './sketch-outline'

/** A hand that moves from point to point in steps of 3 units and trembles a little. */
function stroke(...corners: [number, number][]): Point[] {
  return corners.slice(1).flatMap(([toX, toY], i) => {
    const [x, y] = corners[i]
    const steps = Math.ceil(Math.hypot(toX - x, toY - y) / 3)
    return Array.from({ length: steps }, (_, k) => ({
      x: x + ((toX - x) * k) / steps + Math.sin(7 * k),
      y: y + ((toY - y) * k) / steps + Math.cos(5 * k),
    }))
  })
}
const round = (to: number) =>
  Array.from({ length: 120 }, (_, i) => {
    const angle = (i / 119) * to * 2 * Math.PI
    return { x: 100 * Math.cos(angle), y: 120 * Math.sin(angle) }
  })

const square: [number, number][] = [
  [0, 0],
  [200, 0],
  [200, 200],
  [0, 200],
  [0, 4],
]

it.each([
  ['a square has its four corners', stroke(...square), true, 4],
  ['a line that turns has a corner within, none at its ends', stroke([0, 0], [200, 0], [200, 200]), false, 1],
  ['a round shape has none', round(0.99), true, 0],
  ['nor has one whose end runs over its beginning', round(1.08), true, 0],
])('%s', (_, points, isRegion, corners) => {
  const outline = sketchOutline(points, isRegion)
  expect(outline.cornerNodes).toHaveLength(corners)
  const gap = pointDistance(outline.points[0], outline.points.at(-1)!)
  expect(gap).toBeGreaterThan(15)
})
