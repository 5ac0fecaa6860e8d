import { expect, it } from 'vitest'
import { circleRing } from '../geometry/ring'
import { drawingBox, drawnArtwork } from './drawn-regions'
import type { DrawnRegion } from './traced-drawing'

const box = (fill: string, left: number, width: number, height = 40): DrawnRegion => ({
  fill,
  points: [
    [left, 0],
    [left + width, 0],
    [left + width, height],
    [left, height],
  ],
})

/** A line down the drawing. */
const line = (x: number, width: number): DrawnRegion => ({
  kind: 'outline',
  stroke: '#000000',
  width,
  open: true,
  points: [
    [x, 5],
    [x, 35],
  ],
})

/** The colours that are left of a drawing in millimetres. */
const leftOf = (regions: readonly DrawnRegion[]) =>
  drawnArtwork(regions, drawingBox(regions)!, 10).shapes.map(({ hex }) => hex)

const flag = [box('#ffffff', 0, 30), box('#c01020', 30, 30)]

it.each([
  ['that thread can show stays black', line(10, 0.4), ['#000000']],
  ['as fine as a hair turns pale', line(10, 0.1), ['#999999']],
  ['between two colours is not needed', line(30, 0.1), []],
  ['on bare cloth is all there is to see', line(80, 0.1), ['#000000']],
  ['drawn as a thin area would hide what it lies on', box('#000000', 10, 0.1), []],
])('a line %s', (_, detail, left) => {
  const cloth = box('#00ff00', 90, 5)
  expect(leftOf([...flag, cloth, detail])).toEqual(['#ffffff', '#c01020', '#00ff00', ...left])
})

it('sews the beads of a cord as one', () => {
  const beads = Array.from({ length: 20 }, (_, i): DrawnRegion => {
    const ring = circleRing({ x: 5 + i * 0.6, y: 20 }, 0.25, 12)
    return { fill: '#c01020', points: ring.map(({ x, y }) => [x, y] as const) }
  })
  expect(leftOf([flag[0], ...beads])).toEqual(['#ffffff', '#c01020'])
})
