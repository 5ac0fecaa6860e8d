import { type Point, pointDistance } from '../../../src/shared/geometry/point'
import { polylineLength } from '../../../src/shared/geometry/polyline'
import { UNITS_PER_MM } from '../../../src/shared/geometry/units'
import type { MachineDesign } from '../../../src/shared/machine-files/machine-design'
import type { RebuiltObject } from '../../../src/shared/machine-files/read-file'
import type { Cover } from '../recognition/cover'
import { LONGEST_LOCK_MM, MOST_LOCKS } from '../recognition/locks'
import type { Stretch } from '../recognition/stretches'
import { heldDensity } from './sewn-anew'
import { simplifiedLine } from './simplified-line'

/** In tenths of a millimetre. */
const TOLERANCE = 1
/** Shorter lines are ties, or lead from one object to the next. */
const SHORTEST = 40
const FEWEST_STITCHES = 4
/** Where the thread goes on to a surface, or comes from one, fewer stitches than this only led there. */
const FEWEST_JOINED = 10
/** But no way to a surface shows so many, in however many pieces. */
const LONG = 20
/** Nor is one longer than so many times as far as it gets: that is a stroke of a few rows. */
const TO_AND_FRO = 2.5
/** All of a knot lies this near to its first point. */
const KNOT = 15

/**
 * The line that a running stretch shows in the end. Where it goes under later stitches it stays one line.
 * @param cover null where it counts although it is hidden
 * @param isJoined whether a surface comes before or after it without a cut
 */
export function runningLine(
  design: MachineDesign,
  { from, to }: Stretch,
  number: number,
  cover: Cover | null,
  color: string,
  isJoined: boolean,
): RebuiltObject | null {
  const isOpen = (i: number) => !cover || cover.hidden(i - 1, i, number) < 0.5
  let open = 0
  for (let i = from + 1; i <= to; i++) if (isOpen(i)) open++
  const fewest = isJoined && open < LONG ? FEWEST_JOINED : FEWEST_STITCHES
  let first = to
  let last = from
  for (let i = from + 1, start = from; i <= to + 1; i++) {
    if (i <= to && isOpen(i)) continue
    if (isLine(design, start, i - 1, fewest)) {
      first = Math.min(first, start)
      last = i - 1
    }
    start = i
  }
  return first < last ? lineObject(design, first, last, color) : null
}

/** Not a knot, and not the short way from one object to the next. */
function isLine({ x, y }: MachineDesign, from: number, to: number, fewest: number): boolean {
  let length = 0
  let farthest = 0
  for (let i = from + 1; i <= to; i++) {
    length += Math.hypot(x[i] - x[i - 1], y[i] - y[i - 1])
    farthest = Math.max(farthest, Math.hypot(x[i] - x[from], y[i] - y[from]))
  }
  const leadsOn = to - from < fewest && length <= TO_AND_FRO * farthest
  return !leadsOn && length >= SHORTEST && farthest >= KNOT
}

/** Each stitch once where it was sewn there, back and there again. */
function withoutRepeats(stitches: readonly Point[]): Point[] {
  const same = (i: number, j: number) =>
    j < stitches.length && pointDistance(stitches[i], stitches[j]) <= TOLERANCE
  const once: Point[] = []
  for (let i = 0; i < stitches.length; i++) {
    while (same(i, i + 2) && same(i + 1, i + 3)) i += 2
    once.push(stitches[i])
  }
  return once
}

/** The line from behind its first lock stitches. */
function withoutLocks(stitches: Point[]): Point[] {
  const start = stitches.findIndex(
    (point, i) => i > 0 && pointDistance(stitches[i - 1], point) > LONGEST_LOCK_MM * UNITS_PER_MM,
  )
  return start > 1 && start <= MOST_LOCKS ? stitches.slice(start - 1) : stitches
}

function lineObject({ x, y }: MachineDesign, from: number, to: number, color: string): RebuiltObject {
  const all: Point[] = []
  for (let i = from; i <= to; i++) all.push({ x: x[i], y: y[i] })
  const stitches = withoutLocks(withoutLocks(all).reverse()).reverse()
  const sewn = polylineLength(stitches)
  const path = simplifiedLine(withoutRepeats(stitches), TOLERANCE)
  // A line that repeats each stitch is thicker: it is sewn as often from end to end.
  const passes = Math.min(5, Math.round(sewn / polylineLength(path)))
  const points = [...path]
  for (let pass = 3; pass <= passes; pass += 2) points.push(...path.toReversed().slice(1), ...path.slice(1))

  const lengths = stitches.slice(1).map((point, i) => pointDistance(stitches[i], point))
  const median = lengths.sort((a, b) => a - b)[lengths.length >> 1]
  const even = lengths.filter((length) => Math.abs(length - median) < 0.35 * median).length / lengths.length
  return {
    kind: 'line',
    color,
    points,
    density: heldDensity(UNITS_PER_MM / (median || 1)),
    sewKind: 'running',
    confidence: even > 0.7 ? 'high' : even > 0.4 ? 'medium' : 'low',
    stitchCount: to - from,
  }
}
