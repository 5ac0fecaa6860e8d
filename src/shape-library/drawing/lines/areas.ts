// Areas joined, cut and offset. Nodes that an operation leaves alone stay what they were, corner or not.
import { pointsBox } from '../../../shared/geometry/box'
import { pointDistance } from '../../../shared/geometry/point'
import { regionsGrown } from '../../../shared/geometry/regions/offset'
import type { Region } from '../../../shared/geometry/regions/region'
import {
  regionsDifference,
  regionsIntersection,
  regionsUnion,
} from '../../../shared/geometry/regions/region-operations'
import { ringClockwise } from '../../../shared/geometry/ring'
import type { Node } from '../node'
import { foundCorners } from './found-corners'

export interface Area {
  readonly outline: readonly Node[]
  readonly holes: readonly (readonly Node[])[]
}

export const areasUnited = (areas: readonly Area[]): Area[] =>
  operated(areas, (regions) => regionsUnion(regions))

/** What is left of an area when others are taken away. */
export const areaWithout = (area: Area, cutters: readonly Area[]): Area[] =>
  operated([area, ...cutters], ([region, ...others]) => regionsDifference([region], others))

/** What an area has in common with another. */
export const areaWithin = (area: Area, other: Area): Area[] =>
  operated([area, other], ([region, around]) => regionsIntersection([region], [around]))

/** Corners keep their points up to this many offset distances; sharper ones are rounded. */
const LONGEST_POINT = 4

/** The area grown by a distance, or shrunk by a negative one, with pointed or round corners. */
export const areaGrown = (area: Area, distance: number, joint: 'pointed' | 'round' = 'pointed'): Area[] =>
  operated([area], (regions, scale) => regionsGrown(regions, distance * scale, joint, LONGEST_POINT))

/**
 * The operations on regions work in document units and take what is smaller than a grid step for nothing, so drawings
 * are enlarged for them: by a power of two, which changes no digit of a coordinate.
 */
function operated(areas: readonly Area[], operation: (regions: Region[], scale: number) => Region[]): Area[] {
  const box = pointsBox(areas.flatMap(({ outline }) => outline))
  if (!box) return []
  const reach = Math.max(-box.minX, -box.minY, box.maxX, box.maxY)
  const scale = 2 ** Math.round(Math.log2(1000 / reach))
  /** By x and then by y: texts of both would take longer than the rest. */
  const known = new Map<number, Map<number, Node>>()
  const enlarged = (ring: readonly Node[]) =>
    ring.map((node) => {
      const above = known.get(node.x) ?? new Map<number, Node>()
      if (!above.size) known.set(node.x, above)
      if (node.corner || !above.has(node.y)) above.set(node.y, node)
      return { x: node.x * scale, y: node.y * scale }
    })
  const regions = areas.map(({ outline, holes }) => ({
    points: enlarged(outline),
    holes: holes.map(enlarged),
  }))
  const drawn = (ring: readonly Node[]): Node[] => {
    const nodes = ring.map(({ x, y }) => ({ x: x / scale, y: y / scale }))
    const sharp = new Set(foundCorners(nodes))
    return nodes.map(
      (node, i) => known.get(node.x)?.get(node.y) ?? (sharp.has(i) ? { ...node, corner: true } : node),
    )
  }
  return operation(regions, scale).map(({ points, holes }) => ({
    outline: drawn(ringClockwise(points)),
    holes: holes.map(drawn),
  }))
}

/** Without nodes that crowd others; corners stay. */
export function thinned(ring: readonly Node[], distance = 0.5): Node[] {
  const kept: Node[] = []
  for (const node of ring) {
    const last = kept[kept.length - 1]
    if (!last || pointDistance(last, node) >= distance) kept.push(node)
    else if (node.corner && !last.corner) kept[kept.length - 1] = node
  }
  while (kept.length > 3 && pointDistance(kept[kept.length - 1], kept[0]) < distance) {
    const last = kept.pop()!
    if (last.corner && !kept[0].corner) kept[0] = last
  }
  return kept
}
