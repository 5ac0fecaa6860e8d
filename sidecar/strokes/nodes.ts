// The outline of a letter as rings of nodes that lie so near to each other that every part is crossed from node to node.
import { type Point, pointBetween, pointDistance } from '../../src/shared/geometry/point'
import { ringLength } from '../../src/shared/geometry/ring'

/** A place on the edge of a letter or of a part of it. Rings run clockwise on screen, holes the other way. */
export interface Node extends Point {
  /** Whether the edge to the next node is no outline of the letter, but a cut through it. */
  cut: boolean
}

/** Nodes on one line are moved off it by this, in units: no triangle is flat then. */
const OFF_THE_LINE = 1e-3

/** Nodes lie no farther apart than this share of the letter's thickness there, nor nearer than a step of this many units. */
const SHARE_OF_THICKNESS = 0.6
const LEAST_STEP = 6
/** However long its edge is, a letter has no more nodes than about this: what is drawn so large is damaged. */
const MOST_NODES = 4000

/** The rings of an outline with nodes a step apart, and nearer to each other along thin strokes. */
export function nodeRings(outline: readonly (readonly Point[])[], step: number): Node[][] {
  const coarse = outline.map((ring) => mergedSteps(ring, step / 3)).map((ring) => withNodes(ring, () => step))
  const edge = coarse.reduce((length, ring) => length + ringLength(ring), 0)
  const least = Math.max(LEAST_STEP, edge / MOST_NODES)
  return coarse.map((ring) =>
    withNodes(ring, (from, to) =>
      Math.min(step, Math.max(least, SHARE_OF_THICKNESS * thicknessAt(coarse, from, to))),
    ),
  )
}

const withNodes = (ring: readonly Point[], stepOf: (from: Point, to: Point) => number): Node[] =>
  ring.flatMap((from, i) => {
    const to = ring[(i + 1) % ring.length]
    const length = pointDistance(from, to)
    const count = Math.max(1, Math.round(length / stepOf(from, to)))
    return Array.from({ length: count }, (_, part) => {
      const share = part / count
      const off = length > 0 ? (4 * share * (1 - share) * OFF_THE_LINE * count) / length : 0
      const { x, y } = pointBetween(from, to, share)
      return { x: x + (to.y - from.y) * off, y: y - (to.x - from.x) * off, cut: false }
    })
  })

/** How far it is from the middle of an edge straight through the letter to the other side. */
function thicknessAt(rings: readonly (readonly Point[])[], from: Point, to: Point): number {
  const x = (from.x + to.x) / 2
  const y = (from.y + to.y) / 2
  // the inside lies to the right
  const [wayX, wayY] = [from.y - to.y, to.x - from.x]
  let nearest = Infinity
  for (const ring of rings) {
    for (let i = 0, j = ring.length - 1; i < ring.length; j = i++) {
      const a = ring[j]
      const b = ring[i]
      const sideA = wayX * (a.y - y) - wayY * (a.x - x)
      const sideB = wayX * (b.y - y) - wayY * (b.x - x)
      if (sideA > 0 === sideB > 0 || a === from) continue
      const share = sideA / (sideA - sideB)
      const along = (a.x + (b.x - a.x) * share - x) * wayX + (a.y + (b.y - a.y) * share - y) * wayY
      if (along > 0 && along < nearest) nearest = along
    }
  }
  return nearest / (Math.hypot(wayX, wayY) || 1)
}

/** A bend of more than this is a corner, which keeps its place however near its neighbours are. */
const CORNER = Math.cos((25 * Math.PI) / 180)

/** The ring without nodes nearer to each other than a step, but for corners. */
function mergedSteps(ring: readonly Point[], step: number): Point[] {
  const kept: Point[] = []
  ring.forEach((point, i) => {
    const before = ring[(i + ring.length - 1) % ring.length]
    const after = ring[(i + 1) % ring.length]
    const into = pointDistance(before, point)
    const out = pointDistance(point, after)
    const bend =
      ((point.x - before.x) * (after.x - point.x) + (point.y - before.y) * (after.y - point.y)) / (into * out)
    const last = kept[kept.length - 1]
    if (!last || bend < CORNER || pointDistance(last, point) >= step) kept.push(point)
  })
  return kept
}
