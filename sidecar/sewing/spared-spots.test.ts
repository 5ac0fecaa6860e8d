import { expect, it } from 'vitest'
import { sampleApplique, sampleBlock, sampleBorder, sampleColumn } from '../../bench/sewing/sample-shapes'
import { circleRing } from '../../src/shared/geometry/ring'
import { fullestSpot } from './fullest-hole'
import { sewObject } from './sew-object'
import { CUT, spareSpots } from './spared-spots'

const star = circleRing({ x: 0, y: 0 }, 60, 22).map(({ x, y }, i) =>
  i % 2 ? { x: x / 9, y: y / 9 } : { x, y },
)
const button = {
  points: circleRing({ x: 0, y: 0 }, 30, 32),
  holes: [-10, 10].flatMap((x) => [-10, 10].map((y) => circleRing({ x, y }, 6, 12))),
}

it.each([
  ['a small star with thin spikes', { points: star }],
  ['a button with holes', button],
])('wide satin round %s leaves the cloth whole', (_, outline) => {
  const shape = sampleBorder(outline, 'satin')
  const border = { ...shape.borderAttributes!, widthMm: 3, holeBorders: true }
  const sewn = sewObject({ ...shape, borderAttributes: border }).border!
  expect(fullestSpot(sewn.needles, CUT)).toBe(0)
})

it.each(['spiral', 'concentricCircle', 'radial'] as const)('so does a fill of the type %s', (type) => {
  expect(fullestSpot(sewObject(sampleBlock({ points: star }, type)).body, CUT)).toBe(0)
})

it('so does the cover of a small appliqué', () => {
  const { body } = sewObject(sampleApplique({ points: star }))
  expect(fullestSpot(body, CUT)).toBe(0)
})

it('runs begin and end where they did, and no stitch is too long', () => {
  // Three runs of spokes that all come back to one place.
  const rim = (i: number) => [Math.round(60 * Math.cos(i / 5)), Math.round(60 * Math.sin(i / 5))]
  const needles = Float64Array.from(Array.from({ length: 30 }, (_, i) => [i % 3, i % 4, ...rim(i)]).flat())
  const breaks = [20, 40]
  const spared = spareSpots({ needles: needles.slice(), breaks }, 65)
  expect(fullestSpot(needles)).toBe(30)
  expect(fullestSpot(spared.needles, CUT)).toBe(0)
  const ends = ({ needles, breaks }: typeof spared) =>
    [0, ...breaks.flatMap((start) => [start - 1, start]), needles.length / 2 - 1].map((i) => [
      ...needles.subarray(2 * i, 2 * i + 2),
    ])
  expect(ends(spared)).toEqual(ends({ needles, breaks }))
  for (let i = 2; i < spared.needles.length; i += 2) {
    if (spared.breaks.includes(i / 2)) continue
    const [fromX, fromY, x, y] = spared.needles.subarray(i - 2, i + 2)
    expect(Math.hypot(x - fromX, y - fromY)).toBeLessThanOrEqual(65)
  }
})

it('a column that is drawn out along its own stitches does not cut the cloth', () => {
  const rail = [0, 0, 200, 0, 200, 200]
  const side = (shift: number) => [0, 2, 4].map((i) => ({ x: rail[i] + shift, y: rail[i + 1] }))
  const { body } = sewObject(sampleColumn({ points: [...side(0), ...side(80).reverse()], railSplit: 3 }))
  expect(fullestSpot(body, CUT)).toBe(0)
})
