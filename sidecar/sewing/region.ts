// The area that an object's stitches cover, in the form that the inner loops read: flat lists x0, y0, x1, y1 …

/** A closed contour; its last point joins its first. */
export type FlatRing = Float64Array

export interface Region {
  /** Everything that one of these rings runs round belongs to the region, also where a ring crosses itself. */
  outlines: FlatRing[]
  /** What one of these runs round doesn't. They may touch each other and reach over the outline. */
  holes: FlatRing[]
}

/** Without points that repeat the one before. */
export function flatRing(points: readonly { x: number; y: number }[]): FlatRing {
  const ring = new Float64Array(points.length * 2)
  let length = 0
  let last = points[points.length - 1]
  for (const point of points) {
    if (!Number.isFinite(point.x + point.y) || (last.x === point.x && last.y === point.y)) continue
    ring[length++] = point.x
    ring[length++] = point.y
    last = point
  }
  return ring.subarray(0, length)
}

/** Twice the enclosed area; positive for a ring that runs clockwise on screen. */
export function flatRingDoubleArea(ring: FlatRing): number {
  let area = 0
  let x = ring[ring.length - 2]
  let y = ring[ring.length - 1]
  for (let i = 0; i < ring.length; i += 2) {
    area += x * ring[i + 1] - ring[i] * y
    x = ring[i]
    y = ring[i + 1]
  }
  return area
}

export function flatRingReversed(ring: FlatRing): FlatRing {
  const reversed = new Float64Array(ring.length)
  for (let i = 0; i < ring.length; i += 2) {
    reversed[i] = ring[ring.length - 2 - i]
    reversed[i + 1] = ring[ring.length - 1 - i]
  }
  return reversed
}
