// What a hooping sews besides the design: crosses to line up by, and a basting box.
import { type Point, pointBetween, pointDistance } from '../geometry/point'
import type { Rect } from './layout'

export const REGISTRATION_THREAD = Object.freeze({ color: '#8C8C8C', name: 'Registration (remove after)' })
export const BASTING_THREAD = Object.freeze({ color: '#B4B4B4', name: 'Basting (remove after)' })

/** Of crosses, and of the numbers on a calibration sew-out. */
export const MARK_STITCH_UNITS = 20
export const BASTING_STITCH_UNITS = 40

/** Needle points along a path, none further from the last than the stitch length. */
export function runAlong(path: readonly Point[], stitch: number): Point[] {
  const needles = path.slice(0, 1)
  for (let i = 1; i < path.length; i++) {
    const length = pointDistance(path[i - 1], path[i])
    if (length < 1e-9) continue
    const steps = Math.max(1, Math.ceil(length / stitch - 1e-9))
    for (let step = 1; step <= steps; step++) needles.push(pointBetween(path[i - 1], path[i], step / steps))
  }
  return needles
}

/** A closed box inside the field; nothing when the inset leaves no room for one. */
export function bastingStitches({ x, y, w, h }: Rect, inset: number, stitch: number): Point[] {
  const left = x + inset
  const top = y + inset
  const right = x + w - inset
  const bottom = y + h - inset
  if (right <= left || bottom <= top) return []
  const corner = { x: left, y: top }
  return runAlong(
    [corner, { x: right, y: top }, { x: right, y: bottom }, { x: left, y: bottom }, corner],
    stitch,
  )
}

/** A plus sign that begins and ends in its middle. */
export function markStitches(centre: Point, size: number, stitch: number): Point[] {
  const { x, y } = centre
  const arm = size / 2
  const across = [
    { x: x - arm, y },
    { x: x + arm, y },
  ]
  const down = [
    { x, y: y - arm },
    { x, y: y + arm },
  ]
  return runAlong([centre, ...across, centre, ...down, centre], stitch)
}
