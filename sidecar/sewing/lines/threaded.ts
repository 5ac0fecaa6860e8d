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
const SMALLEST = 0.6
const ENOUGH = 0.85
/** With fewer on it an outline can't be recognised: they are smaller on a short one, too. */
const FEWEST = 10
/** With motifs on less than this of the line they have to be spread evenly; else it has none. */
const LEAST = 0.43
/** Spread evenly they leave no stretch bare that has room for so many, or that is this share of the line. */
const BARE_MOTIFS = 3.5
const BARE_SHARE = 0.25
/** Another part of the line keeps so many sizes away from the middle of a motif. */
const CLEAR = 0.55
/** … unless it goes along the middle of it, by this cosine and within so many sizes. */
const ALONG = 0.9
const THROUGH = 0.25
/** The tangent of half the turn: at a sharper corner than this, of 150 degrees, the line goes back on itself. */
const HAIRPIN = 3.7

export function sewMotifLine(line: Line): void {
  const { thread, settings, points, closed } = line
  const motif = motifOf(settings.patternId)
  const usual = MOTIF_SIZE * lineFigureScale(line)
  const legs = trackLegs(line, usual / 2)
  const isOutline = closed || pointDistance(points[0], points[points.length - 1]) < BAND_STEP
  const { size, places } = placedMotifs(legs, usual, isOutline ? FEWEST : 0)
  if (places.every((on) => on.length === 0)) {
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
  for (const share of [...SMALLER.filter(hasRoom), SMALLEST]) {
    const size = usual * share
    const places = clearPlaces(legs, size)
    const filled = (places.flat().length * size * MOTIFS_APART) / MOTIF_SIZE / whole
    if (filled <= mostFilled) continue
    mostFilled = filled
    best = { size, places }
    if (filled >= ENOUGH) break
  }
  const apart = (best.size * MOTIFS_APART) / MOTIF_SIZE
  const isEven = longestBare(legs, best.places) < Math.min(BARE_MOTIFS * apart, BARE_SHARE * whole)
  return mostFilled >= LEAST || isEven ? best : none
}

/** The longest stretch of the line without a motif. */
function longestBare(legs: readonly TrackLeg[], places: readonly number[][]): number {
  let longest = 0
  let bare = 0
  legs.forEach(({ length }, i) => {
    let at = 0
    for (const place of places[i]) {
      longest = Math.max(longest, bare + place - at)
      at = place
      bare = 0
    }
    bare += length - at
  })
  return Math.max(longest, bare)
}

/** The places of motifs that touch neither one another nor another part of the line. */
function clearPlaces(legs: readonly TrackLeg[], size: number): number[][] {
  const taken: Point[] = []
  return legs.map((leg) =>
    motifPlaces(leg, size).filter((place) => {
      const middle = leg.at(place)
      const way = vectorUnit(vectorBetween(leg.at(place - size / 4), leg.at(place + size / 4)))
      const isClear =
        taken.every((other) => pointDistance(other, middle) > size * 1.05) &&
        legs.every((other) => keepsAway(other, middle, way, size, other === leg ? place : null))
      if (isClear) taken.push(middle)
      return isClear
    }),
  )
}

/**
 * Whether a leg goes round a motif, or along the middle of it as handwriting does that comes back on its stroke.
 * @param own where the motif lies, if it is on the same leg
 */
function keepsAway(leg: TrackLeg, middle: Point, way: Vector, size: number, own: number | null): boolean {
  const { x, y } = leg.places
  const last = x.length - 1
  const clear = size * CLEAR
  for (let i = 0; i <= last; i++) {
    const dx = x[i] - middle.x
    if (dx > clear || dx < -clear) continue
    const dy = y[i] - middle.y
    if (dx * dx + dy * dy > clear * clear) continue
    if (own !== null && Math.abs((leg.length * i) / last - own) < size * 0.8) continue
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
