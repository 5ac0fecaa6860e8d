// An outline with its corners rounded or cut off.
import { degrees, radians, turnAngle } from '../angle'
import { arcStepDeg } from '../arc-step'
import { SAME_NODE } from '../curve-corners'
import { type Point, pointDistance } from '../point'
import { polylineLength, polylinePart } from '../polyline'
import { type Vector, vectorBetween, vectorCross, vectorDot, vectorScaled, vectorUnit } from '../vector'

/** Between curved sides an arc turns no farther than this. */
const WIDEST_ARC_DEG = 178
/** A side that bends no more than this counts as straight. */
const SLIGHT_TURN_DEG = 1

/** What a corner asks for. Sharp corners are told too: they end the sides of their neighbours. */
export interface CornerRequest {
  /** the vertex of the outline */
  index: number
  shape: 'sharp' | 'round' | 'bevel'
  /** in the units of the outline */
  radius: number
}

export interface ShapedCorners {
  points: Point[]
  /** for each request the radius that its sides had room for, and which points it became */
  corners: { radius: number; first: number; last: number }[]
}

/**
 * A round corner is an arc that touches both its sides, a bevel the straight cut between the two touching points.
 * Two corners share a side that is too short for both, in proportion to what each asks.
 *
 * @param requests in the order of the outline
 */
export function cornersShaped(
  outline: readonly Point[],
  closed: boolean,
  requests: readonly CornerRequest[],
): ShapedCorners {
  // how much of both its sides a corner asks for
  const count = requests.length
  const halfTangents = requests.map(({ index }) => {
    const before = outline[(index + outline.length - 1) % outline.length]
    const after = outline[(index + 1) % outline.length]
    return Math.tan(radians(Math.abs(turnAngle(before, outline[index], after)) / 2))
  })
  const asked = requests.map(({ shape, radius }, i) => (shape === 'sharp' ? 0 : radius * halfTangents[i]))
  if (!asked.some((length) => length > 0)) {
    return {
      points: [...outline],
      corners: requests.map(({ index }) => ({ radius: 0, first: index, last: index })),
    }
  }

  // and how much it gets; a side runs from corner to corner, and an open line has one more, before its first corner
  const sides = outlineSides(outline, closed, requests)
  const sideBefore = (corner: number) => (closed ? (corner + count - 1) % count : corner)
  const sideAfter = (corner: number) => (closed ? corner : corner + 1)
  const lengths = sides.map(polylineLength)
  const claims = sides.map(() => 0)
  asked.forEach((length, corner) => {
    claims[sideBefore(corner)] += length
    claims[sideAfter(corner)] += length
  })
  const share = (side: number) => (claims[side] > lengths[side] ? lengths[side] / claims[side] : 1)
  const reach = asked.map((length, corner) => {
    const [before, after] = [sideBefore(corner), sideAfter(corner)]
    const given = length * Math.min(share(before), share(after))
    return requests[corner].shape === 'round'
      ? Math.min(given, arcReach([...sides[before]].reverse(), sides[after]))
      : given
  })

  const points: Point[] = []
  const add = (line: readonly Point[]) => {
    for (const point of line) {
      if (points.length === 0 || pointDistance(points[points.length - 1], point) > SAME_NODE)
        points.push(point)
    }
  }
  if (!closed) add(polylinePart(sides[0], 0, lengths[0] - reach[0]))
  const corners = requests.map(({ index, shape }, corner) => {
    const before = sideBefore(corner)
    const after = sideAfter(corner)
    const taken = reach[corner]
    const line =
      taken > SAME_NODE
        ? cornerLine(
            polylinePart(sides[before], lengths[before] - taken, lengths[before]),
            polylinePart(sides[after], 0, taken),
            shape === 'round',
          )
        : [outline[index]]
    add(line.slice(0, 1))
    const first = points.length - 1
    add(line)
    const last = points.length - 1
    const next = closed ? (corner + 1) % count : corner + 1
    add(polylinePart(sides[after], taken, lengths[after] - (reach[next] ?? 0)))
    return { radius: halfTangents[corner] > 0 ? taken / halfTangents[corner] : 0, first, last }
  })
  while (closed && points.length > 1 && pointDistance(points[0], points[points.length - 1]) <= SAME_NODE)
    points.pop()
  return { points, corners }
}

function outlineSides(
  outline: readonly Point[],
  closed: boolean,
  corners: readonly CornerRequest[],
): Point[][] {
  const cuts = corners.map(({ index }) => index)
  if (!closed) return [0, ...cuts].map((from, i) => outline.slice(from, (cuts[i] ?? outline.length - 1) + 1))
  return cuts.map((from, i) => {
    const to = cuts[(i + 1) % cuts.length]
    return to > from ? outline.slice(from, to + 1) : [...outline.slice(from), ...outline.slice(0, to + 1)]
  })
}

/**
 * How far from a corner an arc round it may begin. Along curved sides, the arc would soon turn the wrong way or run into
 * itself. Both sides lead away from the corner.
 */
function arcReach(before: readonly Point[], after: readonly Point[]): number {
  const turn = turnBetween(vectorScaled(firstWay(before), -1), firstWay(after))
  const towards = Math.max(0, WIDEST_ARC_DEG - Math.abs(turn)) / 2
  const away = Math.abs(turn) / 4
  const reachAlong = (side: readonly Point[], sense: number) => {
    const way = firstWay(side)
    const end = side.findIndex((point, i) => {
      const turned = i === 0 ? 0 : sense * turnBetween(way, vectorBetween(side[i - 1], point))
      return turned > towards + SLIGHT_TURN_DEG || turned < -away - SLIGHT_TURN_DEG
    })
    return end < 0 ? Number.POSITIVE_INFINITY : polylineLength(side.slice(0, end))
  }
  return Math.min(reachAlong(before, -Math.sign(turn)), reachAlong(after, Math.sign(turn)))
}

const turnBetween = (from: Vector, to: Vector): number =>
  degrees(Math.atan2(vectorCross(from, to), vectorDot(from, to)))

/** From the touching point on the side that arrives to the one on the side that leaves. */
function cornerLine(arriving: readonly Point[], leaving: readonly Point[], round: boolean): Point[] {
  const start = arriving[0]
  const end = leaving[leaving.length - 1]
  if (!round) return [start, end]
  const into = firstWay(arriving)
  const back = firstWay([...leaving].reverse())
  const turn = Math.PI - Math.acos(Math.min(1, Math.max(-1, vectorDot(into, back))))

  // where the two tangents meet is the control point of a conic: on straight sides, of an exact circle
  const cross = vectorCross(into, back)
  const along = vectorCross(vectorBetween(start, end), back) / cross
  const control = { x: start.x + into.x * along, y: start.y + into.y * along }
  if (!(along > 0 && turn > 0 && vectorDot(vectorBetween(end, control), back) > 0)) return [start, end]

  const radius = along / Math.tan(turn / 2)
  const steps = Math.max(2, Math.ceil(degrees(turn) / arcStepDeg(radius)))
  const weight = Math.cos(turn / 2)
  const arc = [start]
  for (let k = 1; k < steps; k++) {
    const t = (1 + Math.tan(turn * (k / steps - 0.5) * 0.5) / Math.tan(turn / 4)) / 2
    const a = (1 - t) * (1 - t)
    const b = 2 * weight * t * (1 - t)
    const c = t * t
    arc.push({
      x: (a * start.x + b * control.x + c * end.x) / (a + b + c),
      y: (a * start.y + b * control.y + c * end.y) / (a + b + c),
    })
  }
  return [...arc, end]
}

/** The direction in which a line sets out. */
function firstWay(line: readonly Point[]): Vector {
  const next = line.find((point) => pointDistance(line[0], point) > SAME_NODE) ?? line[line.length - 1]
  return vectorUnit(vectorBetween(line[0], next))
}
