import type { Point } from './point'
import { ringCentroid } from './ring'

/** A smooth line through few nodes follows a small oval well enough; in tenths of a millimetre. */
const SMALL = 50
/** The ends of rows leave steps in a round edge: so far it lies beside the oval at most, and on the whole. */
const MOST_BESIDE = 3.5
const BESIDE = 1

/** The nodes of the oval that an outline runs round, with points all along it; null when it is none. */
export function ovalOf(ring: readonly Point[]): Point[] | null {
  const centre = ringCentroid(ring)
  // the oval that spreads round its middle as the area does
  let [area, xx, yy, xy] = [0, 0, 0, 0]
  ring.forEach((point, i) => {
    const next = ring[(i + 1) % ring.length]
    const [ax, ay, bx, by] = [point.x - centre.x, point.y - centre.y, next.x - centre.x, next.y - centre.y]
    const cross = ax * by - bx * ay
    area += cross / 2
    xx += (cross * (ax * ax + ax * bx + bx * bx)) / 12
    yy += (cross * (ay * ay + ay * by + by * by)) / 12
    xy += (cross * (2 * ax * ay + ax * by + bx * ay + 2 * bx * by)) / 24
  })
  const turn = Math.atan2(2 * xy, xx - yy) / 2
  const [cos, sin] = [Math.cos(turn), Math.sin(turn)]
  const half = (xx + yy) / 2
  const more = Math.hypot((xx - yy) / 2, xy)
  const [along, across] = [half * Math.sign(area) + more, half * Math.sign(area) - more].map(
    (spread) => 2 * Math.sqrt(Math.max(0, spread / Math.abs(area))),
  )
  if (!along || !across) return null
  const beside = ring.map(({ x, y }) => {
    const [dx, dy] = [x - centre.x, y - centre.y]
    const out = Math.hypot((dx * cos + dy * sin) / along, (dy * cos - dx * sin) / across)
    return Math.abs(Math.hypot(dx, dy) * (1 - 1 / out))
  })
  const mean = beside.reduce((sum, off) => sum + off, 0) / beside.length
  if (mean > BESIDE || Math.max(...beside) > MOST_BESIDE) return null
  const count = along < SMALL ? 8 : 16
  return Array.from({ length: count }, (_, i) => {
    const angle = (2 * Math.PI * i) / count
    const [u, v] = [along * Math.cos(angle), across * Math.sin(angle)]
    return { x: centre.x + u * cos - v * sin, y: centre.y + u * sin + v * cos }
  })
}
