// The outline of a letter as rings of nodes that lie so near to each other that every part is crossed from node to node.
import { type Point, pointBetween, pointDistance } from '../../../src/shared/geometry/point'
import type { Region } from '../../../src/shared/geometry/regions/region'
import { regionsRings } from '../../../src/shared/geometry/regions/region-operations'

/** A place on the edge of a letter or of a part of it. Rings run clockwise on screen, holes the other way. */
export interface Node extends Point {
  /** Whether the edge to the next node is no outline of the letter, but a cut through it. */
  cut: boolean
}

/** Nodes on one line are moved off it by this, in units: no triangle is flat then. */
const OFF_THE_LINE = 1e-3

export const nodeRings = (outline: readonly Region[], step: number): Node[][] =>
  regionsRings(outline).map((ring) => ringNodes(ring, step))

function ringNodes(ring: readonly Point[], step: number): Node[] {
  return mergedSteps(ring, step / 3).flatMap((from, i, nodes) => {
    const to = nodes[(i + 1) % nodes.length]
    const length = pointDistance(from, to)
    const count = Math.max(1, Math.round(length / step))
    return Array.from({ length: count }, (_, part) => {
      const share = part / count
      const off = length > 0 ? (4 * share * (1 - share) * OFF_THE_LINE * count) / length : 0
      const { x, y } = pointBetween(from, to, share)
      return { x: x + (to.y - from.y) * off, y: y - (to.x - from.x) * off, cut: false }
    })
  })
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
