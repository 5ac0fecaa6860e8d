// The order of the lines that draw only the dark places of a photo in one thread. The needle goes on to the next line along
// lines that hide its way, so that the thread is cut between dark places and not within them.
import { type Point, pointDistance } from '../../../../src/shared/geometry/point'
import type { PhotoRows } from '../light/photo-rows'
import { SHORTEST_MM, type ThreadPiece } from '../needle/needle-points'
import { zigzagLine } from './zigzag'

/** Cells of one line, the last one included. */
export type Span = readonly [from: number, to: number]

interface Line {
  readonly row: number
  readonly span: Span
  readonly isBackwards: boolean
}

export interface DarkLine extends Line {
  /** Needle points on the way from the line before; null after a cut. */
  readonly way: ThreadPiece | null
}

/** A longer way would thicken the lines that hide it. */
const LONGEST_WAY_MM = 20

/** `spans` are the dark parts of each row. Thread over light cloth may be `seenMm` long. */
export function darkLines(
  photo: PhotoRows,
  spans: readonly (readonly Span[])[],
  stitchMm: number,
  seenMm: number,
): DarkLine[] {
  const waiting = spans.map((row) => [...row])
  const lines: DarkLine[] = []
  let next = topmost(waiting)
  while (next) {
    const last = lines.at(-1)
    lines.push({ ...next, way: last ? wayBetween(photo, last, next, stitchMm, seenMm) : null })
    waiting[next.row].splice(waiting[next.row].indexOf(next.span), 1)
    next = nearestWithoutCut(photo, waiting, next, seenMm) ?? topmost(waiting)
  }
  return lines
}

/** A place that is begun at its top can mostly be sewn in one go. */
function topmost(waiting: readonly (readonly Span[])[]): Line | null {
  const row = waiting.findIndex((spans) => spans.length > 0)
  return row < 0 ? null : { row, span: waiting[row][0], isBackwards: false }
}

function nearestWithoutCut(
  photo: PhotoRows,
  waiting: readonly (readonly Span[])[],
  last: Line,
  seenMm: number,
): Line | null {
  const [, place] = lineEnds(photo, last)
  let best: Line | null = null
  let least = Infinity
  const rowsApart = Math.ceil(seenMm / photo.rowMm)
  for (let row = Math.max(0, last.row - rowsApart); row <= last.row + rowsApart; row++) {
    for (const span of waiting[row] ?? []) {
      for (const isBackwards of [false, true]) {
        const line = { row, span, isBackwards }
        const distance = pointDistance(place, lineEnds(photo, line)[0])
        const isReached = distance <= seenMm || (isHidden(last, line) && distance <= LONGEST_WAY_MM)
        if (!isReached || distance >= least) continue
        least = distance
        best = line
      }
    }
  }
  return best
}

/** Where the needle begins and ends a line, in millimetres. */
function lineEnds({ cellMm, rowMm }: PhotoRows, { row, span, isBackwards }: Line): [Point, Point] {
  const y = (row + 0.5) * rowMm
  const ends: [Point, Point] = [
    { x: span[0] * cellMm, y },
    { x: (span[1] + 1) * cellMm, y },
  ]
  return isBackwards ? [ends[1], ends[0]] : ends
}

/** Lines beside one another hide the way between them. */
const isHidden = (a: Line, b: Line) =>
  Math.abs(a.row - b.row) === 1 && a.span[0] <= b.span[1] && b.span[0] <= a.span[1]

function wayBetween(
  photo: PhotoRows,
  last: Line,
  next: Line,
  stitchMm: number,
  seenMm: number,
): ThreadPiece | null {
  const [, from] = lineEnds(photo, last)
  const [to] = lineEnds(photo, next)
  const distance = pointDistance(from, to)
  if (distance <= seenMm) return distance >= SHORTEST_MM ? [] : null
  if (!isHidden(last, next) || distance > LONGEST_WAY_MM) return null
  const [, far] = lineEnds(photo, next)
  const isUnderNext = (from.x - to.x) * (far.x - to.x) > 0
  const along = zigzagLine(from.x, to.x, isUnderNext ? to.y : from.y, stitchMm, () => 0)
  return isUnderNext ? along.slice(0, -1) : along.slice(1)
}
