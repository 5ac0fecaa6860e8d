// Which way a satin goes on. It falls off to its sides, however its stitches run: in a sharp tip they nearly follow its course.
import type { StitchRow } from './row-plan'

/**
 * The course is seen from the middles of so many stitches before a row and after it. Long ones end less evenly: for each so much
 * of its length, one more is looked at.
 */
const ROWS = 3
const LENGTH_PER_ROW = 6
/** Stitches whose middles lie further apart than they are long, and this far, belong to two parts. */
const NEXT = 5

/** For each row, how far the way across the satin turns from its stitches: the sine of the angle, above 0 to the right. */
export function satinLeans(needles: Float64Array, rows: readonly StitchRow[]): Float32Array {
  const leans = new Float32Array(rows.length)
  const isSatin = (row: number) => row < rows.length && rows[row].hasNeighbour && !rows[row].isFill
  /** The sums of the middles of all rows before one. */
  const sums = new Float64Array(rows.length * 2 + 2)
  for (let first = 0; first < rows.length; first++) {
    if (!isSatin(first)) continue
    let end = first
    do addMiddle(sums, needles, rows[end], end)
    while (isSatin(++end) && isNext(needles, rows[end - 1], rows[end]))
    for (let row = first; row < end; row++) leans[row] = lean(sums, needles, rows[row], row, first, end)
    first = end - 1
  }
  return leans
}

function addMiddle(sums: Float64Array, needles: Float64Array, { first, last }: StitchRow, row: number): void {
  sums[row * 2 + 2] = sums[row * 2] + needles[first * 2 - 2] + needles[last * 2]
  sums[row * 2 + 3] = sums[row * 2 + 1] + needles[first * 2 - 1] + needles[last * 2 + 1]
}

function isNext(needles: Float64Array, before: StitchRow, { first, last }: StitchRow): boolean {
  const x = needles[last * 2] - needles[first * 2 - 2]
  const y = needles[last * 2 + 1] - needles[first * 2 - 1]
  const onX =
    needles[last * 2] + needles[first * 2 - 2] - needles[before.last * 2] - needles[before.first * 2 - 2]
  const onY =
    needles[last * 2 + 1] +
    needles[first * 2 - 1] -
    needles[before.last * 2 + 1] -
    needles[before.first * 2 - 1]
  return Math.sqrt(onX * onX + onY * onY) / 2 <= Math.sqrt(x * x + y * y) + NEXT
}

/** Of a row of the part that begins with row `start` and is over before row `end`. */
function lean(
  sums: Float64Array,
  needles: Float64Array,
  { first, last }: StitchRow,
  row: number,
  start: number,
  end: number,
): number {
  const x = needles[last * 2] - needles[first * 2 - 2]
  const y = needles[last * 2 + 1] - needles[first * 2 - 1]
  const square = x * x + y * y
  const away = ROWS + Math.round(Math.sqrt(square) / LENGTH_PER_ROW)
  // From the mean of the middles up to its own, to the mean from there on.
  const from = Math.max(start, row - away)
  const to = Math.min(end, row + away + 1)
  const mean = (first: number, after: number, axis: number) =>
    (sums[after * 2 + axis] - sums[first * 2 + axis]) / (after - first)
  const courseX = mean(row, to, 0) - mean(from, row + 1, 0)
  const courseY = mean(row, to, 1) - mean(from, row + 1, 1)
  const far = Math.sqrt(square * (courseX * courseX + courseY * courseY))
  if (far < 1e-6) return 0
  const along = (courseX * x + courseY * y) / far
  return courseY * x < courseX * y ? along : -along
}
