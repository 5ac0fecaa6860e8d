import { expect, it } from 'vitest'
import { CoverRaster } from '../cover-raster'
import { regionOf } from '../flat-region'
import { sewObject } from '../sew-object'
import { sampleBlock } from '../sheet/sample-shapes'

const star = (tips: number, radius: number) =>
  Array.from({ length: 2 * tips }, (_, i) => {
    const reach = i % 2 ? radius / 2 : radius
    const angle = (Math.PI * i) / tips - Math.PI / 2
    return { x: reach * Math.cos(angle), y: reach * Math.sin(angle) }
  })

it.each([7, 9])('ways between the %i tips of a corduroy star cross its grooves at the edge', (tips) => {
  const points = star(tips, 250)
  const { body } = sewObject(sampleBlock({ points }, 'corduroy'))
  const raster = new CoverRaster(regionOf(points, []))
  let deepest = 0
  for (let i = 2; i < body.length; i += 2) {
    const [x, y, toX, toY] = body.subarray(i - 2, i + 2)
    // Rows run from left to right.
    if (Math.abs(toY - y) > 5) deepest = Math.max(deepest, raster.depth((x + toX) / 2, (y + toY) / 2))
  }
  expect(deepest).toBeGreaterThan(0)
  expect(deepest).toBeLessThan(30)
})
