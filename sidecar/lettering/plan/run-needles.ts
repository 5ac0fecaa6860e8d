// Where the needle goes in along a letter sewn in running stitches.
import { turnAngle } from '../../../src/shared/geometry/angle'
import { type Point, pointBetween, pointDistance } from '../../../src/shared/geometry/point'
import { polylineLength, polylineResampled } from '../../../src/shared/geometry/polyline'

/** In millimetres. */
const LONGEST = 1.8
const SHORTEST = 0.5
/** Round a curve the way turns by no more than this from stitch to stitch, in radians. */
const MOST_TURN = 0.6
/** Thread is tied with so many stitches, back and forth. */
const LOCK = 0.6
const LOCKS = 3

/** Legs are sewn from end to end, so that the way back finds the same holes. */
export function runNeedles(legs: readonly (readonly Point[])[]): Point[] {
  const needles = [legs[0][0]]
  for (const leg of legs) {
    const length = polylineLength(leg)
    if (length === 0) continue
    const forCurve = Math.min(turnOf(leg) / MOST_TURN, length / SHORTEST)
    const stitches = Math.max(1, Math.ceil(length / LONGEST), Math.round(forCurve))
    needles.push(...polylineResampled(leg, stitches + 1).slice(1))
  }
  if (needles.length < 2) return needles
  return [...lock(needles), ...needles.slice(1, -1), ...lock(needles.toReversed()).reverse()]
}

/** At the start: out, back and out again, before the first stitch. */
function lock([start, next]: readonly Point[]): Point[] {
  const out = pointBetween(start, next, Math.min(1, LOCK / pointDistance(start, next)))
  return Array.from({ length: LOCKS + 1 }, (_, i) => (i % 2 === 0 ? start : out))
}

const turnOf = (leg: readonly Point[]): number =>
  leg.slice(1, -1).reduce((sum, point, i) => sum + Math.abs(turnAngle(leg[i], point, leg[i + 2])), 0)
