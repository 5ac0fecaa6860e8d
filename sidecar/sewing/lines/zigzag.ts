// The open zigzag of a line. Every corner has one of its peaks, on the outside.
import type { Point } from '../../../src/shared/geometry/point'
import { vectorBetween, vectorScaled, vectorSum, vectorUnit } from '../../../src/shared/geometry/vector'
import type { Line } from '../body'
import { BendRoom } from './bend-room'
import { usualRoom } from './line-room'
import { sewRunning } from './running'
import { type TrackLeg, trackLegs } from './track'

const REACH = 10
/** With less room than this beside the line the whole zigzag is smaller, but not below this share. */
const ROOMY = 22
const SMALLEST = 0.2
/** With less than this it would hide the line, which is sewn as a run instead. */
const TOO_SMALL = 4.5
/** Peaks inside a corner go so far towards its diagonal. */
const SHARE_OF_CORNER = 0.4
const SHARE_OF_LEG = 0.2
/** Crossings are never nearer together than this, in document units. */
const NEAREST = 6
/** A shorter leg has no peaks but those in its corners. */
const LEAST_CROSSINGS = 2
/** On small curves there is one at least every so many radians, so that the curve can be seen. */
const TURN = 0.45
/** Where most of a line is curved the whole zigzag is smaller, so that it takes more of them, but not below this share. */
const GENTLE_TURN = 0.2
const SMALLEST_ON_CURVES = 0.3

export function sewZigzag(line: Line): void {
  const { thread, settings, points, closed } = line
  const room = usualRoom(points, ROOMY)
  if (room < TOO_SMALL) {
    sewRunning(line)
    return
  }
  const scale = curvedScale(line, Math.max(SMALLEST, room / ROOMY))
  const reach = REACH * scale
  const legs = trackLegs(line, reach)
  const pitch = Math.max(NEAREST, settings.pitch * scale)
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
    const peaks =
      leg.end && room.whole < LEAST_CROSSINGS
        ? 1
        : lastSide === null
          ? Math.round(wanted)
          : nearestCount(wanted, lastSide === side)
    const crossing = room.whole / Math.max(1, before + peaks - 1 + after)
    for (let k = 0; k < peaks; k++) {
      const { along, apart } = room.at((before + k) * crossing)
      const { x, y } =
        k === peaks - 1 && leg.end
          ? cornerPeak(leg, legs[(i + 1) % legs.length], reach)
          : leg.at(
              along,
              side *
                Math.min(reachOn(leg, reach) * Math.sqrt(apart / pitch), roomInCorners(leg, along, side)),
            )
      thread.to(x, y)
      side = -side
    }
    if (leg.end) side = -leg.end.outside
  })
  const end = closed ? points[0] : points[points.length - 1]
  thread.to(end.x, end.y)
}

/** Curves count as small details, too: a zigzag that is coarse for them would make a star of the line. */
function curvedScale(line: Line, scale: number): number {
  if (scale <= SMALLEST_ON_CURVES) return scale
  const pitch = line.settings.pitch * scale
  let usual = 0
  let wanted = 0
  for (const leg of trackLegs(line, REACH * scale)) {
    usual += leg.length / pitch
    wanted += new BendRoom(leg, pitch, NEAREST, GENTLE_TURN).whole
  }
  return Math.max(SMALLEST_ON_CURVES, (scale * usual) / wanted)
}

/** Short legs between corners have lower peaks. */
const reachOn = ({ start, end, length }: TrackLeg, reach: number): number =>
  start && end ? Math.min(reach, length * SHARE_OF_LEG) : reach

/** How far a peak on the inside of corners may reach, so that it keeps away from the one beyond. */
function roomInCorners({ start, end, length }: TrackLeg, along: number, side: number): number {
  const before = start && start.outside !== side ? along / start.slant : Infinity
  const after = end && end.outside !== side ? (length - along) / end.slant : Infinity
  return SHARE_OF_CORNER * Math.min(before, after)
}

const nearestCount = (wanted: number, odd: boolean): number =>
  Math.max(0, odd ? 2 * Math.round((wanted - 1) / 2) + 1 : 2 * Math.round(wanted / 2))

/** The peak between two legs; the sharper their corner, the nearer it stays. */
function cornerPeak(before: TrackLeg, after: TrackLeg, reach: number): Point {
  const { outside, slant } = before.end!
  const at = after.at(0)
  const beside = (place: Point) => vectorBetween(at, place)
  const out = vectorSum(
    beside(before.at(before.length, outside * reach)),
    beside(after.at(0, outside * reach)),
  )
  const height = Math.min(reachOn(before, reach), reachOn(after, reach)) * Math.min(1, 1 / slant)
  return vectorSum(at, vectorScaled(vectorUnit(out), height))
}
