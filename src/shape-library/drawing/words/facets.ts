// Low-poly drawings: an outline of straight edges with a window in every facet.
import { turnAngle } from '../../../shared/geometry/angle'
import { type Point, pointDistance } from '../../../shared/geometry/point'
import { ringArea, ringIsClockwise } from '../../../shared/geometry/ring'
import {
  type Vector,
  vectorBetween,
  vectorCross,
  vectorRight,
  vectorUnit,
} from '../../../shared/geometry/vector'
import type { Node } from '../node'
import { Piece } from '../piece'
import { pointOff } from './ways'

/** Named places: places`top 0 -64, left -20 -30`. */
export const places = (texts: TemplateStringsArray, ...values: readonly number[]): Record<string, Point> =>
  Object.fromEntries(
    String.raw({ raw: texts }, ...values)
      .split(',')
      .filter((entry) => entry.trim())
      .map((entry) => {
        const [name, x, y] = entry.trim().split(/\s+/)
        if (!Number.isFinite(Number(x)) || !Number.isFinite(Number(y)))
          throw new Error(`"${entry.trim()}" is no place`)
        return [name, { x: Number(x), y: Number(y) }]
      }),
  )

interface FacetOptions {
  /** Material along the outline, and on each side of an edge between two facets. */
  readonly rim?: number
  readonly wall?: number
  /** Facets with a sharper corner, in degrees, get no window. */
  readonly sharpest?: number
}

/**
 * Draws facets by the names of their corners: lowPoly(places`…`, 'a b c d', 'a b c, c d a'). Windows that would be slivers
 * stay closed.
 */
export function lowPoly(
  spots: Readonly<Record<string, Point>>,
  outline: string,
  facets: string,
  { rim = 3.6, wall = 3, sharpest = 34 }: FacetOptions = {},
): Piece {
  const place = (name: string): Point => {
    if (!spots[name]) throw new Error(`There is no place named "${name}"`)
    return spots[name]
  }
  const outer = outline.split(' ')
  const isOnRim = (a: string, b: string) => {
    const steps = Math.abs(outer.indexOf(a) - outer.indexOf(b))
    return outer.includes(a) && outer.includes(b) && (steps === 1 || steps === outer.length - 1)
  }
  const panes = facets.split(', ').flatMap((facet) => {
    const names = facet.split(' ')
    const walls = names.map((name, i) => (isOnRim(name, names[(i + 1) % names.length]) ? rim : wall))
    const pane = shrunk(names.map(place), walls)
    return pane && ringArea(pane) > LEAST_WINDOW && sharpestCorner(pane) >= sharpest
      ? [new Piece(blunted(pane)).straight()]
      : []
  })
  return new Piece(outer.map(place)).straight().holed(panes)
}

/** The window in a facet whose sides are so wide; null when there is no room for one. */
export function pane(corners: readonly Point[], wall: number): Piece | null {
  const ring = shrunk(
    corners,
    corners.map(() => wall),
  )
  return ring && new Piece(ring).straight()
}

/** Straight edges with windows, in whose corners no needle sticks. */
export const paned = (outline: Piece, ...windows: readonly (Piece | readonly Piece[])[]): Piece =>
  outline.holed(windows.flat().map((window) => new Piece(blunted(window.nodes)))).straight()

/** Smaller windows are not worth their edges. */
const LEAST_WINDOW = 6

/** The polygon with each side moved inwards by a distance of its own; null when nothing is left. */
function shrunk(ring: readonly Point[], walls: readonly number[]): Point[] | null {
  const inwards = ringIsClockwise(ring) ? 1 : -1
  const sides = ring.map((point, i) => {
    const way = vectorUnit(vectorBetween(point, ring[(i + 1) % ring.length]))
    return { way, from: pointOff(point, vectorRight(way), inwards * walls[i]) }
  })
  const pane = sides.map((side, i) => meeting(sides[(i + ring.length - 1) % ring.length], side))
  return ringIsClockwise(pane) === ringIsClockwise(ring) ? pane : null
}

interface Line {
  readonly from: Point
  readonly way: Vector
}

const meeting = (a: Line, b: Line): Point =>
  pointOff(a.from, a.way, vectorCross(vectorBetween(a.from, b.from), b.way) / vectorCross(a.way, b.way))

const cornerAngles = (ring: readonly Point[]): number[] =>
  ring.map(
    (point, i) =>
      180 -
      Math.abs(turnAngle(ring[(i + ring.length - 1) % ring.length], point, ring[(i + 1) % ring.length])),
  )

const sharpestCorner = (ring: readonly Point[]): number => Math.min(...cornerAngles(ring))

/** Cuts off corners in which a needle would stick: those sharper than this, in degrees, by so much along both edges. */
export function blunted(ring: readonly Node[], sharpest = 42, cut = 1.6): Node[] {
  const angles = cornerAngles(ring)
  return ring.flatMap((node, i) => {
    if (angles[i] >= sharpest) return [node]
    return [ring[(i + ring.length - 1) % ring.length], ring[(i + 1) % ring.length]].map((next) =>
      pointOff(node, vectorUnit(vectorBetween(node, next)), Math.min(cut, pointDistance(node, next) / 2)),
    )
  })
}
