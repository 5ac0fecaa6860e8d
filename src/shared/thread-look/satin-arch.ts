// How a satin bulges from side to side.
import { PARALLEL, type StitchRow } from './row-plan'

/** How many rows to each side a short stitch may lie among, and how much longer those are. */
const BESIDE = 2
const LONGER = 1.1
/**
 * The middles of so many rows to each side tell which course a satin takes. Long stitches end unevenly, so they are looked at
 * further apart: by an odd number, to meet those of both sides.
 */
const COURSE_ROWS = 4
const LENGTH_PER_STEP = 16

export interface Arch {
  /** How far it spans, and how much of that lies before the stitch. */
  readonly span: number
  readonly before: number
  /** How far the way across the satin turns from the stitch: the sine of the angle, above 0 to the right. */
  readonly lean: number
}

/**
 * The arch that a stitch of a satin is a part of. It is the same from side to side where stitches are split. In a bend some end
 * before the side: they lie on the arch of the longer ones next to them.
 */
export function satinArch(
  needles: Float64Array,
  rows: readonly StitchRow[],
  row: number,
  stitch: number,
): Arch {
  const { first, last } = rows[row]
  const x = needles[last * 2] - needles[first * 2 - 2]
  const y = needles[last * 2 + 1] - needles[first * 2 - 1]
  const length = Math.sqrt(x * x + y * y)
  let start = first - 1
  let span = length
  for (let other = Math.max(0, row - BESIDE); other <= row + BESIDE && other < rows.length; other++) {
    const beside = rows[other]
    if (beside.isFill || !beside.hasNeighbour) continue
    const otherX = needles[beside.last * 2] - needles[beside.first * 2 - 2]
    const otherY = needles[beside.last * 2 + 1] - needles[beside.first * 2 - 1]
    const square = otherX * otherX + otherY * otherY
    if (square <= (span * LONGER) ** 2) continue
    const otherSpan = Math.sqrt(square)
    const along = otherX * x + otherY * y
    if (Math.abs(along) < PARALLEL * otherSpan * length) continue
    start = along > 0 ? beside.first - 1 : beside.last
    span = otherSpan
  }
  const from = stitch - 1
  const before =
    ((needles[from * 2] - needles[start * 2]) * x + (needles[from * 2 + 1] - needles[start * 2 + 1]) * y) /
    (length || 1)
  return {
    span,
    before: Math.min(span, Math.max(0, before)),
    lean: lean(needles, rows, row, x, y),
  }
}

/** A satin falls off towards its sides, however its stitches run: in a sharp tip they nearly follow its course. */
function lean(needles: Float64Array, rows: readonly StitchRow[], row: number, x: number, y: number): number {
  const { first, last } = rows[row]
  const ownX = needles[last * 2] + needles[first * 2 - 2]
  const ownY = needles[last * 2 + 1] + needles[first * 2 - 1]
  const length = Math.sqrt(x * x + y * y)
  const step = Math.round(length / LENGTH_PER_STEP) | 1
  let courseX = 0
  let courseY = 0
  for (let away = -COURSE_ROWS; away <= COURSE_ROWS; away++) {
    const other = rows[row + away * step]
    if (!other?.hasNeighbour || other.isFill) continue
    const sign = Math.sign(away)
    courseX += sign * (needles[other.last * 2] + needles[other.first * 2 - 2] - ownX)
    courseY += sign * (needles[other.last * 2 + 1] + needles[other.first * 2 - 1] - ownY)
  }
  const far = length * Math.sqrt(courseX * courseX + courseY * courseY)
  if (far < 1e-6) return 0
  const along = (courseX * x + courseY * y) / far
  return courseY * x < courseX * y ? along : -along
}
