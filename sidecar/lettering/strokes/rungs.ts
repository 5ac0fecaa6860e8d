// Which points of a stroke's two edges face each other, so that stitches lie square to the stroke all along it.
import { type Point, pointBetween } from '../../../src/shared/geometry/point'
import { polylineStations } from '../../../src/shared/geometry/polyline'
import { segmentDistance } from '../../../src/shared/geometry/segment'
import type { Vector } from '../../../src/shared/geometry/vector'

/** From one rung to the next either edge moves on by so many nodes at most. */
const LONGEST_STEP = 3
/** Stitches that have to lie askew, as at a slanted end, turn there over about so many widths. */
const TURNS_OVER = 0.5
/** How far the edges may run ahead of an even pace, as a share of their nodes. */
const BAND = 0.35

export interface Rails {
  railA: Point[]
  railB: Point[]
}

/** An edge of a stroke, and how far along the stroke each of its nodes lies. */
export interface Edge {
  points: readonly Point[]
  places: ArrayLike<number>
}

/**
 * Of all ways to pair the two edges from their first points to their last, the one whose rungs lie square to the stroke
 * and turn evenly where they can't.
 */
export function facingRails(a: Edge, b: Edge, directionAt: (place: number) => Vector): Rails {
  const pairs = facingPairs(a, b, directionAt)
  return fewestStations(everyStation(a.points, b.points, pairs))
}

function facingPairs(a: Edge, b: Edge, directionAt: (place: number) => Vector): [number, number][] {
  const [n, m] = [a.points.length, b.points.length]
  const [alongA, alongB] = [polylineStations(a.points), polylineStations(b.points)]
  const costs = new Float64Array(n * m).fill(Infinity)
  const from = new Int32Array(n * m).fill(-1)
  const reach = BAND * m + LONGEST_STEP
  costs[0] = 0
  const { leans, widths } = rungLeans(a, b, directionAt)
  for (let i = 0; i < n; i++) {
    const even = n > 1 ? (i * (m - 1)) / (n - 1) : 0
    const last = Math.min(m - 1, Math.ceil(even + reach))
    for (let j = Math.max(0, Math.floor(even - reach)); j <= last; j++) {
      if (i + j === 0) continue
      const lean = leans[i * m + j]
      const spread = (TURNS_OVER * widths[i * m + j]) ** 2
      let least = Infinity
      let before = -1
      for (let stepA = 0; stepA <= LONGEST_STEP && stepA <= i; stepA++) {
        for (let stepB = stepA === 0 ? 1 : 0; stepB <= LONGEST_STEP && stepB <= j; stepB++) {
          const place = (i - stepA) * m + j - stepB
          if (costs[place] >= least) continue
          const onA = alongA[i] - alongA[i - stepA]
          const onB = alongB[j] - alongB[j - stepB]
          const step = (onA + onB) / 2
          const cost = costs[place] + lean * lean * step + (spread * (lean - leans[place]) ** 2) / step
          if (cost >= least) continue
          least = cost
          before = place
        }
      }
      costs[i * m + j] = least
      from[i * m + j] = before
    }
  }
  const pairs: [number, number][] = []
  for (let place = n * m - 1; place >= 0; place = from[place]) {
    pairs.push([alongA[Math.floor(place / m)], alongB[place % m]])
  }
  return pairs.reverse()
}

/** For each pair of nodes, how far the rung is from square to the stroke, and how long it is. */
function rungLeans(a: Edge, b: Edge, directionAt: (place: number) => Vector) {
  const [n, m] = [a.points.length, b.points.length]
  const leans = new Float64Array(n * m)
  const widths = new Float64Array(n * m)
  for (let i = 0, place = 0; i < n; i++) {
    for (let j = 0; j < m; j++, place++) {
      const dx = b.points[j].x - a.points[i].x
      const dy = b.points[j].y - a.points[i].y
      const width = Math.sqrt(dx * dx + dy * dy)
      widths[place] = width
      if (width === 0) continue
      const { x, y } = directionAt((a.places[i] + b.places[j]) / 2)
      leans[place] = (dx * x + dy * y) / width
    }
  }
  return { leans, widths }
}

/** Every node of either edge, with the place across from it. Between two pairs both edges are walked evenly. */
function everyStation(a: readonly Point[], b: readonly Point[], pairs: readonly [number, number][]): Rails {
  const smooth = smoothed(pairs)
  const [alongA, alongB] = [polylineStations(a), polylineStations(b)]
  const stations: [number, number][] = [smooth[0]]
  let [i, j] = [0, 0]
  for (let k = 1; k < smooth.length; k++) {
    const [fromA, fromB] = smooth[k - 1]
    const [toA, toB] = smooth[k]
    const shares: number[] = []
    for (; i < a.length && alongA[i] <= toA; i++)
      if (alongA[i] > fromA) shares.push((alongA[i] - fromA) / (toA - fromA))
    for (; j < b.length && alongB[j] <= toB; j++)
      if (alongB[j] > fromB) shares.push((alongB[j] - fromB) / (toB - fromB))
    for (const share of [...shares.sort((x, y) => x - y), 1]) {
      stations.push([fromA + (toA - fromA) * share, fromB + (toB - fromB) * share])
    }
  }
  return {
    railA: placesAlong(
      a,
      alongA,
      stations.map(([along]) => along),
    ),
    railB: placesAlong(
      b,
      alongB,
      stations.map(([, along]) => along),
    ),
  }
}

/** Pairs of nodes lie as far from square as nodes lie apart: their neighbours even that out. */
function smoothed(pairs: readonly [number, number][]): [number, number][] {
  let now = pairs.map(([a, b]): [number, number] => [a, b])
  for (let round = 0; round < 3; round++) {
    now = now.map(([a, b], i) => {
      if (i === 0 || i === now.length - 1) return [a, b]
      const [before, after] = [now[i - 1], now[i + 1]]
      return [(before[0] + 2 * a + after[0]) / 4, (before[1] + 2 * b + after[1]) / 4]
    })
  }
  return now
}

function placesAlong(line: readonly Point[], along: Float64Array, places: readonly number[]): Point[] {
  let segment = 1
  return places.map((place) => {
    while (segment < line.length - 1 && along[segment] < place) segment++
    const step = along[segment] - along[segment - 1]
    const share = step > 0 ? Math.min(1, Math.max(0, (place - along[segment - 1]) / step)) : 0
    return pointBetween(line[segment - 1], line[segment], share)
  })
}

/** So far the edges may run beside the rails, in units, and rungs may slip along them. */
const FOLLOWS_WITHIN = 1.5
const SLIPS_BY = 5

/** As few stations as keep both rails on their edges and the rungs in place. */
export function fewestStations({ railA, railB }: Rails): Rails {
  const [alongA, alongB] = [polylineStations(railA), polylineStations(railB)]
  const kept = new Set([0, railA.length - 1])
  const open = [[0, railA.length - 1]]
  for (let stretch = open.pop(); stretch; stretch = open.pop()) {
    const [from, to] = stretch
    let farthest = -1
    let distance = FOLLOWS_WITHIN
    const [lengthA, lengthB] = [alongA[to] - alongA[from], alongB[to] - alongB[from]]
    for (let i = from + 1; i < to; i++) {
      const [onA, onB] = [alongA[i] - alongA[from], alongB[i] - alongB[from]]
      const share = (onA + onB) / (lengthA + lengthB || 1)
      const slip = Math.max(Math.abs(onA - share * lengthA), Math.abs(onB - share * lengthB))
      const off = Math.max(
        segmentDistance(railA[from], railA[to], railA[i]),
        segmentDistance(railB[from], railB[to], railB[i]),
        (slip * FOLLOWS_WITHIN) / SLIPS_BY,
      )
      if (off <= distance) continue
      distance = off
      farthest = i
    }
    if (farthest < 0) continue
    kept.add(farthest)
    open.push([from, farthest], [farthest, to])
  }
  const isKept = (_: Point, i: number) => kept.has(i)
  return { railA: railA.filter(isKept), railB: railB.filter(isKept) }
}
