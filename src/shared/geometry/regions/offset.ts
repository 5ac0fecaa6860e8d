// Regions grown or shrunk by a distance, and the area that a pen covers on its way.
import { degrees } from '../angle'
import { arcStepDeg } from '../arc-step'
import type { Point } from '../point'
import { ringSimplified } from '../polyline-simplified'
import { ringsOverlaid } from './overlay'
import type { Region } from './region'
import { plainRegions, regionsRings } from './region-operations'

/** How an offset goes round the corners that it leaves open: `pointed` ones keep their point unless it is a spike. */
export type Joint = 'round' | 'pointed'

/** A point may usually reach this far out, in offset distances; sharper corners are rounded. */
const LONGEST_POINT = 2
/** Points that an outline can do without at this tolerance, in document units: in a narrow bay each would cross many. */
const IDLE_POINT = 0.1

/** The regions grown by a distance, or shrunk by a negative one. */
export function regionsGrown(
  regions: readonly Region[],
  distance: number,
  joint: Joint = 'round',
  longestPoint = LONGEST_POINT,
): Region[] {
  if (distance === 0) return [...regions]
  return pathsGrown(
    regionsRings(regions).map((ring) => ringSimplified(ring, IDLE_POINT)),
    distance,
    joint === 'pointed' ? longestPoint : 0,
  )
}

/** The area that a round pen of this width covers on its way along a line. */
export function lineStroked(line: readonly Point[], width: number): Region[] {
  const thereAndBack = [...line, ...line.slice(1, -1).reverse()]
  return pathsGrown([thereAndBack], width / 2, 0)
}

function pathsGrown(rings: readonly (readonly Point[])[], distance: number, longestPoint: number): Region[] {
  const paths = rings.map((ring) => offsetPath(ring, distance, longestPoint))
  return plainRegions(ringsOverlaid([paths])((windings, at) => windings[at] > 0))
}

/**
 * The way round a ring at a distance to its left on screen, where the outside of a region is. It crosses itself where
 * the offset closes a bay or a neck; what belongs to the grown ring is what it runs round clockwise.
 */
function offsetPath(ring: readonly Point[], distance: number, longestPoint: number): Point[] {
  const nodes: Point[] = []
  for (let i = 0, before = ring[ring.length - 1]; i < ring.length; before = ring[i++]) {
    if (ring[i].x !== before.x || ring[i].y !== before.y) nodes.push(ring[i])
  }
  const count = nodes.length
  if (count < 2) return []
  const steepest = arcStepDeg(Math.abs(distance))
  const path: Point[] = []
  let into = wayOut(nodes[count - 1], nodes[0])
  for (let i = 0; i < count; i++) {
    const node = nodes[i]
    const out = wayOut(node, nodes[i + 1 < count ? i + 1 : 0])
    goRound(path, node, into, out, distance, longestPoint, steepest)
    into = out
  }
  return path
}

/** An edge: how long it is, and the way to its left on screen. */
interface WayOut {
  readonly length: number
  readonly x: number
  readonly y: number
}

function wayOut(from: Point, to: Point): WayOut {
  const length = Math.hypot(to.x - from.x, to.y - from.y)
  return { length, x: (to.y - from.y) / length, y: (from.x - to.x) / length }
}

/** Leads the path round a node, from the offset of the edge that comes there to that of the one that leaves it. */
function goRound(
  path: Point[],
  node: Point,
  into: WayOut,
  out: WayOut,
  distance: number,
  longestPoint: number,
  steepest: number,
): void {
  const cross = into.x * out.y - into.y * out.x
  const dot = into.x * out.x + into.y * out.y
  const turnsBack = dot < -1 + 1e-9
  const turn = turnsBack ? Math.PI * Math.sign(distance) : Math.atan2(cross, dot)
  const add = (outX: number, outY: number) =>
    path.push({ x: node.x + outX * distance, y: node.y + outY * distance })

  if (turn * distance > 0) {
    // the offset edges leave a gap
    const steps = Math.ceil(degrees(Math.abs(turn)) / steepest)
    const pointed = (1 + dot) * longestPoint ** 2 >= 2
    if (steps > 1 && !pointed) {
      for (let k = 0; k <= steps; k++) {
        const cos = Math.cos((turn * k) / steps)
        const sin = Math.sin((turn * k) / steps)
        add(into.x * cos - into.y * sin, into.x * sin + into.y * cos)
      }
      return
    }
  } else if (Math.abs(distance * Math.tan(turn / 2)) > Math.min(into.length, out.length) / 2) {
    add(into.x, into.y)
    path.push({ x: node.x, y: node.y })
    add(out.x, out.y)
    return
  }
  // the offset edges meet
  add((into.x + out.x) / (1 + dot), (into.y + out.y) / (1 + dot))
}
