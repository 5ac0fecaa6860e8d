// A ring cut into triangles that are as even as they can be (a constrained Delaunay triangulation). Their inner edges run
// across the parts of a shape, from one side to the other: they tell how wide it is and which way it goes.
import type { Point } from './point'
import { ringIsClockwise } from './ring'

/** The nodes that make a triangle with an edge: one for an edge of the ring, two for one across it, none for any other. */
export type Apexes = (from: number, to: number) => readonly number[]

const NONE: readonly number[] = []

/** Edges that are turned for each node: a handful in a proper ring. */
const MOST_TURNS = 50

/** The ring must not cross itself, nor have three nodes on one line. */
export function ringTriangles(ring: readonly Point[]): Apexes {
  const count = ring.length
  const edgeOf = (a: number, b: number) => (a < b ? a * count + b : b * count + a)
  const apexes = new Map<number, number[]>()
  const addApex = (from: number, to: number, apex: number) => {
    const edge = edgeOf(from, to)
    const known = apexes.get(edge)
    if (known) known.push(apex)
    else apexes.set(edge, [apex])
  }
  for (const [a, b, c] of earsCut(ring)) {
    addApex(a, b, c)
    addApex(b, c, a)
    addApex(c, a, b)
  }

  // An edge whose two triangles lie in each other's circles is turned, until none is left.
  const open = [...apexes.keys()]
  const replace = (a: number, b: number, before: number, after: number) => {
    const edge = edgeOf(a, b)
    const known = apexes.get(edge)!
    known[known.indexOf(before)] = after
    open.push(edge)
  }
  // In a ring that crosses itself that may never come about.
  let turnsLeft = MOST_TURNS * count
  for (let edge = open.pop(); edge !== undefined && turnsLeft > 0; edge = open.pop()) {
    const facing = apexes.get(edge)
    if (!facing || facing.length < 2) continue
    const c = facing[0]
    const d = facing[1]
    const b = edge % count
    const a = (edge - b) / count
    if (!isInCircle(ring[a], ring[b], ring[c], ring[d])) continue
    turnsLeft--
    apexes.delete(edge)
    apexes.set(edgeOf(c, d), [a, b])
    replace(a, c, b, d)
    replace(b, c, a, d)
    replace(a, d, b, c)
    replace(b, d, a, c)
  }
  return (from, to) => apexes.get(edgeOf(from, to)) ?? NONE
}

/** Twice the area of a triangle, above 0 when it runs clockwise on screen. */
const area = (a: Point, b: Point, c: Point) => (b.x - a.x) * (c.y - a.y) - (b.y - a.y) * (c.x - a.x)

/** Whether d lies inside the circle through the others, by more than rounding. It is asked so often that nothing is made for it. */
function isInCircle(a: Point, b: Point, c: Point, d: Point): boolean {
  const ax = a.x - d.x
  const ay = a.y - d.y
  const bx = b.x - d.x
  const by = b.y - d.y
  const cx = c.x - d.x
  const cy = c.y - d.y
  const a2 = ax * ax + ay * ay
  const b2 = bx * bx + by * by
  const c2 = cx * cx + cy * cy
  const inside = a2 * (bx * cy - by * cx) + b2 * (cx * ay - cy * ax) + c2 * (ax * by - ay * bx)
  return inside * Math.sign(area(a, b, c)) > 1e-9 * (a2 + b2 + c2) ** 2
}

type Triangle = readonly [number, number, number]

/** Any triangulation: one corner after another is cut off that holds no other node. */
function earsCut(ring: readonly Point[]): Triangle[] {
  const rest = ring.map((_, i) => i)
  if (!ringIsClockwise(ring)) rest.reverse()
  // Only nodes where the ring bends inward can lie in a corner. They turn outward for good when neighbours go.
  const bendsInward = new Uint8Array(ring.length)
  const isInward = (at: number) => {
    const before = rest[(at || rest.length) - 1]
    const after = rest[at + 1 < rest.length ? at + 1 : 0]
    return area(ring[before], ring[rest[at]], ring[after]) <= 0
  }
  rest.forEach((node, at) => {
    bendsInward[node] = isInward(at) ? 1 : 0
  })
  const inward = rest.filter((node) => bendsInward[node])
  const look = (at: number) => {
    const node = rest[at]
    if (!bendsInward[node] || isInward(at)) return
    bendsInward[node] = 0
    inward.splice(inward.indexOf(node), 1)
  }

  const triangles: Triangle[] = []
  let at = 0
  let misses = 0
  while (rest.length > 2) {
    const before = rest[(at || rest.length) - 1]
    const ear = rest[at]
    const after = rest[at + 1 < rest.length ? at + 1 : 0]
    // A ring that touches itself may leave no proper ear: then any corner goes.
    if (misses > rest.length || (!bendsInward[ear] && isEar(ring, inward, before, ear, after))) {
      triangles.push([before, ear, after])
      rest.splice(at, 1)
      if (bendsInward[ear]) inward.splice(inward.indexOf(ear), 1)
      misses = 0
      look((at + rest.length - 1) % rest.length)
      look(at % rest.length)
    } else misses++
    // On from there, so that the triangles don't all meet in one node.
    at = (at + 1) % rest.length
  }
  return triangles
}

function isEar(
  ring: readonly Point[],
  inward: readonly number[],
  before: number,
  ear: number,
  after: number,
): boolean {
  const a = ring[before]
  const b = ring[ear]
  const c = ring[after]
  for (const i of inward) {
    const point = ring[i]
    if (area(a, b, point) < 0 || area(b, c, point) < 0 || area(c, a, point) < 0) continue
    if (i !== before && i !== ear && i !== after) return false
  }
  return true
}
