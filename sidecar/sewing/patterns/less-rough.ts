// Outlines as rough as torn paper, along which a thread would stutter.
import { turnAngle } from '../../../src/shared/geometry/angle'
import { type Point, pointDistance } from '../../../src/shared/geometry/point'
import { ringSimplified } from '../../../src/shared/geometry/polyline-simplified'
import { ringCrossesItself } from '../../../src/shared/geometry/ring-repair'
import { CORNER_DEG } from './smooth-run'

const SHORTEST_STITCH = 9
/** With so many corners less than a stitch apart, an outline is rough: the thread would stutter along it. */
const ROUGH_CORNERS = 60
/** It is followed this closely, in document units. */
const ROUGHNESS = 2

/** @param roughness how far the line may leave the ring, in document units */
export function lessRough(ring: readonly Point[], roughness = ROUGHNESS): readonly Point[] {
  let corners = 0
  for (let i = 2; i < ring.length && corners < ROUGH_CORNERS; i++) {
    const [a, b, c] = [ring[i - 2], ring[i - 1], ring[i]]
    if (pointDistance(b, c) < SHORTEST_STITCH && Math.abs(turnAngle(a, b, c)) >= CORNER_DEG) corners++
  }
  if (corners < ROUGH_CORNERS) return ring
  const smooth = ringSimplified(ring, roughness)
  return smooth.length < 3 || ringCrossesItself(smooth) ? ring : smooth
}
