/*
 * Checks the drawing tools from the reading of points to finished library shapes, by numbers that
 * can be worked out by hand: coordinates, areas, counts of nodes and how far an outline reaches.
 * Tools that give pieces are measured on the nodes of those pieces. What the pen makes of a piece
 * is measured on the parts of a shape, which lie in a frame from -1 to 1; cases that think in
 * larger units go through `drawn`, which undoes that scaling.
 */
import { expect, it } from 'vitest'
import type { Point } from '../../shared/geometry/point'
import { ringArea } from '../../shared/geometry/ring'
import type { LibraryShapePart } from '../model'
import {
  arc,
  band,
  behind,
  bent,
  box,
  design,
  disc,
  figure,
  fused,
  half,
  inset,
  joined,
  k,
  layered,
  lineArt,
  ngon,
  type Piece,
  type Pieces,
  rect,
  rope,
  section,
  shape,
  slot,
  solo,
  star,
  strip,
  without,
} from '.'
import { sameChance } from './lines/edges'
import { foundCorners, WIDE } from './lines/found-corners'
import { arcsRounded } from './lines/rounded-arcs'

/** The parts of a drawing of curves in its own units; its first piece must be the box that fills the frame. */
const drawn = (draw: () => Pieces, half: number): LibraryShapePart[] => {
  const scaled = (ring: readonly Point[]) => ring.map(({ x, y }) => ({ x: x * half, y: y * half }))
  // The box fixes the scale, so that the size of the tested pieces doesn't change it, and is
  // dropped again below. With a `half` of 50, an x of 20 lies at 0.4 in the frame and comes back
  // as 20.
  const { parts } = design('drawn', 'Drawn', 'word', () => [box(-half, -half, half, half), draw()])
  return parts
    .slice(1)
    .map((part) => ({ ...part, outline: scaled(part.outline), holes: part.holes?.map(scaled) }))
}

/**
 * Adding 0 turns -0 into 0: a tiny negative value is rounded to "-0.0000", and `toEqual` tells -0
 * from 0.
 */
const flat = (ring: Iterable<Point>) =>
  [...ring].flatMap(({ x, y }) => [x, y]).map((value) => +value.toFixed(4) + 0)
const square = rect(1)

it('reads points as they are written, and says which one it can not read', () => {
  expect([...k`0 -64, ${3} ${-2.5} c, ${[{ x: 1, y: 2 }]}, 7 8`]).toEqual([
    { x: 0, y: -64 },
    { x: 3, y: -2.5, corner: true },
    { x: 1, y: 2 },
    { x: 7, y: 8 },
  ])
  expect(() => k`0 -64, 7.6 c`).toThrow('"7.6 c" is no point')
  expect(() => half`0 -64, 7 -60, 1 0`).toThrow('upright axis')
})

// The square has edges of 2, so a cut of 1.5 is held to 1; neighbouring cuts then meet in the
// middle of the edges and leave a diamond. The dovetail takes half of a side of 2, from -0.5 to
// 0.5, and flares by 0.6 of its half width, 0.3, to reach 0.8 at the bottom.
it.each([
  ['cuts corners', square.chamfered(0.3), [-1, -0.7, -0.7, -1, 0.7, -1, 1, -0.7]],
  ['never more than half an edge', square.chamfered(1.5), [-1, 0, 0, -1, 1, 0, 0, 1]],
  [
    'a notch in the foot',
    rect(1, 0.5).notched(2, { width: 0.5, depth: 0.5 }),
    [-1, -0.5, 1, -0.5, 1, 0.5, 0.5, 0.5, 0, 0, -0.5, 0.5, -1, 0.5],
  ],
  [
    'a dovetail in the top',
    rect(1, 0.5).notched(0, { width: 0.5, depth: 0.3, shape: 'dovetail' }),
    [-1, -0.5, -0.5, -0.5, -0.8, -0.2, 0.8, -0.2, 0.5, -0.5],
  ],
  ['facets of one length', square.faceted(8), [-1, -1, 0, -1, 1, -1, 1, 0, 1, 1, 0, 1, -1, 1, -1, 0]],
  ['straight flanks', star(5, 1), [-0.2245, -0.309, 0, -1, 0.2245, -0.309]],
  [
    'a chevron',
    strip(0.4, k`-1 0.5, 0 -0.5, 1 0.5`),
    [-1.1414, 0.3586, 0, -0.7828, 1.1414, 0.3586, 0.8586, 0.6414, 0, -0.2172, -0.8586, 0.6414],
  ],
  ['pointed ends', strip(0.4, k`-1 0.5, 0 -0.5, 1 0.5`, 'point'), [-1, 0.5, 0, -0.7828, 1, 0.5, 0, -0.2172]],
])('draws straight edges: %s', (_, piece, coordinates) => {
  // Compares no more coordinates than the row lists, so a row may give just the start of a ring.
  expect(flat(piece).slice(0, coordinates.length)).toEqual(coordinates)
})

it('breaks stones always in the same way', () => {
  // Pins the numbers themselves: another way of mixing would shift the jittered corners of
  // `faceted`.
  expect([sameChance(0, 1), sameChance(1, 1), sameChance(1, 2)].map((chance) => chance.toFixed(6))).toEqual([
    '0.447346',
    '0.643510',
    '0.587236',
  ])
})

it('keeps the corners of an outline that is moved in or out', () => {
  // The square has sides of 2, and an inset of 0.2 takes that from both ends: 2 - 0.4 = 1.6. At
  // 1.2 the inset passes the middle, which is an error and not an empty piece.
  expect(ringArea(inset(square, 0.2).nodes)).toBeCloseTo(1.6 ** 2)
  expect(ringArea(inset(square, -0.2).nodes)).toBeCloseTo(2.4 ** 2)
  expect(() => inset(square, 1.2)).toThrow('Nothing is left')
  expect(ringArea(band(0.1, square, 0.1).holes[0].nodes)).toBeCloseTo(1.6 ** 2)
})

it('joins and cuts straight pieces, also where they share an edge', () => {
  const areas = (pieces: { nodes: readonly Point[] }[]) =>
    pieces.map(({ nodes }) => +ringArea(nodes).toFixed(3))
  // Two squares of area 4 overlap in 1, which makes 7. Moved by 2 they merely share an edge, and
  // must still become one ring of 8 and not two of 4.
  expect(areas(joined(square, square.at(1, 1)))).toEqual([7])
  expect(areas(joined(square, square.at(2, 0)))).toEqual([8])
  expect(areas(without(square, square.at(1, 1)))).toEqual([3])
  const [ring] = without(square, rect(0.3))
  expect(areas([...ring.holes])).toEqual([0.36])
  expect(without(rect(0.5), square)).toEqual([])
})

it('finds the corners of curves, and rounds arcs of few steps', () => {
  const circle = (radius: number, count: number) => disc(radius, count).nodes
  expect(foundCorners(circle(0.95, 8))).toHaveLength(8)
  // These two radii lie on either side of `MOST_MOVED`, 1/60 or about 0.01667. Half an edge times
  // the tangent of a quarter of the 45 degree turn gives 0.01675 for 0.22, still a corner, and
  // 0.01599 for 0.21, a step of an arc.
  expect(foundCorners(circle(0.22, 8))).toHaveLength(8)
  expect(foundCorners(circle(0.21, 8))).toEqual([])
  expect(foundCorners(circle(0.95, 16))).toEqual([])
  // Stretching sharpens the turn at two opposite nodes, which makes them corners although they are
  // none in the disc as drawn.
  expect(foundCorners(circle(0.95, 16), WIDE)).toEqual([4, 12])
  expect(arcsRounded(circle(0.95, 8))).toHaveLength(32)
})

it('makes discs and arches of straight steps round, and leaves octagons and cut corners', () => {
  const smooth = (piece: Piece) => {
    const { outline, corners } = figure('drawn', 'Drawn', () => piece).parts[0]
    // A part without `corners` has corners throughout, so the difference is then 0.
    return outline.length - (corners ?? outline).length
  }
  const arch = k`${arc(1, 180, 360, 10)}, 1 2, -1 2`
  // Ten steps of the arch have nine nodes between them. Its two ends adjoin straight sides far
  // longer than a step and stay corners.
  expect([disc(1, 16), arch, disc(1, 8), square.chamfered(0.3)].map(smooth)).toEqual([16, 9, 0, 0])
})

it('passes corners sharply and all other points smoothly', () => {
  const [leaf, drop, gable] = drawn(
    () => [k`0 -40 c, 20 0, 0 40 c, -20 0`, k`0 -20, 10 0, 0 20, -10 0`, k`0 -20 c, 10 10 c, -10 10 c`],
    50,
  )
  expect(leaf.corners).toHaveLength(2)
  expect(leaf.corners!.map((at) => flat([leaf.outline[at]]))).toEqual([
    [0, -40],
    [0, 40],
  ])
  // No node is marked `c`, which gives an empty list here; a missing one would mean that all are
  // corners.
  expect(drop.corners).toEqual([])
  // With corners throughout there is nothing to curve, so the outline keeps its three points.
  expect(flat(gable.outline)).toEqual([0, -20, 10, 10, -10, 10])
})

it('joins pieces that overlap, with the openings that they run round', () => {
  const [ring] = drawn(
    () => fused(box(-20, -20, 20, -10), box(-20, -20, -10, 20), box(10, -20, 20, 20), box(-20, 10, 20, 20)),
    50,
  )
  // The outer square measures 40 by 40, and the opening from -10 to 10 measures 20 by 20.
  expect(ringArea(ring.outline)).toBeCloseTo(1600)
  expect(ring.holes!.map(ringArea).map(Math.round)).toEqual([400])
  expect(() => fused(box(0, 0, 10, 10), box(20, 0, 30, 10))).toThrow('stands apart from the others near')
})

it('leaves a gap where a piece passes behind another, and cuts it in two', () => {
  const bar = box(-40, -5, 40, 5)
  const [, left, right] = drawn(() => layered([box(-10, -30, 10, 30), bar]), 50)
  const reach = (part: LibraryShapePart) => part.outline.map(({ x }) => x)
  // The order in which the two halves come is left open, so they are sorted by their left ends.
  const [near, far] = [left, right].sort((a, b) => Math.min(...reach(a)) - Math.min(...reach(b)))
  // The front piece ends at -10, and the gap adds 2.4.
  expect(Math.max(...reach(near))).toBeCloseTo(-12.4)
  expect(Math.min(...reach(far))).toBeCloseTo(12.4)
  // A piece that meets nothing in front of it comes back as it was.
  expect(behind(bar, [box(-40, -30, 40, -20)])).toEqual([bar])
})

it('takes the strands of a rope over and under in turn', () => {
  const seen = rope([k`-40 -10, 40 -10`, k`-20 -40, -20 0, 20 0, 20 -40`], { width: 4 })
  // the first strand passes over and then under the second, so each is cut once
  expect(seen).toHaveLength(4)
})

it('keeps slots wide enough to sew when their piece is made smaller', () => {
  const leaf = box(-30, -30, 30, 30).holed(slot(k`-15 0, 15 0`, 3))
  // Half the size would bring the slot from 3 down to 1.5, but it is held at 2.2.
  const [small] = drawn(() => leaf.at(0, 0, 0, 0.5), 50)
  const height = small.holes![0].map(({ y }) => y)
  expect(Math.max(...height) - Math.min(...height)).toBeCloseTo(2.2)
})

it('bends a leaf so that its tip turns and its foot stays', () => {
  const [foot, tip] = [...bent(k`3 0, 0 -100`, 90)]
  // The height of 100 becomes the length of a quarter circle, whose radius is 100 / (π / 2) =
  // 63.662; the tip ends that far across and up.
  expect(flat([foot, tip])).toEqual([3, 0, 63.662, -63.662])
})

it('fits drawings into their frame', () => {
  const bounds = ({ parts }: { parts: readonly LibraryShapePart[] }) => {
    const points = parts.flatMap(({ outline }) => outline)
    return [Math.max(...points.map(({ x }) => x)), Math.max(...points.map(({ y }) => y))]
  }
  // `shape` stretches both directions to fill the frame, `design` keeps the proportion of 2 to 1,
  // and `solo` leaves the size as drawn. The shift by 5 is gone in the first two.
  expect(bounds(shape('a', 'A', () => rect(2, 1).at(5, 5)))).toEqual([1, 1])
  expect(bounds(design('a', 'A', '', () => rect(2, 1).at(5, 5)))).toEqual([1, 0.5])
  expect(bounds(solo('a', 'A', () => rect(0.9, 0.5)))).toEqual([0.9, 0.5])
})

it('draws a shape when it is looked at, and only once', () => {
  let count = 0
  const lazy = shape('lazy', 'Lazy', () => {
    count++
    return ngon(5)
  })
  const [, lines] = section(lazy, lineArt('lazyLine', 'Lazy (line art)', 'lazy'))
  expect(count).toBe(0)
  // Reading the line art draws the shape it is based on, and the later reads of `lazy.parts` must
  // find that same result, so the count stays at 1.
  expect(lines.parts[0].holes).toHaveLength(1)
  expect(lazy.parts).toBe(lazy.parts)
  expect(count).toBe(1)
  // Line art finds its shape by id among those listed before it, so order within a section
  // matters.
  expect(() => section(lineArt('line', 'Line', 'missing'))).toThrow(
    'There is no shape "missing" before "line"',
  )
})
