// A closed fill of rings that follow the outline, each joined to the next: a cord laid round and round. It is sewn from
// the innermost ring outwards, so that the ways to where parts of the region begin stay beneath.
import { turnAngle } from '../../../src/shared/geometry/angle'
import { type Point, pointBetween, pointDistance, pointMiddle } from '../../../src/shared/geometry/point'
import {
  polylineAt,
  polylineNearest,
  polylinePart,
  polylineStations,
} from '../../../src/shared/geometry/polyline'
import { ringSimplified } from '../../../src/shared/geometry/polyline-simplified'
import { regionsGrown } from '../../../src/shared/geometry/regions/offset'
import { regionsRings } from '../../../src/shared/geometry/regions/region-operations'
import { ringArea, ringLength } from '../../../src/shared/geometry/ring'
import { THREAD_COVER } from '../../../src/shared/threads/thread-width'
import type { Body } from '../body'
import { lineFrom, wayAlong } from '../contour'
import { type FlatRegion, flatRegionParts, ringPoints } from '../flat-region'
import { runningPoints } from '../lines/running'
import { placeBeside } from './open-run'
import { CORNER_DEG, smoothRun } from './smooth-run'

/** A ring, and those that lie next to it further in. */
interface Ring {
  points: readonly Point[]
  inner: Ring[]
}

/** How rings are laid. Lengths in document units. */
interface Laying {
  /** From one ring to the next. */
  pitch: number
  /** The thread leaves a ring this far from its corners. */
  clear: number
  /** A shorter innermost ring is a stitch or a triangle. */
  shortestRing: number
  /** Rings inside leave out bends as small as this. */
  bend: number
}

const USUAL = { clear: 10, shortestRing: 36, bend: 0 }
/** Where needle points would crowd, every one counts. */
const CROWDED = { clear: 3, shortestRing: 28, bend: 0.5 }
/** There rings lie further apart, step by step, but not so far that cloth shows between them. */
const WIDER = 0.25
const WIDEST_PITCH = 3.8
/** A square millimetre of cloth takes so many needle points. */
const MOST_NEEDLES = 3.3

/** A thinner innermost ring is a single line if it is long. The thinnest leave no cloth to cover. */
const THIN_RING = 0.5
const LONG_RING = 36
const THINNEST_RING = 0.05
/** Inside a thicker one a single stitch would leave cloth on both sides. */
const THICK_RING = 2.5
const SHORTEST_CROSSING = 6
const SHORTEST_STITCH = 11
const BESIDE = 0.9

export function sewPiping(body: Body): void {
  const { region, settings, thread, ground, exit } = body
  const most = MOST_NEEDLES * stitchedArea(region) - thread.count
  let runs = pipingRuns(body, { ...USUAL, pitch: settings.pitch })
  for (let pitch = settings.pitch; needles(runs) > most && pitch < WIDEST_PITCH; pitch += WIDER) {
    runs = pipingRuns(body, { ...CROWDED, pitch })
  }
  for (const run of runs) {
    ground.runTo(thread, run[0].x, run[0].y)
    for (const { x, y } of run) thread.to(x, y)
  }
  if (exit) ground.runTo(thread, exit.x, exit.y)
}

const needles = (runs: readonly (readonly Point[])[]): number =>
  runs.reduce((count, run) => count + run.length, 0)

/** In square millimetres, with half a thread beyond the edge. */
const stitchedArea = ({ outlines, holes }: FlatRegion): number =>
  [...outlines, ...holes].map(ringPoints).reduce((area, ring, i) => {
    const inside = i < outlines.length ? ringArea(ring) : -ringArea(ring)
    return area + inside + (ringLength(ring) * THREAD_COVER) / 2
  }, 0) / 100

function pipingRuns({ region, settings, exit }: Body, laying: Laying): Point[][] {
  const rings = nestedRings(region, laying, (settings.pitch - settings.pull) / 2)
  const runs: Point[][] = []
  rings.forEach((ring, i) => {
    const next = rings[i + 1]
    const end = next ? placeBeside(ring.points, next.points) : (exit ?? longestEdgeMiddle(ring.points))
    for (const chain of ringChains(ring, end, laying)) {
      const level = runs.length
      runs.push(
        smoothRun(chain, {
          stitch: settings.fillStitch,
          shortest: SHORTEST_STITCH,
          beside: BESIDE,
          phase: (stretch) => ((level + stretch) * 0.618) % 1,
          keepsBends: true,
        }),
      )
    }
    if (!next) return
    // To the next part the thread goes along the ring, not across what is sewn.
    const last = runs[runs.length - 1]
    const contour = { points: ring.points, corners: [] }
    const way = wayAlong(contour, last[last.length - 1], end)
    last.push(...runningPoints(way, false, settings.fillStitch).slice(1))
  })
  return runs
}

/** Far from corners, the end of a ring is seen least. */
function longestEdgeMiddle(ring: readonly Point[]): Point {
  const middles = ring.map((point, i) => {
    const next = ring[(i + 1) % ring.length]
    return { middle: pointMiddle(point, next), length: pointDistance(point, next) }
  })
  return middles.reduce((longest, edge) => (edge.length > longest.length + 1e-6 ? edge : longest)).middle
}

/** The outermost rings: one round each hole, then those along the outlines. */
function nestedRings(region: FlatRegion, { pitch, bend }: Laying, inset: number): Ring[] {
  const whole = flatRegionParts(region)
  const inside = regionsGrown(whole, -inset, 'pointed')
  const outermost: Ring[] = []
  let outer: Ring[] = []
  for (let regions = inside.length > 0 ? inside : whole; regions.length > 0; ) {
    const level = regionsRings(regions).map(
      (ring): Ring => ({
        points: bend > 0 && outer.length > 0 ? ringSimplified(ring, bend) : ring,
        inner: [],
      }),
    )
    for (const ring of level) {
      if (outer.length === 0) outermost.unshift(ring)
      else if (ringThickness(ring.points) > THINNEST_RING) nearestRing(outer, ring).inner.push(ring)
    }
    outer = level
    regions = regionsGrown(regions, -pitch, 'pointed')
  }
  return outermost
}

const ringThickness = (ring: readonly Point[]): number => Math.abs(2 * ringArea(ring)) / ringLength(ring)

function nearestRing(rings: readonly Ring[], { points }: Ring): Ring {
  if (rings.length === 1) return rings[0]
  let nearest = rings[0]
  let least = Infinity
  for (const ring of rings) {
    const { distance } = polylineNearest(ring.points, points[0], true)!
    if (distance < least) {
      least = distance
      nearest = ring
    }
  }
  return nearest
}

/**
 * Lines that lead from an innermost ring out to the next ones. The last of them ends on the outermost ring, near `end` if
 * the rings allow it; the others end beside a ring that is still to come.
 */
function ringChains(outermost: Ring, end: Point, { clear, shortestRing }: Laying): Point[][] {
  const chains: Point[][] = []
  const starts: [Ring, Point][] = [[outermost, end]]
  for (const [start, from] of starts) {
    const rings: Ring[] = []
    let near = from
    for (let ring: Ring | undefined = start; ring; ring = ring.inner[0]) {
      near = polylineNearest(ring.points, near, true)!.point
      rings.unshift(ring)
      for (const branch of ring.inner.slice(1)) starts.push([branch, near])
    }
    const chain: Point[] = []
    for (const ring of rings) {
      if (ring.inner.length === 0 && isSliver(ring.points)) {
        const end = farthest(ring.points, farthest(ring.points, near))
        chain.push(...ringHalf(ring.points, farthest(ring.points, end), end))
        near = end
        continue
      }
      const isSmall =
        ringLength(ring.points) < shortestRing ||
        (ringThickness(ring.points) < THIN_RING && !isCurled(ring.points, near))
      if (ring.inner.length === 0 && isSmall) {
        const isThick = ringThickness(ring.points) > THICK_RING
        const inside = isThick ? triangleIn(ring.points, near) : acrossMiddle(ring.points, near)
        if (ring === start || pointDistance(inside[0], inside[1]) > SHORTEST_CROSSING) chain.push(...inside)
        continue
      }
      // The innermost ring may leave a little cloth in its middle, which the first stitch crosses.
      if (chain.length === 0 && hasGap(ring.points) && !isCurled(ring.points, near)) {
        chain.push(acrossMiddle(ring.points, near)[0])
      }
      // Half the way over to the ring is taken at the end of the one before, half at its own beginning.
      const line = ringFrom(ring.points, near, ring === start ? 0 : clear)
      const end = chain.length > 1 ? chain.pop() : undefined
      if (end) line[0] = pointMiddle(end, line[0])
      chain.push(...line)
      near = line[line.length - 1]
    }
    chains.push(chain)
  }
  return chains.reverse()
}

const farthest = (ring: readonly Point[], from: Point): Point =>
  ring.reduce((far, at) => (pointDistance(from, at) > pointDistance(from, far) ? at : far))

/** Whether a ring is long and thin, not a star. */
const isSliver = (ring: readonly Point[]): boolean =>
  ringLength(ring) > LONG_RING &&
  pointDistance(ring[0], farthest(ring, ring[0])) > ringLength(ring) * 0.3 &&
  ringThickness(ring) < THIN_RING

function ringMiddle(ring: readonly Point[]): Point {
  const { x, y } = ring.reduce((sum, point) => ({ x: sum.x + point.x, y: sum.y + point.y }))
  return { x: x / ring.length, y: y / ring.length }
}

function hasGap(ring: readonly Point[]): boolean {
  const room = polylineNearest(ring, ringMiddle(ring), true)!.distance
  return room > THREAD_COVER / 2 && room < 2 * THREAD_COVER
}

/** A stitch through the middle of a ring that ends near a place. */
function acrossMiddle(ring: readonly Point[], near: Point): [Point, Point] {
  const middle = ringMiddle(ring)
  const end = polylineNearest(ring, near, true)!.point
  const beyond = { x: 2 * middle.x - end.x, y: 2 * middle.y - end.y }
  return [polylineNearest(ring, beyond, true)!.point, end]
}

/** Whether a stitch through the middle of a ring would leave it, as in the stroke of an S. */
function isCurled(ring: readonly Point[], near: Point): boolean {
  const [from, to] = acrossMiddle(ring, near)
  return [0.25, 0.5, 0.75].some(
    (share) => polylineNearest(ring, pointBetween(from, to, share), true)!.distance > 2 * THREAD_COVER,
  )
}

/** From a place on a ring near another one round and back. */
function triangleIn(ring: readonly Point[], near: Point): Point[] {
  const { points } = lineFrom({ points: ring, corners: [] }, near)
  const line = [...points, points[0]]
  return [0, 1, 2, 3].map((third) => polylineAt(line, (ringLength(ring) * third) / 3))
}

/** One side of a ring, between two of its points. */
function ringHalf(ring: readonly Point[], from: Point, to: Point): Point[] {
  const begin = ring.indexOf(from)
  const turned = [...ring.slice(begin), ...ring.slice(0, begin)]
  return turned.slice(0, turned.indexOf(to) + 1)
}

/** A ring begun near a place and closed. It is left clear of its corners, if need be beyond the next one. */
function ringFrom(ring: readonly Point[], near: Point, clear: number): Point[] {
  const { points } = lineFrom({ points: ring, corners: [] }, near)
  const line = [...points, points[0]]
  const stations = polylineStations(line)
  const length = stations[stations.length - 1]
  const corners = points.flatMap((point, i) => {
    const turn = turnAngle(points[(i || points.length) - 1], point, line[i + 1])
    return Math.abs(turn) >= CORNER_DEG ? [stations[i]] : []
  })
  const next = corners.find((corner) => corner > 0) ?? length
  const behind = corners[0] === 0 ? 0 : length - (corners[corners.length - 1] ?? 0)
  if (corners.length === 0 || (behind >= clear && next >= clear)) return line
  const after = corners.find((corner) => corner > next) ?? length
  const end = next < clear ? next + Math.min(clear, (after - next) / 2) : Math.min(clear - behind, next / 2)
  return [...line, ...polylinePart(line, 0, end).slice(1)]
}
