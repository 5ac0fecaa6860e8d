// Satin along every stroke of a drawing of lines, sewn by one thread.
import { SATIN_AREA_CROSSINGS } from '../../../src/shared/document/settings/densities'
import { type Point, pointDistance } from '../../../src/shared/geometry/point'
import { polylinePart, polylineResampled } from '../../../src/shared/geometry/polyline'
import type { Body } from '../body'
import { HIDDEN_STITCH, SATIN_EDGE_STITCH } from '../run-stitches'
import { satinPitch } from '../satin-pitch'
import { SHORTEST_STITCH, type Thread } from '../thread'
import { FOLDED_SATIN_TURN, type RowStyle } from './back-and-forth'
import { innerEdgeReach } from './inner-edge'
import { placeInRows } from './joined-cells'
import { alongLine, type LineStroke } from './line-strokes'
import { widenedEnds } from './row-ends'
import type { Rows } from './rows'
import { satinBreaks } from './satin-breaks'
import { sewRows } from './sew-rows'
import { SATIN_STEEPEST, turningReach, turningRows } from './turning-rows'

export function sewSatinStrokes(body: Body, strokes: readonly LineStroke[]): void {
  sewStrokes(body, strokes, (stroke) => coverStroke(body, stroke))
}

/**
 * The thread runs out through the middle of a stroke, sews what hangs on it, and comes back with its satin: so each run is the
 * under-sew of the satin that hides it.
 */
export function sewStrokes(
  { thread, ground, exit }: Pick<Body, 'thread' | 'ground' | 'exit'>,
  strokes: readonly LineStroke[],
  cover: (stroke: LineStroke) => void,
): void {
  const sew = (stroke: LineStroke) => {
    for (const next of stroke.hanging) {
      runAlong(thread, stroke.middle, next.joint)
      sew(next)
    }
    cover(stroke)
  }
  for (const stroke of strokes) {
    ground.runTo(thread, stroke.joint.x, stroke.joint.y)
    sew(stroke)
  }
  if (exit) ground.runTo(thread, exit.x, exit.y)
}

function coverStroke({ thread, region, settings, ground }: Body, { column, joint }: LineStroke): void {
  const pitch = satinPitch(settings.pitch / SATIN_AREA_CROSSINGS)
  const rows = ownSpans(turningRows(region, column, pitch, SATIN_STEEPEST))
  if (rows.v.length < 2) return
  const isWhole = rows.from.length === rows.v.length
  const ends = widenedEnds(rows, settings.pull)
  const style = {
    ends,
    breaks: satinBreaks(settings.longest),
    foldedTurn: FOLDED_SATIN_TURN,
    edgeStitch: SATIN_EDGE_STITCH,
    reach: roomyReach(
      thread,
      rows,
      isWhole ? innerEdgeReach({ ...rows, ...ends }, settings.shortStitches) : turningReach(rows, pitch),
    ),
    ground,
    isCover: true,
    borderEnds: [placeInRows(rows.space, joint)],
  }
  sewRows(thread, rows, style, joint)
}

/** Where so many needle points stand in a circle 1 mm wide, the next stitch stops shorter, in steps of this length. */
const FULL = 6
const RADIUS = 5
const SHORTER = 2
/** No stitch stops shorter than this share of its row. */
const SHORTEST = 0.3

/** Where strokes meet, the stitches of one keep off the needle points of those before it. */
function roomyReach(
  thread: Thread,
  { space, v, first, from, to }: Rows,
  own: RowStyle['reach'],
): RowStyle['reach'] {
  const rowOf = Array.from(v, (_, row) => new Array<number>(first[row + 1] - first[row]).fill(v[row])).flat()
  const isFull = (needles: Float64Array) => {
    const { x, y } = space
    let near = 0
    for (let i = 0; i < needles.length; i += 2) {
      const dx = needles[i] - x
      if (dx > RADIUS || dx < -RADIUS) continue
      const dy = needles[i + 1] - y
      if (dx * dx + dy * dy <= RADIUS * RADIUS && ++near === FULL) return true
    }
    return false
  }
  let last = -1
  let reach = 0
  return (turn, low, span) => {
    const beyond = own?.(turn, low, span) ?? 0
    // The end of one row and the beginning of the next are one needle point.
    if (turn === last) return reach
    last = turn
    reach = beyond
    const needles = thread.needles()
    const least = -(1 - SHORTEST) * (to[span] - from[span])
    for (; reach - SHORTER > least; reach -= SHORTER) {
      space.place(low ? from[span] - reach : to[span] + reach, rowOf[span])
      if (!isFull(needles)) break
    }
    return reach
  }
}

/** What is shorter than this share of its row lies on another stroke beside it. */
const LEAST_SHARE = 0.15

/** Of each row only what lies on the stroke itself. */
function ownSpans({ space, v, first, from, to, atHole }: Rows): Rows {
  const own = Array.from(v, (_, row) => {
    const least = LEAST_SHARE * (to[first[row + 1] - 1] - from[first[row]])
    const spans = Array.from({ length: first[row + 1] - first[row] }, (_, i) => first[row] + i)
    return spans.filter((span) => to[span] - from[span] > least)
  })
  const sewn = own.flatMap((spans, row) => (spans.length ? [row] : []))
  const spans = own.flat()
  let count = 0
  return {
    space,
    v: Float64Array.from(sewn, (row) => v[row]),
    first: Int32Array.from([0, ...sewn.map((row) => (count += own[row].length))]),
    from: Float64Array.from(spans, (span) => from[span]),
    to: Float64Array.from(spans, (span) => to[span]),
    atHole: Uint8Array.from(spans, (span) => atHole[span]),
  }
}

/** Along a line from where the thread is to a place beside it. */
function runAlong(thread: Thread, line: readonly Point[], to: Point): void {
  const [begin, end] = [alongLine(line, thread), alongLine(line, to)]
  const way = polylinePart(line, Math.min(begin, end), Math.max(begin, end))
  const stitches = polylineResampled(way, Math.max(2, Math.ceil(Math.abs(end - begin) / HIDDEN_STITCH) + 1))
  const [first, ...others] = begin <= end ? stitches : stitches.reverse()
  if (pointDistance(thread, first) >= SHORTEST_STITCH) thread.to(first.x, first.y)
  for (const { x, y } of others) thread.to(x, y)
}
