// The two rails of the satin column that covers a shape, with their stations across from one another.
import { turnAngle } from '../../../src/shared/geometry/angle'
import { type Point, pointBetween, pointDistance } from '../../../src/shared/geometry/point'
import { polylineLength, polylineStations } from '../../../src/shared/geometry/polyline'
import { fewestNodes } from '../../../src/shared/geometry/polyline-simplified'
import { ringArea } from '../../../src/shared/geometry/ring'
import { segmentDistance } from '../../../src/shared/geometry/segment'
import { railEnds } from './end-of-shape'
import type { Sections } from './sections'

export interface Rails {
  readonly railA: readonly Point[]
  readonly railB: readonly Point[]
}

export interface Column extends Rails {
  /** How badly its stitches would lie: the best of several columns has the least. */
  readonly cost: number
}

/** What the width of a column weighs against the faults of its ends: an area is better crossed on its narrow way. */
const LONG_STITCHES = 1.5

/** A node of one rail, and the one across from it on the other. */
type Pair = readonly [a: number, b: number]

export function sectionedRails({ ring, across, middle }: Sections): Column {
  const count = ring.length
  // Nodes go on being counted past either end of the ring.
  const at = (node: number) => ring[(node + count) % count]
  const nodes = (from: number, to: number) =>
    Array.from({ length: Math.abs(to - from) + 1 }, (_, i) => at(from < to ? from + i : from - i))

  const [midA, midB] = across[middle]
  const before = across.slice(0, middle + 1).reverse()
  const behind = across.slice(middle)
  const start = railEnds(
    nodes(midA, midB - count),
    before.map(([a, b]) => [midA - a, midA - b + count]),
  )
  const end = railEnds(
    nodes(midA, midB),
    behind.map(([a, b]) => [a - midA, b - midA]),
  )
  const [fromA, fromB] = [midA - start.ends[0], midA - start.ends[1] + count]
  const [toA, toB] = [midA + end.ends[0], midA + end.ends[1]]

  const pairs: Pair[] = [[0, 0]]
  for (const [a, b] of across.slice(middle - start.mouth, middle + end.mouth + 1)) {
    if (a > fromA && a < toA && b < fromB && b > toB) pairs.push([a - fromA, fromB - b])
  }
  pairs.push([toA - fromA, fromB - toB])
  const [railA, railB] = [nodes(fromA, toA), nodes(fromB, toB)]
  const rails = everyStation(railA, railB, withBends(railA, railB, pairs))
  const width = (2 * ringArea(ring)) / (polylineLength(railA) + polylineLength(railB) || 1)
  return { ...fewestStations(rails), cost: start.cost + end.cost + LONG_STITCHES * width }
}

/** The outside of a bend is longer than the inside by so many widths at least; a curve's is so by less at a time. */
const BEND = 0.35

/** Where one node lies across from a whole stretch of the other rail, it is paired with the corner of that stretch alone. */
function withBends(railA: readonly Point[], railB: readonly Point[], pairs: readonly Pair[]): Pair[] {
  const kept: Pair[] = []
  for (let i = 0; i < pairs.length; ) {
    const stretch = (side: 0 | 1) => {
      let last = i
      while (last + 1 < pairs.length && pairs[last + 1][1 - side] === pairs[i][1 - side]) last++
      return last
    }
    const [lastA, lastB] = [stretch(0), stretch(1)]
    const last = Math.max(lastA, lastB)
    const side = lastA > lastB ? 0 : 1
    const rail = side === 0 ? railA : railB
    const [from, to] = [pairs[i][side], pairs[last][side]]
    const width = pointDistance(railA[pairs[i][0]], railB[pairs[i][1]])
    const isEnd = i === 0 || last === pairs.length - 1
    if (last > i && !isEnd && polylineLength(rail.slice(from, to + 1)) > BEND * width) {
      const fixed = pairs[i][1 - side]
      // The other side of a corner that has its station already.
      const isAgain = kept.at(-1)?.[1 - side] === fixed
      const corner = sharpest(rail, from, to) ?? (isAgain ? null : Math.round((from + to) / 2))
      if (corner !== null) kept.push(side === 0 ? [corner, fixed] : [fixed, corner])
      i = last + 1
    } else {
      kept.push(pairs[i])
      i++
    }
  }
  return kept
}

/** In degrees. Flatter turns are the joints of a curve. */
const LEAST_CORNER_DEG = 20

/** The node where a stretch of the line turns most; null without a corner. */
function sharpest(line: readonly Point[], from: number, to: number): number | null {
  let corner: number | null = null
  let most = LEAST_CORNER_DEG
  for (let i = Math.max(1, from); i <= Math.min(to, line.length - 2); i++) {
    const turn = Math.abs(turnAngle(line[i - 1], line[i], line[i + 1]))
    if (turn <= most) continue
    most = turn
    corner = i
  }
  return corner
}

/** Every node of either rail with the point across from it. Between two pairs, both rails are walked evenly. */
function everyStation(railA: readonly Point[], railB: readonly Point[], pairs: readonly Pair[]): Rails {
  const stations: Point[][] = [[railA[0]], [railB[0]]]
  for (let i = 1; i < pairs.length; i++) {
    const [a, b] = [railA, railB].map((rail, side) => rail.slice(pairs[i - 1][side], pairs[i][side] + 1))
    const shares = [a, b].map((part) => {
      const walked = polylineStations(part)
      return [...walked].map((length) => length / (walked[walked.length - 1] || 1))
    })
    const all = [...new Set([...shares[0], ...shares[1], 1])]
      .filter((share) => share > 0)
      .sort((x, y) => x - y)
    for (const share of all) {
      stations[0].push(atShare(a, shares[0], share))
      stations[1].push(atShare(b, shares[1], share))
    }
  }
  return { railA: stations[0], railB: stations[1] }
}

function atShare(line: readonly Point[], shares: readonly number[], share: number): Point {
  const next = shares.findIndex((reached) => reached >= share)
  if (next <= 0) return line[next < 0 ? line.length - 1 : 0]
  const step = shares[next] - shares[next - 1]
  return pointBetween(line[next - 1], line[next], step > 0 ? (share - shares[next - 1]) / step : 1)
}

/** So far the shape's outline may lie from the rails, in document units. */
const FOLLOWS_WITHIN = 0.5

/** As few stations as keep both rails on the outline. */
function fewestStations({ railA, railB }: Rails): Rails {
  const kept = fewestNodes(railA.length, FOLLOWS_WITHIN, (from, to, i) =>
    Math.max(
      segmentDistance(railA[from], railA[to], railA[i]),
      segmentDistance(railB[from], railB[to], railB[i]),
    ),
  )
  return { railA: kept.map((i) => railA[i]), railB: kept.map((i) => railB[i]) }
}
