// The way of one thread along every edge of a net. Where an odd number of edges meets in a knot, some have to be sewn
// again: as few as possible, and by preference those of the outline.
import type { Point } from '../../../src/shared/geometry/point'

export interface NetEdge {
  /** Indices of knots. */
  from: number
  to: number
  length: number
  /** How often it is sewn. */
  passes: number
  /** Its needle points between the two knots. */
  needles: readonly Point[]
}

export interface WayEnds {
  entry?: number
  exit?: number
}

/**
 * One way for each part that hangs together, the part of the entry first and that of the exit last.
 * @param rings the edges of each contour in order, which are sewn again first
 */
export function threadWays(
  knots: readonly Point[],
  edges: readonly NetEdge[],
  rings: readonly (readonly NetEdge[])[],
  { entry, exit }: WayEnds,
): Point[][] {
  const edgesAt: number[][] = knots.map(() => [])
  edges.forEach(({ from, to }, edge) => {
    edgesAt[from].push(edge)
    if (to !== from) edgesAt[to].push(edge)
  })
  const part = partsOf(edges, edgesAt)

  // In every knot an even number of threads meets, but at the two ends of an open way.
  const odd = new Uint8Array(knots.length)
  for (const { from, to, passes } of edges) {
    if (passes % 2 === 0) continue
    odd[from] ^= 1
    odd[to] ^= 1
  }
  if (entry !== undefined && exit !== undefined && part[entry] === part[exit]) {
    odd[entry] ^= 1
    odd[exit] ^= 1
  }
  for (const ring of rings) pairAlong(fromSharedKnot(ring, rings), odd)
  for (let knot = odd.indexOf(1); knot >= 0; knot = odd.indexOf(1)) pairNearest(edges, edgesAt, odd, knot)

  const starts = new Map<number, number>()
  if (entry !== undefined) starts.set(part[entry], entry)
  edges.forEach(({ from }) => {
    if (!starts.has(part[from])) starts.set(part[from], from)
  })
  if (exit !== undefined && (entry === undefined || part[entry] !== part[exit])) {
    starts.delete(part[exit])
    starts.set(part[exit], exit)
  }
  return [...starts.values()].map((start) => wayFrom(start, knots, edges, edgesAt))
}

/** For each knot the number of the part that it belongs to. */
function partsOf(edges: readonly NetEdge[], edgesAt: readonly (readonly number[])[]): Int32Array {
  const part = new Int32Array(edgesAt.length).fill(-1)
  let parts = 0
  for (let first = 0; first < part.length; first++) {
    if (part[first] >= 0) continue
    const members = [first]
    part[first] = parts
    for (const knot of members) {
      for (const edge of edgesAt[knot]) {
        const other = edges[edge].from === knot ? edges[edge].to : edges[edge].from
        if (part[other] >= 0) continue
        part[other] = parts
        members.push(other)
      }
    }
    parts++
  }
  return part
}

/** Where contours meet, one that is left with an odd knot hands it on to the other. */
function fromSharedKnot(
  ring: readonly NetEdge[],
  rings: readonly (readonly NetEdge[])[],
): readonly NetEdge[] {
  if (rings.length < 2) return ring
  const others = new Set(
    rings.filter((other) => other !== ring).flatMap((other) => other.map(({ from }) => from)),
  )
  const shared = ring.findIndex(({ from }) => others.has(from))
  return shared > 0 ? [...ring.slice(shared), ...ring.slice(0, shared)] : ring
}

/** Sews every other stretch between the odd knots of a contour again: of the two ways to do so the shorter one. */
function pairAlong(ring: readonly NetEdge[], odd: Uint8Array): void {
  const [again, rest]: [NetEdge[], NetEdge[]] = [[], []]
  let open = false
  for (const edge of ring) {
    if (odd[edge.from]) {
      open = !open
      odd[edge.from] = 0
    }
    ;(open ? again : rest).push(edge)
  }
  const length = (some: readonly NetEdge[]) => some.reduce((sum, edge) => sum + edge.length, 0)
  if (open) odd[ring[0].from] ^= 1
  for (const edge of open || length(again) <= length(rest) ? again : rest) edge.passes++
}

/** Sews the shortest way from an odd knot to another one again. */
function pairNearest(
  edges: readonly NetEdge[],
  edgesAt: readonly (readonly number[])[],
  odd: Uint8Array,
  start: number,
): void {
  const before = new Int32Array(edgesAt.length).fill(-1)
  const queue = [start]
  odd[start] = 0
  for (const knot of queue) {
    if (odd[knot]) {
      odd[knot] = 0
      for (let at = knot; at !== start; ) {
        const edge = edges[before[at]]
        edge.passes++
        at = edge.from === at ? edge.to : edge.from
      }
      return
    }
    for (const edge of edgesAt[knot]) {
      const other = edges[edge].from === knot ? edges[edge].to : edges[edge].from
      if (other === start || before[other] >= 0) continue
      before[other] = edge
      queue.push(other)
    }
  }
}

/** Follows unsewn edges until none is left, and fits in the loops that were passed by. */
function wayFrom(
  start: number,
  knots: readonly Point[],
  edges: readonly NetEdge[],
  edgesAt: readonly (readonly number[])[],
): Point[] {
  const left = Int32Array.from(edges, ({ passes }) => passes)
  const open: { knot: number; by: number }[] = [{ knot: start, by: -1 }]
  const steps: { knot: number; by: number }[] = []
  while (open.length > 0) {
    const { knot, by } = open[open.length - 1]
    const next = straightest(knot, by, knots, edges, edgesAt[knot], left)
    if (next < 0) {
      steps.push(open.pop()!)
      continue
    }
    left[next]--
    open.push({ knot: edges[next].from === knot ? edges[next].to : edges[next].from, by: next })
  }

  // The steps came out from the last to the first.
  const way: Point[] = []
  steps.reverse().forEach(({ knot, by }, i) => {
    if (i > 0) {
      const { from, needles } = edges[by]
      way.push(...(from === steps[i - 1].knot ? needles : needles.toReversed()))
    }
    way.push(knots[knot])
  })
  return way
}

/** Of the edges that are still to be sewn from a knot on the one that turns least. */
function straightest(
  knot: number,
  by: number,
  knots: readonly Point[],
  edges: readonly NetEdge[],
  choices: readonly number[],
  left: Int32Array,
): number {
  const at = knots[knot]
  const way = (edge: number): Point => {
    const { from, to, needles } = edges[edge]
    const next = from === knot ? (needles[0] ?? knots[to]) : (needles[needles.length - 1] ?? knots[from])
    const length = Math.hypot(next.x - at.x, next.y - at.y) || 1
    return { x: (next.x - at.x) / length, y: (next.y - at.y) / length }
  }
  const back = by < 0 ? { x: 0, y: 0 } : way(by)
  let best = -1
  let least = Infinity
  for (const edge of choices) {
    if (left[edge] === 0) continue
    const { x, y } = way(edge)
    const turn = x * back.x + y * back.y
    if (turn < least) {
      least = turn
      best = edge
    }
  }
  return best
}
