import type { Point } from '../../src/shared/geometry/point'
import type { Region } from '../../src/shared/geometry/regions/region'
import { ringRegions } from '../../src/shared/geometry/regions/region-operations'
import { ringContains } from '../../src/shared/geometry/ring'
import { ringCleaned, ringCrossesItself } from '../../src/shared/geometry/ring-repair'
import { remembered } from '../../src/shared/remembered'

// The area that an object's stitches cover, in the form that the inner loops read: flat lists x0, y0, x1, y1 …

/** A closed contour; its last point joins its first. */
export type FlatRing = Float64Array

export interface FlatRegion {
  /** Everything that one of these rings runs round belongs to the region, also where a ring crosses itself. */
  outlines: FlatRing[]
  /** What one of these runs round doesn't, but for islands in it. They may touch each other and reach over the outline. */
  holes: FlatRing[]
}

/** Without points that are nowhere and such that repeat the one before. */
export function flatRing(points: readonly Point[]): FlatRing {
  const ring = new Float64Array(points.length * 2)
  let length = 0
  for (const { x, y } of points) {
    if (!Number.isFinite(x + y) || (length > 0 && ring[length - 2] === x && ring[length - 1] === y)) continue
    ring[length++] = x
    ring[length++] = y
  }
  while (length > 2 && ring[length - 2] === ring[0] && ring[length - 1] === ring[1]) length -= 2
  return ring.subarray(0, length)
}

/** The region inside an outline and outside all holes. Contours that cross are untangled first. */
export function regionOf(outline: readonly Point[], holes: readonly (readonly Point[])[]): FlatRegion {
  if (!ringCrossesItself(ringCleaned(outline))) {
    // All holes run one way: where two overlap, they must not cancel each other out.
    const rings = holes.map(flatRing).filter((hole) => hole.length >= 6)
    return { outlines: [flatRing(outline)], holes: rings.map(flatRingClockwise) }
  }
  return regionOfParts(ringRegions(outline, holes))
}

/** Parts that don't overlap, as polygon operations answer them. */
export const regionOfParts = (
  parts: readonly { readonly points: readonly Point[]; readonly holes: readonly (readonly Point[])[] }[],
): FlatRegion => ({
  outlines: parts.map(({ points }) => flatRing(points)),
  holes: parts.flatMap((part) => part.holes.map((hole) => flatRingClockwise(flatRing(hole)))),
})

export const ringPoints = (ring: FlatRing): Point[] =>
  Array.from({ length: ring.length / 2 }, (_, i) => ({ x: ring[i * 2], y: ring[i * 2 + 1] }))

/** What hangs together, each with its own holes. */
export const flatRegionParts = remembered(({ outlines, holes }: FlatRegion): readonly Region[] => {
  const rings = holes.map(ringPoints)
  return outlines.map(ringPoints).flatMap((outline) => {
    const isIsland = (hole: readonly Point[]) => outlines.length > 1 && ringContains(hole, outline[0])
    const own = rings.filter((hole) => !isIsland(hole))
    return ringRegions(outline, own)
  })
})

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

export function flatRegionArea({ outlines, holes }: FlatRegion): number {
  const sum = (rings: readonly FlatRing[]) =>
    rings.reduce((area, ring) => area + Math.abs(flatRingDoubleArea(ring)) / 2, 0)
  return Math.max(0, sum(outlines) - sum(holes))
}

/** How wide the strokes of a region are on the whole: the width of a band of its area and its edges. */
export function regionMeanWidth(region: FlatRegion): number {
  let edges = 0
  for (const ring of [...region.outlines, ...region.holes]) {
    let x = ring[ring.length - 2]
    let y = ring[ring.length - 1]
    for (let i = 0; i < ring.length; i += 2) {
      edges += Math.hypot(ring[i] - x, ring[i + 1] - y)
      x = ring[i]
      y = ring[i + 1]
    }
  }
  return edges > 0 ? (2 * flatRegionArea(region)) / edges : 0
}

function flatRingClockwise(ring: FlatRing): FlatRing {
  if (flatRingDoubleArea(ring) >= 0) return ring
  const reversed = new Float64Array(ring.length)
  for (let i = 0; i < ring.length; i += 2) {
    reversed[i] = ring[ring.length - 2 - i]
    reversed[i + 1] = ring[ring.length - 1 - i]
  }
  return reversed
}
