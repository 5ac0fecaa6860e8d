import type { RowBreaks } from './back-and-forth'

/** Of a stitch; half of what the golden ratio lacks to 2. */
const PAIR_SHIFT = 0.191

/** By how many stitches the needle points of a row are shifted. */
type RowShift = (row: number) => number

/**
 * Every other row is shifted by half a stitch, and each pair of rows by a share that never repeats, so that the points
 * form no line in any direction.
 */
const staggered: RowShift = (row) => (row & 1) / 2 + (row >> 1) * PAIR_SHIFT

/** The needle points of an ordinary tatami, or of one whose rows are shifted in another way. */
export function tatamiBreaks(stitchLength: number, longest: number, shiftOf = staggered): RowBreaks {
  // Room between the last needle point and the edge; the last stitch is up to this much longer than the others.
  const margin = Math.max(5, Math.min(0.3 * stitchLength, longest - stitchLength))
  return (row, from, to, into) => {
    if (to - from < 2 * margin) return 0
    const shift = shiftOf(row)
    const origin = (shift - Math.floor(shift)) * stitchLength
    let place = Math.ceil((from + margin - origin) / stitchLength) * stitchLength + origin
    if (place > to - margin && to - from > stitchLength + margin) {
      // The row is too long for one stitch, and its next breaks lie outside: take the edge of the room for them.
      place = place - to < from - (place - stitchLength) ? to - margin : from + margin
    }
    let count = 0
    for (; place <= to - margin; place += stitchLength) into[count++] = place
    return count
  }
}
