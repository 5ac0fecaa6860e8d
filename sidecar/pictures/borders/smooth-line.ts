import type { Point } from '../../../src/shared/geometry/point'
import { polylineLength, polylineResampled } from '../../../src/shared/geometry/polyline'
import { ringLength } from '../../../src/shared/geometry/ring'

/** How far neighbouring places of a clean border are off its line, in pixels. */
const CLEAN = 0.07
/** Passes for each pixel of roughness above that. */
const PASSES = 60
const MOST_PASSES = 12

/**
 * The line through the places of a border: smoothed a little where the border is clean, more where it is rough, and with
 * over `extra` pixels on demand. Its points lie evenly, about a pixel apart; the ends stay.
 */
export function smoothLine(places: readonly Point[], closed: boolean, extra: number): Point[] {
  let line = places
  if (places.length > 4) {
    line = smoothed(places, closed, 1)
    const rough = roughness(line, closed)
    const passes = Math.min(MOST_PASSES, Math.round((rough - CLEAN) * PASSES))
    line = smoothed(line, closed, Math.max(0, passes))
    if (extra > 0) {
      // as many pixels take many passes, points that lie further apart do as well
      const step = Math.max(1, extra / 8)
      line = smoothed(evenly(line, closed, step), closed, Math.round((extra / step) ** 2 / 2))
    }
  }
  return evenly(line, closed, 1)
}

/** The line with its points at even distances of about a step. */
function evenly(line: readonly Point[], closed: boolean, step: number): Point[] {
  if (closed) {
    const count = Math.max(4, Math.round(ringLength(line) / step))
    return polylineResampled([...line, line[0]], count + 1).slice(0, -1)
  }
  const length = polylineLength(line)
  if (length === 0) return [line[0], line[line.length - 1]]
  return polylineResampled(line, Math.max(2, Math.round(length / step) + 1))
}

/** Every point moves to the middle of itself and its neighbours, again and again. */
function smoothed(points: readonly Point[], closed: boolean, passes: number): Point[] {
  const count = points.length
  const xs = Float64Array.from(points, ({ x }) => x)
  const ys = Float64Array.from(points, ({ y }) => y)
  for (let pass = 0; pass < passes; pass++) {
    for (const axis of [xs, ys]) {
      const [first, last] = [axis[0], axis[count - 1]]
      let before = last
      for (let i = 0; i < count; i++) {
        const own = axis[i]
        const after = i < count - 1 ? axis[i + 1] : first
        axis[i] = (before + 2 * own + after) / 4
        before = own
      }
      if (closed) continue
      axis[0] = first
      axis[count - 1] = last
    }
  }
  return points.map((_, i) => ({ x: xs[i], y: ys[i] }))
}

function roughness(points: readonly Point[], closed: boolean): number {
  const count = points.length
  let sum = 0
  let measured = 0
  for (let i = closed ? 0 : 1; i < (closed ? count : count - 1); i++) {
    const before = points[(i + count - 1) % count]
    const after = points[(i + 1) % count]
    sum += Math.hypot(points[i].x - (before.x + after.x) / 2, points[i].y - (before.y + after.y) / 2)
    measured++
  }
  return measured > 0 ? sum / measured : 0
}
