/*
 * Checks when areas of one colour become one although something was drawn between them, and when
 * the drawing must stay as it was. Results are compared by order, colour and rounded bounding box,
 * so the shape within a box is not checked. The last case follows a narrowing fold that ends as a
 * line.
 */
import { expect, it } from 'vitest'
import { boxRing, pointsBox } from '../../geometry/box'
import { points } from '../../geometry/point-fixtures'
import type { TracedRegion } from '../traced/traced-picture'
import { plainAreas } from './plain-areas'

const area = (hex: string, minX: number, minY: number, maxX: number, maxY: number): TracedRegion => ({
  role: 'fill',
  hex,
  points: boxRing({ minX, minY, maxX, maxY }),
  corner_nodes: [0, 1, 2, 3],
  corners_explicit: true,
})
const line = (hex: string, y: number): TracedRegion => ({
  role: 'outline',
  hex,
  open: true,
  points: [
    { x: 0, y },
    { x: 400, y },
  ],
})

const hair = area('#663300', 0, 0, 400, 600)
const face = area('#ffcc99', 100, 100, 300, 500)
/**
 * Overlaps the hair and covers the face down to 200, which is where the face has to begin once
 * both are one.
 */
const fringe = area('#663300', 50, 50, 350, 200)
const faceBelowFringe = area('#ffcc99', 100, 200, 300, 500)
const post = area('#663300', 100, 0, 130, 600)
const beam = area('#663300', 0, 300, 400, 330)
const roof = area('#663300', 0, 0, 600, 60)
const shadeBelowRoof = area('#331100', 400, 40, 560, 120)

// Where null is expected, the shapes must come back in the order and with the boxes they were
// drawn with.
it.each([
  ['hair behind a face and before it', [hair, face, fringe], [hair, faceBelowFringe]],
  [
    'a roof and the post that carries it',
    [area('#663300', 100, 60, 260, 400), shadeBelowRoof, roof],
    [shadeBelowRoof, area('#663300', 0, 0, 600, 400)],
  ],
  ['strokes side by side', [beam, face, area('#663300', 0, 330, 400, 360)], null],
  ['strokes that cross', [post, face, beam], null],
  [
    'areas with a line between them',
    [area('#663300', 0, 0, 400, 200), line('#000000', 200), area('#663300', 0, 200, 400, 400)],
    null,
  ],
])('%s', (_, drawn, expected) => {
  const found = plainAreas(drawn, (hex, { points }) => [{ role: 'fill', hex, points }])
  const seen = (shapes: readonly TracedRegion[]) =>
    shapes.map(({ hex, points }) => {
      const { minX, minY, maxX, maxY } = pointsBox(points)!
      return [hex, ...[minX, minY, maxX, maxY].map(Math.round)]
    })
  expect(seen(found)).toEqual(seen(expected ?? drawn))
})

it('draws a line on to where a fold between two areas runs out', () => {
  // A wedge 12 high at the left that narrows to a point at 300. The sleeve, drawn later, covers
  // its lower half.
  const fold: TracedRegion = {
    ...area('#993300', 0, 0, 0, 0),
    points: points(0, 194, 300, 200, 0, 206),
    corner_nodes: [0, 1, 2],
  }
  const sleeve = area('#cc6633', 0, 200, 400, 400)
  const body = area('#cc6633', 0, 0, 400, 300)
  const found = plainAreas([body, fold, sleeve], (hex, region) => [
    { role: 'fill', hex, points: region.points },
  ])
  const [, left, line] = found
  expect(found.map(({ role }) => role)).toEqual(['fill', 'fill', 'outline'])
  // At 270 the whole wedge is only 1.2 high, so the area has to end before that and the line has
  // to carry on almost to the tip.
  expect(pointsBox(left.points)!.maxX).toBeLessThan(270)
  expect(pointsBox(line.points)!.maxX).toBeGreaterThan(295)
})
