// A cut from one corner to the next, or straight on to the other side, carries the edge of one stroke on and parts the
// others from it.
import { type Point, pointDistance, pointMiddle } from '../../src/shared/geometry/point'
import { vectorBetween, vectorCross, vectorDot, vectorUnit } from '../../src/shared/geometry/vector'
import { type Corner, innerCorners, type NodePlace, type Rings } from './corners'
import { isEndOfStroke, isHalfSerif } from './serifs'

export type Cut = readonly [NodePlace, NodePlace]

/** No cut is longer, in stroke widths. */
const LONGEST = 3
/** A cut that ends in corners at both ends is so much better than one that ends at a plain edge. */
const BETWEEN_CORNERS = 0.45
/** What a cut leaves round an eye is at least so thick, in stroke widths. */
const THINNEST_SIDE = 0.4
/** A cut carries on one of the edges of its corner, or runs between them. It may lean out by so much. */
const LEAN = Math.cos((22 * Math.PI) / 180)
/**
 * How much worse a cut is that runs square to the edges of its corner, that carries on a curve in place of a straight edge,
 * or that runs along the edge that it meets.
 */
const LEANS = 2
const CURVES = 4
const SLANTS = 0.6

interface PossibleCut {
  from: Corner
  to: NodePlace
  point: Point
  cost: number
}

/** The cheapest cuts that don't cross, one for each corner. */
export function strokeCuts(rings: Rings, width: number): Cut[] {
  const all = innerCorners(rings, width)
  const ways = all
    .map((corner) => ({ corner, cuts: cutsToEdges(rings, corner, width) }))
    .filter(({ corner, cuts }) => {
      const shortest = cuts.find(({ point }) => staysInside(rings, corner.point, point))
      return !shortest || !isHalfSerif(rings, corner, shortest.to, all, width)
    })
  const corners = ways.map(({ corner }) => corner)
  const possible = [...ways.flatMap(({ cuts }) => cuts), ...cutsBetween(rings, corners, width)]
  possible.sort((a, b) => a.cost - b.cost)

  const cuts: Cut[] = []
  const lines: [Point, Point][] = []
  const used = new Set<Point>()
  for (const { from, to, point } of possible) {
    if (used.has(from.point) || used.has(point)) continue
    if (!staysInside(rings, from.point, point)) continue
    if (lines.some(([a, b]) => cross(a, b, from.point, point))) continue
    if (isEndOfStroke(rings, from, to, width)) {
      // a serif on both sides: its corners want no other cut
      if (corners.some((corner) => corner.point === point)) used.add(from.point).add(point)
      continue
    }
    cuts.push([from, to])
    lines.push([from.point, point])
    used.add(from.point).add(point)
  }
  return cuts
}

const cutsBetween = (rings: Rings, corners: readonly Corner[], width: number): PossibleCut[] =>
  corners.flatMap((from, i) =>
    corners.slice(i + 1).flatMap((to) => {
      const length = pointDistance(from.point, to.point)
      if (length > LONGEST * width || !leadsOn(from, to.point) || !leadsOn(to, from.point)) return []
      if (runsBesideEye(rings, from, to, width)) return []
      return [{ from, to, point: to.point, cost: length * BETWEEN_CORNERS }]
    }),
  )

/** Along the stem of a g a cut would leave a sliver round the eye: its bowl is better cut off above and below. */
function runsBesideEye(rings: Rings, from: Corner, to: Corner, width: number): boolean {
  const middle = pointMiddle(from.point, to.point)
  const eyes = rings
    .filter((_, i) => i !== from.ring && i !== to.ring)
    .map((ring) => Math.min(...ring.map((point) => pointDistance(point, middle))) / width)
    .sort((a, b) => a - b)
  // The waist of an 8 has one on either side.
  return eyes[0] < THINNEST_SIDE && !(eyes[1] < 2 * THINNEST_SIDE)
}

/** Cuts from a corner straight on to the other side, the best first. */
function cutsToEdges(rings: Rings, from: Corner, width: number): PossibleCut[] {
  const cuts: PossibleCut[] = []
  rings.forEach((points, ring) => {
    points.forEach((point, node) => {
      const length = pointDistance(from.point, point)
      if (length > LONGEST * width || length < 1e-6 || !leadsOn(from, point)) return
      const edge = vectorUnit(vectorBetween(points.at(node - 1)!, points[(node + 1) % points.length]))
      // the eye of a bowl runs along its stem anyway
      const slant =
        ring === from.ring ? Math.abs(vectorDot(edge, vectorBetween(from.point, point))) / length : 0
      const cost = length * (1 + lean(from, point) + SLANTS * slant)
      cuts.push({ from, to: { ring, node }, point, cost })
    })
  })
  return cuts.sort((a, b) => a.cost - b.cost)
}

/** Whether the way from a corner to a place leads on into the letter between the corner's two edges carried on. */
function leadsOn({ point, bend: { into, out } }: Corner, to: Point): boolean {
  const way = vectorUnit(vectorBetween(point, to))
  const back = { x: -out.x, y: -out.y }
  if (vectorCross(into, way) >= 0 && vectorCross(way, back) >= 0) return true
  return Math.max(vectorDot(way, into), vectorDot(way, back)) >= LEAN
}

/** 0 for a cut that carries on a straight edge of its corner. */
function lean({ point, bend: { into, out }, curves }: Corner, to: Point): number {
  const way = vectorUnit(vectorBetween(point, to))
  const off = (along: number) => LEANS * Math.sqrt(Math.max(0, 1 - along * along))
  return Math.min(
    off(Math.max(0, vectorDot(way, into))) + CURVES * curves.into,
    off(Math.max(0, -vectorDot(way, out))) + CURVES * curves.out,
  )
}

const side = (a: Point, b: Point, p: Point) => (b.x - a.x) * (p.y - a.y) - (b.y - a.y) * (p.x - a.x)

const cross = (a: Point, b: Point, c: Point, d: Point): boolean =>
  side(a, b, c) * side(a, b, d) < 0 && side(c, d, a) * side(c, d, b) < 0

function staysInside(rings: Rings, from: Point, to: Point): boolean {
  const { x, y } = pointMiddle(from, to)
  let inside = false
  for (const ring of rings) {
    for (let i = 0, j = ring.length - 1; i < ring.length; j = i++) {
      const a = ring[j]
      const b = ring[i]
      if (a.y > y !== b.y > y && x < ((b.x - a.x) * (y - a.y)) / (b.y - a.y) + a.x) inside = !inside
      if (a === from || a === to || b === from || b === to) continue
      if (cross(a, b, from, to)) return false
    }
  }
  return inside
}
