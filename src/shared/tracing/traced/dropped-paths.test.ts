/*
 * Checks that a point picks the smallest path that reaches it, and that a dropped path is found
 * again by colour, role and inner point, whatever its index or nodes.
 */
import { expect, it } from 'vitest'
import { circleRing } from '../../geometry/ring'
import { droppedPath, droppedPaths, pathAt } from './dropped-paths'
import type { TracedRegion } from './traced-picture'

const disc = (x: number, radius: number, more: Partial<TracedRegion> = {}): TracedRegion => ({
  points: circleRing({ x, y: 50 }, radius, 24),
  role: 'fill',
  hex: '#d02030',
  ...more,
})

const dot = disc(50, 5, { hex: '#203080' })
const ring = disc(50, 40, { holes: [circleRing({ x: 50, y: 50 }, 20, 24)] })
const plate = disc(50, 45)
/** The l of a small word, 4 pixels wide. */
const stroke: TracedRegion = {
  points: [200, 210, 220].map((y) => ({ x: 250, y })),
  role: 'outline',
  hex: '#ffffff',
  area: 80,
}

// The stroke encloses nothing and its ring, there and back, is 40 long, so an area of 80 gives it
// a reach of 2 to each side: 1.5 away is a hit, 2.5 is not.
it.each([
  ['the smallest of several', { x: 50, y: 50 }, dot],
  ['what lies in a hole', { x: 50, y: 60 }, plate],
  ['the ring round a hole', { x: 80, y: 50 }, ring],
  ['nothing beside them', { x: 150, y: 50 }, null],
  ['a line by what was drawn', { x: 251.5, y: 205 }, stroke],
  ['nothing beside a line', { x: 252.5, y: 205 }, null],
])('finds %s', (_, point, path) => {
  expect(pathAt([plate, ring, dot, stroke], point)).toBe(path)
})

it('knows a dropped path again in a new trace with other nodes and another order', () => {
  const traced = [disc(50, 45), disc(200, 20), disc(50, 5, { hex: '#203080' }), disc(300, 20)]
  // The large disc also covers the small one's centre, but its other colour rules it out.
  const again = [disc(300.4, 20.6), disc(200.3, 19.5), disc(50, 44), disc(50.2, 5.3, { hex: '#203080' })]
  const dropped = [traced[1], traced[2]].map(droppedPath)
  expect([...droppedPaths(traced, dropped)]).toEqual([traced[1], traced[2]])
  expect([...droppedPaths(again, dropped)]).toEqual([again[1], again[3]])
  // A plain centre would fall into the ring's hole, and the stroke has no inside at all.
  for (const path of [ring, stroke]) expect([...droppedPaths([path], [droppedPath(path)])]).toEqual([path])
})
