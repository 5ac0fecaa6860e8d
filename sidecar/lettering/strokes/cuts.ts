// Where strokes meet, the outline has corners that run into the letter. A cut from one to the next, or straight on to
// the other side, carries the edge of one stroke on and parts the others from it.
import { type Point, pointDistance, pointMiddle } from '../../../src/shared/geometry/point'
import { ringArea } from '../../../src/shared/geometry/ring'
import {
  type Vector,
  vectorBetween,
  vectorCross,
  vectorDot,
  vectorUnit,
} from '../../../src/shared/geometry/vector'
import { type Bend, ringBends, sharpestNodes } from './bends'
import type { Node } from './nodes'

/** A node of a letter, by its ring and its place in it. */
export interface Place {
  ring: number
  node: number
}
export type Cut = readonly [Place, Place]

/** Corners bend by at least this much, measured so far to either side, in stroke widths. */
const LEAST_BEND = (40 * Math.PI) / 180
const BEND_REACH = 0.18
/** The inside of a tight curve bends less the nearer one looks; a corner doesn't, unless it is rounded and sharp. */
const NEAR_REACH = 0.06
const NEAR_SHARE = 0.75
const SHARP_BEND = (80 * Math.PI) / 180
const CORNERS_APART = 0.25
/** No cut is longer, in stroke widths. */
const LONGEST = 3
/** A cut that ends in corners at both ends is so much better than one that ends at a plain edge. */
const BETWEEN_CORNERS = 0.45
/** A cut carries on one of the edges of its corner, or runs between them. It may lean out by so much. */
const LEAN = Math.cos((22 * Math.PI) / 180)

/** How much worse a cut is that runs square to the edges of its corner, or along the edge that it meets. */
const LEANS = 2
const SLANTS = 0.6

interface Corner extends Place {
  point: Point
  bend: Bend
}

export function strokeCuts(rings: readonly (readonly Node[])[], width: number): Cut[] {
  const corners = meetingCorners(rings, width)
  const found: Found[] = []
  corners.forEach((from, i) => {
    for (const to of corners.slice(i + 1)) {
      const length = pointDistance(from.point, to.point)
      if (length > LONGEST * width || !leadsOn(from, to.point) || !leadsOn(to, from.point)) continue
      found.push({ from, to, point: to.point, cost: length * BETWEEN_CORNERS })
    }
    found.push(...cutsToEdges(rings, from, width))
  })
  found.sort((a, b) => a.cost - b.cost)

  const cuts: Cut[] = []
  const lines: [Point, Point][] = []
  const used = new Set<Point>()
  for (const { from, to, point } of found) {
    if (used.has(from.point) || used.has(point)) continue
    if (!staysInside(rings, from.point, point)) continue
    if (lines.some(([a, b]) => cross(a, b, from.point, point))) continue
    const isBetween = corners.some((corner) => corner.point === point)
    if (isEndOfStroke(rings, from, to, width)) {
      // a serif on both sides: its corners want no other cut
      if (isBetween) used.add(from.point).add(point)
      continue
    }
    cuts.push([from, to])
    lines.push([from.point, point])
    used.add(from.point).add(point)
  }
  return cuts
}

interface Found {
  from: Corner
  to: Place
  point: Point
  cost: number
}

/** Cuts from a corner straight on to the other side. */
const cutsToEdges = (rings: readonly (readonly Node[])[], from: Corner, width: number): Found[] =>
  rings.flatMap((points, ring) =>
    points.flatMap((point, node) => {
      const length = pointDistance(from.point, point)
      if (length > LONGEST * width || length < 1e-6 || !leadsOn(from, point)) return []
      const edge = vectorUnit(vectorBetween(points.at(node - 1)!, points[(node + 1) % points.length]))
      const slant = Math.abs(vectorDot(edge, vectorBetween(from.point, point))) / length
      const cost = length * (1 + LEANS * lean(from, point) + SLANTS * slant)
      return [{ from, to: { ring, node }, point, cost }]
    }),
  )

/** The corners between strokes, without those of serifs. */
function meetingCorners(rings: readonly (readonly Node[])[], width: number): Corner[] {
  const corners = rings.flatMap((points, ring) => {
    const bends = ringBends(points, BEND_REACH * width)
    const near = ringBends(points, NEAR_REACH * width)
    const sharp = sharpestNodes(
      points,
      bends.map(({ turn }, i) => (-turn > SHARP_BEND || near[i].turn <= NEAR_SHARE * turn ? -turn : 0)),
      LEAST_BEND,
      CORNERS_APART * width,
    )
    return sharp.map((node): Corner => ({ ring, node, point: points[node], bend: bends[node] }))
  })
  return corners.filter((corner) => {
    const [nearest] = cutsToEdges(rings, corner, width)
      .filter(({ point }) => staysInside(rings, corner.point, point))
      .sort((a, b) => a.cost - b.cost)
    return !nearest || !isSerif(rings, nearest, corners, width)
  })
}

/** A serif is so short, in stroke widths, has so little area, and no corner where another stroke would leave it. */
const LONGEST_SERIF = 1.1
const LARGEST_SERIF = 0.6

function isSerif(
  rings: readonly (readonly Node[])[],
  { from, to }: Found,
  corners: readonly Corner[],
  width: number,
): boolean {
  if (from.ring !== to.ring) return false
  const ring = rings[from.ring]
  const part = smallerPart(ring, from.node, to.node)
  if (ringArea(part) > LARGEST_SERIF * width * width) return false
  const mouth = pointMiddle(ring[from.node], ring[to.node])
  if (part.some((point) => pointDistance(mouth, point) > LONGEST_SERIF * width)) return false
  return !corners.some(({ point }) => point !== from.point && part.includes(point as Node))
}

function smallerPart(ring: readonly Node[], from: number, to: number): readonly Node[] {
  const [a, b] = from < to ? [from, to] : [to, from]
  const parts = [ring.slice(a, b + 1), [...ring.slice(b), ...ring.slice(0, a + 1)]]
  return ringArea(parts[0]) < ringArea(parts[1]) ? parts[0] : parts[1]
}

/** Whether the way from a corner to a place leads on into the letter between the corner's two edges carried on. */
function leadsOn({ point, bend: { into, out } }: Corner, to: Point): boolean {
  const way = vectorUnit(vectorBetween(point, to))
  const back = { x: -out.x, y: -out.y }
  if (vectorCross(into, way) >= 0 && vectorCross(way, back) >= 0) return true
  return Math.max(vectorDot(way, into), vectorDot(way, back)) >= LEAN
}

/** 0 for a cut that carries on an edge of its corner, up to 1 for one that runs square to both. */
function lean({ point, bend: { into, out } }: Corner, to: Point): number {
  const way = vectorUnit(vectorBetween(point, to))
  const along = Math.max(vectorDot(way, into), -vectorDot(way, out))
  return Math.sqrt(Math.max(0, 1 - along * along))
}

const side = (a: Point, b: Point, p: Point) => (b.x - a.x) * (p.y - a.y) - (b.y - a.y) * (p.x - a.x)

const cross = (a: Point, b: Point, c: Point, d: Point): boolean =>
  side(a, b, c) * side(a, b, d) < 0 && side(c, d, a) * side(c, d, b) < 0

function staysInside(rings: readonly (readonly Node[])[], from: Point, to: Point): boolean {
  const middle = pointMiddle(from, to)
  let inside = false
  for (const ring of rings) {
    for (let i = 0, j = ring.length - 1; i < ring.length; j = i++) {
      const a = ring[j]
      const b = ring[i]
      if (
        a.y > middle.y !== b.y > middle.y &&
        middle.x < ((b.x - a.x) * (middle.y - a.y)) / (b.y - a.y) + a.x
      )
        inside = !inside
      if (a === from || a === to || b === from || b === to) continue
      if (cross(a, b, from, to)) return false
    }
  }
  return inside
}

/** What a cut would take off is no stroke when it is so shallow, in widths of its mouth: a serif, or a mere corner. */
const SHALLOW = 0.7
/** Nor when it has so little area, in squares of the stroke width. */
const CRUMB = 0.12

function isEndOfStroke(rings: readonly (readonly Node[])[], from: Place, to: Place, width: number): boolean {
  if (from.ring !== to.ring) return false
  const part = smallerPart(rings[from.ring], from.node, to.node)
  if (ringArea(part) < CRUMB * width * width) return true
  const mouth = vectorBetween(part[0], part[part.length - 1])
  const chord = Math.max(1e-6, Math.hypot(mouth.x, mouth.y))
  const way: Vector = { x: mouth.x / chord, y: mouth.y / chord }
  let depth = 0
  let least = 0
  let most = chord
  for (const point of part) {
    const off = vectorBetween(part[0], point)
    depth = Math.max(depth, Math.abs(vectorCross(way, off)))
    least = Math.min(least, vectorDot(way, off))
    most = Math.max(most, vectorDot(way, off))
  }
  return depth < SHALLOW * Math.max(chord, 0.8 * width) && most - least > 1.3 * chord
}
