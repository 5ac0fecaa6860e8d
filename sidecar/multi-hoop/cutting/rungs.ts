// A satin column as a ladder, on which each place has a rung from rail to rail.
import type { Point } from '../../../src/shared/geometry/point'
import { polylineAt, polylineAtPlace, polylineStations } from '../../../src/shared/geometry/polyline'
import type { Rung } from '../../sewing/rows/ladder'

interface ColumnRungs {
  /** The place of the last rung; the first is at 0. */
  last: number
  rung(place: number): Rung
  /** The rails between two places. */
  rails(from: number, to: number): { railA: Point[]; railB: Point[] }
}

/** Nodes this near to an end of a part are that end. */
const SAME_PLACE = 1e-6

/** The places of paired rails are their stations; other rails face one another by their lengths. */
export function columnRungs(railA: readonly Point[], railB: readonly Point[], paired: boolean): ColumnRungs {
  const a = paired ? railByStations(railA) : railByLength(railA)
  const b = paired ? railByStations(railB) : railByLength(railB)
  return {
    last: paired ? railA.length - 1 : 1,
    rung: (place) => ({ a: a.at(place), b: b.at(place) }),
    rails: (from, to) => ({ railA: railPart(a, from, to), railB: railPart(b, from, to) }),
  }
}

interface Rail {
  nodes: readonly Point[]
  places: ArrayLike<number>
  at(place: number): Point
}

const railByStations = (nodes: readonly Point[]): Rail => ({
  nodes,
  places: nodes.map((_, station) => station),
  at: (place) => polylineAtPlace(nodes, place),
})

function railByLength(nodes: readonly Point[]): Rail {
  const stations = polylineStations(nodes)
  const length = stations[stations.length - 1]
  return {
    nodes,
    places: stations.map((station) => station / (length || 1)),
    at: (place) => polylineAt(nodes, place * length),
  }
}

const railPart = ({ nodes, places, at }: Rail, from: number, to: number): Point[] => [
  at(from),
  ...nodes.filter((_, i) => places[i] > from + SAME_PLACE && places[i] < to - SAME_PLACE),
  at(to),
]
