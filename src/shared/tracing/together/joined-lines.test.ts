/*
 * Builds strokes from pairs of rails and looks at whether they come back as one region or just as
 * they were.
 */
import { expect, it } from 'vitest'
import type { Point } from '../../geometry/point'
import type { PlannedRegion } from '../regions/region-objects'
import { shortLinesJoined } from './joined-lines'

/** A fine stroke, one half of a millimetre wide. */
function stroke(color: string, from: Point, to: Point): PlannedRegion {
  const beside = ({ x, y }: Point) => ({ x, y: y + 5 })
  const rails = { railA: [from, to], railB: [beside(from), beside(to)] }
  const outline = [from, to, beside(to), beside(from)]
  const object = {
    entry: { type: 'satinColumn' as const, color, points: outline, ...rails, closed: true },
    sewn: { role: 'column' as const, outline, isFine: true },
  }
  return { objects: [object], whole: object }
}

const meeting = { x: 100, y: 100 }
/**
 * Its 12 units make it short, below 20; the leg has about 61, but one short stroke of two is
 * enough.
 */
const claw = stroke('#000000', meeting, { x: 112, y: 100 })
const leg = stroke('#000000', meeting, { x: 40, y: 90 })

it('sews short lines that meet as one, whichever way they were drawn', () => {
  const tip = stroke('#000000', { x: 124, y: 95 }, { x: 113, y: 100 })
  const [line, ...others] = shortLinesJoined([claw, leg, tip])
  expect(others).toEqual([])
  const way = line.objects[0].entry.railA!.map(({ x }) => x)
  // Both nodes at 100 stay, and 113 is near enough to 112 to share a hole. Which stroke gets
  // turned round decides the direction, so either passes.
  expect([way, way.toReversed()]).toContainEqual([40, 100, 100, 112, 113, 124])
})

it.each([
  ['of another colour', [claw, stroke('#ffffff', meeting, { x: 40, y: 90 })]],
  ['that end elsewhere', [claw, stroke('#000000', { x: 90, y: 100 }, { x: 40, y: 90 })]],
  [
    'with something drawn over the first',
    [claw, stroke('#ffffff', { x: 105, y: 80 }, { x: 106, y: 120 }), leg],
  ],
])('leaves lines alone %s', (_, regions) => {
  // In the last case the claw, sewn as late as the leg, would cover the white stroke that crosses
  // it.
  expect(shortLinesJoined(regions)).toEqual(regions)
})
