import { expect, it } from 'vitest'
import { sampleShape } from '../../shared/document/design-fixtures'
import type { Shape } from '../../shared/document/shape'
import type { Point } from '../../shared/geometry/point'
import { withoutBareWays } from './bare-ways'

/** A block of rows between two places along them, in document units. */
const rows = (from: number, to: number, top = 0, bottom = 200): Point[] => {
  const points: Point[] = []
  for (let y = top, isBack = false; y < bottom; y += 4, isBack = !isBack) {
    const row = Array.from({ length: (to - from) / 25 + 1 }, (_, i) => ({ x: from + 25 * i, y }))
    points.push(...(isBack ? row.reverse() : row))
  }
  return points
}
const thread = (id: string, points: Point[], beneath: readonly Point[] = []): Shape =>
  sampleShape({
    id,
    type: 'runningPattern',
    manualStitches: true,
    points,
    ...(beneath.length && { nodesBeneath: beneath.map((point) => points.indexOf(point)) }),
  })

const way = [130, 160].map((x) => ({ x, y: 150 }))
const lattice = [0, 60, 120, 180].flatMap((x) => [10, 190].map((y) => ({ x: 110 + x / 3, y })))
/** To the left and the right, with a way between them beneath the dark middle. */
const sides = [...rows(0, 100, 0, 196), ...way, ...rows(200, 300)]
const light = thread('light', sides, way)
const held = thread('held', [...lattice, ...rows(200, 300)], lattice)
const grey = thread('grey', rows(0, 300, 204, 300))
const dark = thread('dark', rows(100, 200))
const elsewhere = thread('dark', rows(400, 500))

const inTheMiddle = ({ points }: Shape) => points.filter(({ x }) => x > 100 && x < 200).length

it.each([
  ['a way that only the deleted colour hid', [light, grey], 1],
  ['a way that a moved colour no longer hides', [light, grey, elsewhere], 1],
  ['a way over a colour that is sewn before', [dark, light], 1],
  ['the lattice that held a deleted colour', [held, grey], 0],
])('leaves out %s', (_, shapes, cuts) => {
  const sewn = withoutBareWays(shapes)
  const place = shapes.findIndex(({ nodesBeneath }) => nodesBeneath)
  expect(inTheMiddle(sewn[place])).toBe(0)
  expect(sewn[place].stitchBreaks).toHaveLength(cuts)
  expect(sewn.filter((shape, i) => shape !== shapes[i])).toHaveLength(1)
})

it.each([
  ['as long as they are hidden', [light, held, grey, dark]],
  ['in designs of before, which don’t tell them from rows', [thread('light', sides), grey]],
])('sews all ways %s', (_, shapes) => {
  expect(withoutBareWays(shapes)).toBe(shapes)
})
