import type { Point } from './point'
import { vectorBetween, vectorDot, vectorRight, vectorUnit } from './vector'

/** The furthest that a bend carries the side line out, in widths; sharper bends are cut off. */
const LONGEST_MITRE = 2

/**
 * The line that runs at a distance beside this one: to its right on screen, to its left when negative. Where the
 * line bends more tightly than the distance, the inside of the bend crosses itself.
 */
export function polylineParallel(points: readonly Point[], distance: number): Point[] {
  const line = points.filter(({ x, y }, i) => i === 0 || x !== points[i - 1].x || y !== points[i - 1].y)
  if (line.length < 2) return []
  const side: Point[] = []
  const moved = (point: Point, x: number, y: number) =>
    side.push({ x: point.x + x * distance, y: point.y + y * distance })

  let before = vectorRight(vectorUnit(vectorBetween(line[0], line[1])))
  moved(line[0], before.x, before.y)
  for (let i = 1; i < line.length - 1; i++) {
    const after = vectorRight(vectorUnit(vectorBetween(line[i], line[i + 1])))
    const mitre = 1 + vectorDot(before, after)
    if (mitre * LONGEST_MITRE ** 2 >= 2) {
      moved(line[i], (before.x + after.x) / mitre, (before.y + after.y) / mitre)
    } else {
      moved(line[i], before.x, before.y)
      moved(line[i], after.x, after.y)
    }
    before = after
  }
  moved(line[line.length - 1], before.x, before.y)
  return side
}
