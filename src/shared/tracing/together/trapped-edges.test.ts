/*
 * Checks how far the edges of an area move when it is trapped. Plain boxes become regions,
 * trapShares judges their edges by the order of painting, and trappedWhereNeeded moves them; the
 * box of the result is then measured against the one drawn. Two more tests cover a straight edge
 * with a node in its middle and a hole that is partly filled.
 */
import { expect, it } from 'vitest'
import { boxRing, pointsBox } from '../../geometry/box'
import { placedRegion, trappedWhereNeeded } from '../regions/placed-region'
import { trapShares } from './trapped-edges'

/**
 * Serves for a box in document units, and for how far its sides move, where outward is positive.
 */
type Sides = readonly [left: number, top: number, right: number, bottom: number]

const area = ([minX, minY, maxX, maxY]: Sides) => {
  const points = boxRing({ minX, minY, maxX, maxY })
  const traced = { role: 'fill' as const, hex: '#000000', points, corner_nodes: [0, 1, 2, 3] }
  return placedRegion({ ...traced, corners_explicit: true }, (point) => point)
}

/**
 * One trap in document units: a share of -2.4 moves an edge 3 units inward.
 */
const TRAP = 1.25
const GROUND: Sides = [0, 0, 400, 400]

// The number picks the box that is measured; later boxes lie over earlier ones. Across a gap of 8,
// looks from 203 in steps of 3 meet the neighbour at 209, so the gap is held open. Across 20 they
// meet it at 221, beyond the fine gap, and one trap is enough.
it.each<[string, readonly Sides[], number, Sides]>([
  ['stays as it is on ground that goes on beneath it', [GROUND, [100, 100, 200, 200]], 1, [0, 0, 0, 0]],
  [
    'goes on beneath a neighbour that lies over it',
    [GROUND, [100, 100, 200, 200], [200, 100, 300, 200]],
    1,
    [0, 0, 2 * TRAP, 0],
  ],
  ['keeps its size on bare cloth', [[100, 100, 200, 200]], 0, [0, 0, 0, 0]],
  [
    'ends before the edge of what covers it up to there',
    [GROUND, [100, 100, 200, 200], [170, 100, 200, 200]],
    1,
    [0, 0, -TRAP, 0],
  ],
  [
    'leaves a narrow gap open where cloth is seen in it',
    [
      [100, 100, 200, 200],
      [220, 100, 320, 200],
    ],
    0,
    [0, 0, -TRAP, 0],
  ],
  [
    'gives way to a gap that its thread would close',
    [
      [100, 100, 200, 200],
      [208, 100, 308, 200],
    ],
    0,
    [0, 0, -2.4 * TRAP, 0],
  ],
  [
    'goes on only a little beneath a thin rim, which would else look thinner',
    [
      [100, 100, 200, 200],
      [200, 100, 209, 200],
      [209, 100, 309, 200],
    ],
    0,
    [0, 0, 2 * TRAP, 0],
  ],
  [
    'leaves its width to a thin rim that may be sewn first, since the area is a stroke itself',
    [
      [190, 100, 200, 200],
      [200, 100, 209, 200],
      [209, 100, 309, 200],
    ],
    0,
    [0, 0, 0, 0],
  ],
  [
    'goes on beneath a stroke beside it, so that the stroke is sewn later and keeps its width',
    [
      [100, 100, 200, 200],
      [200, 100, 230, 200],
      [230, 100, 330, 200],
    ],
    0,
    [0, 0, 6 * TRAP, 0],
  ],
  [
    'goes on only a little beneath a stroke that it hardly touches, which may then be sewn first',
    [
      [100, 100, 200, 124],
      [200, 100, 230, 200],
      [230, 100, 330, 200],
    ],
    0,
    [0, 0, 2 * TRAP, 0],
  ],
  ['grows all round when it is tiny', [GROUND, [100, 100, 106, 106]], 1, [TRAP, TRAP, TRAP, TRAP]],
])('an area %s', (_, sides, at, grown) => {
  const regions = sides.map(area)
  const trapped = trappedWhereNeeded(regions, trapShares(regions))[at]!.trapped
  const { minX, minY, maxX, maxY } = pointsBox(trapped.points)!
  const [left, top, right, bottom] = sides[at]
  const found = [left - minX, top - minY, maxX - right, maxY - bottom]
  found.forEach((distance, side) => {
    expect(distance).toBeCloseTo(grown[side])
  })
})

it('keeps a straight edge straight where a stripe lies over some of it', () => {
  // A card, whose right edge is drawn with a node in its middle.
  const points = [
    { x: 0, y: 0 },
    { x: 400, y: 0 },
    { x: 400, y: 120 },
    { x: 400, y: 400 },
    { x: 0, y: 400 },
  ]
  const card = placedRegion(
    { role: 'fill', hex: '#0000ff', points, corner_nodes: [0, 1, 2, 3, 4], corners_explicit: true },
    (point) => point,
  )
  // The stripe covers y 10 to 110 of the stretch from 0 to 120, which would be tucked in if judged
  // by itself. Of the whole edge that is about a quarter, so nothing moves.
  const regions = [card, area([0, 10, 400, 110])]
  const [, ...right] = trappedWhereNeeded(regions, trapShares(regions))[0]!.trapped.points
  expect(right.slice(0, 3).map(({ x }) => x)).toEqual([400, 400, 400])
})

it('leaves an opening at the end of a slot as wide as it was drawn', () => {
  const holes = [boxRing({ minX: 40, minY: 50, maxX: 60, maxY: 200 })]
  const points = boxRing({ minX: 0, minY: 0, maxX: 100, maxY: 300 })
  const wrench = placedRegion(
    { role: 'fill', hex: '#7ba4ae', points, holes, corner_nodes: [0, 1, 2, 3], corners_explicit: true },
    (point) => point,
  )
  // The slot is filled down to y 188, about 0.92 of its long sides. That counts as hidden, and
  // reaching 6 traps beneath from both sides would leave only 5 of the 20 units open.
  const regions = [wrench, area([40, 50, 60, 188])]
  const { minX, maxX } = pointsBox(trappedWhereNeeded(regions, trapShares(regions))[0]!.trapped.holes[0])!
  expect(maxX - minX).toBeGreaterThanOrEqual(20)
})
