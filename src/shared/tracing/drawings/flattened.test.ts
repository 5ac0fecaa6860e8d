/*
 * Checks the flattening of drawings on shapes listed lowest first, so that a later one hides what
 * it covers of an earlier one. The assertions look at colours, rounded left edges or one place,
 * and leave exact outlines open.
 */
import { expect, it } from 'vitest'
import { pointsBox } from '../../geometry/box'
import type { Point } from '../../geometry/point'
import { points } from '../../geometry/point-fixtures'
import { regionContains } from '../../geometry/regions/region'
import type { TracedRegion } from '../traced/traced-picture'
import { besideEachOther, seenParts } from './flattened'

const square = (x: number, y: number, width: number, height: number) =>
  points(x, y, x + width, y, x + width, y + height, x, y + height)

const area = (
  hex: string,
  outline: ReturnType<typeof square>,
  ...holes: (typeof outline)[]
): TracedRegion => ({
  role: 'fill',
  hex,
  points: outline,
  holes,
  corner_nodes: [0, 1, 2, 3],
  corners_explicit: true,
  hole_corner_nodes: holes.map(() => [0, 1, 2, 3]),
})

const around = (way: number, radius: number): Point => ({
  x: radius * Math.cos(way),
  y: radius * Math.sin(way),
})

it('leaves out what is hidden of a part, also by another one in its own colour', () => {
  const bar = area('#d01020', square(0, 70, 300, 60))
  const plate = area('#ffffff', square(50, 0, 200, 200), square(110, 60, 80, 80))
  const middle = area('#d01020', square(108, 58, 84, 84))
  const leftOf = (...shapes: TracedRegion[]) =>
    besideEachOther(shapes, 15)[0].left!.map((piece) => Math.round(pointsBox(piece.points)!.minX))
  expect(leftOf(bar, plate).sort((a, b) => a - b)).toEqual([0, 110, 250])
  // The plate leaves the bar 0 to 50, 110 to 190 through its hole, and 250 to 300. The middle, 108
  // to 192, hides the second piece in the bar's own colour.
  expect(leftOf(bar, plate, middle).sort((a, b) => a - b)).toEqual([0, 250])
})

it.each([
  ['an outline on the narrower shade beside it', '#303030', ['#ffb060', '#ff9020', '#303030']],
  ['a narrow dark part on a frame', '#ffe080', ['#ffb060', '#ffe080', '#ff9020']],
])('lays %s', (_, frame, order) => {
  const { areas } = seenParts([
    area('#ffb060', square(20, 20, 260, 260)),
    area('#ff9020', square(20, 268, 260, 12)),
    area(frame, square(0, 0, 300, 300), square(20, 20, 260, 260)),
  ])
  // The frame's mean width is 20 and the strip's about 11.5, so by breadth the frame comes second.
  // Only as the darkest colour, with a hole larger than its own area, does it move to the end.
  expect(areas.map(({ hex }) => hex)).toEqual(order)
})

it('goes on beneath the leaves round a crest, which would cut the rows of its plate short', () => {
  const disc = Array.from({ length: 90 }, (_, i) => around((i * Math.PI) / 45, 200))
  const plate = { ...area('#ffffff', disc), corner_nodes: [...disc.keys()] }
  // With the leaves these bars average about 8.4 wide, just over `FINE`, so the plate is not
  // simply kept whole as a silhouette.
  const crest = Array.from({ length: 32 }, (_, i) =>
    area('#c08020', square(-110 + 14 * (i % 16), i < 16 ? -90 : 5, 6, 85)),
  )
  const leaves = Array.from({ length: 30 }, (_, i) => {
    const way = (i * Math.PI) / 15
    const sides = [way - 0.04, way + 0.04]
    return area('#208030', [
      ...sides.map((side) => around(side, 140)),
      ...sides.reverse().map((side) => around(side, 210)),
    ])
  })
  const [{ region }] = seenParts([plate, ...crest, ...leaves]).areas
  // This place is in the middle of the first leaf, about 13.6 wide there, so the plate reaches it
  // only if such cuts are closed.
  expect(regionContains(region, around(0, 170))).toBe(true)
})
