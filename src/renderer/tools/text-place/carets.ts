// Where the caret stands among letters that are drawn as they sew.
import type { Point } from '../../../shared/geometry/point'

/** For each line, the places on its baseline before each character and after the last. */
export type Carets = readonly (readonly Point[])[]

/** Null in a line that has none yet. */
export function caretPlace(carets: Carets, text: string, index: number): Point | null {
  const before = text.slice(0, index)
  const line = before.split('\n').length - 1
  const column = [...before.slice(before.lastIndexOf('\n') + 1)].length
  const stops = carets[line]
  return stops?.[Math.min(column, stops.length - 1)] ?? null
}

/** Where in the text a press at the point is meant to go. */
export function caretAt(carets: Carets, text: string, at: Point): number {
  const lines = text.split('\n')
  const places = carets.flatMap((stops, line) =>
    stops.map((stop, column) => ({ line, column, far: Math.hypot(stop.x - at.x, 3 * (stop.y - at.y)) })),
  )
  const nearest = places.reduce((best, place) => (place.far < best.far ? place : best), places[0])
  if (!nearest) return text.length
  const start = lines.slice(0, nearest.line).reduce((sum, line) => sum + line.length + 1, 0)
  return start + [...lines[nearest.line]].slice(0, nearest.column).join('').length
}

/** What is marked, from one character to another: a stretch of the baseline in each line. */
export function markedStretches(carets: Carets, text: string, from: number, to: number) {
  let start = 0
  return text.split('\n').flatMap((line) => {
    const end = start + line.length
    const [left, right] = [Math.max(from, start), Math.min(to, end)].map((index) =>
      caretPlace(carets, text, index),
    )
    const isMarked = Math.max(from, start) < Math.min(to, end)
    start = end + 1
    return isMarked && left && right ? [{ x: left.x, y: left.y, width: right.x - left.x }] : []
  })
}
