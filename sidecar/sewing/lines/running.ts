// Running stitches along a line: the plain run, and the one that sews each stitch three times.
import { type Point, pointBetween } from '../../../src/shared/geometry/point'
import { polylineLength } from '../../../src/shared/geometry/polyline'
import type { Line } from '../body'
import { SHORTEST_STITCH } from '../thread'

/** Turns from here on get a needle point of their own. */
const CORNER_DEG = 25
const SHARP_DEG = 60
/** Curves are sewn in shorter stitches, so that from one to the next they turn by no more than this. */
const BEND_DEG = 32
/** No bend makes the stitches shorter than this, in document units; less so when each is sewn three times. */
const SHORTEST_ON_BEND = 10
const SHORTEST_TRIPLE = 16
/** A small curve has so many stitches, where they don't get too short. */
const LEAST_ROUND = 6
/** Whatever the density, stitches stay so long that none is too short on the machine's grid. */
const SHORTEST = 6
/** Corners of an outline that lie closer cover one another with their thread. */
const NEAREST_CORNERS = 3

export function sewRunning({ points, closed, settings, thread }: Line): void {
  const stitch = Math.max(SHORTEST, settings.pitch)
  const shortest = Math.min(stitch, SHORTEST_ON_BEND)
  const begun = thread.count
  for (const { x, y } of runningPoints(points, closed, stitch, shortest)) thread.to(x, y)
  // Where a line turns back, it often has two corners right beside one another. Those of an outline are steps and teeth.
  thread.joinNear(begun, closed ? NEAREST_CORNERS : SHORTEST_STITCH)
}

/** A line to cut along: twice as many stitches as a run. */
export function sewCutting({ points, closed, settings, thread }: Line): void {
  const stitch = Math.max(SHORTEST, settings.pitch / 2)
  for (const { x, y } of runningPoints(points, closed, stitch)) thread.to(x, y)
}

export function sewTriple({ points, closed, settings, thread }: Line): void {
  const stitch = Math.max(SHORTEST, settings.pitch)
  const shortest = Math.max(SHORTEST_ON_BEND, polylineLength(points) / LEAST_ROUND)
  const run = runningPoints(points, closed, stitch, Math.min(stitch, SHORTEST_TRIPLE, shortest))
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
  const last = line.length - 1
  const { stations, turns } = courseOf(line)
  const run: Point[] = [line[0]]
  /** Where the leg began. */
  let first = 0
  for (let i = 1; i <= last; i++) {
    const length = stations[i] - stations[first]
    const turn = i < last ? Math.abs(turns[i]) : 180
    // Of corners that follow closely one on another only sharp ones are kept.
    if (turn < CORNER_DEG || (turn < SHARP_DEG && length < shortestOnBend)) continue
    const room = stitchRoom(stations, turns, first, i, stitch, shortestOnBend)
    const whole = room[i - first]
    const most = Math.max(Math.round(length / stitch), Math.floor(length / shortestOnBend))
    const parts = Math.max(1, Math.min(most, Math.round(whole)))
    for (let k = 1, part = 1; part < parts; k++) {
      for (; part < parts && room[k] >= (whole * part) / parts; part++) {
        const share = ((whole * part) / parts - room[k - 1]) / (room[k] - room[k - 1])
        run.push(pointBetween(line[first + k - 1], line[first + k], share))
      }
    }
    run.push(line[i])
    first = i
  }
  return run
}

/** How far along a line each of its points lies, and by how many degrees it turns there, to either side. */
function courseOf(line: readonly Point[]): { stations: Float64Array; turns: Float64Array } {
  const stations = new Float64Array(line.length)
  const turns = new Float64Array(line.length)
  let intoX = 0
  let intoY = 0
  for (let i = 1; i < line.length; i++) {
    const outX = line[i].x - line[i - 1].x
    const outY = line[i].y - line[i - 1].y
    stations[i] = stations[i - 1] + Math.sqrt(outX * outX + outY * outY)
    const cross = intoX * outY - intoY * outX
    const dot = intoX * outX + intoY * outY
    if (cross !== 0 || dot < 0) turns[i - 1] = (Math.atan2(cross, dot) * 180) / Math.PI
    intoX = outX
    intoY = outY
  }
  return { stations, turns }
}

/** How many stitches there is room for up to each point of a line from one corner to the next. */
function stitchRoom(
  stations: Float64Array,
  turns: Float64Array,
  first: number,
  last: number,
  stitch: number,
  shortest: number,
): Float64Array {
  const room = new Float64Array(last - first + 1)
  // Looked at over a short stitch each, so that a trembling hand makes no curve.
  for (let from = 0, i = first + 1, turn = 0; i <= last; i++) {
    const to = i - first
    turn += ((i - 1 > first ? turns[i - 1] : 0) + (i < last ? turns[i] : 0)) / 2
    const begun = stations[first + from]
    const length = stations[i] - begun
    if (length < shortest && i < last) continue
    const stitches = Math.min(length / shortest, Math.max(length / stitch, Math.abs(turn) / BEND_DEG))
    for (let k = from + 1; k <= to; k++) {
      room[k] = room[from] + (length > 0 ? (stitches * (stations[first + k] - begun)) / length : 0)
    }
    from = to
    turn = 0
  }
  return room
}
