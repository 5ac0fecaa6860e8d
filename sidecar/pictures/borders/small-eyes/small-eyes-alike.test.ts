/*
 * Checks that an eye with one dot takes over the rings of its two-dot twin, mirrored or shifted,
 * while the fuller eye and a twinless one stay unchanged.
 */
import { expect, it } from 'vitest'
import { circleRing, ringArea, ringCentroid } from '../../../../src/shared/geometry/ring'
import type { SmallEye } from './small-eye-layers'
import { smallEyesAlike } from './small-eyes-alike'

/** `dots` is 2 for an iris with its pupil. */
function eye(middle: number, iris: number, breadth: number, dots: number): SmallEye {
  const white = circleRing({ x: 0, y: 50 }, 10, 24).map(({ x, y }) => ({ x: middle + (x * breadth) / 20, y }))
  const dot = (radius: number) => ({ ring: circleRing({ x: iris, y: 50 }, radius, 24), hex: '#7d4533' })
  return {
    lashes: [],
    white: { ring: white, hex: '#ffffff' },
    dots: [dot(6), dot(3)].slice(0, dots),
    parts: [],
    skin: 1,
  }
}

// The whole eye's iris lies 4 right of its middle. At 136 the spoiled one's lies 4 left of 140, so
// the rings are mirrored; at 144 it lies 4 right, so they shift by 40.
it.each([
  { looks: 'ahead', iris: 136 },
  { looks: 'aside', iris: 144 },
])('gives both eyes of a face that looks $looks the shapes of the whole one', ({ iris }) => {
  const whole = eye(100, 104, 40, 2)
  // Too far off to be a twin: 260 from the nearer eye, where about 103 is the limit.
  const alone = eye(400, 400, 28, 1)
  const [first, spoiled, last] = smallEyesAlike([whole, eye(140, iris, 28, 1), alone])

  expect([first, last]).toEqual([whole, alone])
  expect(spoiled.dots).toHaveLength(2)
  expect(ringCentroid(spoiled.dots[0].ring).x).toBeCloseTo(iris)
  expect(ringCentroid(spoiled.white.ring).x).toBeCloseTo(140)
  expect(ringArea(spoiled.white.ring)).toBeCloseTo(ringArea(whole.white.ring))
})
