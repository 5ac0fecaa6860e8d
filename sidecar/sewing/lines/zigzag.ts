// The open zigzag of a line. Every corner has one of its peaks, on the outside.
import type { Point } from '../../../src/shared/geometry/point'
import { vectorBetween, vectorScaled, vectorSum, vectorUnit } from '../../../src/shared/geometry/vector'
import type { Line } from '../body'
import { BendRoom } from './bend-room'
import { type TrackLeg, trackLegs } from './track'

const REACH = 10
/** Crossings are never nearer together than this, in document units. */
const NEAREST = 6
/** On small curves there is one at least every so many radians, so that the curve can be seen. */
const TURN = 0.45

export function sewZigzag(line: Line): void {
  const { thread, settings, points, closed } = line
  const legs = trackLegs(line, REACH)
  const pitch = Math.max(NEAREST, settings.pitch)
  const first = legs[0].start ? -legs[0].start.outside : 1
  let side = first
  thread.to(points[0].x, points[0].y)
  legs.forEach((leg, i) => {
    // Away from corners the first and the last peak of a leg stand half a crossing from its ends.
    const before = leg.start ? 1 : 0.5
    const after = leg.end ? 0 : 0.5
    const lastSide = leg.end?.outside ?? (closed && i === legs.length - 1 ? -first : null)
    const room = new BendRoom(leg, pitch, NEAREST, TURN)
    const wanted = room.whole - before - after + 1
    const peaks = lastSide === null ? Math.round(wanted) : nearestCount(wanted, lastSide === side)
    const crossing = room.whole / Math.max(1, before + peaks - 1 + after)
    for (let k = 0; k < peaks; k++) {
      const { along, apart } = room.at((before + k) * crossing)
      const { x, y } =
        k === peaks - 1 && leg.end
          ? cornerPeak(leg, legs[(i + 1) % legs.length])
          : leg.at(along, side * REACH * Math.sqrt(apart / pitch))
      thread.to(x, y)
      side = -side
    }
  })
  const end = closed ? points[0] : points[points.length - 1]
  thread.to(end.x, end.y)
}

const nearestCount = (wanted: number, odd: boolean): number =>
  Math.max(0, odd ? 2 * Math.round((wanted - 1) / 2) + 1 : 2 * Math.round(wanted / 2))

/** The peak between two legs; the sharper their corner, the nearer it stays. */
function cornerPeak(before: TrackLeg, after: TrackLeg): Point {
  const { outside, slant } = before.end!
  const at = after.at(0)
  const beside = (place: Point) => vectorBetween(at, place)
  const out = vectorSum(
    beside(before.at(before.length, outside * REACH)),
    beside(after.at(0, outside * REACH)),
  )
  return vectorSum(at, vectorScaled(vectorUnit(out), REACH * Math.min(1, 1 / slant)))
}
