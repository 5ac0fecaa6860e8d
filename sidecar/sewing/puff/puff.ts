// Satin over foam: so dense that its needle holes cut the foam along every edge, and closed at the ends of a column.
import { type Point, pointDistance, pointMiddle } from '../../../src/shared/geometry/point'
import { polylineNearest } from '../../../src/shared/geometry/polyline'
import { UNITS_PER_MM } from '../../../src/shared/geometry/units'
import { columnRing } from '../../../src/shared/outlines/corners/column-corners'
import { isPuffShape } from '../../../src/shared/puff/eligibility'
import { FOAM_DENSITY, FOAM_PULL_MM } from '../../../src/shared/puff/foam-satin'
import type { SewnRecord } from '../../../src/shared/stitches/sewn-record'
import type { BodySettings } from '../body-settings'
import { runThroughLadders } from '../columns/column-under-sew'
import { nearestLadderPlace } from '../columns/satin-column'
import { type LadderPlace, sewLadders } from '../columns/sew-ladders'
import { runningPoints } from '../lines/running'
import { Ladder, type Rung } from '../rows/ladder'
import type { Pins } from '../sewn-object'
import { MACHINE_LONGEST, type Thread } from '../thread'

/** Stitches of the run that perforates the foam, in document units. */
const PERFORATION = 15
/** How far a cap reaches into its column, and from one of its stitches to the next. */
const CAP_DEPTH = 20
const CAP_PITCH = 2
/** Ends narrower than this are points and need no cap. */
const NARROWEST_CAP = 10
/** Ends nearer to one another than this meet: the column is a ring. The mouth of a small "e" is wider. */
const MEETING_ENDS = 10

/** The settings that an object is sewn with: over foam never lighter or narrower than foam allows, and whole stitches. */
export function puffedSettings(shape: SewnRecord, settings: BodySettings): BodySettings {
  if (!isPuffShape(shape)) return settings
  const density = Math.max(FOAM_DENSITY, settings.density)
  return {
    ...settings,
    density,
    pitch: UNITS_PER_MM / density,
    pull: Math.max(FOAM_PULL_MM * UNITS_PER_MM, settings.pull),
    longest: MACHINE_LONGEST,
    underSew: 'center',
  }
}

/** A run round an outline along which the foam tears off, back to where it began. */
export function sewPerforation(thread: Thread, outline: readonly Point[]): void {
  const { point, index } = polylineNearest(outline, thread.count > 0 ? thread : outline[0], true)!
  const ring = [point, ...outline.slice(index + 1), ...outline.slice(0, index + 1)]
  for (const { x, y } of runningPoints(ring, true, PERFORATION)) thread.to(x, y)
}

/**
 * Sews what lies under the satin of a puffed column: the perforation and the caps of its open ends. Answers the pins for
 * the column itself, which goes on where the thread is.
 */
export function sewUnderPuff(
  thread: Thread,
  shape: SewnRecord,
  ladders: readonly Ladder[],
  pins: Pins,
): Pins {
  if (!isPuffShape(shape)) return pins
  const { perforate, capEnds } = shape.puffAttributes!
  const last = ladders.length - 1
  const ends: [start: LadderPlace, end: LadderPlace] = [
    { ladder: 0, v: 0 },
    { ladder: last, v: ladders[last].length },
  ]
  const middles = ends.map(({ ladder, v }) => {
    const { a, b } = ladders[ladder].rungAt(v)
    return pointMiddle(a, b)
  })
  const entry = pins.entry ?? middles[0]
  thread.to(entry.x, entry.y)
  if (perforate) sewPerforation(thread, columnRing(shape))
  if (!capEnds || pointDistance(middles[0], middles[1]) < MEETING_ENDS) return { ...pins, entry }

  // From the nearer end to the farther one, as far as there are ends to cap, and always inside the column.
  const near = pointDistance(entry, middles[0]) <= pointDistance(entry, middles[1]) ? 0 : 1
  let at = entry
  let place = pins.entry ? nearestLadderPlace(ladders, entry) : ends[0]
  for (const end of [near, 1 - near]) {
    const { a, b } = ladders[ends[end].ladder].rungAt(ends[end].v)
    if (shape.buttEnds?.[end] || pointDistance(a, b) < NARROWEST_CAP) continue
    if (place.ladder !== ends[end].ladder || place.v !== ends[end].v) {
      runThroughLadders(thread, ladders, place, ends[end])
    }
    place = ends[end]
    sewCap(thread, ladders[ends[end].ladder], end === 0)
    at = middles[end]
  }
  return { ...pins, entry: at }
}

/** A short satin across the end of a column, its stitches square to those of the column that will cover it. */
function sewCap(thread: Thread, column: Ladder, atStart: boolean): void {
  const depth = Math.min(CAP_DEPTH, column.length / 3)
  const edge = column.rungAt(atStart ? 0 : column.length)
  const inner = column.rungAt(atStart ? depth : column.length - depth)
  const rungs: Rung[] = [
    { a: edge.a, b: inner.a },
    { a: edge.b, b: inner.b },
  ]
  const cap = new Ladder(rungs)
  sewLadders(
    thread,
    [cap],
    { ladder: 0, v: 0 },
    { ladder: 0, v: cap.length },
    { pitch: CAP_PITCH, pull: 0, shortStitches: false, jagged: null },
  )
}
