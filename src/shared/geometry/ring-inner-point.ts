import { boxHeight, pointsBox } from './box'
import type { Point } from './point'
import { pointsAlongAcross, rowCrossings } from './row-crossings'
import { UNITS_PER_MM } from './units'

/** A point well inside a ring, and in none of its holes: the middle of the widest of a few rows across it. */
export function ringInnerPoint(ring: readonly Point[], holes: readonly (readonly Point[])[] = []): Point {
  const box = pointsBox(ring)
  if (!box) return { x: 0, y: 0 }
  const rows = {
    first: (box.minY + boxHeight(box) / 8) / UNITS_PER_MM,
    step: boxHeight(box) / 4 / UNITS_PER_MM,
    count: 4,
  }
  let widest = 0
  let inside: Point = ring[0]
  rowCrossings(
    [ring, ...holes].map((line) => pointsAlongAcross(line, 0)),
    rows,
  ).forEach((row, i) => {
    for (let k = 1; k < row.length; k += 2) {
      const width = row[k] - row[k - 1]
      if (width <= widest) continue
      widest = width
      inside = {
        x: ((row[k] + row[k - 1]) / 2) * UNITS_PER_MM,
        y: (rows.first + i * rows.step) * UNITS_PER_MM,
      }
    }
  })
  return inside
}
