// A satin column: stitches from rail to rail along the whole of it.

import type { Shape } from '../../../src/shared/document/shape'
import { columnCorners, columnOutline } from '../../../src/shared/geometry/corners/column-corners'
import type { ColumnCornerVerdict } from '../../../src/shared/geometry/corners/corner-texts'
import { hasOwnCorners } from '../../../src/shared/geometry/corners/corners-in-force'
import { type Point, pointMiddle } from '../../../src/shared/geometry/point'
import type { BodySettings } from '../body-settings'
import type { Thread } from '../thread'
import { runThroughLadders, sewUnderLadders } from './column-under-sew'
import { Ladder, pairedRungs } from './ladder'
import { cornerTurning, type Leg, leggedLadders, type Turning } from './legs'
import { type LadderPlace, type SatinSettings, sewLadders } from './sew-ladders'

export interface Column {
  ladders: Ladder[]
  verdict: ColumnCornerVerdict
  reducedToMm: number | null
}

/** The ladders that a satin column is sewn on. */
export function columnLadders(shape: Shape): Column {
  const found = columnCorners(shape)
  const { verdict, corners, railA, railB } = found
  const shaped = Boolean(shape.corners) || hasOwnCorners(shape)
  const paired = verdict !== 'unpaired'
  const asDrawn = () => {
    const nodes: [number, number][] = paired
      ? railA.map((_, i) => [i, i])
      : [
          [0, 0],
          [railA.length - 1, railB.length - 1],
        ]
    return [new Ladder(pairedRungs(railA, railB, nodes))]
  }
  if (!shaped || verdict !== 'corners') return { ladders: asDrawn(), verdict, reducedToMm: null }
  if (corners.every(({ settings }) => settings.shape === 'sharp' && !settings.style)) {
    return { ladders: asDrawn(), verdict, reducedToMm: null }
  }

  // The corners' points on both rails face each other; so do the ends of the column.
  const outline = columnOutline(found)
  const a = outline.railA.points
  const b = outline.railB.points
  const nodes: [number, number][] = [[0, 0]]
  const cuts: number[] = [0]
  const turnings: Turning[] = []
  const turnAt = (node: [number, number], turning: Turning | null) => {
    if (turning) {
      cuts.push(nodes.length)
      turnings.push(turning)
    }
    nodes.push(node)
  }
  corners.forEach(({ settings, turn }, i) => {
    const onA = outline.railA.corners[i]
    const onB = outline.railB.corners[i]
    const wide = onA.last > onA.first || onB.last > onB.first
    // An arc needs no turning, and both cuts of a bevel turn by half the corner.
    const turning =
      wide && settings.shape === 'round' ? null : cornerTurning(settings, wide ? turn / 2 : turn)
    turnAt([onA.first, onB.first], turning)
    if (wide) turnAt([onA.last, onB.last], turning)
  })
  cuts.push(nodes.length)
  nodes.push([a.length - 1, b.length - 1])

  const legs = turnings.concat('turn').map((_, i): Leg => {
    const pairs = nodes.slice(cuts[i], cuts[i + 1] + 1)
    const [fromA, fromB] = pairs[0]
    const [toA, toB] = pairs[pairs.length - 1]
    return {
      a: a.slice(fromA, toA + 1),
      b: b.slice(fromB, toB + 1),
      spine: pairedRungs(a, b, pairs).map((rung) => pointMiddle(rung.a, rung.b)),
    }
  })
  return { ladders: leggedLadders(legs, turnings), verdict, reducedToMm: outline.reducedToMm }
}

/**
 * Sews a column and answers how many of its needle points are under-sew. Without pins it starts at its first rung and
 * ends at its last. Every run within it is laid before the satin that hides it.
 */
export function sewColumn(
  thread: Thread,
  ladders: readonly Ladder[],
  settings: BodySettings,
  pins: { entry?: Point; exit?: Point },
): number {
  const start: LadderPlace = { ladder: 0, v: 0 }
  const end: LadderPlace = { ladder: ladders.length - 1, v: ladders[ladders.length - 1].length }
  const entry = pins.entry ? nearestPlace(ladders, pins.entry) : start
  const exit = pins.exit ? nearestPlace(ladders, pins.exit) : end
  const satin: SatinSettings = {
    // Two crossings are one cycle.
    pitch: settings.pitch / 2,
    pull: settings.pull,
    shortStitches: settings.shortStitches,
    jagged: settings.jagged,
  }
  const before = (a: LadderPlace, b: LadderPlace) => a.ladder - b.ladder || a.v - b.v

  if (pins.entry) thread.to(pins.entry.x, pins.entry.y)
  // The satin runs towards the exit; from an exit in the middle the rest of the column is sewn back to it.
  const satinFromStart = before(exit, start) > 0
  const entryAtStart = before(entry, start) <= 0 || (before(entry, end) < 0 && satinFromStart)
  if (before(entry, start) > 0 && before(entry, end) < 0) {
    runThroughLadders(thread, ladders, entry, entryAtStart ? start : end)
  }
  if (settings.underSew) {
    sewUnderLadders(thread, ladders, settings.underSew, entryAtStart, satinFromStart)
  } else if (entryAtStart !== satinFromStart) {
    runThroughLadders(thread, ladders, entryAtStart ? start : end, satinFromStart ? start : end)
  }
  const underSewn = thread.settle()

  if (!satinFromStart) {
    sewLadders(thread, ladders, end, start, satin)
  } else {
    sewLadders(thread, ladders, start, exit, satin)
    if (before(exit, end) < 0) {
      runThroughLadders(thread, ladders, exit, end)
      sewLadders(thread, ladders, end, exit, satin)
    }
  }
  if (pins.exit) thread.to(pins.exit.x, pins.exit.y)
  return underSewn
}

function nearestPlace(ladders: readonly Ladder[], { x, y }: Point): LadderPlace {
  let nearest: LadderPlace = { ladder: 0, v: 0 }
  let least = Infinity
  ladders.forEach((ladder, i) => {
    const [u, v] = ladder.ringInRows(Float64Array.of(x, y))
    ladder.place(u, v)
    const distance = Math.hypot(ladder.x - x, ladder.y - y)
    if (distance < least - 1e-6) {
      least = distance
      nearest = { ladder: i, v }
    }
  })
  return nearest
}
