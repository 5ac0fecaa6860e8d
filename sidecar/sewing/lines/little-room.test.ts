import { expect, it } from 'vitest'
import { sampleBorder, sampleLine } from '../../../bench/sewing/sample-shapes'
import type { BorderSewType } from '../../../src/shared/document/settings/sew-types'
import { type Point, pointDistance } from '../../../src/shared/geometry/point'
import { polylineLength, polylineNearest, polylineResampled } from '../../../src/shared/geometry/polyline'
import { ringPoints } from '../flat-region'
import { sewObject } from '../sew-object'

const points = (...places: [number, number][]): Point[] => places.map(([x, y]) => ({ x, y }))

/** Teeth of 3 mm, side by side. */
const teeth = points(
  ...Array.from({ length: 8 }, (_, i): [number, number][] => [
    [i * 60, 0],
    [i * 60, 30],
    [i * 60 + 30, 30],
    [i * 60 + 30, 0],
  ]).flat(),
)

/** The round side of a letter of 15 mm. */
const curve = points(
  ...Array.from({ length: 60 }, (_, i): [number, number] => [60 * Math.cos(i / 12), 60 * Math.sin(i / 12)]),
)

it.each([
  ['the teeth of a gear', teeth],
  ['a curve', curve],
])('a zigzag is so small that %s can be seen', (_, line) => {
  const thread = ringPoints(sewObject(sampleLine({ points: line }, 'zigzag')).body)
  const places = polylineResampled(line, Math.ceil(polylineLength(line) / 3))
  expect(Math.max(...places.map((place) => polylineNearest(thread, place)!.distance))).toBeLessThan(6)
})

it('a satin line ends round where the pen goes back on its stroke', () => {
  const stroke = points([0, 0], [0, 200], [15, 0], [15, -200], [200, -200])
  const line = sampleLine({ points: stroke }, 'steil')
  const half = 10
  const { body } = sewObject({ ...line, sewAttributes: { ...line.sewAttributes, widthMm: 2 } })
  expect(Math.max(...ringPoints(body).map(({ y }) => y))).toBeLessThan(200 + 1.3 * half)
})

it.each<BorderSewType>(['chevron', 'braid', 'pearl', 'blanket'])(
  'both sides of a thin leg have room for a %s border',
  (type) => {
    const leg = points([0, 0], [300, 0], [300, 300], [16, 300], [16, 700], [0, 700])
    const border = ringPoints(sewObject(sampleBorder({ points: leg }, type)).border!.needles)
    const onLeg = border.filter(({ y }) => y > 400 && y < 600)
    expect(Math.max(...onLeg.map(({ x }) => Math.min(Math.abs(x), Math.abs(x - 16))))).toBeLessThan(12)
  },
)

it('a motif line has motifs on all of a word or on none of it', () => {
  // Loops with room for motifs, then strokes that are far too near together.
  const loop = Array.from({ length: 40 }, (_, i): [number, number] => [
    60 - 60 * Math.cos(i / 7),
    60 * Math.sin(i / 7),
  ])
  const strokes = Array.from({ length: 60 }, (_, i): [number, number] => [140 + i * 7, i % 2 ? 60 : 0])
  const word = points(...loop, ...strokes)
  const { body, patternLeftOut } = sewObject(sampleLine({ points: word }, 'motifLine'))
  expect(patternLeftOut).toBe(true)
  const thread = ringPoints(body)
  const beside = thread.filter((place) => polylineNearest(word, place)!.distance > 5)
  expect(beside).toEqual([])
  expect(pointDistance(thread[0], word[0])).toBeLessThan(1)
})

it('a triple line follows a smile of 3 mm as closely as its density asks for', () => {
  const smile = points(
    ...Array.from({ length: 20 }, (_, i): [number, number] => [
      15 * Math.cos((i * Math.PI) / 24),
      15 * Math.sin((i * Math.PI) / 24),
    ]),
  )
  const line = sampleLine({ points: smile }, 'triple')
  const { body } = sewObject({ ...line, sewAttributes: { ...line.sewAttributes, density: 1 } })
  const thread = ringPoints(body)
  const strayed = smile.map((place) => polylineNearest(thread, place)!.distance)
  expect(Math.max(...strayed)).toBeLessThan(1.2)
})

it('a border goes down stairs whose cut corners meet in one straight line', () => {
  const steps = [0, 1, 2, 3].flatMap((i): [number, number][] => [
    [i * 80, i * 80],
    [i * 80 + 80, i * 80],
  ])
  const stairs = sampleBorder({ points: points(...steps, [320, 320], [0, 320]) }, 'braid')
  const { border } = sewObject({ ...stairs, corners: { shape: 'bevel', radiusMm: 5 } })
  expect(border!.needles.findIndex((place) => !Number.isFinite(place))).toBe(-1)
})
