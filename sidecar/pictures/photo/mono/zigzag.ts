// Lines of one thread that widen where the photo is dark: a zigzag across the line, or a plain line where it is thin.
import type { Point } from '../../../../src/shared/geometry/point'
import { UNITS_PER_MM } from '../../../../src/shared/geometry/units'
import { THREAD_COVER } from '../../../../src/shared/threads/thread-width'
import { SHORTEST_MM } from '../needle/needle-points'

const COVER_MM = THREAD_COVER / UNITS_PER_MM
/** Under this to each side of the line, a plain line is sewn. */
const THINNEST_MM = 0.1
/** Wide zigzags go on by so much with each stitch. */
const CLOSEST_MM = 0.25
const WIDTHS = 24

export interface LineWidths {
  /** Half the width of a zigzag that covers a share of the cloth; 0 stands for a plain line. */
  readonly halfWidth: (cover: number) => number
  /** What a plain line covers. */
  readonly thinnest: number
}

/** How far the needle goes on along the line: never less than makes a whole stitch of it. */
const stepOf = (halfWidth: number) =>
  Math.max(CLOSEST_MM, Math.sqrt(Math.max(0, SHORTEST_MM ** 2 - 4 * halfWidth ** 2)))

/** Each width is sewn once for a trial, and what it covers is noted. */
export function lineWidths(lineMm: number): LineWidths {
  const widest = lineMm / 2
  const widths = Array.from({ length: WIDTHS }, (_, i) => (widest * i) / (WIDTHS - 1))
  const covers = widths.map((halfWidth) => trialCover(halfWidth < THINNEST_MM ? 0 : halfWidth, lineMm))
  return {
    thinnest: covers[0],
    halfWidth(cover) {
      const wider = covers.findIndex((reached) => reached >= cover)
      if (wider < 0) return widest
      if (wider === 0) return 0
      const share = (cover - covers[wider - 1]) / (covers[wider] - covers[wider - 1])
      const width = widths[wider - 1] + share * (widths[wider] - widths[wider - 1])
      return width < THINNEST_MM ? 0 : width
    },
  }
}

const TRIAL_MM = 6
const TRIAL_STEP_MM = 0.05

function trialCover(halfWidth: number, lineMm: number): number {
  const step = stepOf(halfWidth)
  const columns = Math.round(TRIAL_MM / TRIAL_STEP_MM)
  const rows = Math.round(lineMm / TRIAL_STEP_MM)
  let covered = 0
  for (let row = 0; row < rows; row++) {
    // Thread of the neighbouring lines may reach in from either side.
    const across = (row + 0.5) * TRIAL_STEP_MM - lineMm / 2
    for (let column = 0; column < columns; column++) {
      const along = (column + 0.5) * TRIAL_STEP_MM
      const isCovered = [-lineMm, 0, lineMm].some((line) =>
        liesOnZigzag(along, across - line, halfWidth, step),
      )
      if (isCovered) covered++
    }
  }
  return covered / (rows * columns)
}

function liesOnZigzag(along: number, across: number, halfWidth: number, step: number): boolean {
  if (Math.abs(across) > halfWidth + COVER_MM / 2) return false
  if (halfWidth === 0) return true
  const stitch = Math.floor(along / step)
  for (let i = stitch - 1; i <= stitch + 1; i++) {
    const side = i % 2 === 0 ? 1 : -1
    const dy = -2 * halfWidth * side
    const share = ((along - i * step) * step + (across - halfWidth * side) * dy) / (step * step + dy * dy)
    const held = Math.max(0, Math.min(1, share))
    const off = Math.hypot(along - (i + held) * step, across - halfWidth * side - held * dy)
    if (off <= COVER_MM / 2) return true
  }
  return false
}

/** Needle points along a line from one place to another; `halfWidth` tells how wide it is at each place. */
export function zigzagLine(
  from: number,
  to: number,
  across: number,
  stitchMm: number,
  halfWidth: (along: number) => number,
): Point[] {
  const forward = to > from ? 1 : -1
  const points: Point[] = [{ x: from, y: across }]
  let side = 1
  // Machines sew on a grid, whose few widths would show as bands. What a stitch is too narrow, the next one is wider.
  let missing = 0
  let along = from
  for (;;) {
    const width = halfWidth(along)
    if (width === 0) {
      const next = thinUntil(along, to, forward, stitchMm, halfWidth)
      if ((to - next) * forward < SHORTEST_MM) break
      along = next
      points.push({ x: along, y: across })
      continue
    }
    const last = points[points.length - 1]
    const sewn = Math.round((width + missing) * UNITS_PER_MM) / UNITS_PER_MM
    missing += width - sewn
    const y = across + side * sewn
    const rest = Math.sqrt(Math.max(0, SHORTEST_MM ** 2 - (y - last.y) ** 2))
    const next = Math.max(CLOSEST_MM, rest)
    if ((to - along) * forward < next + SHORTEST_MM) break
    along += next * forward
    points.push({ x: along, y })
    side = -side
  }
  points.push({ x: to, y: across })
  return points
}

/** The end of a plain stitch: a whole one, or where the line begins to widen. */
function thinUntil(
  from: number,
  to: number,
  forward: number,
  stitchMm: number,
  halfWidth: (along: number) => number,
): number {
  const most = Math.min(stitchMm, Math.abs(to - from))
  let length = SHORTEST_MM
  while (length < most && halfWidth(from + length * forward) === 0) length += CLOSEST_MM
  return from + Math.min(length, Math.max(most, SHORTEST_MM)) * forward
}
