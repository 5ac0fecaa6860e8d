// A satin column cut across its rails, between two stitches.
import { columnRails, encodeSatinColumn } from '../../../src/shared/document/satin-column'
import type { Shape } from '../../../src/shared/document/shape'
import { type Point, pointMiddle } from '../../../src/shared/geometry/point'
import {
  polylineAt,
  polylineAtPlace,
  polylineLength,
  polylineStations,
} from '../../../src/shared/geometry/polyline'
import type { SplitPiece } from '../../../src/shared/multi-hoop/split'

/** The column is looked at every so many document units. */
const STEP = 2

/** The rails at a place of the column: stations of paired rails, shares of the length of others. */
interface Rungs {
  /**
   * The highest place: the last station's index for paired rails, 1 for walked ones. Places start
   * at 0.
   */
  last: number
  /** The share of a rung's two ends. */
  rung(place: number): { a: Point; b: Point }
  rails(from: number, to: number): { railA: Point[]; railB: Point[] }
}

/** The hooping of each of a row of rungs. */
export type ShareRungs = (rungs: readonly { a: Point; b: Point }[]) => ArrayLike<number>

/** Null for an object without rails. */
export function columnPieces(shape: Shape, overlap: number, share: ShareRungs): SplitPiece[] | null {
  const rails = columnRails(shape)
  if (!rails || rails.railA.length < 2 || rails.railB.length < 2) return null
  // Unequal point counts can't be matched station by station, so such rails are walked by length
  // even when marked as paired.
  const paired = shape.railsPaired === true && rails.railA.length === rails.railB.length
  const rungs = paired ? pairedRungs(rails.railA, rails.railB) : walkedRungs(rails.railA, rails.railB)

  // The longer rail sets the count: 101 units give 51 steps.
  const steps = Math.max(
    2,
    Math.ceil(Math.max(polylineLength(rails.railA), polylineLength(rails.railB)) / STEP),
  )
  // Places are spaced evenly in stations or shares, not in length, so steps of a paired column can
  // differ in length.
  const places = Array.from({ length: steps + 1 }, (_, i) => (rungs.last * i) / steps)
  // Each step is judged by the rung at its middle, which gives one hooping fewer than there are
  // places.
  const hoopings = share(places.slice(1).map((place, i) => rungs.rung((place + places[i]) / 2)))
  const stretches: { hooping: number; from: number; to: number }[] = []
  // Neighbouring steps of one hooping merge: 0, 0, 1 become steps 0 to 2 and 2 to 3. A hooping
  // that returns later gets a separate stretch.
  for (let i = 0; i < steps; i++) {
    const stretch = stretches.at(-1)
    if (stretch?.hooping === hoopings[i]) stretch.to = i + 1
    else stretches.push({ hooping: hoopings[i], from: i, to: i + 1 })
  }

  // The overlap is a length, so it is measured along the middle line and turned back into a place.
  const middles = places.map((place) => {
    const { a, b } = rungs.rung(place)
    return pointMiddle(a, b)
  })
  const walked = polylineStations(middles)
  const placeAt = (length: number) => {
    // Lengths beyond the column are held to its ends. With walked 0, 2, 4 and places 0, 0.5, 1, a
    // length of 3 gives 0.75. A step without length yields its start, which avoids dividing by
    // zero.
    const held = Math.min(walked[steps], Math.max(0, length))
    let i = 1
    while (i < steps && walked[i] < held) i++
    const step = walked[i] - walked[i - 1]
    return places[i - 1] + (places[i] - places[i - 1]) * (step > 0 ? (held - walked[i - 1]) / step : 0)
  }
  return stretches
    .map(({ hooping, from, to }, i): SplitPiece => {
      // Only a later neighbour is run under. At the column's ends there is none, and the
      // comparison with undefined is false.
      const under = (neighbour: number) => (stretches[neighbour]?.hooping > hooping ? overlap : 0)
      const { railA, railB } = rungs.rails(
        placeAt(walked[from] - under(i - 1)),
        placeAt(walked[to] + under(i + 1)),
      )
      return {
        cell: hooping,
        geometry: { ...encodeSatinColumn(railA, railB), ...(paired && { railsPaired: true }) },
      }
    })
    .sort((a, b) => a.cell - b.cell)
}

function pairedRungs(railA: readonly Point[], railB: readonly Point[]): Rungs {
  // The tolerance keeps a cut on a station from doubling its point. Both rails are filtered by the
  // same station numbers, so their counts stay equal and the pieces can still be marked as paired.
  const part = (rail: readonly Point[], from: number, to: number) => [
    polylineAtPlace(rail, from),
    ...rail.filter((_, station) => station > from + 1e-6 && station < to - 1e-6),
    polylineAtPlace(rail, to),
  ]
  return {
    last: railA.length - 1,
    rung: (place) => ({ a: polylineAtPlace(railA, place), b: polylineAtPlace(railB, place) }),
    rails: (from, to) => ({ railA: part(railA, from, to), railB: part(railB, from, to) }),
  }
}

/** Rails without pairs face one another by their lengths. */
function walkedRungs(railA: readonly Point[], railB: readonly Point[]): Rungs {
  const walkA = railWalk(railA)
  const walkB = railWalk(railB)
  return {
    last: 1,
    // On rails 100 and 50 long, share 0.5 joins the points at 50 and 25.
    rung: (share) => ({ a: walkA.at(share), b: walkB.at(share) }),
    rails: (from, to) => ({ railA: walkA.part(from, to), railB: walkB.part(from, to) }),
  }
}

function railWalk(rail: readonly Point[]) {
  const stations = polylineStations(rail)
  const length = stations[stations.length - 1]
  const at = (share: number) => polylineAt(rail, share * length)
  return {
    at,
    // Here the tolerance is a length, and the rails may keep different numbers of points.
    part: (from: number, to: number): Point[] => [
      at(from),
      ...rail.filter((_, i) => stations[i] > from * length + 1e-6 && stations[i] < to * length - 1e-6),
      at(to),
    ],
  }
}
