// Running stitches along a line: the plain run, and the one that sews each stitch three times.
import { turnAngle } from '../../../src/shared/geometry/angle'
import { type Point, pointDistance } from '../../../src/shared/geometry/point'
import type { Line } from '../body'

/** Turns from here on get a needle point of their own. */
const CORNER_DEG = 25
const SHARP_DEG = 60
/** Curves are sewn in shorter stitches, so that none turns by more than this. */
const BEND_DEG = 50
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

/** The needle points of a run: one at each corner, the others evenly between. A closed run returns to its start. */
export function runningPoints(
  points: readonly Point[],
  closed: boolean,
  stitch: number,
  shortestOnBend = SHORTEST_ON_BEND,
): Point[] {
  const line = closed ? [...points, points[0]] : points
  const run: Point[] = [line[0]]
  let begin = 0
  let length = 0
  let bend = 0
  for (let i = 1; i < line.length; i++) {
    length += pointDistance(line[i - 1], line[i])
    const turn = i < line.length - 1 ? Math.abs(turnAngle(line[i - 1], line[i], line[i + 1])) : 180
    // Of corners that follow closely one on another only sharp ones are kept.
    if (turn < CORNER_DEG || (turn < SHARP_DEG && length < shortestOnBend)) {
      bend += turn
      continue
    }
    const parts = Math.max(
      1,
      Math.round(length / stitch),
      Math.min(Math.floor(length / shortestOnBend), Math.ceil(bend / BEND_DEG)),
    )
    let walked = 0
    let part = 1
    for (let k = begin + 1; k <= i; k++) {
      const step = pointDistance(line[k - 1], line[k])
      for (; part < parts && walked + step >= (length * part) / parts; part++) {
        const share = step > 0 ? ((length * part) / parts - walked) / step : 0
        run.push({
          x: line[k - 1].x + (line[k].x - line[k - 1].x) * share,
          y: line[k - 1].y + (line[k].y - line[k - 1].y) * share,
        })
      }
      walked += step
    }
    run.push(line[i])
    begin = i
    length = 0
    bend = 0
  }
  return run
}
