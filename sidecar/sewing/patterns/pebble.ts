// An open fill of touching circles of varied size, like a path of pebbles.
import { boxCentre, boxHeight, boxWidth } from '../../../src/shared/geometry/box'
import { type Point, pointBetween, pointDistance } from '../../../src/shared/geometry/point'
import type { Body } from '../body'
import { outlineSeed, seededNoise } from '../seeded-noise'
import { ContourIndex } from './contour-index'
import { patternScale } from './lattices'
import { areaRings, type NetLine, sewNet } from './line-net'
import { regionBox } from './pattern-middle'
import { smoothRun } from './smooth-run'

/** Radii, in document units. */
const SMALLEST = 11
const LARGEST = 25
/** Only regions without room for others get pebbles this small. */
const TINY = 8
/** Pebbles keep this far from the outline: their thread lies beside it. */
const BESIDE_OUTLINE = 1
/** Circles this near to each other touch. */
const TOUCHING = 0.5

interface Pebble extends Point {
  radius: number
}

export function sewPebbles(body: Body): void {
  const contours = new ContourIndex(areaRings(body.region))
  const pebbles = pebblesIn(body, contours, SMALLEST)
  sewNet(body, pebbleLines(pebbles.length > 0 ? pebbles : pebblesIn(body, contours, TINY), contours))
}

/** Fills a region with circles, each in the corner between two others or between one and the outline. */
function pebblesIn({ region, settings }: Body, contours: ContourIndex, least: number): Pebble[] {
  const scale = patternScale(settings.density)
  const smallest = Math.max(TINY, least * scale)
  const largest = Math.max(smallest, LARGEST * scale)
  const noise = seededNoise(outlineSeed(region.outlines[0]))
  const heap = new PebbleHeap(largest)

  /** How large a circle round a place may be. */
  const room = (place: Point, most: number): number => {
    const edge = contours.nearest(place, most + BESIDE_OUTLINE)
    const atEdge = edge ? pointDistance(edge.point, place) - BESIDE_OUTLINE : most
    return Math.min(atEdge, heap.room(place, atEdge))
  }
  const fits = (pebble: Pebble | null): pebble is Pebble =>
    pebble !== null && room(pebble, pebble.radius) > pebble.radius - 0.01 && contours.contains(pebble)

  /** The largest circle up to a size that touches two others, on one side of them. */
  const between = (a: Pebble, b: Pebble, side: number, wanted: number): Pebble | null => {
    const whole = touchingBoth(a, b, side, wanted)
    if (fits(whole)) return whole
    let low = smallest
    let high = wanted
    let best = touchingBoth(a, b, side, low)
    if (!fits(best)) return null
    for (let i = 0; i < 6; i++) {
      const radius = (low + high) / 2
      const pebble = touchingBoth(a, b, side, radius)
      if (fits(pebble)) {
        best = pebble
        low = radius
      } else high = radius
    }
    return best
  }
  const growFrom = (first: number) => {
    for (let at = first; at < heap.pebbles.length; at++) {
      const pebble = heap.pebbles[at]
      for (const other of heap.near(pebble, pebble.radius + largest * 2)) {
        if (other === pebble) continue
        for (const side of [1, -1]) {
          const wanted = smallest + (largest - smallest) * noise(heap.pebbles.length)
          const next = between(pebble, other, side, wanted)
          if (next) heap.add(next)
        }
      }
    }
  }

  // Wherever there is room left, a pebble begins another heap.
  const box = regionBox(region, 0)
  const middle = boxCentre(box)
  const step = smallest / 2
  const across = Math.ceil(boxWidth(box) / 2 / step)
  const down = Math.ceil(boxHeight(box) / 2 / step)
  const places: Point[] = []
  for (let row = -down; row <= down; row++) {
    for (let column = -across; column <= across; column++)
      places.push({ x: middle.x + column * step, y: middle.y + row * step })
  }
  places.sort((a, b) => pointDistance(a, middle) - pointDistance(b, middle))
  for (const place of places) {
    const radius = room(place, largest * 0.8)
    if (radius < smallest || !contours.contains(place)) continue
    heap.add({ ...place, radius })
    growFrom(heap.pebbles.length - 1)
  }
  return heap.pebbles
}

function touchingBoth(a: Pebble, b: Pebble, side: number, radius: number): Pebble | null {
  const apart = pointDistance(a, b)
  const fromA = a.radius + radius
  const fromB = b.radius + radius
  if (apart > fromA + fromB || apart === 0) return null
  const along = (apart * apart + fromA * fromA - fromB * fromB) / (2 * apart)
  const across = side * Math.sqrt(Math.max(0, fromA * fromA - along * along))
  const x = (b.x - a.x) / apart
  const y = (b.y - a.y) / apart
  return { x: a.x + x * along - y * across, y: a.y + y * along + x * across, radius }
}

/** Pebbles by their place. */
class PebbleHeap {
  readonly pebbles: Pebble[] = []
  readonly #cells = new Map<string, Pebble[]>()
  readonly #cell: number

  constructor(private readonly largest: number) {
    this.#cell = 2 * largest
  }

  add(pebble: Pebble): void {
    this.pebbles.push(pebble)
    const key = `${Math.floor(pebble.x / this.#cell)},${Math.floor(pebble.y / this.#cell)}`
    const members = this.#cells.get(key)
    if (members) members.push(pebble)
    else this.#cells.set(key, [pebble])
  }

  /** Those whose edge lies within a distance of a place. */
  near({ x, y }: Point, within: number): Pebble[] {
    const found: Pebble[] = []
    const reach = within + this.largest
    for (let row = Math.floor((y - reach) / this.#cell); row <= Math.floor((y + reach) / this.#cell); row++) {
      for (
        let column = Math.floor((x - reach) / this.#cell);
        column <= Math.floor((x + reach) / this.#cell);
        column++
      ) {
        for (const pebble of this.#cells.get(`${column},${row}`) ?? []) {
          if (Math.hypot(pebble.x - x, pebble.y - y) < within + pebble.radius) found.push(pebble)
        }
      }
    }
    return found
  }

  room(place: Point, most: number): number {
    return this.near(place, most).reduce(
      (least, pebble) => Math.min(least, pointDistance(place, pebble) - pebble.radius),
      most,
    )
  }
}

/** Each circle as arcs between the places where it touches others. */
function* pebbleLines(pebbles: readonly Pebble[], contours: ContourIndex): Iterable<NetLine> {
  const heap = new PebbleHeap(Math.max(...pebbles.map(({ radius }) => radius), 1))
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
function arcBetween({ x, y, radius }: Pebble, from: number, turn: number): Point[] {
  const steps = Math.max(1, Math.ceil(turn / 0.2))
  return Array.from({ length: steps - 1 }, (_, i) => {
    const angle = from + (turn * (i + 1)) / steps
    return { x: x + radius * Math.cos(angle), y: y + radius * Math.sin(angle) }
  })
}
