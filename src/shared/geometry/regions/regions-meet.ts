import { type Box, boxesMeet, pointsBox } from '../box'
import type { Point } from '../point'
import { type Region, regionContains, regionRings } from './region'

/**
 * Whether regions have anything in common, be it a point. That is told in a fraction of the time that it takes to lay them
 * over one another.
 */
export function regionsMeet(regions: readonly Region[], others: readonly Region[]): boolean {
  return regions.some((region) => {
    const box = pointsBox(region.points)
    return others.some((other) => {
      const otherBox = pointsBox(other.points)
      if (!box || !otherBox || !boxesMeet(box, otherBox)) return false
      return (
        edgesMeet(region, other, otherBox) ||
        regionContains(region, other.points[0]) ||
        regionContains(other, region.points[0])
      )
    })
  })
}

/** @param near where the edges of the other region lie */
function edgesMeet(region: Region, other: Region, near: Box): boolean {
  const rings = regionRings(other)
  return regionRings(region).some((ring) =>
    ring.some((a, i) => {
      const b = ring[i + 1] ?? ring[0]
      const isNear =
        Math.min(a.x, b.x) <= near.maxX &&
        Math.max(a.x, b.x) >= near.minX &&
        Math.min(a.y, b.y) <= near.maxY &&
        Math.max(a.y, b.y) >= near.minY
      return isNear && rings.some((others) => meetsRing(a, b, others))
    }),
  )
}

/** Whether the segment from a to b touches an edge of the ring. */
function meetsRing(a: Point, b: Point, ring: readonly Point[]): boolean {
  const dx = b.x - a.x
  const dy = b.y - a.y
  let c = ring[ring.length - 1]
  let before = dx * (c.y - a.y) - dy * (c.x - a.x)
  for (const d of ring) {
    const side = dx * (d.y - a.y) - dy * (d.x - a.x)
    // The ends of the edge lie on either side of the segment, and those of the segment on either side of the edge.
    if (before * side <= 0) {
      const sideA = (d.x - c.x) * (a.y - c.y) - (d.y - c.y) * (a.x - c.x)
      const sideB = (d.x - c.x) * (b.y - c.y) - (d.y - c.y) * (b.x - c.x)
      if (sideA * sideB <= 0) return true
    }
    c = d
    before = side
  }
  return false
}
