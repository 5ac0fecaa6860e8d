// The slice knife: what a cut line can cut, and on which side of it things lie.
import { columnRails } from '../../document/satin-column'
import type { Shape } from '../../document/shape'
import { isBlockType } from '../../document/shape-types'
import { type Point, pointDistance } from '../../geometry/point'
import { type PolylineCrossing, polylineAtPlace, polylineCrossings } from '../../geometry/polyline'
import { ringContains } from '../../geometry/ring'
import { segmentNearestPoint } from '../../geometry/segment'
import { type OutlineRecord, sewnOutline, sewnPath } from '../shape-outline'

/** What a cut is tested against. */
export type SliceOutline =
  | { kind: 'column'; a: readonly Point[]; b: readonly Point[] }
  | { kind: 'region'; ring: readonly Point[] }
  | { kind: 'line'; path: readonly Point[] }

/** Null for an object that is not finished or has too few points. */
export function sliceOutline(
  shape: OutlineRecord & Pick<Shape, 'type' | 'closed' | 'railSplit'>,
): SliceOutline | null {
  const { points, closed, railSplit = 0 } = shape
  if (!closed || points.length < 2) return null
  const rails = railSplit >= 2 && points.length - railSplit >= 2 ? columnRails(shape) : null
  if (rails) return { kind: 'column', a: rails.railA, b: rails.railB }
  if (!isBlockType(shape.type)) return { kind: 'line', path: sewnPath(shape) }
  return points.length < 3 ? null : { kind: 'region', ring: sewnOutline(shape) }
}

/** Whether a cut parts the outline: across both rails once, through a region, or over a line. */
export function cutTakes(outline: SliceOutline, cut: readonly Point[]): boolean {
  if (cut.length < 2) return false
  if (outline.kind === 'line') return polylineCrossings(cut, outline.path).length > 0
  if (outline.kind === 'region') return cutsThrough(cut, outline.ring).length > 0
  return [outline.a, outline.b].every((rail) => polylineCrossings(cut, rail).length === 1)
}

/** A stretch of the cut from one edge of a region to another. */
export interface CutThrough {
  enters: PolylineCrossing
  leaves: PolylineCrossing
}

export function cutsThrough(cut: readonly Point[], ring: readonly Point[]): CutThrough[] {
  const crossings = polylineCrossings(cut, ring, true)
  return crossings.slice(1).flatMap((leaves, i) => {
    const enters = crossings[i]
    const middle = polylineAtPlace(cut, (enters.alongLine + leaves.alongLine) / 2)
    return ringContains(ring, middle) ? [{ enters, leaves }] : []
  })
}

/** 1 for a point to the right of the cut on screen, seen along it, and on the cut; −1 to its left. */
export function sideOfCut(cut: readonly Point[], point: Point): 1 | -1 {
  let side: 1 | -1 = 1
  let nearest = Infinity
  for (let i = 1; i < cut.length; i++) {
    const a = cut[i - 1]
    const b = cut[i]
    const distance = pointDistance(point, segmentNearestPoint(a, b, point))
    if (distance >= nearest) continue
    nearest = distance
    side = (b.x - a.x) * (point.y - a.y) - (b.y - a.y) * (point.x - a.x) >= 0 ? 1 : -1
  }
  return side
}
