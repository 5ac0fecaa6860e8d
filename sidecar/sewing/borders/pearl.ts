// A string of pearls: satin beads as high as the band is wide, one on each corner and the others spread between.
import { COMMERCIAL_DENSITY } from '../../../src/shared/document/settings/densities'
import { type Point, pointDistance } from '../../../src/shared/geometry/point'
import { ringLength } from '../../../src/shared/geometry/ring'
import {
  type Vector,
  vectorBetween,
  vectorRight,
  vectorScaled,
  vectorSum,
  vectorUnit,
} from '../../../src/shared/geometry/vector'
import type { Line } from '../body'
import { LegRoom } from '../lines/leg-room'
import { NarrowLeg } from '../lines/narrow-leg'
import { runningPoints } from '../lines/running'
import { runOnLeg, spreadPlaces } from '../lines/threaded'
import { type TrackCorner, type TrackLeg, trackLegs } from '../lines/track'
import { RUNNING_STITCH } from '../run-stitches'
import { SHORTEST_STITCH, type Thread } from '../thread'
import { fancyBand } from './fancy-bands'

/** Between the stitches of a bead, which are sewn on the way up and on the way down. */
const BEAD_PITCH = 3.5
/** Between two beads, in widths of them; a lighter border has them further apart. */
const GAP = 0.5

/** A string has at least so many beads. */
const LEAST_BEADS = 4
/** So many widths of a bead lie between the middles of two neighbours in a corner. */
const BESIDE = 1.1
/** Lines that meet at a sharper angle than the tip of a star soon lie apart. */
const STEEPEST = 3.1
/** The inner edge is followed in steps of this length. */
const EDGE_STEP = 3

export function sewPearl(line: Line): void {
  const { half, lock } = fancyBand(line, 'pearl')
  const { thread } = line
  const length = ringLength(line.points)
  const bead = Math.min(2 * half, length / LEAST_BEADS / (1 + GAP))
  const isWide = bead === 2 * half
  const legs = trackLegs(line, bead / 2, isWide)
  if (lock && isWide) sewInnerEdge(line, legs, half)

  const gap = GAP * Math.min(2, Math.max(0.3, COMMERCIAL_DENSITY.RUNNING / line.settings.density))
  const apart = bead * (1 + gap)
  // In a sharp corner the beads on both sides of the one in its point would lie on each other.
  const clear = (corner: TrackCorner | null) =>
    Math.max(apart, corner ? (BESIDE * bead * Math.hypot(1, Math.min(STEEPEST, corner.slant))) / 2 : 0)
  let last = legs[0].at(0)
  legs.forEach((leg, i) => {
    const evenRoom = new LegRoom(leg, 0)
    const room = leg.narrows ? new NarrowLeg(evenRoom, leg) : evenRoom
    const places = spreadPlaces(clear(leg.start), room.whole - clear(leg.end), bead, apart)
    let at = 0
    for (const place of [...places.map((place) => room.along(place)), leg.length]) {
      runOnLeg(thread, leg, at, place)
      at = place
      const size = bead * leg.widthAt(place)
      const middle = leg.at(place)
      const isEnd = place === leg.length
      const isSeam = isEnd && i === legs.length - 1
      if (pointDistance(middle, last) < size && !isSeam) continue
      const after = isEnd ? legs[(i + 1) % legs.length].at(size / 4) : leg.at(place + size / 4)
      sewBead(thread, middle, vectorUnit(vectorBetween(leg.at(place - size / 4), after)), size)
      last = middle
    }
  })
}

function sewInnerEdge(line: Line, legs: readonly TrackLeg[], half: number): void {
  const { thread } = line
  const { x, y } = line.points[0]
  for (const place of runningPoints(innerEdge(legs, half), true, RUNNING_STITCH)) thread.to(place.x, place.y)
  thread.to(x, y)
}

function innerEdge(legs: readonly TrackLeg[], half: number): Point[] {
  const points: Point[] = []
  for (const leg of legs) {
    const steps = Math.max(1, Math.round(leg.length / EDGE_STEP))
    for (let step = 0; step <= steps; step++) {
      const point = leg.at((leg.length * step) / steps, half)
      if (points.length === 0 || pointDistance(points[points.length - 1], point) > 1) points.push(point)
    }
  }
  if (points.length > 3 && pointDistance(points[0], points[points.length - 1]) < 1) points.pop()
  return points
}

/**
 * Stitches along a way, from the middle of a bead to its top, down to its foot, and between the others back to the middle,
 * so that each half is sewn twice.
 */
function sewBead(thread: Thread, middle: Point, way: Vector, size: number): void {
  const up = vectorRight(vectorScaled(way, -1))
  const rows = 2 * Math.max(2, Math.round(size / BEAD_PITCH / 2))
  const needle = (row: number, side: number) => {
    const height = (row + 0.5) / rows
    const chord = side * size * Math.sqrt(height * (1 - height))
    const place = vectorSum(
      middle,
      vectorSum(vectorScaled(way, chord), vectorScaled(up, (height - 0.5) * size)),
    )
    if (pointDistance(place, thread) >= SHORTEST_STITCH) thread.to(place.x, place.y)
  }
  for (let row = rows / 2; row < rows; row++) needle(row, row % 2 ? 1 : -1)
  for (let row = rows - 1; row >= 0; row--) needle(row, row % 2 ? -1 : 1)
  for (let row = 0; row < rows / 2; row++) needle(row, row % 2 ? 1 : -1)
}
