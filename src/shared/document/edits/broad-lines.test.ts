import { expect, it } from 'vitest'
import { transformScale } from '../../geometry/transform'
import { sampleShape } from '../design-fixtures'
import { broadLineScaled } from './broad-lines'
import { shapeScaler } from './scaled'

const twice = transformScale(2, 2, { x: 0, y: 0 })
/** An L that is walked there on one side, and back on the other. */
const walked = (apart: number) => [
  { x: 0, y: 0 },
  { x: 0, y: 100 },
  { x: 80, y: 100 },
  { x: 80, y: 100 - apart },
  { x: apart, y: 100 - apart },
  { x: apart, y: 0 },
  { x: 0, y: 0 },
]
/** Closed, of so many points for each turn. */
const round = (radius: (angle: number) => number, points: number, turns = 1) => {
  const line = Array.from({ length: points * turns }, (_, i) => {
    const angle = (i * 2 * Math.PI) / points
    return { x: radius(angle) * Math.cos(angle), y: radius(angle) * Math.sin(angle) }
  })
  return [...line, line[0]]
}

it.each([
  ['keeps thread beside thread', 4, 4],
  ['leaves an outline as broad as it was drawn', 20, 40],
])('a larger line %s', (_, apart, expected) => {
  const [start, , end, endBack, , startBack] = broadLineScaled(walked(apart), twice)
  expect(startBack.x - start.x).toBeCloseTo(expected, 0)
  expect(end.y - endBack.y).toBeCloseTo(expected, 0)
  expect(end.x).toBeCloseTo(160, 0)
})

it.each([
  ['smile', round(() => 20, 40).slice(0, 20)],
  ['flower whose petals meet', round((angle) => 60 * Math.cos(1.5 * angle) ** 2, 60)],
  ['spiral of thread beside thread', round((angle) => angle / 2, 30, 6)],
])('a larger %s has the form that was drawn', (_, points) => {
  expect(broadLineScaled(points, twice)).toEqual(points.map(({ x, y }) => ({ x: 2 * x, y: 2 * y })))
})

it('stitches of a machine file or a photo are scaled as they are', () => {
  const photo = sampleShape({ type: 'runningPattern', closed: true, manualStitches: true, points: walked(4) })
  const { points } = shapeScaler([photo], { x: 2, y: 2 }, { x: 0, y: 0 })(photo)
  expect(points).toEqual(walked(4).map(({ x, y }) => ({ x: 2 * x, y: 2 * y })))
})
