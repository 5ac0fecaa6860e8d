import { expect, it } from 'vitest'
import { sampleBlock } from '../../../bench/sewing/sample-shapes'
import { outlineOfSize, sampleOutlines } from '../../../bench/sewing/samples'
import { ringPoints } from '../flat-region'
import { sewObject } from '../sew-object'

it('a corduroy lies in ribs with grooves between them, and no under-sew shows in these', () => {
  const { body, underSewn } = sewObject(sampleBlock(sampleOutlines.square, 'corduroy'))
  const needles = ringPoints(body)
  const inMiddle = ({ x }: { x: number }) => x > 20 && x < 280
  const rows = [
    ...new Set(
      needles
        .slice(underSewn)
        .filter(inMiddle)
        .map(({ y }) => y),
    ),
  ].sort((a, b) => a - b)
  const grooves = rows.slice(1).flatMap((y, i) => (y - rows[i] >= 4 ? [(y + rows[i]) / 2] : []))
  expect(grooves.length).toBeGreaterThan(15)
  for (const { y } of needles.slice(0, underSewn).filter(inMiddle)) {
    expect(Math.min(...grooves.map((groove) => Math.abs(groove - y)))).toBeGreaterThan(2)
  }
})

it('a gradient is under-sewn only where its rows lie close enough to hide that', () => {
  const gradient = sampleBlock(sampleOutlines.square, 'gradientFill')
  const dense = { ...gradient, sewAttributes: { ...gradient.sewAttributes, density: 7 } }
  expect(sewObject(gradient).underSewn).toBe(0)
  expect(sewObject(dense).underSewn).toBeGreaterThan(0)
})

it('rows that open up are under-sewn on their dense side only', () => {
  const fill = sampleBlock(sampleOutlines.square, 'fill')
  const { body, underSewn } = sewObject({
    ...fill,
    sewAttributes: { ...fill.sewAttributes, gradation: true },
  })
  const lowest = Math.max(...ringPoints(body.subarray(0, underSewn * 2)).map(({ y }) => y))
  expect(underSewn).toBeGreaterThan(20)
  expect(lowest).toBeLessThan(220)
})

it.each([0, 50])('lays a crest of its waves in the middle of an object, wherever that lies', (x) => {
  const points = outlineOfSize(sampleOutlines.square, 40).points.map((point) => ({
    x: point.x + x,
    y: point.y,
  }))
  const { body, underSewn } = sewObject(sampleBlock({ points }, 'waveFill'))
  const slopes = ringPoints(body.subarray(underSewn * 2)).flatMap((to, i, needles) => {
    const from = needles[i - 1]
    const isInMiddle = from && Math.abs((from.x + to.x) / 2 - x - 200) < 10 && Math.abs(to.x - from.x) > 15
    return isInMiddle ? [Math.abs((to.y - from.y) / (to.x - from.x))] : []
  })
  expect(slopes.length).toBeGreaterThan(50)
  expect(Math.max(...slopes)).toBeLessThan(0.3)
})
