/*
 * Checks edge snapping from pixels to nodes: small painted pictures go through `backdropPixels`
 * and `edgeSnapAids`, and the ways found there partly on through `pathToNodes`. Expected places
 * are in document units, so the offset and scale of the guide are tested along with the search.
 */
import { expect, it } from 'vitest'
import type { Point } from '../../../shared/geometry/point'
import { circleRing, ringArea, ringContains } from '../../../shared/geometry/ring'
import { backdropPixels } from '../backdrop/backdrop-pixels'
import { edgeSnapAids } from './edge-snap-aids'
import { pathToNodes } from './path-to-nodes'

const SIZE = 160

/** A dark shape on white paper, at 2 document units a pixel. */
function aidsOver(isDark: (point: Point) => boolean) {
  // White and opaque; dark pixels change only three bytes of four, so alpha stays 255.
  const rgba = new Uint8ClampedArray(SIZE * SIZE * 4).fill(255)
  for (let y = 0; y < SIZE; y++)
    for (let x = 0; x < SIZE; x++)
      if (isDark({ x: x + 0.5, y: y + 0.5 })) rgba.fill(40, (y * SIZE + x) * 4, (y * SIZE + x) * 4 + 3)
  const guide = { x: 100, y: 0, width: 2 * SIZE, height: 2 * SIZE, opacity: 1, visible: true }
  return edgeSnapAids(backdropPixels(SIZE, SIZE, rgba).edges, guide)
}

/**
 * Dark from pixel 40 to 120 each way, so its edges lie at x 180 (100 + 2 * 40) and 340, and at y
 * 80 and 240.
 */
const square = aidsOver(({ x, y }) => x > 40 && x < 120 && y > 40 && y < 120)

it.each([
  ['lands on an edge within reach', { x: 185, y: 160 }, { x: 180, y: 160 }],
  ['keeps a point that is far from every edge', { x: 200, y: 160 }, { x: 200, y: 160 }],
  ['keeps a point beside the picture', { x: 50, y: 160 }, { x: 50, y: 160 }],
])('%s', (_, point, snapped) => {
  const { x, y } = square.snap(point)
  expect(Math.hypot(x - snapped.x, y - snapped.y)).toBeLessThan(1.5)
})

it('goes round a corner of the picture with a corner node there', () => {
  // From the left edge to the top one, so the way along the edges bends at (180, 80).
  const path = square.path({ x: 180, y: 200 }, { x: 300, y: 80 })!
  const nodes = pathToNodes(path, true, null)
  const corners = nodes.filter(({ corner }) => corner)
  expect(corners).toHaveLength(1)
  expect(Math.hypot(corners[0].x - 180, corners[0].y - 80)).toBeLessThan(5)
  expect(nodes.at(-1)).toMatchObject({ x: 300, y: 80 })
})

it('follows a round edge with few smooth nodes, and closely with straight ones', () => {
  const ring = circleRing({ x: 80, y: 80 }, 50, 200)
  const circle = aidsOver((point) => ringContains(ring, point))
  const path = circle.path({ x: 160, y: 160 }, { x: 360, y: 160 })!
  const smooth = pathToNodes(path, true, null)
  const straight = pathToNodes(path, false, null)
  // Pixel (80, 80) is (260, 160) in the design, and 50 pixels of radius are 100 units.
  const radii = straight.slice(0, -1).map(({ x, y }) => Math.hypot(x - 260, y - 160))
  expect(smooth.some(({ corner }) => corner)).toBe(false)
  expect(smooth.length).toBeLessThan(straight.length + 1)
  expect(Math.max(...radii.map((radius) => Math.abs(radius - 100)))).toBeLessThan(3)
})

it('closes an outline along the edge that is still to be followed', () => {
  const outline = square.path({ x: 180, y: 200 }, { x: 220, y: 80 })!
  const ring = [...outline, ...square.pathRound(outline)!]
  // The sides are 160 units long. A way that ran back along the outline would enclose almost
  // nothing.
  expect(ringArea(ring) / 160 ** 2).toBeCloseTo(1, 1)
})

it('finds no way to a place outside the picture', () => {
  expect(square.path({ x: 200, y: 200 }, { x: 0, y: 0 })).toBeNull()
})
