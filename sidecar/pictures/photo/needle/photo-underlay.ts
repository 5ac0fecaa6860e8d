// What holds the cloth before the rows of a photo are sewn: a run along its edge, then a light lattice.
import { radians } from '../../../../src/shared/geometry/angle'
import { type Box, pointsBox } from '../../../../src/shared/geometry/box'
import { type Point, pointBetween, pointDistance } from '../../../../src/shared/geometry/point'
import { crossing } from '../light/photo-rows'
import type { ThreadPiece } from './needle-points'

const LATTICE_MM = 3
/** The two directions of the lattice, against that of the rows. */
const SLANTS = [50, -50]
const STITCH_MM = 3

/** `insetMm` is how far it stays within the outline, so that nothing of it is seen. */
export function photoUnderlay(outline: readonly Point[], angleDeg: number, insetMm: number): ThreadPiece {
  const ring = inset(outline, pointsBox(outline) as Box, insetMm)
  if (!ring) return []
  const path = [...ring, ring[0]]
  for (const slant of SLANTS) path.push(...latticeLines(ring, radians(angleDeg + slant)))
  return stitchedPath(path)
}

function inset(ring: readonly Point[], { minX, minY, maxX, maxY }: Box, insetMm: number): Point[] | null {
  const centre = { x: (minX + maxX) / 2, y: (minY + maxY) / 2 }
  const scaleX = 1 - (2 * insetMm) / (maxX - minX)
  const scaleY = 1 - (2 * insetMm) / (maxY - minY)
  if (!(Math.min(scaleX, scaleY) > 0.2)) return null
  return ring.map(({ x, y }) => ({
    x: centre.x + (x - centre.x) * scaleX,
    y: centre.y + (y - centre.y) * scaleY,
  }))
}

function latticeLines(ring: readonly Point[], angle: number): Point[] {
  const [cos, sin] = [Math.cos(angle), Math.sin(angle)]
  const turned = ring.map(({ x, y }) => ({ x: x * cos + y * sin, y: y * cos - x * sin }))
  const back = (x: number, y: number): Point => ({ x: x * cos - y * sin, y: x * sin + y * cos })
  const tops = turned.map(({ y }) => y)
  const lines: Point[] = []
  for (let y = Math.min(...tops) + LATTICE_MM / 2, isBack = false; y < Math.max(...tops); y += LATTICE_MM) {
    const span = crossing(turned, y)
    if (!span || span[1] - span[0] < LATTICE_MM) continue
    const ends = [back(span[0], y), back(span[1], y)]
    lines.push(...(isBack ? ends.reverse() : ends))
    isBack = !isBack
  }
  return lines
}

/** Whole stitches along a path; its corners are kept but for those that lie too near to one another. */
export function stitchedPath(path: readonly Point[]): ThreadPiece {
  const points: ThreadPiece = [path[0]]
  for (const corner of path.slice(1)) {
    const from = points[points.length - 1]
    const length = pointDistance(from, corner)
    if (length < STITCH_MM / 3) continue
    const count = Math.ceil(length / STITCH_MM)
    for (let i = 1; i <= count; i++) points.push(pointBetween(from, corner, i / count))
  }
  return points
}
