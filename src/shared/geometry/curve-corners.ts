import { radians } from './angle'
import { type Point, pointDistance, pointIsFinite } from './point'

/** A node of a curved outline where the direction turns by more than this is a corner. */
export const CURVE_CORNER_DEG = 30

/** Points no further apart than this are one node. */
export const SAME_NODE = 1e-6

/** Turns that differ by less are the same: all points of a regular outline are corners, or none. */
export const SAME_TURN_DEG = 0.05

const CORNER_COSINE = Math.cos(radians(CURVE_CORNER_DEG + SAME_TURN_DEG))

/** The indices of an outline's nodes without repeats; the last node of a closed outline may repeat the first. */
export function distinctNodes(points: readonly Point[], closed: boolean, tolerance = SAME_NODE): number[] {
  const kept: number[] = []
  let last: Point | null = null
  for (let i = 0; i < points.length; i++) {
    const point = points[i]
    if (!pointIsFinite(point) || (last && pointDistance(last, point) <= tolerance)) continue
    kept.push(i)
    last = point
  }
  if (closed && last && kept.length >= 2 && pointDistance(last, points[kept[0]]) <= SAME_NODE) kept.pop()
  return kept
}

/** Which points of an outline are corners: forced ones, the ends of an open line and, unless explicit, sharp turns. */
export function cornerFlags(
  points: readonly Point[],
  closed: boolean,
  forced: ReadonlySet<number> | null,
  explicit: boolean,
): boolean[] {
  const count = points.length
  return points.map((point, i) => {
    if (forced?.has(i)) return true
    if (!closed && (i === 0 || i === count - 1)) return true
    if (explicit) return false
    const before = points[(i + count - 1) % count]
    const after = points[(i + 1) % count]
    const inX = point.x - before.x
    const inY = point.y - before.y
    const outX = after.x - point.x
    const outY = after.y - point.y
    const lengthIn = Math.sqrt(inX * inX + inY * inY)
    const lengthOut = Math.sqrt(outX * outX + outY * outY)
    if (lengthIn < 1e-9 || lengthOut < 1e-9) return true
    return (inX * outX + inY * outY) / (lengthIn * lengthOut) < CORNER_COSINE
  })
}

/** The flags of an outline's distinct nodes, where `cornerNodes` names points of the whole outline. */
export function nodeCornerFlags(
  points: readonly Point[],
  nodes: readonly number[],
  closed: boolean,
  cornerNodes: readonly number[] | null | undefined,
  explicit: boolean,
): boolean[] {
  const named = new Set(cornerNodes)
  const forced = new Set<number>()
  if (named.size > 0) for (let i = 0; i < nodes.length; i++) if (named.has(nodes[i])) forced.add(i)
  return cornerFlags(
    nodes.map((node) => points[node]),
    closed,
    forced,
    explicit,
  )
}

/** Which points of a curved outline are corners, ascending. An outline of fewer than 3 nodes has none. */
export function effectiveCornerNodes(
  points: readonly Point[],
  closed: boolean,
  cornerNodes: readonly number[] | null | undefined,
  explicit: boolean,
): number[] {
  const nodes = distinctNodes(points, closed, cornerNodes?.length ? 1e-9 : SAME_NODE)
  if (nodes.length < 3) return []
  const corner = nodeCornerFlags(points, nodes, closed, cornerNodes, explicit)
  return nodes.filter((_, position) => corner[position])
}

/** The index that stands for a node which several points in a row repeat. */
export function representativeNode(points: readonly Point[], closed: boolean, index: number): number {
  const same = (a: number, b: number) => pointDistance(points[a], points[b]) <= SAME_NODE
  const firstOfRun = (node: number): number => {
    let first = node
    while (first > 0 && same(first, first - 1)) first--
    return first
  }
  const node = firstOfRun(index)
  const closing = closed && node > 0 && same(node, 0) && node === firstOfRun(points.length - 1)
  return closing ? 0 : node
}
