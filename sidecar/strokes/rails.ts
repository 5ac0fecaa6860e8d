// The rails of a column from the places where its two edges face each other.
import { type Point, pointBetween } from '../../src/shared/geometry/point'
import { polylineStations } from '../../src/shared/geometry/polyline'
import { fewestNodes } from '../../src/shared/geometry/polyline-simplified'
import { segmentDistance } from '../../src/shared/geometry/segment'

export interface Rails {
  railA: Point[]
  railB: Point[]
}

/** Every node of either edge, with the place across from it. Between two pairs both edges are walked evenly. */
export function railsThrough(
  a: readonly Point[],
  b: readonly Point[],
  pairs: readonly [number, number][],
): Rails {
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
    return pointBetween(line[segment - 1], line[segment] ?? line[0], share)
  })
}

/** So far the edges may run beside the rails, in units, and rungs may slip along them. */
const FOLLOWS_WITHIN = 1.5
const SLIPS_BY = 5

/** As few stations as keep both rails on their edges and the rungs in place. */
export function fewestStations({ railA, railB }: Rails): Rails {
  const [alongA, alongB] = [polylineStations(railA), polylineStations(railB)]
  const kept = fewestNodes(railA.length, FOLLOWS_WITHIN, (from, to, i) => {
    const [lengthA, lengthB] = [alongA[to] - alongA[from], alongB[to] - alongB[from]]
    const [onA, onB] = [alongA[i] - alongA[from], alongB[i] - alongB[from]]
    const share = (onA + onB) / (lengthA + lengthB || 1)
    const slip = Math.max(Math.abs(onA - share * lengthA), Math.abs(onB - share * lengthB))
    return Math.max(
      segmentDistance(railA[from], railA[to], railA[i]),
      segmentDistance(railB[from], railB[to], railB[i]),
      (slip * FOLLOWS_WITHIN) / SLIPS_BY,
    )
  })
  return { railA: kept.map((i) => railA[i]), railB: kept.map((i) => railB[i]) }
}
