// Frames that are made of arcs all round: ellipses, scallops and flowers.
import { radians } from '../../geometry/angle'
import type { Point } from '../../geometry/point'
import { arcPoints } from './outline-points'

/** Of an ellipse with these half axes. */
export const ellipseLength = (a: number, b: number): number =>
  Math.PI * (3 * (a + b) - Math.sqrt((3 * a + b) * (a + 3 * b)))

/** A point a millimetre, among them the outermost on each side; the first is the top. */
export function ellipseRing(w: number, h: number): Point[] {
  const count = Math.max(48, Math.ceil(ellipseLength(w / 2, h / 2) / 4) * 4)
  return Array.from({ length: count }, (_, i) => {
    const angle = (2 * Math.PI * i) / count - Math.PI / 2
    return { x: (w / 2) * Math.cos(angle), y: (h / 2) * Math.sin(angle) }
  })
}

const RADIUS = 50

/** Arcs that bulge outward and meet in cusps. `depth` is how far the cusps lie inside, as a share of the radius. */
export function lobedRing(lobes: number, depth: number): Point[] {
  const half = 180 / lobes
  const cusp = RADIUS * (1 - depth)
  // the circle of a lobe goes through both cusps and the peak between them
  const across = cusp * Math.sin(radians(half))
  const rise = RADIUS - cusp * Math.cos(radians(half))
  const radius = (across * across + rise * rise) / (2 * rise)
  const middle = RADIUS - radius
  const span = (Math.atan2(across, cusp * Math.cos(radians(half)) - middle) * 180) / Math.PI
  return Array.from({ length: lobes }, (_, i) => {
    const angle = -90 + 2 * half * i
    const centre = { x: middle * Math.cos(radians(angle)), y: middle * Math.sin(radians(angle)) }
    return arcPoints(centre, radius, angle - span, angle + span, 0.9).slice(0, -1)
  }).flat()
}
