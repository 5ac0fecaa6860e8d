// Running stitches along a line: the plain run, and the one that sews each stitch three times.
import { turnAngle } from '../../../src/shared/geometry/angle'
import { type Point, pointBetween, pointDistance } from '../../../src/shared/geometry/point'
import { polylineStations } from '../../../src/shared/geometry/polyline'
import type { Line } from '../body'

/** Turns from here on get a needle point of their own. */
const CORNER_DEG = 25
const SHARP_DEG = 60
/** Curves are sewn in shorter stitches, so that from one to the next they turn by no more than this. */
const BEND_DEG = 32
/** No bend makes the stitches shorter than this, in document units; less so when each is sewn three times. */
const SHORTEST_ON_BEND = 10
const SHORTEST_TRIPLE = 16
/** Whatever the density, stitches stay so long that none is too short on the machine's grid. */
const SHORTEST = 6

export function sewRunning({ points, closed, settings, thread }: Line): void {
  const stitch = Math.max(SHORTEST, settings.pitch)
  for (const { x, y } of runningPoints(points, closed, stitch)) thread.to(x, y)
}

/** A line to cut along: twice as many stitches as a run. */
export function sewCutting({ points, closed, settings, thread }: Line): void {
  const stitch = Math.max(SHORTEST, settings.pitch / 2)
  for (const { x, y } of runningPoints(points, closed, stitch)) thread.to(x, y)
}

export function sewTriple({ points, closed, settings, thread }: Line): void {
  const run = runningPoints(points, closed, Math.max(SHORTEST, settings.pitch), SHORTEST_TRIPLE)
  run.forEach(({ x, y }, i) => {
    thread.to(x, y)
    if (i === 0) return
    thread.to(run[i - 1].x, run[i - 1].y)
    thread.to(x, y)
  })
}

/** The needle points of a run: one at each corner, the others between, closer on tight curves. A closed run returns to its start. */
export function runningPoints(
  points: readonly Point[],
  closed: boolean,
  stitch: number,
  shortestOnBend = SHORTEST_ON_BEND,
): Point[] {
  const line = closed ? [...points, points[0]] : points
  const run: Point[] = [line[0]]
  let leg = [line[0]]
  let length = 0
  for (let i = 1; i < line.length; i++) {
    length += pointDistance(line[i - 1], line[i])
    leg.push(line[i])
    const turn = i < line.length - 1 ? Math.abs(turnAngle(line[i - 1], line[i], line[i + 1])) : 180
    // Of corners that follow closely one on another only sharp ones are kept.
    if (turn < CORNER_DEG || (turn < SHARP_DEG && length < shortestOnBend)) continue
    const room = stitchRoom(leg, stitch, shortestOnBend)
    const whole = room[leg.length - 1]
    const most = Math.max(Math.round(length / stitch), Math.floor(length / shortestOnBend))
    const parts = Math.max(1, Math.min(most, Math.round(whole)))
    for (let k = 1, part = 1; part < parts; k++) {
      for (; part < parts && room[k] >= (whole * part) / parts; part++) {
        run.push(
          pointBetween(leg[k - 1], leg[k], ((whole * part) / parts - room[k - 1]) / (room[k] - room[k - 1])),
        )
      }
    }
    run.push(line[i])
    leg = [line[i]]
    length = 0
  }
  return run
}

/** How many stitches there is room for up to each point of a line without corners. */
function stitchRoom(line: readonly Point[], stitch: number, shortest: number): Float64Array {
  const last = line.length - 1
  const room = new Float64Array(line.length)
  const along = polylineStations(line)
  const halfTurn = (i: number) => (i > 0 && i < last ? turnAngle(line[i - 1], line[i], line[i + 1]) / 2 : 0)
  // Looked at over a short stitch each, so that a trembling hand makes no curve.
  for (let from = 0, to = 1, turn = 0; to <= last; to++) {
    turn += halfTurn(to - 1) + halfTurn(to)
    const length = along[to] - along[from]
    if (length < shortest && to < last) continue
    const stitches = Math.min(length / shortest, Math.max(length / stitch, Math.abs(turn) / BEND_DEG))
    for (let i = from + 1; i <= to; i++) {
      room[i] = room[from] + (length > 0 ? (stitches * (along[i] - along[from])) / length : 0)
    }
    from = to
    turn = 0
  }
  return room
}
