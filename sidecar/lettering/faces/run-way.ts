// Letters sewn in a running stitch: the needle goes over every line twice, there and back, so that a letter is one unbroken
// way and all its lines are equally thick.
import type { Point } from '../../../src/shared/geometry/point'
import { polylineNearest, polylinePart, polylineStations } from '../../../src/shared/geometry/polyline'
import { vectorBetween, vectorDot, vectorUnit } from '../../../src/shared/geometry/vector'

type Line = readonly Point[]

/** A line begins on another one when it starts or ends so near to it, in units. */
const TOUCHES = 12
const CORNER = Math.cos((35 * Math.PI) / 180)

/** The ways of a letter, each as smooth legs between corners and branches. Lines that touch none of the others go alone. */
export function runWays(lines: readonly Line[]): Line[][] {
  const left = [...lines]
  const ways: Line[][] = []
  while (left.length > 0) ways.push(thereAndBack(left.shift()!, left))
  return ways
}

function thereAndBack(line: Line, left: Line[]): Line[] {
  const stations = polylineStations(line)
  const length = stations[stations.length - 1]
  const branches = left.flatMap((other) => {
    for (const from of [other, other.toReversed()]) {
      const { index, share, distance } = polylineNearest(line, from[0])!
      const at = stations[index] + share * (stations[Math.min(index + 1, line.length - 1)] - stations[index])
      if (distance <= TOUCHES) return [{ at, other, from }]
    }
    return []
  })
  branches.sort((a, b) => a.at - b.at)
  for (const { other } of branches) left.splice(left.indexOf(other), 1)

  const there: Line[] = []
  const legs: Line[] = []
  let from = 0
  for (const { at, from: branch } of branches) {
    const on = legsBetween(line, from, at)
    legs.push(...on)
    there.push(...on, ...thereAndBack(branch, left))
    from = at
  }
  const last = legsBetween(line, from, length)
  return [...there, ...last, ...[...legs, ...last].reverse().map((leg) => leg.toReversed())]
}

function legsBetween(line: Line, from: number, to: number): Line[] {
  if (to - from < 1) return []
  const part = polylinePart(line, from, to)
  const corners = part.flatMap((point, i) => {
    if (i === 0 || i === part.length - 1) return []
    const [into, out] = [vectorBetween(part[i - 1], point), vectorBetween(point, part[i + 1])]
    return vectorDot(vectorUnit(into), vectorUnit(out)) < CORNER ? [i] : []
  })
  return [0, ...corners].map((start, k) => part.slice(start, (corners[k] ?? part.length - 1) + 1))
}
