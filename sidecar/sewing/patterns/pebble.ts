// An open fill of touching circles of varied size, like a path of pebbles.
import { type Point, pointBetween } from '../../../src/shared/geometry/point'
import type { Body } from '../body'
import { type Circle, CircleHeap } from './circle-heap'
import { BESIDE_OUTLINE, packedCircles } from './circle-packing'
import { ContourIndex } from './contour-index'
import { areaFigureScale } from './figure-size'
import { areaRings, type NetLine, sewNet } from './line-net'
import { smoothRun } from './smooth-run'

/** Radii, in document units. */
const SMALLEST = 11
const LARGEST = 25
/** A region this wide has room for both. */
const ROOM = 60
/** Also where they are wanted denser, none are smaller than this. */
const TINY = 8
/** Fewer would only disturb the outline. */
const FEWEST = 3
/** Circles this near to each other touch. */
const TOUCHING = 0.5

export function sewPebbles(body: Body): void {
  const { region } = body
  const contours = new ContourIndex(areaRings(region))
  const scale = areaFigureScale(body, ROOM) ?? 0
  const smallest = Math.max(TINY, SMALLEST * scale)
  const pebbles = packedCircles(region, contours, {
    smallest,
    from: smallest,
    to: Math.max(smallest, LARGEST * scale),
  })
  sewNet(body, pebbles.length >= FEWEST ? pebbleLines(pebbles, contours) : [])
}

/** Each circle as arcs between the places where it touches others. */
function* pebbleLines(pebbles: readonly Circle[], contours: ContourIndex): Iterable<NetLine> {
  const heap = new CircleHeap(Math.max(...pebbles.map(({ radius }) => radius), 1))
  for (const pebble of pebbles) heap.add(pebble)
  const number = new Map(pebbles.map((pebble, i) => [pebble, i]))
  for (const pebble of pebbles) {
    const touches: Point[] = heap
      .near(pebble, pebble.radius + TOUCHING)
      .filter((other) => other !== pebble)
      .map((other) => {
        // Both have to come to the very same point.
        const [a, b] = number.get(pebble)! < number.get(other)! ? [pebble, other] : [other, pebble]
        return pointBetween(a, b, a.radius / (a.radius + b.radius))
      })
    const edge = contours.nearest(pebble, pebble.radius + BESIDE_OUTLINE + TOUCHING)
    if (edge) touches.push(edge.point)
    const angles = touches
      .map((point) => ({ point, angle: Math.atan2(point.y - pebble.y, point.x - pebble.x) }))
      .sort((a, b) => a.angle - b.angle)
    if (angles.length === 0) angles.push({ point: { x: pebble.x + pebble.radius, y: pebble.y }, angle: 0 })
    for (let i = 0; i < angles.length; i++) {
      const from = angles[i]
      const to = angles[(i + 1) % angles.length]
      const turn = to.angle - from.angle + (i === angles.length - 1 ? 2 * Math.PI : 0)
      yield { points: [from.point, ...arcBetween(pebble, from.angle, turn), to.point], needles: roundRun }
    }
  }
}

const roundRun = (arc: readonly Point[]): Point[] => smoothRun(arc, { stitch: 15, shortest: 7, beside: 0.5 })

/** Points on a circle between two of its angles. */
function arcBetween({ x, y, radius }: Circle, from: number, turn: number): Point[] {
  const steps = Math.max(1, Math.ceil(turn / 0.2))
  return Array.from({ length: steps - 1 }, (_, i) => {
    const angle = from + (turn * (i + 1)) / steps
    return { x: x + radius * Math.cos(angle), y: y + radius * Math.sin(angle) }
  })
}
