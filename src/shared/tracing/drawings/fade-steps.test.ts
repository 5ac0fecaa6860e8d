/*
 * Twenty shrinking discs on a larger one go through drawnArtwork at ten units to the drawing's
 * unit, and the shapes that are left are counted, the ground among them.
 */
import { expect, it } from 'vitest'
import { circleRing } from '../../geometry/ring'
import { rgbToHex } from '../../threads/colour'
import type { DrawnRegion } from '../traced/traced-drawing'
import { drawingBox, drawnArtwork } from './drawn-regions'

const disc = (fill: string, radius: number): DrawnRegion => ({
  fill,
  points: circleRing({ x: 50, y: 50 }, radius, 48).map(({ x, y }) => [x, y] as const),
})

/** From yellow to orange. */
const cheek = Array.from({ length: 20 }, (_, step) =>
  disc(rgbToHex({ r: 252, g: 194 - 2 * step, b: 27 + step }), 14 - 0.6 * step),
)

const sewnOf = (regions: readonly DrawnRegion[]) => drawnArtwork(regions, drawingBox(regions)!, 10)

it('sews a cheek that fades into the face as two patches without rings', () => {
  const { shapes, skipped } = sewnOf([disc('#fcc21b', 50), ...cheek])
  expect(shapes.map(({ role }) => role)).toEqual(['fill', 'fill', 'fill'])
  expect(skipped).toBe(0)
})

// From the lowest to the highest disc the width shrinks by about 91 units at size 0.4 and by 684
// at size 3, on either side of the 120 at which patchesOf begins a further patch.
it.each([
  ['a small cheek is one patch', 0.4, 2],
  ['a large glow has no rings either', 3, 3],
])('%s', (_, size, patches) => {
  const sized = cheek.map(({ fill, points }) => ({
    fill,
    points: points.map(([x, y]) => [50 + (x - 50) * size, 50 + (y - 50) * size] as const),
  }))
  expect(sewnOf([disc('#fcc21b', 50), ...sized]).shapes).toHaveLength(patches)
})

// On blue the lowest disc differs from its ground, so it stays beneath the two patches.
it('keeps the edge of a ball that is shaded in steps', () => {
  const { shapes } = sewnOf([disc('#2040a0', 50), ...cheek])
  expect(shapes).toHaveLength(4)
  expect(shapes[1].hex).toBe('#fcc21b')
})
