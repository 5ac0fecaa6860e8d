/*
 * Checks region results by area and corner count, so a wrong fill and a lost or surplus point both
 * show up. Outlines go through ringRegions first, and the regions from there feed union,
 * intersection, difference and growth. Most expected figures can be worked out by hand from
 * squares and triangles; random outlines are compared with a direct count of windings instead. The
 * last test covers the working state that successive overlays share.
 */
import { describe, expect, it } from 'vitest'
import type { Point } from '../point'
import { points, regularRing } from '../point-fixtures'
import { polylineNearest } from '../polyline'
import { ringWinding } from '../ring'
import { pointsTransformed, transformRotation } from '../transform'
import { lineStroked, regionsGrown } from './offset'
import { ringsOverlaid } from './overlay'
import { type Region, regionArea, regionContains, regionRings } from './region'
import {
  plainRegions,
  regionsDifference,
  regionsIntersection,
  regionsUnion,
  ringRegions,
} from './region-operations'

/**
 * Runs clockwise on screen, with y downwards, so it winds +1 as an outline.
 */
const box = (x: number, y: number, width: number, height = width): Point[] =>
  points(x, y, x + width, y, x + width, y + height, x, y + height)
const region = (ring: Point[]): Region => ({ points: ring, holes: [] })
/** The parts of a result, largest first, as area and number of points of each ring. */
const parts = (regions: Region[]) =>
  regions.map((part) => [Math.round(regionArea(part)), ...regionRings(part).map((ring) => ring.length)])

describe('the regions of an outline', () => {
  // Each row gives a name, the outline, its holes and the expected parts. Where holes overlap, the
  // two squares cover 30 × 20 = 600 together, leaving 9400. In the row of crossing holes, the bow
  // tie winds −1 in one triangle of 400; in one layer with the square's +1 that would sum to 0 and
  // the triangle would stay filled. A layer of its own prevents this, so the whole 1600 goes and
  // 8400 is left.
  it.each([
    ['a square', box(0, 0, 10), [], [[100, 4]]],
    [
      'a bow tie is two triangles',
      points(0, 0, 10, 10, 10, 0, 0, 10),
      [],
      [
        [25, 3],
        [25, 3],
      ],
    ],
    ['what is run round twice is filled', [...box(0, 0, 10), ...box(0, 0, 6)], [], [[100, 4]]],
    ['holes may overlap', box(0, 0, 100), [box(10, 10, 20), box(20, 10, 20)], [[9400, 4, 4]]],
    ['a hole may reach over the outline', box(0, 0, 10), [box(5, -5, 10, 10)], [[75, 6]]],
    ['a hole may touch the outline in a point', box(0, 0, 10), [points(0, 5, 5, 2, 5, 8)], [[85, 4, 3]]],
    ['holes may touch each other in a point', box(0, 0, 10), [box(2, 2, 3), box(5, 5, 3)], [[82, 4, 4, 4]]],
    [
      'holes that cross themselves take nothing back',
      box(0, 0, 100),
      [points(20, 20, 60, 60, 60, 20, 20, 60), points(20, 20, 20, 60, 60, 60, 60, 20)],
      [[8400, 4, 4]],
    ],
    ['a hole may leave nothing', box(0, 0, 10), [box(-1, -1, 20)], []],
    ['a spur encloses nothing', points(0, 0, 10, 0, 10, 10, 20, 10, 10, 10, 0, 10), [], [[100, 4]]],
    ['points that are nowhere are left out', [...box(0, 0, 10), { x: Number.NaN, y: 3 }], [], [[100, 4]]],
    ['two points enclose nothing', points(0, 0, 10, 10), [], []],
  ])('%s', (_, outline, holes, expected) => {
    expect(parts(ringRegions(outline, holes))).toEqual(expected)
  })

  it('keep every point that they leave alone', () => {
    const ring = regularRing(50, 123.456)
    // The hole adds a second ring, which rules out the shortcut for a single plain ring: the
    // outline is traced, and none of its 50 shallow corners may be dropped as straight.
    expect(regionRings(ringRegions(ring, [box(200, 0, 5)])[0])[0]).toHaveLength(50)
    for (const point of ringRegions(ring)[0].points) expect(ring).toContainEqual(point)
  })

  it('refuse a scribble that would take all memory', () => {
    // A line to and fro in 480 rows; the same line turned on its side adds 480 columns that cross
    // every row, 230,400 crossings in all.
    const rows = Array.from({ length: 960 }, (_, i) => ({ x: (i + 1) & 2 ? 500 : 0, y: i >> 1 }))
    const scribble = [...rows, ...rows.map(({ x, y }) => ({ x: y + 0.5, y: x - 10 }))]
    expect(() => ringRegions(scribble)).toThrow('The outlines cross too often to be worked with.')
  })
})

describe('regions together', () => {
  const a = [region(box(0, 0, 10))]
  it.each([
    [
      'apart',
      box(20, 0, 10),
      [
        [100, 4],
        [100, 4],
      ],
      [],
      [[100, 4]],
    ],
    ['overlapping', box(5, 5, 10), [[175, 8]], [[25, 4]], [[75, 6]]],
    ['sharing a part of an edge', box(10, 3, 10), [[200, 8]], [], [[100, 4]]],
    [
      'meeting in a point',
      box(10, 10, 10),
      [
        [100, 4],
        [100, 4],
      ],
      [],
      [[100, 4]],
    ],
    ['the same, the other way round', box(0, 0, 10).toReversed(), [[100, 4]], [[100, 4]], []],
    ['one inside the other', box(2, 2, 5), [[100, 4]], [[25, 4]], [[75, 4, 4]]],
  ])('%s', (_, other, union, intersection, difference) => {
    const b = [region(other)]
    // Union lays everything in one layer, while the other two operations keep a and b in separate
    // layers. For the overlapping squares, 5 × 5 = 25 is shared: 100 + 100 − 25 = 175, and 100 −
    // 25 = 75.
    expect(parts(regionsUnion([...a, ...b]))).toEqual(union)
    expect(parts(regionsIntersection(a, b))).toEqual(intersection)
    expect(parts(regionsDifference(a, b))).toEqual(difference)
  })

  // On the first pair a well-known library hangs, and of the second it loses the whole area: see the readme.
  it.each([
    [points(70, 10, 40, 10, 30, 20), points(0, 0, 60, 0, 40, 20, 50, 0, 10, 0), 150 + 100 - 22.6],
    [points(40, 60, 0, 60, 10, 60, 10, 20), points(20, 60, 60, 40, 50, 60), 600 + 300 - 72.7],
  ])('unite though an edge is run over again', (one, other, area) => {
    const united = regionsUnion([...ringRegions(one), ...ringRegions(other)])
    expect(united).toHaveLength(1)
    // The expected area is that of both shapes less their overlap, met to within 0.5.
    expect(regionArea(united[0])).toBeCloseTo(area, 0)
  })

  it('unite along an edge that was turned and rounded', () => {
    for (let angle = 1; angle < 90; angle += 7) {
      const turned = [box(0, 0, 100), box(100, 30, 100, 17)].map((ring) =>
        region(pointsTransformed(ring, transformRotation(angle, { x: 17, y: 3 }))),
      )
      // 100 × 100 and 100 × 17 make 11700. Rounding after the turn must leave neither a slit nor
      // extra points along the shared edge.
      expect(parts(regionsUnion(turned))).toEqual([[11700, 8]])
    }
  })

  it('agree with a count of the windings for outlines that cross and touch in every way', () => {
    let seed = 1
    const random = (below: number) => {
      // A fixed seed gives the same outlines on every run, and the product stays small enough to
      // be exact.
      seed = (seed * 48271) % 2147483647
      return seed % below
    }
    const ring = () =>
      Array.from({ length: 3 + random(9) }, () => ({ x: random(11) * 10, y: random(11) * 10 }))
    for (let round = 0; round < 200; round++) {
      const [first, hole, second] = [ring(), ring(), ring()]
      const one = ringRegions(first, [hole])
      const two = ringRegions(second)
      const union = regionsUnion([...one, ...two])
      const difference = regionsDifference(one, two)
      for (let i = 0; i < 60; i++) {
        // The fractions keep the place off the grid's upright and level lines, where inside and
        // outside would be ambiguous.
        const place = { x: random(100) + 0.137, y: random(100) + 0.071 }
        const inOne = ringWinding(first, place) !== 0 && ringWinding(hole, place) === 0
        const inTwo = ringWinding(second, place) !== 0
        expect(union.some((part) => regionContains(part, place))).toBe(inOne || inTwo)
        expect(difference.some((part) => regionContains(part, place))).toBe(inOne && !inTwo)
      }
    }
  })
})

describe('offsets', () => {
  const frame = ringRegions(box(0, 0, 100), [box(30, 30, 40)])
  it.each([
    ['grown with points', 10, 'pointed', [[120 ** 2 - 20 ** 2, 4, 4]]],
    ['shrunk', -10, 'pointed', [[80 ** 2 - 60 ** 2, 4, 4]]],
    ['shrunk to nothing', -15, 'pointed', []],
    ['grown until the hole closes', 20, 'pointed', [[140 ** 2, 4]]],
  ] as const)('a frame %s', (_, distance, joint, expected) => {
    // The hole shrinks as the outline grows: at 10 the sides are 120 and 20. At −15 both come to
    // 70, so nothing is left.
    expect(parts(regionsGrown(frame, distance, joint))).toEqual(expected)
  })

  it('go round corners at their distance', () => {
    const [grown] = regionsGrown(frame, 12)
    for (const point of grown.points)
      expect(polylineNearest(box(0, 0, 100), point, true)!.distance).toBeCloseTo(12, 1)
    expect(grown.points.length).toBeGreaterThan(20)
  })

  it('a pen covers its width along a line that crosses itself', () => {
    const [stroke] = lineStroked(points(0, 0, 100, 0, 100, 50, 50, 50, 50, -50), 4)
    expect(stroke.holes).toHaveLength(1)
    // The length is 100 + 50 + 50 + 100 = 300. The crossing counts 4 × 4 twice, the two round ends
    // add a disc of radius 2, and each of the three corners loses 4 − π.
    expect(regionArea(stroke)).toBeCloseTo(4 * 300 - 4 * 4 + Math.PI * 4 - 3 * (4 - Math.PI), 0)
  })
})

it('an overlay answers for further rules after others were laid', () => {
  const trace = ringsOverlaid([[box(0, 0, 10)], [box(5, 0, 10)]])
  const inBoth = () => parts(plainRegions(trace((windings, at) => windings[at] > 0 && windings[at + 1] > 0)))
  const before = inBoth()
  // Replaces the overlay that trace relies on, so the next call has to lay its own rings again.
  regionsUnion([region(box(0, 0, 30)), region(box(20, 20, 30))])
  expect(inBoth()).toEqual(before)
  expect(before).toEqual([[50, 4]])
})
