// A traced region on the design, as it was traced and as it is sewn: grown by the trap.
import { type Box, boxExpanded, pointsBox } from '../../geometry/box'
import { BoxGrid } from '../../geometry/box-grid'
import { representativeNode } from '../../geometry/curve-corners'
import type { Point } from '../../geometry/point'
import { ringArea, ringContains, ringLength } from '../../geometry/ring'
import { ringInnerPoint } from '../../geometry/ring-inner-point'
import { type OutlineRecord, sewnHoles, sewnOutline } from '../../outlines/shape-outline'
import { remembered } from '../../remembered'
import type { TracedRegion } from '../traced/traced-picture'
import { TRAP_GROW_UNITS, type TrapShares, trapRegion } from '../traced/trapping'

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
  /** It lies flat: satin would shine among the tones round it. */
  readonly isOfPhoto?: boolean
}

export function placedRegion(region: TracedRegion, place: (pixel: Point) => Point): PlacedRegion {
  const { hex, corner_nodes, corners_explicit, hole_corner_nodes = [] } = region
  const points = region.points.map(place)
  const holes = (region.holes ?? []).map((hole) => hole.map(place))
  const holeCorners = holes.map((hole, i) => nodesOf(hole_corner_nodes[i], hole.length))
  const cornerNodes = nodesOf(corner_nodes, points.length)
  const traced: PlacedArea = {
    type: 'curvedBlock',
    points,
    holes,
    ...(cornerNodes.length > 0 && { cornerNodes }),
    ...(corners_explicit && { cornersExplicit: true, holeCornerNodes: holeCorners }),
  }
  return { color: hex, traced, trapped: trappedArea(traced), isOfPhoto: region.of_photo }
}

function trappedArea(traced: PlacedArea, shares?: TrapShares): PlacedArea {
  const { points, holes, keptHoles } = trapRegion(traced.points, traced.holes, shares)
  const { cornerNodes, holeCornerNodes } = traced
  return {
    ...traced,
    points,
    holes,
    cornerNodes: cornersWithCrossings(points, cornerNodes),
    ...(holeCornerNodes && {
      holeCornerNodes: keptHoles.map((hole, i) => cornersWithCrossings(holes[i], holeCornerNodes[hole])),
    }),
  }
}

/** Nodes that a trap has drawn together lie where two sides cross: bent round them, those would bulge. */
function cornersWithCrossings(nodes: readonly Point[], corners: readonly number[] = []): number[] {
  const crossings = nodes.flatMap(({ x, y }, i) => {
    const next = nodes[(i + 1) % nodes.length]
    return next.x === x && next.y === y ? representativeNode(nodes, true, i) : []
  })
  return [...new Set([...corners, ...crossings])].sort((a, b) => a - b)
}

/** So narrow, in document units, thread closes in on the cloth: trapping would take the arms of a star. */
const NARROW = 30

/** The regions trapped where they need it. Bare strokes keep the width that they were drawn with, and narrow holes at least that. */
export function trappedWhereNeeded(
  regions: readonly (PlacedRegion | null)[],
  shares: readonly (TrapShares | null)[],
): (PlacedRegion | null)[] {
  const boxes = BoxGrid.of(regions.map((region) => region && pointsBox(region.traced.points)))
  const insides = regions.map(() => null as Point | null)
  const insideOf = (at: number) => {
    const { points, holes } = (regions[at] as PlacedRegion).traced
    insides[at] ??= ringInnerPoint(points, holes)
    return insides[at]
  }
  return regions.map((region, own) => {
    if (!region) return region
    const [outline, ...holes] = shares[own] ?? []
    const showsCloth = region.traced.holes.map((hole) => {
      if (2 * ringArea(hole) > NARROW * ringLength(hole)) return false
      const near = boxes.meeting(pointsBox(hole)!)
      return !near.some((at) => at !== own && ringContains(hole, insideOf(at)))
    })
    const open = holes.map((hole, i) => (showsCloth[i] ? hole.map((share) => Math.min(0, share)) : hole))
    return { ...region, trapped: trappedArea(region.traced, [outline, ...open]) }
  })
}

/** Trapping moves a sharp tip farther than a side: at the edge of the whole artwork it would lie outside the hoop. */
export function heldWithin(region: PlacedRegion, artwork: Box): PlacedRegion {
  return {
    ...region,
    trapped: { ...region.trapped, points: pointsHeldWithin(region.trapped.points, artwork) },
  }
}

/** No farther outside the artwork than its areas are trapped. */
export function pointsHeldWithin(points: readonly Point[], artwork: Box): Point[] {
  const { minX, minY, maxX, maxY } = boxExpanded(artwork, TRAP_GROW_UNITS)
  return points.map(({ x, y }) => ({
    x: Math.min(maxX, Math.max(minX, x)),
    y: Math.min(maxY, Math.max(minY, y)),
  }))
}

/** Those of the nodes that there are, each once and in order. */
export const nodesOf = (nodes: readonly number[] = [], count: number): number[] =>
  [...new Set(nodes)]
    .filter((node) => Number.isInteger(node) && node >= 0 && node < count)
    .sort((a, b) => a - b)

/** The outline and the holes as the curves that are sewn. */
export const areaCurves = remembered((area: PlacedArea) => ({
  outline: sewnOutline(area),
  holes: sewnHoles(area),
}))
