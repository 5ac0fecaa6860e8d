// How a satin bulges from side to side.
import { PARALLEL, type StitchRow } from './row-plan'

/** How many rows to each side a short stitch may lie among, and how much longer those are. */
const BESIDE = 2
const LONGER = 1.1

export interface Arch {
  /** How far it spans, and how much of that lies before the stitch. */
  readonly span: number
  readonly before: number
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
  return { span, before: Math.min(span, Math.max(0, before)) }
}
