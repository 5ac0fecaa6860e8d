// A string of pearls: satin beads that stand on the inner edge of the band, as high as it is wide.

import { COMMERCIAL_DENSITY } from '../../../src/shared/document/densities'
import { type Point, pointDistance } from '../../../src/shared/geometry/point'
import { ringLength } from '../../../src/shared/geometry/ring'
import { vectorBetween, vectorRight, vectorUnit } from '../../../src/shared/geometry/vector'
import type { Line } from '../body'
import { runningPoints } from '../lines/running'
import { runAlong, spreadPlaces } from '../lines/threaded'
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
/** The inner edge is followed in steps of this length. */
const EDGE_STEP = 3

export function sewPearl(line: Line): void {
  const { half, lock } = fancyBand(line, 'pearl')
  const inner = innerEdge(line, half)
  // Round an object that is smaller than the band, the beads stand on its outline.
  const edge = ringLength(inner.points) > LEAST_BEADS * 2 * half ? inner : line
  const { thread } = line
  if (lock) for (const { x, y } of runningPoints(edge.points, true, RUNNING_STITCH)) thread.to(x, y)

  const bead = Math.min(2 * half, ringLength(edge.points) / LEAST_BEADS / (1 + GAP))
  const gap = GAP * Math.min(2, Math.max(0.3, COMMERCIAL_DENSITY.RUNNING / line.settings.density))
  // Beads on both sides of a notch lean towards each other. The last one stands where the border began.
  const clear = (corner: TrackCorner | null) =>
    corner ? (bead / 2) * (corner.outside > 0 ? corner.slant + 0.8 : 1.1) : 0
  trackLegs(edge, half).forEach((leg) => {
    const places = spreadPlaces(clear(leg.start), leg.length - clear(leg.end), bead, bead * (1 + gap))
    if (!leg.start && places.length > 1) places.shift()
    let at = 0
    for (const place of places) {
      runAlong(thread, leg, at, place)
      sewBead(thread, leg, place, bead, place === leg.length)
      at = place
    }
    if (at < leg.length) runAlong(thread, leg, at, leg.length)
  })
}

/** The inner edge of a band as a line of its own. */
function innerEdge(line: Line, half: number) {
  const points: Point[] = []
  const corners: { index: number }[] = []
  for (const leg of trackLegs(line, half, true)) {
    const steps = Math.max(1, Math.round(leg.length / EDGE_STEP))
    if (points.length > 0) corners.push({ index: points.length - 1 })
    for (let i = 0; i <= steps; i++) {
      const point = leg.at((leg.length * i) / steps, half)
      if (points.length === 0 || pointDistance(points[points.length - 1], point) > 1) points.push(point)
    }
  }
  if (points.length > 3 && pointDistance(points[0], points[points.length - 1]) < 1) points.pop()
  return {
    points,
    closed: true,
    corners: corners.filter(({ index }) => index > 0 && index < points.length - 1),
  }
}

/** Stitches along the edge from the foot of a bead to its top, and between them back down to the foot. The last one ends in its middle. */
function sewBead(thread: Thread, leg: TrackLeg, place: number, size: number, last: boolean): void {
  const foot = leg.at(place)
  const way = vectorUnit(vectorBetween(leg.at(place - size / 4), leg.at(place + size / 4)))
  const up = vectorRight({ x: -way.x, y: -way.y })
  const rows = Math.max(4, Math.round(size / BEAD_PITCH))
  const needle = (row: number, side: number) => {
    const height = (row + 0.5) / rows
    const chord = side * size * Math.sqrt(height * (1 - height))
    const rise = height * size
    const x = foot.x + way.x * chord + up.x * rise
    const y = foot.y + way.y * chord + up.y * rise
    if (Math.hypot(x - thread.x, y - thread.y) >= SHORTEST_STITCH) thread.to(x, y)
  }
  for (let row = 0; row < rows; row++) needle(row, row % 2 ? 1 : -1)
  for (let row = rows - 1; row >= 0; row--) needle(row, row % 2 ? -1 : 1)
  if (last) for (let row = 0; row < rows / 2; row++) needle(row + 0.5, row % 2 ? 1 : -1)
  else thread.to(foot.x, foot.y)
}
