/*
 * Checks by the order of colours alone when a dark frame moves up. The callback turns each region
 * that is left of the frame into one fill, so a frame cut in pieces would show as a repeated
 * colour.
 */
import { expect, it } from 'vitest'
import { boxRing } from '../../geometry/box'
import type { TracedRegion } from '../traced/traced-picture'
import { frameAbove } from './frame-above'

const area = (hex: string, near: number, far: number, hole?: readonly [number, number]): TracedRegion => ({
  role: 'fill',
  hex,
  points: boxRing({ minX: near, minY: near, maxX: far, maxY: far }),
  corner_nodes: [0, 1, 2, 3],
  corners_explicit: true,
  holes: hole && [boxRing({ minX: hole[0], minY: hole[0], maxX: hole[1], maxY: hole[1] })],
  hole_corner_nodes: hole && [[0, 1, 2, 3]],
})
const inHexes = (shapes: readonly TracedRegion[]) =>
  frameAbove(shapes, (hex, { points, holes }) => [{ role: 'fill', hex, points, holes }]).map(({ hex }) => hex)

const frame = area('#202020', 0, 300, [30, 270])
const pane = area('#ffffff', 30, 270)
/**
 * Lies wholly on the frame's band, which is 30 wide, while the pane only fills the hole and shares
 * nothing with it.
 */
const knob = area('#40a0ff', 5, 25)

it('lays a dark frame on what it surrounds, and beneath what lies on it', () => {
  expect(inHexes([frame, pane, knob])).toEqual([pane.hex, frame.hex, knob.hex])
})

it('leaves a plate with a small opening where it is', () => {
  const plate = area('#202020', 0, 300, [100, 150])
  expect(inHexes([plate, area('#ffffff', 100, 150)])).toEqual([plate.hex, '#ffffff'])
})
