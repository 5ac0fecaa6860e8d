import { describe, expect, it } from 'vitest'
import { smoothCurvedOutline } from '../../geometry/curved-outline'
import type { Point } from '../../geometry/point'
import { points, regularRing } from '../../geometry/point-fixtures'
import { polylineNearest } from '../../geometry/polyline'
import { ringArea, ringLength } from '../../geometry/ring'
import { ringCrossesItself } from '../../geometry/ring-repair'
import { pointsTransformed, transformMove } from '../../geometry/transform'
import { sewnOutline } from '../shape-outline'
import { booleanShapes, mergeShapesOutline } from './boolean-shapes'
import { occlusionHoles } from './occlusion'
import { tracePerimeter } from './perimeter'

const box = (x: number, y: number, width: number, height = width): Point[] =>
  points(x, y, x + width, y, x + width, y + height, x, y + height)
const block = (outline: Point[], holes?: Point[][]) => ({
  type: 'straightBlock',
  points: outline,
  ...(holes && { holes }),
})
const disc = (x: number, y: number, radius: number) => ({
  type: 'curvedBlock',
  points: pointsTransformed(regularRing(12, radius), transformMove(x, y)),
  cornersExplicit: true as const,
})
const areas = (components: { points: Point[]; holes?: Point[][] }[]) =>
  components.map((part) =>
    Math.round(ringArea(part.points) - (part.holes ?? []).reduce((sum, hole) => sum + ringArea(hole), 0)),
  )

describe('merged outlines', () => {
  it.each([
    ['overlapping blocks are one', [block(box(0, 0, 100)), block(box(50, 50, 100))], [17500]],
    ['blocks that share an edge are one', [block(box(0, 0, 100)), block(box(100, 20, 100))], [20000]],
    [
      'blocks that meet in a point are two',
      [block(box(0, 0, 100)), block(box(100, 100, 100))],
      [10000, 10000],
    ],
    [
      'a slit between them is closed',
      [block(box(0, 0, 100)), block(box(50, 0, 100), [box(70, 10, 0.3, 50)])],
      [15000],
    ],
    [
      'a block that encloses nothing is left out',
      [block(box(0, 0, 100)), block(points(0, 0, 5, 5))],
      [10000],
    ],
  ])('%s', (_, shapes, expected) => {
    expect(areas(mergeShapesOutline(shapes).components)).toEqual(expected)
  })

  /** Two triangles that meet at (50, 50). */
  const bowTie = block(points(0, 0, 100, 100, 100, 0, 0, 100))
  it.each([
    ['a bow tie and a block on one half of it', [bowTie, block(box(70, 40, 100, 20))], true],
    ['a bow tie and a block beside it', [bowTie, block(box(110, 40, 20))], false],
    ['two bow ties, one on the other', [bowTie, bowTie], true],
    [
      'a block in the hole of another',
      [block(box(0, 0, 100), [box(30, 30, 40)]), block(box(40, 40, 20))],
      false,
    ],
  ])('tell whether shapes became one: %s', (_, shapes, joined) => {
    expect(mergeShapesOutline(shapes).joined).toBe(joined)
  })

  it('follow a curve as it is sewn', () => {
    const [merged] = mergeShapesOutline([disc(0, 0, 100), block(box(0, -10, 200, 20))]).components
    const curve = sewnOutline(disc(0, 0, 100))
    const onCurve = merged.points.filter(({ x }) => x < 90)
    expect(onCurve.length).toBeGreaterThan(80)
    for (const point of onCurve) expect(polylineNearest(curve, point, true)!.distance).toBeLessThan(1e-6)
  })
})

describe('boolean operations', () => {
  const ring = block(box(0, 0, 100), [box(30, 30, 40)])
  it.each([
    ['subtract', [block(box(0, 0, 100)), block(box(50, 0, 100)), block(box(0, 50, 100))], [2500]],
    ['subtract', [block(box(0, 0, 100)), block(box(-10, 40, 200, 20))], [4000, 4000]],
    ['subtract', [block(box(0, 0, 100)), block(box(-10, -10, 200))], []],
    ['intersect', [block(box(0, 0, 100)), block(box(50, 0, 100)), block(box(0, 50, 100))], [2500]],
    ['intersect', [block(box(0, 0, 100)), block(box(200, 0, 100))], []],
    ['breakApart', [ring], [10000, 1600]],
    ['breakApart', [block(box(0, 0, 100))], [10000]],
  ] as const)('%s (%#)', (operation, shapes, expected) => {
    const { components } = booleanShapes(operation, shapes)
    expect(areas(components)).toEqual(expected)
    expect(components.every(({ type }) => type === undefined)).toBe(true)
  })

  it('a curve that is cut stays the same curve, with corners at the cut', () => {
    const [half] = booleanShapes('subtract', [disc(0, 0, 300), block(box(0, -400, 800))]).components
    expect(half.type).toBe('curvedBlock')
    expect(half.cornerNodes).toHaveLength(2)
    expect(half.points.length).toBeLessThan(30)
    const outline = smoothCurvedOutline(half.points, true, half.cornerNodes, true)
    const curve = sewnOutline(disc(0, 0, 300))
    for (const point of outline.filter(({ x }) => x < -1)) {
      expect(polylineNearest(curve, point, true)!.distance).toBeLessThan(0.5)
    }
    for (const node of disc(0, 0, 300).points.filter(({ x }) => x < -1))
      expect(half.points).toContainEqual(node)
  })

  it('an untouched curve keeps its nodes and corners, in an outline as in a hole', () => {
    const shape = {
      ...disc(0, 0, 300),
      cornerNodes: [2],
      holes: [disc(0, 0, 100).points],
      holeCornerNodes: [[5]],
    }
    expect(booleanShapes('subtract', [shape, disc(900, 0, 100)]).components).toEqual([
      {
        type: 'curvedBlock',
        points: shape.points,
        cornerNodes: [2],
        holes: shape.holes,
        holeCornerNodes: [[5]],
      },
    ])
    expect(booleanShapes('breakApart', [shape]).components).toEqual([
      { type: 'curvedBlock', points: shape.points, cornerNodes: [2] },
      { type: 'curvedBlock', points: shape.holes[0], cornerNodes: [5] },
    ])
  })
})

describe('holes where others cover a block', () => {
  const cloth = block(box(0, 0, 400), [box(10, 10, 50)])
  it.each([
    ['a cover leaves half a millimetre under its edge', [{ points: box(100, 100, 100) }], [8100]],
    [
      'a cover with a hole',
      [{ points: box(100, 100, 200), holes: [box(150, 150, 50)] }],
      [32500 / 2, 32500 / 2],
    ],
    [
      'covers that lie side by side leave no seam',
      [{ points: box(100, 100, 100) }, { points: box(200, 100, 100) }],
      [17100],
    ],
    ['a cover that reaches over the edge', [{ points: box(300, 100, 200) }], [95 * 190]],
    ['hardly anything covered', [{ points: box(100, 100, 18) }], null],
    ['a cover that ends where the block does', [{ points: box(0, 300, 400, 200) }], [400 * 95]],
    ['a cover beside the block', [{ points: box(500, 100, 100) }], null],
    ['covers that only overlap by their tuck', [{ points: box(395, 0, 100, 400) }], null],
  ])('%s', (_, occluders, expected) => {
    const { holes } = occlusionHoles({ ...cloth, occluders })
    if (!expected) return expect(holes).toBeNull()
    expect(holes![0]).toEqual(cloth.holes![0])
    const cut = holes!.slice(1).map(ringArea)
    expect(cut.reduce((sum, area) => sum + area, 0)).toBeCloseTo(
      expected.reduce((sum, area) => sum + area, 0),
      3,
    )
    expect(cut).toHaveLength(expected.length)
    expect(occlusionHoles({ ...cloth, holes: holes!, occluders }).holes).toBeNull()
  })

  it('follow the corners that the cover is sewn with, and ask for nothing again on a curved block', () => {
    const round = { points: box(100, 100, 200), corners: { shape: 'round', radiusMm: 10 } } as const
    const { holes } = occlusionHoles({ ...block(box(0, 0, 400)), occluders: [round] })
    expect(ringArea(holes![0])).toBeCloseTo(190 ** 2 - (4 - Math.PI) * 95 ** 2, -2)
    const curved = { type: 'curvedBlock', points: regularRing(16, 300) }
    const baked = occlusionHoles({ ...curved, occluders: [disc(200, 0, 150)] }).holes!
    expect(occlusionHoles({ ...curved, holes: baked, occluders: [disc(200, 0, 150)] }).holes).toBeNull()
  })
})

describe('the perimeter of a design', () => {
  const parts = [block(box(0, 0, 100), [box(20, 20, 20)]), block(box(150, 0, 100)), block(box(260, 0, 100))]
  it.each([
    ['each part has its own', parts, 0, false, 0, [10000, 10000, 10000]],
    ['parts grow together', parts, 1, false, 0, [120 * 230 - 0.9 * 100, 120 ** 2 - 0.86 * 100]],
    ['or are joined across their gaps', parts, 0, true, 0, [34800]],
    ['an inset may swallow them', parts, -5, false, 0, []],
    [
      'a line is as wide as its thread',
      [{ type: 'runningPattern', points: points(0, 0, 1000, 0) }],
      0,
      false,
      0,
      [3811],
    ],
    ['nothing', [], 0, true, 2, []],
  ])('%s', (_, shapes, distance, merged, smoothing, expected) => {
    const { contours } = tracePerimeter(shapes, distance, merged, smoothing)
    expect(contours).toHaveLength(expected.length)
    for (const [i, ring] of contours.entries()) expect(ringArea(ring)).toBeCloseTo(expected[i], -2)
  })

  it.each([
    ['share one where they are near', disc(100, 0, 20), 1],
    ['keep their own where there is room for both', disc(110, 0, 20), 2],
  ])('with a band on the contours, parts %s', (_, other, expected) => {
    const { contours } = tracePerimeter([disc(0, 0, 20), other], 1.5, false, 0, 3)
    expect(contours).toHaveLength(expected)
    // The band lies beside the parts, and on both sides of the neck between them.
    for (const place of [{ x: 20, y: 0 }, ...(expected === 1 ? [{ x: 50, y: 0 }] : [])]) {
      const nearest = Math.min(...contours.map((ring) => polylineNearest(ring, place, true)!.distance))
      expect(nearest).toBeGreaterThan(14.5)
    }
  })

  it('imported stitches have the smooth edge that they were sewn in, and none round a move', () => {
    // Every other row of two areas is shorter; the needle moves from the first to the second.
    const rows = (left: number) =>
      Array.from({ length: 120 }, (_, i) => ({ x: left + [0, 80, 0, 68][i % 4], y: 2 * i }))
    const stitches = {
      type: 'runningPattern',
      points: [...rows(0), ...rows(300)],
      manualStitches: true as const,
    }
    const stitchBreaks = [{ index: 120, kind: 'jump' as const }]
    const { contours } = tracePerimeter([{ ...stitches, stitchBreaks }], 0, false, 0)
    expect(contours).toHaveLength(2)
    for (const ring of contours) {
      expect(ringArea(ring) / (80 * 240)).toBeCloseTo(1, 0)
      expect(ringLength(ring)).toBeLessThan(2 * (84 + 240) + 10)
    }
  })

  it('smoothing fills bays and rounds points, and loses no slender part', () => {
    const comb = points(
      0,
      0,
      400,
      0,
      400,
      300,
      380,
      300,
      380,
      50,
      200,
      50,
      200,
      300,
      190,
      300,
      190,
      50,
      0,
      50,
    )
    const [ring] = tracePerimeter([block(comb)], 0, false, 4).contours
    expect(ringCrossesItself(ring)).toBe(false)
    for (const tip of [
      { x: 390, y: 297 },
      { x: 195, y: 297 },
    ]) {
      expect(polylineNearest(ring, tip, true)!.distance).toBeLessThan(10)
    }
    expect(polylineNearest(ring, { x: 200, y: 50 }, true)!.distance).toBeGreaterThan(10)
  })
})
