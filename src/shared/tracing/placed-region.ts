// A traced region on the design, as it was traced and as it is sewn: grown by the trap.
import { type Box, boxExpanded } from '../geometry/box'
import type { Point } from '../geometry/point'
import { type OutlineRecord, sewnHoles, sewnOutline } from '../outlines/shape-outline'
import type { TracedRegion } from './traced-picture'
import { TRAP_GROW_UNITS, trapRegion } from './trapping'

/** An area with the nodes of its curves. */
interface PlacedArea extends OutlineRecord {
  readonly type: 'curvedBlock'
  readonly holes: readonly (readonly Point[])[]
}

export interface PlacedRegion {
  readonly color: string
  readonly traced: PlacedArea
  /** With the same nodes, but for holes that have closed up. */
  readonly trapped: PlacedArea
  /** Letters are sewn on it, where it has no holes any more. */
  readonly bearsLetters?: boolean
}

export function placedRegion(region: TracedRegion, place: (pixel: Point) => Point): PlacedRegion {
  const { hex, corner_nodes, corners_explicit, hole_corner_nodes = [] } = region
  const points = region.points.map(place)
  const holes = (region.holes ?? []).map((hole) => hole.map(place))
  const holeCorners = holes.map((hole, i) => nodesOf(hole_corner_nodes[i], hole.length))
  const cornerNodes = nodesOf(corner_nodes, points.length)
  const area = (
    outline: readonly Point[],
    cutOuts: readonly (readonly Point[])[],
    cutOutCorners: readonly number[][],
  ): PlacedArea => ({
    type: 'curvedBlock',
    points: outline,
    holes: cutOuts,
    ...(cornerNodes.length > 0 && { cornerNodes }),
    ...(corners_explicit && { cornersExplicit: true, holeCornerNodes: cutOutCorners }),
  })
  const trapped = trapRegion(points, holes)
  return {
    color: hex,
    traced: area(points, holes, holeCorners),
    trapped: area(
      trapped.points,
      trapped.holes,
      trapped.keptHoles.map((hole) => holeCorners[hole]),
    ),
  }
}

/** Trapping moves a sharp tip farther than a side: at the edge of the whole artwork it would lie outside the hoop. */
export function heldWithin(region: PlacedRegion, artwork: Box): PlacedRegion {
  const { minX, minY, maxX, maxY } = boxExpanded(artwork, TRAP_GROW_UNITS)
  const points = region.trapped.points.map(({ x, y }) => ({
    x: Math.min(maxX, Math.max(minX, x)),
    y: Math.min(maxY, Math.max(minY, y)),
  }))
  return { ...region, trapped: { ...region.trapped, points } }
}

/** Those of the nodes that there are, each once and in order. */
export const nodesOf = (nodes: readonly number[] = [], count: number): number[] =>
  [...new Set(nodes)]
    .filter((node) => Number.isInteger(node) && node >= 0 && node < count)
    .sort((a, b) => a - b)

/** The outline and the holes as the curves that are sewn. */
export const areaCurves = (area: PlacedArea) => ({ outline: sewnOutline(area), holes: sewnHoles(area) })
