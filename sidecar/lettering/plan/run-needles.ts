// Where the needle goes in along a letter sewn in running stitches.
import { SHORTEST_STITCH_MM } from '../../../src/shared/document/settings/stitch-lengths'
import { turnAngle } from '../../../src/shared/geometry/angle'
import { type Point, pointBetween, pointDistance } from '../../../src/shared/geometry/point'

/** In millimetres. */
const LONGEST = 1.8
/** Round a curve the way turns by no more than this from stitch to stitch, in degrees. */
const MOST_TURN = 20
/** Thread is tied with so many stitches, back and forth. */
const LOCK = 0.6
const LOCKS = 3

/** Legs are sewn from end to end, so that the way back finds the same holes. */
export function runNeedles(legs: readonly (readonly Point[])[]): Point[] {
  const needles = [legs[0][0], ...legs.flatMap((leg) => legNeedles(leg).slice(1))]
  if (needles.length < 2) return needles
  return [...lock(needles), ...needles.slice(1, -1), ...lock(needles.toReversed()).reverse()]
}

/** Long stitches on straight stretches, shorter ones round bends. */
function legNeedles(leg: readonly Point[]): Point[] {
  const turns = leg.map((point, i) =>
    i > 0 && i < leg.length - 1 ? Math.abs(turnAngle(leg[i - 1], point, leg[i + 1])) : 0,
  )
  /** How many stitches the way up to each point takes. */
  const taken = [0]
  for (let i = 1; i < leg.length; i++) {
    const length = pointDistance(leg[i - 1], leg[i])
    const forBend = Math.min((turns[i - 1] + turns[i]) / 2 / MOST_TURN, length / SHORTEST_STITCH_MM)
    taken.push(taken[i - 1] + Math.max(length / LONGEST, forBend))
  }
  const all = taken[taken.length - 1]
  if (all === 0) return [leg[0]]
  const stitches = Math.ceil(all - 1e-9)
  let at = 1
  return Array.from({ length: stitches + 1 }, (_, stitch) => {
    if (stitch === stitches) return leg[leg.length - 1]
    const place = (stitch * all) / stitches
    while (taken[at] < place) at++
    return pointBetween(leg[at - 1], leg[at], (place - taken[at - 1]) / (taken[at] - taken[at - 1] || 1))
  })
}

/** At the start: out, back and out again, before the first stitch. */
function lock([start, next]: readonly Point[]): Point[] {
  const out = pointBetween(start, next, Math.min(1, LOCK / pointDistance(start, next)))
  return Array.from({ length: LOCKS + 1 }, (_, i) => (i % 2 === 0 ? start : out))
}
