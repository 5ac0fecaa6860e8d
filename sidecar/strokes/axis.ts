// The way of a stroke, along the middles of the chords that cross it. Its direction says how stitches should lie: serifs
// and corners don't disturb it, as it looks over a whole stroke width.
import { type Point, pointDistance, pointMiddle } from '../../src/shared/geometry/point'
import { polylineResampled, polylineStations } from '../../src/shared/geometry/polyline'
import { type Vector, vectorBetween, vectorUnit } from '../../src/shared/geometry/vector'
import type { Piece } from './pieces'
import type { Chord } from './ways'

interface Axis {
  /** How far along the stroke a node lies, for nodes that a chord of the axis joins. */
  places: ReadonlyMap<number, number>
  /** The direction of the stroke at such a place; beyond the ends it goes straight on. */
  directionAt(place: number): Vector
}

/** The direction is that between places so many stroke widths before and behind. */
const LOOKS_OVER = 0.55
/** It is told for places so near to each other, in units. */
const STEP = 5

export function strokeAxis(piece: Piece, chords: readonly Chord[]): Axis {
  const at = (node: number): Point => piece[node % piece.length]
  const middles = chords.map(({ from, to }) => pointMiddle(at(from), at(to)))
  const stations = polylineStations(middles)
  const length = stations[stations.length - 1]
  const steps = Math.max(1, Math.ceil(length / STEP))
  const line = polylineResampled(middles, steps + 1)
  let chord = 0
  const directions = line.map((_, i) => {
    while (chord < chords.length - 1 && stations[chord] < (i * length) / steps) chord++
    const width = pointDistance(at(chords[chord].from), at(chords[chord].to))
    const reach = Math.max(1, Math.min(Math.round((LOOKS_OVER * width) / STEP), Math.floor(steps / 2)))
    const middle = Math.min(steps - reach, Math.max(reach, i))
    return vectorUnit(vectorBetween(line[Math.max(0, middle - reach)], line[Math.min(steps, middle + reach)]))
  })
  const places = new Map<number, number>()
  chords.forEach(({ from, to }, i) => {
    places.set(from % piece.length, stations[i])
    places.set(to % piece.length, stations[i])
  })
  return {
    places,
    directionAt: (place) =>
      directions[Math.max(0, Math.min(steps, Math.round((place * steps) / (length || 1))))],
  }
}
