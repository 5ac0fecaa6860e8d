import { type Point, pointDistance } from '../../../src/shared/geometry/point'
import { ringArea, ringContains, ringSignedArea } from '../../../src/shared/geometry/ring'
import type { TracedRegion } from '../../../src/shared/tracing/traced/traced-picture'
import type { Thread } from './parts/pixel-threads'
import type { Walk } from './pieces/border-pieces'
import type { DrawnPiece } from './pieces/drawn-piece'

/** An area of one thread, as nodes of curves. */
export interface DrawnRing {
  readonly points: readonly Point[]
  readonly corners: readonly number[]
}

/** In pixels. Pieces of border end where the next ones begin, but for what rounding makes of it. */
const SAME_PLACE = 0.05

/** The ring along drawn pieces; null when nothing is left of it. */
export function drawnRing(walks: readonly Walk[], pieces: readonly DrawnPiece[]): DrawnRing | null {
  const points: Point[] = []
  const corners: number[] = []
  for (const { piece, backward } of walks) {
    const { nodes, corners: isCorner } = pieces[piece]
    const count = nodes.length
    for (let i = 0; i < count; i++) {
      const at = backward ? count - 1 - i : i
      const node = nodes[at]
      const last = points[points.length - 1]
      const isNew = !last || pointDistance(last, node) >= SAME_PLACE
      const index = isNew ? points.length : points.length - 1
      if (isCorner[at] && corners[corners.length - 1] !== index) corners.push(index)
      if (!isNew) continue
      points.push(node)
    }
  }
  while (points.length > 1 && pointDistance(points[0], points[points.length - 1]) < SAME_PLACE) {
    points.pop()
    if (corners[corners.length - 1] === points.length) corners.pop()
  }
  return points.length < 3 || ringArea(points) < 1 ? null : { points, corners }
}

/** The regions of a part: every outline with the holes that lie in it. */
export function partRegions(rings: readonly DrawnRing[], { hex, role }: Thread): TracedRegion[] {
  const outlines = rings.filter(({ points }) => ringSignedArea(points) > 0)
  const holes = rings.filter(({ points }) => ringSignedArea(points) < 0)
  return outlines.map((outline): TracedRegion => {
    const own = holes.filter((hole) => outlines.length === 1 || ringContains(outline.points, hole.points[0]))
    return {
      points: outline.points,
      holes: own.map(({ points }) => points),
      role,
      hex,
      corner_nodes: outline.corners,
      corners_explicit: true,
      hole_corner_nodes: own.map(({ corners }) => corners),
      area: own.reduce((area, hole) => area - ringArea(hole.points), ringArea(outline.points)),
    }
  })
}
