// A thin rim in another colour is often drawn as a larger area beneath. Thread of what lies on it would bury it, so it becomes a line
// on top.
import type { Box } from '../../geometry/box'
import type { Point } from '../../geometry/point'
import { polylineLength, polylineResampled } from '../../geometry/polyline'
import { polylineSimplified, ringSimplified } from '../../geometry/polyline-simplified'
import { regionsGrown } from '../../geometry/regions/offset'
import { regionArea } from '../../geometry/regions/region'
import { ringIsClockwise, ringLength } from '../../geometry/ring'
import { vectorBetween, vectorScaled, vectorSum, vectorUnit } from '../../geometry/vector'
import { runsOf } from '../../runs'
import type { TracedRegion } from '../traced/traced-picture'
import { DrawnGround } from './drawn-ground'
import { meanWidth, regionsOf } from './flattened'

// Lengths are document units.
const CELL = 1
const ALONG = 3
/** A broader rim holds its own thread. */
const BROADEST = 5
/** Round anything narrower, thread leaves nothing to see inside. */
const NARROWEST_INSIDE = 10
/** Where so much of the way round is seen, the line goes all the way. */
const SEEN_ROUND = 0.75
/** A stretch that is seen has to be so much of the way. */
const SEEN_STRETCH = 0.55
/** A longer one, so much of that round the area on it: a shield may be one with the stripe above it. */
const LONG_STRETCH = 300
const LINE_WITHIN = 0.3

export interface FineRim {
  readonly shape: TracedRegion
  /** The place of the uppermost area that it lies on. */
  readonly on: number
}

export function fineRims(shapes: readonly TracedRegion[], box: Box): FineRim[] {
  const ground = new DrawnGround(box, CELL)
  shapes.forEach((shape, i) => {
    for (const { points, holes } of shape.role === 'fill' ? regionsOf(shape) : [])
      ground.paint([points, ...holes], i + 1)
  })
  return shapes.flatMap((shape, i) => {
    const own = shape.role === 'fill' ? regionsOf(shape) : []
    if (own.length !== 1 || meanWidth(own) < NARROWEST_INSIDE) return []
    const [{ points }] = own
    const within = ringIsClockwise(points) ? 1 : -1
    const way = [...points, points[0]]
    const places = polylineResampled(way, Math.ceil(polylineLength(way) / ALONG) + 1)
    const ways = places.slice(1).map((place, at) => {
      const ahead = vectorUnit(vectorBetween(places[at], place))
      return { place, inward: { x: -ahead.y * within, y: ahead.x * within } }
    })
    const seen = ways.map(({ place, inward }) => rimAt(ground, place, inward, i + 1))
    const rims = seen.flatMap((rim) => rim ?? [])
    const roundUpper = Math.max(...rims.map(({ on }) => ringLength(shapes[on].points)))
    const longEnough = Math.max(LONG_STRETCH, SEEN_STRETCH * roundUpper) / ALONG
    const leastSeen = Math.min(SEEN_STRETCH * ways.length, longEnough)
    if (!rims.length || rims.length < leastSeen) return []
    const widths = rims.map(({ width }) => width).sort((a, b) => a - b)
    const inside = widths[widths.length >> 1] / 2
    const on = Math.max(...rims.map(({ on }) => on))
    if (rims.length < SEEN_ROUND * ways.length) {
      // It is broader round a corner.
      const stretch = longestStretch(
        ways.map((way, at) => ({
          ...way,
          isSeen: !!seen[at] || !!(seen.at(at - 1) && seen[(at + 1) % seen.length]),
        })),
      )
      if (stretch.length < leastSeen) return []
      const line = stretch.map(({ place, inward }) => vectorSum(place, vectorScaled(inward, inside)))
      const points = polylineSimplified(line, LINE_WITHIN)
      return { shape: { role: 'outline', hex: shape.hex, points, open: true }, on }
    }
    const [middle] = regionsGrown(own, -inside).sort((a, b) => regionArea(b) - regionArea(a))
    if (!middle) return []
    const line = ringSimplified(middle.points, LINE_WITHIN)
    return { shape: { role: 'outline', hex: shape.hex, points: line }, on }
  })
}

/** Of places round a ring. */
function longestStretch<Place extends { readonly isSeen: boolean }>(places: readonly Place[]): Place[] {
  const gap = places.findIndex(({ isSeen }) => !isSeen)
  return runsOf([...places.slice(gap), ...places.slice(0, gap)], (a, b) => a.isSeen === b.isSeen)
    .filter(([{ isSeen }]) => isSeen)
    .reduce((longest, run) => (run.length > longest.length ? run : longest), [])
}

/** How broad an area is seen there before another one begins. */
function rimAt(ground: DrawnGround, edge: Point, inward: Point, own: number) {
  for (let depth = CELL; depth <= BROADEST + CELL; depth += CELL) {
    const found = ground.at(vectorSum(edge, vectorScaled(inward, depth)))
    if (found !== own) return depth > CELL && found > own ? { width: depth - CELL / 2, on: found - 1 } : null
  }
  return null
}
