import { expect, it } from 'vitest'
import { sampleShape } from '../../document/design-fixtures'
import { angleVector } from '../../geometry/angle'
import type { Point } from '../../geometry/point'
import { circleRing } from '../../geometry/ring'
import { troublesOf } from '../../preflight/troubles'
import { areaSewing, suggestImageSewAttributes } from './suggested-sewing'

it('sews a dot as satin that holds its thread, however small it was drawn', () => {
  for (const radius of [3.4, 3.8, 5, 7]) {
    const points = circleRing({ x: 500, y: 500 }, radius, 12)
    const sewAttributes = areaSewing(points)
    expect(sewAttributes.sewType).toBe('satin')
    expect([...troublesOf(sampleShape({ type: 'straightBlock', points, sewAttributes }))]).toEqual([])
  }
})

it('sews small satin across its length, however it is turned, and equal dots alike', () => {
  const oval = (width: number, height: number, turn = 0) =>
    circleRing({ x: 0, y: 0 }, 10, 40).map(({ x, y }) => {
      const [along, { x: cos, y: sin }] = [{ x: x * width, y: y * height }, angleVector(turn)]
      return { x: along.x * cos - along.y * sin, y: along.x * sin + along.y * cos }
    })
  const directionOf = (outline: Point[]) => suggestImageSewAttributes(outline, 'fill').direction
  expect([0, 20, 70, 130].map((turn) => directionOf(oval(1.7, 1, turn)))).toEqual([90, 110, 160, 40])
  expect([oval(1.02, 1), oval(1, 1.02)].map(directionOf)).toEqual([90, 90])
})

it('sews small stars alike, however they lean', () => {
  const star = (radius: number, lean: number) =>
    Array.from({ length: 10 }, (_, i) => {
      const { x, y } = angleVector(lean + 36 * i)
      const reach = i % 2 ? 0.45 * radius : radius
      return { x: x * reach, y: y * reach }
    })
  const sewn = [42, 50].flatMap((radius) =>
    [0, 5, 10, 15].map((lean) => suggestImageSewAttributes(star(radius, lean), 'fill')),
  )
  expect(sewn.map(({ sewType, direction }) => [sewType, direction])).toEqual(sewn.map(() => ['satin', 90]))
})
