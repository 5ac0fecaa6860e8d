import type { Point } from '../../geometry/point'
import { polylineLength, polylineResampled } from '../../geometry/polyline'
import { ringLength } from '../../geometry/ring'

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
    const axes = axesOf(places)
    smooth(axes, closed, 1)
    smooth(axes, closed, Math.min(MOST_PASSES, Math.round((roughness(axes, closed) - CLEAN) * PASSES)))
    line = pointsOf(axes)
    if (extra > 0) {
      // as many pixels take many passes, points that lie further apart do as well
      const step = Math.max(1, extra / 8)
      const wide = axesOf(evenly(line, closed, step))
      smooth(wide, closed, Math.round((extra / step) ** 2 / 2))
      line = pointsOf(wide)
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

/** The points of a line, without a record for each. */
interface Axes {
  readonly xs: Float64Array
  readonly ys: Float64Array
}

function axesOf(points: readonly Point[]): Axes {
  const xs = new Float64Array(points.length)
  const ys = new Float64Array(points.length)
  for (let i = 0; i < points.length; i++) {
    xs[i] = points[i].x
    ys[i] = points[i].y
  }
  return { xs, ys }
}

function pointsOf({ xs, ys }: Axes): Point[] {
  const points: Point[] = []
  for (let i = 0; i < xs.length; i++) points.push({ x: xs[i], y: ys[i] })
  return points
}

/** Every point moves to the middle of itself and its neighbours, again and again. */
function smooth({ xs, ys }: Axes, closed: boolean, passes: number): void {
  const last = xs.length - 1
  for (let pass = 0; pass < passes; pass++) {
    const firstX = xs[0]
    const firstY = ys[0]
    const lastX = xs[last]
    const lastY = ys[last]
    let beforeX = lastX
    let beforeY = lastY
    for (let i = 0; i <= last; i++) {
      const x = xs[i]
      const y = ys[i]
      xs[i] = (beforeX + 2 * x + (i < last ? xs[i + 1] : firstX)) / 4
      ys[i] = (beforeY + 2 * y + (i < last ? ys[i + 1] : firstY)) / 4
      beforeX = x
      beforeY = y
    }
    if (closed) continue
    xs[0] = firstX
    ys[0] = firstY
    xs[last] = lastX
    ys[last] = lastY
  }
}

function roughness({ xs, ys }: Axes, closed: boolean): number {
  const count = xs.length
  let sum = 0
  let measured = 0
  for (let i = closed ? 0 : 1; i < (closed ? count : count - 1); i++) {
    const before = i > 0 ? i - 1 : count - 1
    const after = i < count - 1 ? i + 1 : 0
    const offX = xs[i] - (xs[before] + xs[after]) / 2
    const offY = ys[i] - (ys[before] + ys[after]) / 2
    sum += Math.sqrt(offX * offX + offY * offY)
    measured++
  }
  return measured > 0 ? sum / measured : 0
}
