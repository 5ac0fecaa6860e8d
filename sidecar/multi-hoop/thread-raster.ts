// Where each object lays its thread, on a raster over the design. The joins look for gaps on it, and it tells which
// object lies on which.
import type { Box } from '../../src/shared/geometry/box'
import { boxUnion } from '../../src/shared/geometry/box'
import { type FlatPoints, flatPointsBox } from '../../src/shared/geometry/flat-points'
import { JUMP_BREAK } from '../../src/shared/machine-files/needle-points'

/** The finest raster, in document units, and the most places on it. */
const FINEST_STEP = 5
const MOST_PLACES = 600_000

/** Comes after all hoopings: none sews there. */
export const NO_HOOPING = 2 ** 30

export interface ThreadRaster {
  box: Box
  step: number
  columns: number
  rows: number
  /** The places with thread of object i are places[starts[i]] to places[starts[i + 1] - 1]. */
  places: Int32Array
  starts: Int32Array
}

/** @param objects the runs of stitches of each */
export function threadRaster(objects: readonly (readonly FlatPoints[])[]): ThreadRaster | null {
  const box = boxUnion(objects.map(flatPointsBox))
  if (!box || !Number.isFinite(box.maxX - box.minX + box.maxY - box.minY)) return null
  const width = box.maxX - box.minX
  const height = box.maxY - box.minY
  const step = Math.max(
    FINEST_STEP,
    Math.sqrt((width * height) / MOST_PLACES),
    (width + height) / MOST_PLACES,
  )
  const columns = Math.floor(width / step) + 1
  const rows = Math.floor(height / step) + 1

  let places = new Int32Array(1 << 16)
  let count = 0
  const latest = new Int32Array(columns * rows).fill(-1)
  const starts = new Int32Array(objects.length + 1)
  objects.forEach((runs, object) => {
    const mark = (column: number, row: number) => {
      const place = row * columns + column
      if (latest[place] === object) return
      latest[place] = object
      if (count === places.length) {
        const larger = new Int32Array(count * 2)
        larger.set(places)
        places = larger
      }
      places[count++] = place
    }
    for (const run of runs) markRun(run, box, step, mark)
    starts[object + 1] = count
  })
  return { box, step, columns, rows, places: places.subarray(0, count), starts }
}

/** Tells the places whose middle lies in a box. */
export function placesWithin(
  { box, step, columns, rows }: ThreadRaster,
  { minX, minY, maxX, maxY }: Box,
  tell: (place: number) => void,
): void {
  const first = (least: number, start: number) => Math.max(0, Math.ceil((least - start) / step - 0.5))
  const end = (most: number, start: number, count: number) =>
    Math.min(count, Math.floor((most - start) / step + 0.5))
  const [left, right] = [first(minX, box.minX), end(maxX, box.minX, columns)]
  const bottom = end(maxY, box.minY, rows)
  for (let row = first(minY, box.minY); row < bottom; row++) {
    for (let column = left; column < right; column++) tell(row * columns + column)
  }
}

/** Marks every place that the thread passes, from side to side: no join slips through a slanting line. */
function markRun(
  run: FlatPoints,
  { minX, minY }: Box,
  step: number,
  mark: (column: number, row: number) => void,
) {
  let column = -1
  let row = -1
  for (let i = 0; i < run.length; i += 2) {
    const from = Math.max(0, i - 2)
    const dx = run[i] - run[from]
    const dy = run[i + 1] - run[from + 1]
    const isJump = dx * dx + dy * dy > JUMP_BREAK ** 2
    const samples = isJump ? 1 : Math.ceil((Math.abs(dx) + Math.abs(dy)) / step) || 1
    for (let sample = 1; sample <= samples; sample++) {
      const nextColumn = Math.floor((run[from] + (dx * sample) / samples - minX) / step)
      const nextRow = Math.floor((run[from + 1] + (dy * sample) / samples - minY) / step)
      if (nextColumn === column && nextRow === row) continue
      if (column >= 0 && !isJump && nextColumn !== column && nextRow !== row) mark(nextColumn, row)
      column = nextColumn
      row = nextRow
      mark(column, row)
    }
  }
}
