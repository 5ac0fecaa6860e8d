// A satin column: stitches from rail to rail along the whole of it.
import type { Point } from '../../../src/shared/geometry/point'
import type { BodySettings } from '../body-settings'
import type { Ladder } from '../rows/ladder'
import { satinPitch } from '../satin-pitch'
import type { Thread } from '../thread'
import { runThroughLadders, sewUnderLadders } from './column-under-sew'
import { type LadderPlace, type SatinSettings, sewLadders } from './sew-ladders'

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
  const entry = pins.entry ? nearestLadderPlace(ladders, pins.entry) : start
  const exit = pins.exit ? nearestLadderPlace(ladders, pins.exit) : end
  const satin: SatinSettings = {
    // Two crossings are one cycle.
    pitch: satinPitch(settings.pitch / 2),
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

export function nearestLadderPlace(ladders: readonly Ladder[], { x, y }: Point): LadderPlace {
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
