// What one thread sews of a cross stitch: patches of crosses, and the outlines of arms that have no room for any. All hang
// together as a tree, each by the place where it comes nearest to the others.
import { NearestPoints } from '../../../src/shared/geometry/nearest-points'
import { type Point, pointDistance } from '../../../src/shared/geometry/point'
import { RUNNING_STITCH } from '../run-stitches'
import { SHORTEST_STITCH } from '../thread'
import { type CrossGrid, type GridCorner, sewCrosses } from './crosses'
import { smoothRun } from './smooth-run'

/** Sewn in one go, but for what hangs on it. */
export interface CrossPart {
  /** Where the thread may come from other parts and leave for them: the corners of crosses, or needle points. */
  stops: ReadonlyMap<number, Point>
  /** From stop to stop; where none are given, the part chooses. It passes by those at which others hang. */
  needles(ends: { begin?: number; end?: number }, hanging: ReadonlySet<number>): CrossNeedle[]
  joints: CrossJoint[]
}

export interface CrossNeedle {
  place: Point
  stop?: number
}

export interface PartStop {
  part: CrossPart
  stop: number
}

/** Where the thread leaves a part for another one. */
export interface CrossJoint {
  stop: number
  to: CrossPart
  toStop: number
}

/** Legs that lie in line are sewn in one stitch, no longer than this. In document units. */
const LEGS_IN_ONE = 36
/** Stitches round an arm leave its outline by no more than this, and are no shorter than that. */
const BESIDE = 0.5
const SHORTEST = 9

/** Crosses that hang together. */
export function crossPatch(
  grid: CrossGrid,
  cells: readonly number[],
  placeOf: (corner: GridCorner) => Point,
): CrossPart {
  const corners = new Set(cells.flatMap((cell) => grid.cornersOf(cell)))
  return {
    stops: new Map(Array.from(corners, (corner) => [corner, placeOf(grid.corner(corner))])),
    joints: [],
    needles(ends, hanging) {
      const way = sewCrosses(grid, cells, ends).map((corner): CrossNeedle => {
        const isStop = Number.isInteger(corner.column)
        return { place: placeOf(corner), ...(isStop && { stop: corner.row * grid.width + corner.column }) }
      })
      const kept: CrossNeedle[] = []
      way.forEach((needle, i) => {
        const { place, stop } = needle
        const next = way[i + 1]
        if (kept.length > 0 && next && stop !== undefined && !hanging.has(stop)) {
          const before = kept[kept.length - 1].place
          const length = pointDistance(before, next.place)
          const isInLine = pointDistance(before, place) + pointDistance(place, next.place) < length + 1e-6
          const areCorners = next.stop !== undefined && way[i - 1].stop !== undefined
          if (areCorners && isInLine && length < LEGS_IN_ONE) return
        }
        kept.push(needle)
      })
      return kept
    },
  }
}

/** A run along a ring. Where this comes to crosses, it shares their needle points. */
export function armOutline(ring: readonly Point[], crosses: StopFinder): CrossPart {
  const run = smoothRun([...ring, ring[0]], { stitch: RUNNING_STITCH, shortest: SHORTEST, beside: BESIDE })
    .slice(1)
    .map((place) => {
      const corner = crosses(place)
      return corner.distance < SHORTEST_STITCH ? corner.place : place
    })
  return {
    stops: new Map(run.map((place, stop) => [stop, place])),
    joints: [],
    needles({ begin = 0, end = begin }) {
      const onward = (end - begin + run.length) % run.length
      return Array.from({ length: run.length + onward + 1 }, (_, i) => {
        const stop = (begin + i) % run.length
        return { place: run[stop], stop }
      })
    },
  }
}

/** Answers the stop nearest to a place. */
export type StopFinder = (near: Point) => PartStop & { place: Point; distance: number }

export function stopFinder(parts: readonly CrossPart[]): StopFinder {
  const stops = parts.flatMap((part) => Array.from(part.stops, ([stop, place]) => ({ part, stop, place })))
  const places = NearestPoints.of(stops.map(({ place }) => place))
  return (near) => {
    const nearest = stops[places.nearest(near)!]
    return { ...nearest, distance: pointDistance(nearest.place, near) }
  }
}

/** Joins all parts to one tree: each in turn where it comes nearest to those before. */
export function joinParts([first, ...others]: readonly CrossPart[]): void {
  const nearest = new Map<CrossPart, { joint: CrossJoint; distance: number }>()
  const lookFrom = (part: CrossPart) => {
    const find = stopFinder([part])
    for (const other of others) {
      for (const [toStop, place] of other.stops) {
        const { stop, distance } = find(place)
        if (distance < (nearest.get(other)?.distance ?? Infinity))
          nearest.set(other, { joint: { stop, to: part, toStop }, distance })
      }
    }
  }
  lookFrom(first)
  while (others.length > 0) {
    const next = others.reduce((best, other) =>
      nearest.get(other)!.distance < nearest.get(best)!.distance ? other : best,
    )
    others.splice(others.indexOf(next), 1)
    const { stop, to, toStop } = nearest.get(next)!.joint
    to.joints.push({ stop, to: next, toStop })
    next.joints.push({ stop: toStop, to, toStop: stop })
    lookFrom(next)
  }
}
