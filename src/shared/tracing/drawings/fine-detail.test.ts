/*
 * Small drawings of filled boxes, discs and strokes go through drawnArtwork at ten units to a
 * millimetre, and most are judged by the colours that come back, lowest first. Whether a detail
 * stays depends on its width in units, on what lies beneath it and on what is drawn after it.
 */
import { expect, it } from 'vitest'
import { circleRing } from '../../geometry/ring'
import type { DrawnRegion } from '../traced/traced-drawing'
import { drawingBox, drawnArtwork } from './drawn-regions'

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
  // It widens the artwork's box to 95, so that the line at 80 lies inside the box and yet on no
  // area.
  const cloth = box('#00ff00', 90, 5)
  expect(leftOf([...flag, cloth, detail])).toEqual(['#ffffff', '#c01020', '#00ff00', ...left])
})

const disc = (fill: string, x: number, radius: number): DrawnRegion => ({
  fill,
  points: circleRing({ x, y: 20 }, radius, 24).map(({ x, y }) => [x, y] as const),
})

it('sews the beads of a cord as one, and no beads that lie apart', () => {
  // Beads are 5 units across: at 0.65 the gaps between them are 1.5 units, at 1.2 they are 7.
  const beads = (apart: number) => Array.from({ length: 20 }, (_, i) => disc('#c01020', 5 + i * apart, 0.25))
  expect(leftOf([flag[0], ...beads(0.65)])).toEqual(['#ffffff', '#c01020'])
  expect(leftOf([flag[0], ...beads(1.2)])).toEqual(['#ffffff'])
})

it('sews the holes of a button wherever it lies, and none that are covered', () => {
  const hair = box('#000000', 5, 0.1)
  const button = (x: number) => [flag[0], hair, disc('#757575', x, 2.1), disc('#444444', x + 0.7, 0.41)]
  // Steps of half a unit shift the small hole against the cells of a grid, and the result must not
  // depend on how it falls on them.
  for (const x of [10, 10.05, 10.1, 10.15])
    expect(leftOf(button(x)), `at ${x}`).toEqual(['#ffffff', '#757575', '#444444'])
  // The red box begins at 10 and covers the hole, which starts at about 10.3, but leaves the
  // button's left side in sight.
  expect(leftOf([...button(10), box('#c01020', 10, 8)])).toEqual(['#ffffff', '#757575', '#c01020'])
})

it('sews no blot where lines as fine as hairs surround feathers', () => {
  const bar = (left: number, top: number, width: number, height: number): DrawnRegion => ({
    fill: '#000000',
    points: [
      [left, top],
      [left + width, top],
      [left + width, top + height],
      [left, top + height],
    ],
  })
  const quills = Array.from({ length: 14 }, (_, i) => bar(5 + i * 0.6, 5, 0.08, 8))
  // The bars touch and together enclose about 8 by 8 mm, though each is only 0.8 units thick:
  // taken for one filled area they would be the blot.
  const net = [...quills, bar(13.15, 5, 0.08, 8), bar(5, 5, 8.2, 0.08), bar(5, 12.9, 8.2, 0.08)]
  expect(leftOf([flag[0], ...net])).toEqual(['#ffffff'])
})

it('sews a thin rim in a second colour as a line on top, and a broad one as it was drawn', () => {
  // A rim of 0.3 is 3 units, within the 5 that fineRims turns into a line; one of 1.2 is 12 units
  // and stays an area beneath the green.
  const badge = (rim: number) => [flag[0], disc('#f0c000', 15, 5), disc('#008040', 15, 5 - rim)]
  expect(leftOf(badge(0.3)).at(-1)).toBe('#f0c000')
  expect(leftOf(badge(1.2))).toEqual(['#ffffff', '#f0c000', '#008040'])
})

it('sews a rim that is seen most of the way round as a line that ends where it ends', () => {
  const ring = (fill: string, left: number, top: number, right: number, bottom: number): DrawnRegion => ({
    fill,
    points: [
      [left, top],
      [right, top],
      [right, bottom],
      [left, bottom],
    ],
  })
  // Both areas share their left edge, so the rim shows on three sides only: about 0.7 of the way
  // round, enough for a line but too little for a closed one.
  const halfLink = [ring('#f0c000', 10, 10, 14, 13), ring('#008040', 10, 10.3, 13.7, 12.7)]
  const drawn = [flag[0], ...halfLink]
  const [line] = drawnArtwork(drawn, drawingBox(drawn)!, 10).shapes.filter(({ role }) => role === 'outline')
  expect(line).toMatchObject({ hex: '#f0c000', open: true })
  expect(Math.min(...line.points.map(({ x }) => x))).toBeLessThan(115)
})

it('sews no colour that lies hidden beneath others', () => {
  const covered = box('#e49f49', 10, 3)
  const hand = [box('#70534a', 0, 11), box('#70534a', 12, 18), box('#35201a', 10.5, 2)]
  // The last box spans 10.5 to 12.5 and closes the gap from 11 to 12 between the other two,
  // through which the lowest colour would show.
  expect(leftOf([covered, ...hand])).not.toContain('#e49f49')
  expect(leftOf([covered, ...hand.slice(0, 2)])).toContain('#e49f49')
})
