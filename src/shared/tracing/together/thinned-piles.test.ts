/*
 * Builds small artworks from boxes, sends them through `pilesThinned` in sewing order and looks at
 * the objects that come back. Later regions lie on earlier ones, so a pile stands after what it
 * should cut. Regions keep their places in the result, which is why some tests take just the first
 * to see what is left beneath.
 */
import { expect, it } from 'vitest'
import { pointsBox } from '../../geometry/box'
import type { Point } from '../../geometry/point'
import { regionContains } from '../../geometry/regions/region'
import type { PlannedObject, PlannedRegion } from '../regions/region-objects'
import { sewingOf } from '../regions/sewn-parts'
import { SATIN_SEWING } from '../regions/suggested-sewing'
import { pilesThinned } from './thinned-piles'

const box = (x: number, y: number, width: number, height: number): Point[] => [
  { x, y },
  { x: x + width, y },
  { x: x + width, y: y + height },
  { x, y: y + height },
]

/**
 * The one object is also the whole. The spiral below is put together by hand, as it needs two
 * strokes in one region.
 */
const planned = (whole: PlannedObject): PlannedRegion => ({ objects: [whole], whole })

const area = (color: string, points: Point[]) =>
  planned({
    entry: { type: 'curvedBlock', color, points, closed: true },
    sewn: { role: 'fill', outline: points },
  })

function column(points: Point[]): PlannedRegion {
  const [a, b, c, d] = points
  // Both rails run the same way, along x, because their points are paired by index; the stitches
  // span the height of the box.
  const rails = { railA: [a, b], railB: [d, c] }
  return planned({
    entry: { type: 'satinColumn', color: '#ffcd00', points, ...rails, closed: true },
    sewn: { role: 'column', outline: points },
  })
}

const crest = Array.from({ length: 3 }, () => column(box(240, 270, 120, 60)))

it.each([600, 1800])('sews nothing of a flag %d wide beneath a thick crest', (width) => {
  const flag = [area('#0f47ae', box(0, 0, width, 600)), area('#ffffff', box(0, 200, width, 200))]
  const colours = pilesThinned([...flag, ...crest]).flatMap(({ objects }) =>
    objects.flatMap(({ entry: { color }, sewn: { outline, holes = [] } }) =>
      regionContains({ points: [...outline], holes: holes.map((hole) => [...hole]) }, { x: 300, y: 300 })
        ? color
        : [],
    ),
  )
  expect([...new Set(colours)]).toEqual(['#ffcd00'])
})

it('gives long columns fewer stitches where they cross', () => {
  const crossing = [column(box(0, 770, 1600, 60)), column(box(770, 0, 60, 1600))]
  // The last column touches neither of the others, so it has to keep its full density.
  const regions = pilesThinned([...crossing, column(box(0, 0, 120, 60))])
  const densities = regions.flatMap(({ objects }) => objects.map(({ sewn }) => sewingOf(sewn).density))
  expect(densities.map((density) => density < SATIN_SEWING.density)).toEqual([true, true, false])
})

it('keeps the strokes of a spiral columns where a part of one lies beneath a pile', () => {
  const strokes = [column(box(0, 0, 60, 400)), column(box(60, 0, 60, 400))].flatMap(({ objects }) => objects)
  const spiral = { objects: strokes, whole: strokes[0] }
  // The pile has the colour of the strokes, which spares them in `isLineAmongLike`. Besides, 280
  // of the first one's 400 units stay seen, more than `HIDDEN_STROKE`.
  const pile = Array.from({ length: 4 }, () => column(box(0, 0, 60, 120)))
  const [{ objects }] = pilesThinned([spiral, ...pile])
  expect(objects.map(({ sewn }) => sewn.role)).toEqual(['column', 'column'])
})

it('keeps a line whole that lies half beneath another one of its colour', () => {
  const lines = [0, 20].map((x) => column(box(x, 0, 40, 600)))
  const pile = Array.from({ length: 3 }, () => column(box(0, 0, 60, 100)))
  const [{ objects }] = pilesThinned([...lines, ...pile])
  expect(objects.map(({ sewn }) => sewn.role)).toEqual(['column'])
})

it('leaves nothing of a flag within a thick frame on a plate that hides it', () => {
  const sides = [
    box(200, 100, 500, 60),
    box(200, 440, 500, 60),
    box(200, 100, 60, 400),
    box(640, 100, 60, 400),
  ]
  const frame = [...sides, ...sides, ...sides].map(column)
  const plate = area('#ffffff', box(100, 40, 700, 520))
  const [flag] = pilesThinned([area('#46b000', box(0, 0, 1600, 600)), plate, ...frame])
  // A piece left within the frame would be a further entry, beginning right of 0.
  expect(flag.objects.map(({ sewn }) => pointsBox(sewn.outline)!.minX)).toEqual([0])
})

it('leaves no hair of an arm along the edge of the thick sleeve on it', () => {
  const arm = area('#ffccbc', box(0, 0, 700, 200))
  // One unit short of the arm at both long edges: these are the hairs, and they lie beneath the
  // outline strokes.
  const sleeve = area('#00b8f0', box(200, 1, 500, 198))
  const outline = [column(box(200, -15, 520, 30)), column(box(200, 185, 520, 30))]
  const braids = Array.from({ length: 4 }, () => column(box(320, 1, 340, 198)))
  const [{ objects }] = pilesThinned([arm, sleeve, ...outline, ...braids])
  // The braids begin at 320. What is left of the sleeve reaches 2 beneath them, to 322, and what
  // is gone of it is grown by 10 before it is cut from the arm: 322 - 10 = 312.
  expect(objects.map(({ sewn }) => Math.round(pointsBox(sewn.outline)!.maxX))).toEqual([312])
})
