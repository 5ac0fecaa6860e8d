/*
 * Draws areas as pixel masks from simple geometry and runs the three click methods on them:
 * tracing, stroke columns, and adding to or cutting from a block. A test gives a function that
 * tells whether a place is inside; `clicked` turns it into runs, and `traced` into an outline.
 * Results are measured by corners, nodes, columns and area rather than by exact coordinates, since
 * fitted curves only come near the drawn figure. For the block tests a traced outline is grown
 * first and then made a shape.
 */
import { expect, it } from 'vitest'
import { sampleShape } from '../../../src/shared/document/design-fixtures'
import type { Shape } from '../../../src/shared/document/shape'
import type { Point } from '../../../src/shared/geometry/point'
import { type Region, regionArea } from '../../../src/shared/geometry/regions/region'
import {
  regionsDifference,
  regionsUnion,
  ringRegions,
} from '../../../src/shared/geometry/regions/region-operations'
import { sewnHoles, sewnOutline } from '../../../src/shared/outlines/shape-outline'
import type { ClickedMask, ClickedOutline } from '../../../src/shared/tracing/traced/clicked-area'
import { trapRegion } from '../../../src/shared/tracing/traced/trapping'
import { clickRegionBoolean } from './click-region-boolean'
import { clickStrokeColumns } from './click-stroke-columns'
import { traceClickMask } from './trace-click-mask'

type Inside = (x: number, y: number) => boolean

const WIDTH = 200
const HEIGHT = 160

/** A mask of 200 × 160 pixels, five to the millimetre, that lies at (10, 20) in its picture. */
function clicked(inside: Inside): ClickedMask {
  // Runs take turns, outside first, so an even number of runs means that the last one is inside.
  // If the very first pixel is inside, the list starts with a run of 0: [0] becomes [0, 0] and
  // then [0, 1].
  const runs = [0]
  for (let pixel = 0; pixel < WIDTH * HEIGHT; pixel++) {
    // Pixels are asked at their centres, so a box from 20 to 22 holds the centres 20.5 and 21.5,
    // two pixels.
    const isIn = inside((pixel % WIDTH) + 0.5, Math.floor(pixel / WIDTH) + 0.5)
    if (isIn !== (runs.length % 2 === 0)) runs.push(0)
    runs[runs.length - 1]++
  }
  // The offsets cancel the mask's place in the picture: -20 + 10 × 2 = 0 and -40 + 20 × 2 = 0. So
  // mask pixel (x, y) lies at (2x, 2y) in the document, and a pixel covers 4 square units.
  return { mask: { w: WIDTH, h: HEIGHT, x: 10, y: 20, runs }, placement: { ox: -20, oy: -40, sx: 2, sy: 2 } }
}

const box =
  (left: number, top: number, right: number, bottom: number): Inside =>
  (x, y) =>
    x > left && x < right && y > top && y < bottom
const disc =
  (centreX: number, centreY: number, radius: number): Inside =>
  (x, y) =>
    Math.hypot(x - centreX, y - centreY) < radius
const line =
  (x0: number, y0: number, x1: number, y1: number, width: number): Inside =>
  (x, y) => {
    const length = Math.hypot(x1 - x0, y1 - y0)
    // How far along the line the nearest place is, from 0 to 1. Holding it in that range gives the
    // line round ends.
    const along = Math.max(0, Math.min(1, ((x - x0) * (x1 - x0) + (y - y0) * (y1 - y0)) / length ** 2))
    return Math.hypot(x - x0 - along * (x1 - x0), y - y0 - along * (y1 - y0)) < width / 2
  }
const both =
  (...areas: Inside[]): Inside =>
  (x, y) =>
    areas.some((area) => area(x, y))
const less =
  (area: Inside, hole: Inside): Inside =>
  (x, y) =>
    area(x, y) && !hole(x, y)

/**
 * An outline has no type of its own; as a curved block with explicit corners it can go to the
 * functions that sew shapes.
 */
const curve = (outline: ClickedOutline) =>
  ({ ...outline, type: 'curvedBlock', cornersExplicit: true }) as const
const regionsOf = (outline: ClickedOutline): Region[] =>
  ringRegions(sewnOutline(curve(outline)), sewnHoles(curve(outline)))
const areaOf = (regions: readonly Region[]) => regions.reduce((sum, region) => sum + regionArea(region), 0)

/**
 * A refusal becomes an error that names its reason, so callers get a plain outline.
 */
function traced(inside: Inside) {
  const area = traceClickMask(clicked(inside))
  if (!area.ok) throw new Error(area.reason)
  return area
}

// These widths lie on both sides of the one below which traceArea works in finer steps; 4 corners
// among 4 nodes means that neither end was rounded.
it.each([4, 5, 6, 7])('gives a bar of %i pixels square ends', (width) => {
  const { points, cornerNodes } = traced(box(20, 30, 80, 30 + width))
  expect([points.length, cornerNodes.length]).toEqual([4, 4])
})

// Corners, holes and pieces must match exactly, while `nodes` is an upper limit. Areas are in
// pixels: the ring has π × (60² - 30²) = 2700π, and the triangle, 120 high and 120 wide at its
// base, 7200.
it.each<[string, Inside, { corners: number; nodes: number; holes?: number; area: number; pieces?: number }]>([
  ['a box', box(20, 30, 120, 90), { corners: 4, nodes: 4, area: 6000 }],
  ['a disc', disc(90, 80, 60), { corners: 0, nodes: 20, area: Math.PI * 3600 }],
  [
    'a ring',
    less(disc(90, 80, 60), disc(90, 80, 30)),
    { corners: 0, nodes: 20, holes: 1, area: Math.PI * 2700 },
  ],
  [
    'a triangle',
    (x, y) => y > 20 && y < 140 && Math.abs(x - 90) < (y - 20) / 2,
    { corners: 3, nodes: 5, area: 7200 },
  ],
  [
    'a box with hairs and a pinhole',
    less(both(box(20, 30, 120, 90), box(60, 25, 61, 31), box(119, 50, 124, 51)), box(80, 60, 82, 62)),
    { corners: 4, nodes: 4, area: 6000 },
  ],
  [
    'the larger of two parts',
    both(box(20, 30, 120, 90), box(140, 30, 160, 60)),
    { corners: 4, nodes: 4, area: 6000, pieces: 2 },
  ],
])('traces %s in few nodes', (_, inside, { corners, nodes, area, holes = 0, pieces = 1 }) => {
  const found = traced(inside)
  expect(found.cornerNodes).toHaveLength(corners)
  expect(found.points.length).toBeLessThanOrEqual(nodes)
  expect(found.holes).toHaveLength(holes)
  expect(found.pieces).toBe(pieces)
  // Divided by 4 to get from square units to pixels; the outline may be off by one percent.
  expect(Math.abs(areaOf(regionsOf(found)) / 4 - area)).toBeLessThan(0.01 * area)
  const xs = found.points.map(({ x }) => x)
  expect(Math.min(...xs)).toBeGreaterThan(0)
})

// The second box holds 2 × 3 = 6 pixels, or 24 square units. Both methods trace first, so both
// must give the same refusal.
it.each<[string, Inside]>([
  ['empty', () => false],
  ['too small', box(20, 20, 22, 23)],
])('an area may be %s', (reason, inside) => {
  expect(traceClickMask(clicked(inside))).toEqual({ ok: false, reason })
  expect(clickStrokeColumns(clicked(inside))).toEqual({ ok: false, reason })
})

it.each<[string, Inside, number]>([
  ['a line', line(20, 20, 170, 120, 9), 1],
  ['a hairline', line(20, 20, 170, 120, 2.5), 1],
  ['a ring', less(disc(90, 80, 60), disc(90, 80, 50)), 1],
  ['a branch', both(line(20, 140, 180, 20, 12), line(90, 88, 150, 130, 9)), 2],
  [
    'rings in rings, joined by spokes',
    both(
      less(disc(90, 80, 75), disc(90, 80, 67)),
      less(disc(90, 80, 35), disc(90, 80, 27)),
      ...[0, 1, 2].map((i) => {
        const [x, y] = [Math.cos((i * Math.PI * 2) / 3), Math.sin((i * Math.PI * 2) / 3)]
        // Spokes run from the middle of the inner ring's band, 31 from the centre, to the middle
        // of the outer one's, 71. Two rings and three spokes make the five columns.
        return line(90 + 31 * x, 80 + 31 * y, 90 + 71 * x, 80 + 71 * y, 7)
      }),
    ),
    5,
  ],
])('%s is one column for each stroke', (_, inside, columns) => {
  const answer = clickStrokeColumns(clicked(inside))
  if (!answer.ok) throw new Error(answer.reason)
  expect(answer.columns).toHaveLength(columns)
  // The rails are read in pairs, a point of one with a point of the other.
  for (const { railA, railB } of answer.columns) expect(railA).toHaveLength(railB.length)

  // Columns and leftover regions together must cover the traced area but for two percent. One rail
  // followed by the other in reverse closes a column into a ring.
  const area = regionsOf(traced(inside))
  const sewn = regionsUnion([
    ...answer.columns.flatMap(({ railA, railB }) => ringRegions([...railA, ...railB.toReversed()])),
    ...answer.regions.flatMap(({ points, holes }) => ringRegions(points, holes)),
  ])
  expect(areaOf(regionsDifference(area, sewn)) / areaOf(area)).toBeLessThan(0.02)
})

it('what is wider than satin can be is no stroke', () => {
  expect(clickStrokeColumns(clicked(box(10, 10, 190, 150)))).toMatchObject({
    ok: false,
    reason: 'too wide',
  })
})

/**
 * What trapRegion returns replaces the same fields of the area, and the others stay, so neighbours
 * that only touched now overlap.
 */
const grown = (area: ClickedOutline): ClickedOutline => ({ ...area, ...trapRegion(area.points, area.holes) })
/** As a click makes it. */
const block = (inside: Inside): Shape =>
  sampleShape(structuredClone(curve(grown(traced(inside)))) as Partial<Shape>)
const round = disc(90, 80, 60)
/**
 * No pixel centre lies at x = 90, so the two halves share no pixel and together fill the disc.
 */
const half =
  (right: boolean): Inside =>
  (x, y) =>
    round(x, y) && x > 90 === right
const eye = disc(90, 80, 20)

// A string is the refusal expected. Otherwise `pieces` counts them all, while holes and corners
// are those of the first piece, the largest.
it.each<
  [string, 'add' | 'subtract', Inside, Inside, string | { pieces: number; holes: number; corners: number }]
>([
  ['joins neighbours', 'add', half(false), half(true), { pieces: 1, holes: 0, corners: 0 }],
  ['fills a hole', 'add', less(round, eye), eye, { pieces: 1, holes: 0, corners: 0 }],
  ['cuts a hole', 'subtract', round, eye, { pieces: 1, holes: 1, corners: 0 }],
  ['cuts to the very edge', 'subtract', round, half(true), { pieces: 1, holes: 0, corners: 2 }],
  [
    'cuts in two',
    'subtract',
    round,
    (x, y) => round(x, y) && Math.abs(y - 80) < 10,
    { pieces: 2, holes: 0, corners: 2 },
  ],
  ['knows its own area', 'add', round, round, 'already-in'],
  ['knows a part of it', 'add', round, eye, 'already-in'],
  ['needs to touch', 'add', eye, box(180, 5, 195, 20), 'not-touching'],
  ['leaves its neighbour alone', 'subtract', half(false), half(true), 'not-inside'],
  ['leaves something', 'subtract', half(false), half(false), 'nothing-left'],
])('a block %s', (_, op, inside, area, expected) => {
  // Only an added area is grown like the block. A cut uses the area as traced, a little smaller
  // than the block made of it, so these cases also show that no rim stays behind at the edge.
  const region = op === 'add' ? grown(traced(area)) : traced(area)
  const shape = block(inside)
  const answer = clickRegionBoolean({ op, shape, region })
  if (typeof expected === 'string') {
    expect(answer).toEqual({ ok: false, reason: expected })
    return
  }
  if (!answer.ok) throw new Error(answer.reason)
  const [first] = answer.pieces
  expect({
    pieces: answer.pieces.length,
    holes: first.holes.length,
    corners: first.cornerNodes.length,
  }).toEqual(expected)

  // the rest of the outline keeps its nodes
  const place = ({ x, y }: Point) => `${x} ${y}`
  // Places are compared as exact text, so a node that moved ever so little doesn't count as kept.
  // More than 40 percent of the block's nodes must still be there.
  const kept = new Set(answer.pieces.flatMap(({ points }) => points.map(place)))
  expect(shape.points.filter((point) => kept.has(place(point))).length).toBeGreaterThan(
    0.4 * shape.points.length,
  )
})

// The eye lies within the disc, so a block would answer 'already-in'; the type has to be checked
// before that.
it('changes nothing that is no block', () => {
  const region = traced(eye)
  const answer = clickRegionBoolean({ op: 'add', shape: { ...block(round), type: 'runningPattern' }, region })
  expect(answer).toEqual({ ok: false, reason: 'not-a-block' })
})

// The sides meet at x = 180, but the last pixel whose centre is inside ends at 177, where the
// thorn is 1 wide.
it('keeps the whole tip of a thorn, of which pixels show less', () => {
  const { points, cornerNodes } = traced((x, y) => x > 60 && Math.abs(y - 80) < (180 - x) / 6)
  const tip = points.reduce((far, point) => (point.x > far.x ? point : far))
  expect(cornerNodes).toHaveLength(3)
  // This is mask place 178 in document units, 2 × 188 - 20 = 356: beyond the last pixel, and just
  // short of the true tip at 360.
  expect(tip.x).toBeGreaterThan(2 * (10 + 180 - 2) - 20)
})
