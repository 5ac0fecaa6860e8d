/*
 * Holds the cutting of blocks, lines and satin columns to figures that can be worked out by hand.
 * Most cases go through `cutInto` and judge the pieces by what is sewn of them, as areas or
 * lengths in rising order, so the order in which pieces are returned doesn't matter. Curves are
 * judged by their distance from the drawn curve of the whole.
 */
import { describe, expect, it } from 'vitest'
import { columnRails } from '../../document/satin-column'
import type { Shape } from '../../document/shape'
import type { Point } from '../../geometry/point'
import { points, regularRing } from '../../geometry/point-fixtures'
import { polylineNearest } from '../../geometry/polyline'
import { ringArea } from '../../geometry/ring'
import { testShape } from '../shape-fixtures'
import { sewnOutline, sewnPath } from '../shape-outline'
import { cutTakes, sideOfCut, sliceOutline } from './cut'
import { type SlicedPiece, sliceShapes } from './slice-shapes'

const square = points(0, 0, 100, 0, 100, 100, 0, 100)
const across = points(-10, 30, 110, 30)
/**
 * Two arms 30 wide, joined by a bar from y 70 to 100: 7200 in all. A cut at y 30 takes 900 off
 * each arm and leaves 5400.
 */
const letterU = points(0, 0, 30, 0, 30, 70, 70, 70, 70, 0, 100, 0, 100, 100, 0, 100)

function cutInto(shape: Shape, cut: Point[]): SlicedPiece[] {
  const [result] = sliceShapes([shape], cut).results
  // Any refusal, 'failed' included, turns into an empty list; tests that care about the reason
  // call `sliceShapes` themselves.
  return 'pieces' in result ? result.pieces : []
}
const areas = (pieces: SlicedPiece[]) =>
  pieces.map((piece) => Math.round(ringArea(sewnOutline(piece)))).sort((a, b) => a - b)

describe('cutting a block', () => {
  // An empty list stands for a refused cut. There and back passes at y 30 and y 60, which leaves
  // strips of 30, 30 and 40; the line that crosses itself runs along y 50 and x 50, which makes
  // four quarters.
  it.each([
    ['across', square, across, [3000, 7000]],
    ['through its corners', square, points(-10, -10, 110, 110), [5000, 5000]],
    ['there and back', square, points(-10, 30, 110, 30, 110, 60, -10, 60), [3000, 3000, 4000]],
    [
      'with a line that crosses itself',
      square,
      points(-10, 50, 110, 50, 110, -10, 50, -10, 50, 110),
      [2500, 2500, 2500, 2500],
    ],
    ['through both arms', letterU, across, [900, 900, 5400]],
    ['inside only', square, points(20, 50, 80, 50), []],
    ['into it', square, points(-10, 50, 50, 50), []],
    ['from arm to arm over the gap', letterU, points(10, 30, 90, 30), []],
    ['beside it', square, points(-10, -5, 110, -5), []],
  ])('%s', (_, outline, cut, expected) => {
    const shape = testShape(outline)
    expect(areas(cutInto(shape, cut))).toEqual(expected)
    // `cutTakes` answers without cutting, so it has to agree with the real outcome in each row.
    expect(cutTakes(sliceOutline(shape)!, cut)).toBe(expected.length > 0)
  })

  it('tells the side of each piece, and cuts holes and direction lines with it', () => {
    const shape = testShape(square, {
      holes: [points(40, 20, 60, 20, 60, 40, 40, 40)],
      directionLines: [{ a: { x: 20, y: 0 }, b: { x: 20, y: 100 } }],
    })
    // The cut runs towards greater x and y grows downwards, so the piece above it is on side -1
    // and sorts first.
    const [upper, lower] = cutInto(shape, across).sort((a, b) => a.side - b.side)
    expect([upper.side, lower.side]).toEqual([-1, 1])
    // The cut goes through the middle of the hole, which becomes a notch of 20 by 10 in each
    // outline: 3000 - 200 and 7000 - 200. That is also why no hole is left.
    expect(areas([upper, lower])).toEqual([2800, 6800])
    expect(upper.directionLines).toEqual([{ a: { x: 20, y: 0 }, b: { x: 20, y: 30 } }])
    expect(lower.directionLines).toEqual([{ a: { x: 20, y: 30 }, b: { x: 20, y: 100 } }])
    expect(lower.holes).toBeUndefined()
  })

  it('a piece that no direction line crosses keeps the angle of the nearest', () => {
    const line = { a: { x: 20, y: 50 }, b: { x: 80, y: 90 } }
    const pieces = cutInto(testShape(square, { directionLines: [line] }), across)
    // The line lies between y 50 and 90, wholly below the cut at y 30. The upper piece, crossed by
    // nothing, takes it over uncut.
    expect(pieces.map(({ directionLines }) => directionLines)).toEqual([[line], [line]])
  })

  it('what is left of a curve is the same curve', () => {
    const shape = testShape(regularRing(16, 400), {
      type: 'curvedBlock',
      cornerNodes: [4],
      holes: [regularRing(16, 100)],
    })
    const pieces = cutInto(shape, points(-500, 30, 500, 60))
    expect(pieces.map((piece) => piece.type)).toEqual(['curvedBlock', 'curvedBlock'])
    const curve = sewnOutline(shape)
    for (const piece of pieces) {
      expect(piece.cornersExplicit).toBe(true)
      // Leaves out points drawn along the cut, which is y = 45 + 0.03x, and those near the hole,
      // so that only the old outer curve is compared.
      const outer = sewnOutline(piece).filter(
        ({ x, y }) => Math.hypot(x, y) > 150 && Math.abs(y - 45 - x * 0.03) > 1,
      )
      for (const point of outer) expect(polylineNearest(curve, point, true)!.distance).toBeLessThan(0.6)
    }
    // Node numbers change with the points of each piece, so the corner is looked up by its
    // coordinates.
    expect(pieces.flatMap((piece) => piece.cornerNodes!.map((node) => piece.points[node]))).toContainEqual(
      shape.points[4],
    )
  })
})

describe('cutting a line', () => {
  // The second path goes down 100, across 50 and up 100. Crossed at y 30 on both legs, it leaves
  // 30, 70 + 50 + 70 = 190, and 30.
  it.each([
    ['once', points(0, 0, 0, 100), [30, 70]],
    ['at every crossing', points(0, 0, 0, 100, 50, 100, 50, 0), [30, 30, 190]],
    ['not where it is not crossed', points(0, 50, 50, 50), []],
  ])('%s', (_, path, expected) => {
    const pieces = cutInto(testShape(path, { type: 'runningPattern' }), across)
    const length = ({ points: line }: SlicedPiece) =>
      line.reduce((sum, { x, y }, i) => (i ? sum + Math.hypot(x - line[i - 1].x, y - line[i - 1].y) : 0), 0)
    expect(pieces.map(length).sort((a, b) => a - b)).toEqual(expected)
    expect(pieces.every((piece) => piece.curved === undefined)).toBe(true)
  })

  it('a curved line stays on its curve', () => {
    const shape = testShape(points(0, 0, 100, 200, 200, 300, 300, 300), {
      type: 'runningPattern',
      curved: true,
    })
    const pieces = cutInto(shape, points(0, 250, 400, 250))
    expect(pieces).toHaveLength(2)
    for (const piece of pieces) {
      // Compares the drawn paths, not the nodes: a piece has nodes of its own, yet must follow the
      // old curve.
      for (const point of sewnPath(piece))
        expect(polylineNearest(sewnPath(shape), point)!.distance).toBeLessThan(0.5)
    }
  })
})

describe('cutting a satin column', () => {
  const railA = points(0, 0, 100, 0, 200, 0, 300, 0)
  const railB = points(0, 40, 100, 40, 200, 40, 300, 40)
  // Rail A forwards and rail B backwards, so the points run round the column; the split at 4 is
  // the number of points in rail A.
  const column = testShape([...railA, ...railB.toReversed()], {
    type: 'satinColumn',
    railSplit: 4,
    railsPaired: true,
  })

  it('pairs the stations of both pieces, up to a slanting end', () => {
    // The cut meets rail A near x 77 and rail B near x 223, so the ends slant and the rails of a
    // piece differ in length.
    const pieces = cutInto(column, points(40, -10, 260, 50))
    // 300 by 40: the pieces together neither lose nor double any area.
    expect(areas(pieces).reduce((sum, area) => sum + area, 0)).toBe(12000)
    for (const piece of pieces) {
      const rails = columnRails(piece)!
      expect(piece.railsPaired).toBe(true)
      expect(rails.railA.length).toBe(rails.railB.length)
    }
    const stations = pieces.flatMap((piece) => columnRails(piece)!.railA)
    // Stations of the whole must survive in one piece or the other, not be spaced out anew.
    for (const station of railA) expect(stations).toContainEqual(station)
  })

  // The first cut passes between the rails, the second stops halfway. The third crosses both at x
  // 50, then comes back over rail B at x 90 and ends inside.
  it.each([
    ['along it', points(-10, 20, 310, 20)],
    ['over one rail', points(50, -10, 50, 20)],
    ['over a rail twice', points(50, -10, 50, 50, 90, 50, 90, 30)],
  ])('refuses a cut %s', (_, cut) => {
    expect(sliceShapes([column], cut).results).toEqual([{ shapeId: 'shape-1', refused: 'railsNotCrossed' }])
  })
})

it('one object that cannot be cut keeps no other from it', () => {
  // The open square is refused in its own place in the list, and the one after it is still cut in
  // two.
  const { results } = sliceShapes([testShape(square, { closed: false }), testShape(square)], across)
  expect(results.map((result) => ('pieces' in result ? result.pieces.length : result.refused))).toEqual([
    'unfinished',
    2,
  ])
})

it('a point on the cut lies on its right-hand side', () => {
  expect(
    [
      { x: 5, y: 30 },
      { x: 5, y: 31 },
      { x: 5, y: 29 },
    ].map((point) => sideOfCut(across, point)),
  ).toEqual([1, 1, -1])
})
