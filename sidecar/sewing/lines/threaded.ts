// Lines with figures threaded on them like beads: motifs and knots, with a run between them.
import { angleVector, vectorAngle } from '../../../src/shared/geometry/angle'
import { type Point, pointDistance } from '../../../src/shared/geometry/point'
import {
  type Vector,
  vectorBetween,
  vectorCross,
  vectorDot,
  vectorUnit,
} from '../../../src/shared/geometry/vector'
import type { Line } from '../body'
import { BAND_STEP } from '../columns/band'
import { MOTIF_SIZE, motifNeedles, motifOf } from '../motifs/motif'
import { RUNNING_STITCH } from '../run-stitches'
import type { Thread } from '../thread'
import { runningPoints, sewRunning } from './running'
import { lineFigureScale } from './stamped'
import { type TrackCorner, type TrackLeg, trackLegs } from './track'

const MOTIFS_APART = 80
/** Where motifs have no room on most of a line, smaller ones are taken. */
const SMALLER = [1, 0.8, 0.65]
const ENOUGH = 0.85
/** A small outline is clearer without them: with fewer it can't be recognised. */
const FEWEST = 12
/** With motifs on less than this of the line it has none. */
const LEAST = 0.45
/** Round a tight bend, where its ends come nearer together than this share of its size, a motif would shrink. */
const STRAIGHT = 0.85
/** Up to so many sizes along the line it is the same part. */
const OWN = 1.6
/** Another part keeps so many sizes away from the middle of a motif, so that it can have motifs as well, … */
const CLEAR = 1.05
/** … unless it goes along the middle of it, by this cosine and within so many sizes. */
const ALONG = 0.9
const THROUGH = 0.25
/** The tangent of half the turn: at a sharper corner than this, of 170 degrees, the line goes back on itself. */
const HAIRPIN = 11

export function sewMotifLine(line: Line): void {
  const { thread, settings, points, closed } = line
  const motif = motifOf(settings.patternId)
  const usual = MOTIF_SIZE * lineFigureScale(line)
  const isDrawnRound = !closed && pointDistance(points[0], points[points.length - 1]) < BAND_STEP
  const isOutline = closed || isDrawnRound
  const round = isDrawnRound ? points.slice(0, -1) : points
  const legs = trackLegs({ ...line, points: round, closed: isOutline }, usual / 2)
  const { size, places } = placedMotifs(legs, usual, isOutline ? FEWEST : 0)
  if (places.every((on) => on.length === 0)) {
    if (line.found) line.found.patternLeftOut = true
    sewRunning(line)
    return
  }
  legs.forEach((leg, i) => {
    let at = 0
    for (const place of places[i]) {
      const end = place + size / 2
      runOnLeg(thread, leg, at, place - size / 2)
      for (const { x, y } of motifNeedles(motif, leg.at(place - size / 2), leg.at(end))) thread.to(x, y)
      at = end
    }
    runOnLeg(thread, leg, at, leg.length)
  })
}

interface PlacedMotifs {
  size: number
  /** On each leg, where their middles lie. */
  places: number[][]
}

/** The largest motifs that fill most of the line; else those that fill the most of it. */
function placedMotifs(legs: readonly TrackLeg[], usual: number, fewest: number): PlacedMotifs {
  const whole = legs.reduce((sum, leg) => sum + leg.length, 0)
  const none: PlacedMotifs = { size: usual, places: legs.map(() => []) }
  let best = none
  let mostFilled = 0
  const hasRoom = (share: number) => (fewest * usual * share * MOTIFS_APART) / MOTIF_SIZE <= whole
  for (const share of SMALLER.filter(hasRoom)) {
    const size = usual * share
    const places = clearPlaces(legs, size)
    const filled = (places.flat().length * size * MOTIFS_APART) / MOTIF_SIZE / whole
    if (filled <= mostFilled) continue
    mostFilled = filled
    best = { size, places }
    if (filled >= ENOUGH) break
  }
  return mostFilled >= LEAST ? best : none
}

/** The places of motifs that touch neither one another nor another part of the line. */
function clearPlaces(legs: readonly TrackLeg[], size: number): number[][] {
  const line = {
    x: legs.flatMap(({ places }) => [...places.x.subarray(1)]),
    y: legs.flatMap(({ places }) => [...places.y.subarray(1)]),
  }
  const taken: Point[] = []
  let begun = 0
  return legs.map((leg) => {
    const steps = leg.places.x.length - 1
    const clear = motifPlaces(leg, size).filter((place) => {
      const middle = leg.at(place)
      const [from, to] = [leg.at(place - size / 2), leg.at(place + size / 2)]
      const way = vectorUnit(vectorBetween(from, to))
      const at = begun + (steps * place) / leg.length
      const isClear =
        pointDistance(from, to) > size * STRAIGHT &&
        taken.every((other) => pointDistance(other, middle) > size * CLEAR) &&
        keepsAway(line, { at, middle, way, size })
      if (isClear) taken.push(middle)
      return isClear
    })
    begun += steps
    return clear
  })
}

/**
 * Whether a line goes round a motif at one of its places, or along the middle of it as handwriting does that comes back on its
 * stroke.
 */
function keepsAway(
  { x, y }: { x: readonly number[]; y: readonly number[] },
  { at, middle, way, size }: { at: number; middle: Point; way: Vector; size: number },
): boolean {
  const last = x.length - 1
  const clear = size * CLEAR
  const own = (size * OWN) / BAND_STEP
  for (let i = 0; i <= last; i++) {
    const dx = x[i] - middle.x
    if (dx > clear || dx < -clear) continue
    const dy = y[i] - middle.y
    if (dx * dx + dy * dy > clear * clear) continue
    const apart = Math.abs(i - at)
    if (Math.min(apart, last - apart) < own) continue
    const [before, after] = [Math.max(0, i - 1), Math.min(last, i + 1)]
    const along = vectorUnit({ x: x[after] - x[before], y: y[after] - y[before] })
    const isThrough =
      Math.abs(vectorDot(along, way)) > ALONG && Math.abs(vectorCross(way, { x: dx, y: dy })) < size * THROUGH
    if (!isThrough) return false
  }
  return true
}

function motifPlaces({ length, start, end }: TrackLeg, size: number): number[] {
  const apart = (MOTIFS_APART / MOTIF_SIZE) * size
  const clear = (corner: TrackCorner | null) =>
    corner ? (size / 2) * (corner.slant > HAIRPIN ? 1 : corner.slant + 0.8) : apart / 2
  const places = spreadPlaces(clear(start), length - clear(end), size, apart)
  return places.length === 0 && !start && !end && length > size * 1.1 ? [length / 2] : places
}

/** The middles of figures of a size, spread evenly from one place to another. */
export function spreadPlaces(from: number, to: number, size: number, apart: number): number[] {
  const room = to - from
  if (room < 0) return []
  const gaps = Math.min(Math.round(room / apart), Math.floor(room / (1.2 * size)))
  return Array.from({ length: gaps + 1 }, (_, i) => from + (gaps > 0 ? (room * i) / gaps : room / 2))
}

const KNOT = 15
const KNOTS_APART = 50
const NEAREST_KNOTS = 25
const KNOT_POINTS = 7

/** Knots along a thin line, at its ends and at corners that don't follow one on another too closely. */
export function sewCandlewicking(line: Line): void {
  const { thread, points, closed } = line
  const apart = KNOTS_APART * lineFigureScale(line)
  let sinceKnot = 0
  thread.to(points[0].x, points[0].y)
  trackLegs(line, KNOT / 2).forEach((leg, i) => {
    if (i === 0 && !closed) sewKnot(thread, leg, 0)
    if (sinceKnot + leg.length < NEAREST_KNOTS) {
      runOnLeg(thread, leg, 0, leg.length)
      sinceKnot += leg.length
      return
    }
    const gaps = Math.max(1, Math.round(leg.length / apart))
    for (let k = 1; k <= gaps; k++) {
      const place = (leg.length * k) / gaps
      runOnLeg(thread, leg, place - leg.length / gaps + KNOT / 2, place - KNOT / 2)
      sewKnot(thread, leg, place)
    }
    sinceKnot = 0
  })
  if (!closed) thread.to(points[points.length - 1].x, points[points.length - 1].y)
}

/** A star of stitches that cross near its middle, where they pile up into a dome. It begins and ends on its far side. */
function sewKnot(thread: Thread, leg: TrackLeg, place: number): void {
  const ahead = vectorAngle(vectorBetween(leg.at(place - KNOT / 2), leg.at(place + KNOT / 2)))
  const middle = leg.at(place)
  for (let i = 0; i <= KNOT_POINTS; i++) {
    const point = angleVector(ahead + (i * 3 * 360) / KNOT_POINTS, KNOT / 2)
    thread.to(middle.x + point.x, middle.y + point.y)
  }
}

/** A run from one place on a leg, where the thread is, to another. */
export function runOnLeg(thread: Thread, leg: TrackLeg, from: number, to: number): void {
  const steps = Math.max(1, Math.round((to - from) / BAND_STEP))
  const line = Array.from({ length: steps + 1 }, (_, i) => leg.at(from + ((to - from) * i) / steps))
  const begun = thread.count > 0 ? 1 : 0
  for (const { x, y } of runningPoints(line, false, RUNNING_STITCH).slice(begun)) thread.to(x, y)
}
