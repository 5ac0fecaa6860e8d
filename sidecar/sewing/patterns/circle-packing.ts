// Fills a region with circles that touch each other.
import { boxCentre, boxHeight, boxWidth } from '../../../src/shared/geometry/box'
import { type Point, pointBetween, pointDistance, pointMiddle } from '../../../src/shared/geometry/point'
import type { FlatRegion } from '../flat-region'
import { outlineSeed, seededNoise } from '../seeded-noise'
import type { ContourIndex } from './contour-index'
import { regionBox } from './pattern-middle'

export interface Circle extends Point {
  radius: number
}

/** Radii in document units: circles are between `from` and `to`, or where these have no room down to `smallest`. */
export interface CircleSizes {
  smallest: number
  from: number
  to: number
}

/** Circles keep this far from the outline. */
export const BESIDE_OUTLINE = 1
/** Circles that touch may overlap by as much as calculation is inexact. */
const TOLERANCE = 0.01

/** Each circle lies in the corner between two others, or as near to that as the outline lets it. */
export function packedCircles(
  region: FlatRegion,
  contours: ContourIndex,
  { smallest, from, to }: CircleSizes,
): Circle[] {
  const noise = seededNoise(outlineSeed(region.outlines[0]))
  const heap = new CircleHeap(to)

  /** How large a circle round a place may be. */
  const room = (place: Point, most: number): number => {
    const free = heap.room(place, most)
    if (free < smallest - TOLERANCE) return free
    const edge = contours.nearest(place, free + BESIDE_OUTLINE)
    return edge ? pointDistance(edge.point, place) - BESIDE_OUTLINE : free
  }
  const fits = (circle: Circle | null): circle is Circle =>
    circle !== null && room(circle, circle.radius) > circle.radius - TOLERANCE && contours.contains(circle)

  /** The largest circle up to a size that touches two others, on one side of them. */
  const between = (a: Circle, b: Circle, side: number, wanted: number): Circle | null => {
    const whole = touchingBoth(a, b, side, wanted)
    if (fits(whole)) return whole
    let low = smallest
    let high = wanted
    let best = touchingBoth(a, b, side, low)
    if (!fits(best)) return null
    for (let i = 0; i < 6; i++) {
      const radius = (low + high) / 2
      const circle = touchingBoth(a, b, side, radius)
      if (fits(circle)) {
        best = circle
        low = radius
      } else high = radius
    }
    return best
  }
  const growFrom = (first: number) => {
    for (let at = first; at < heap.circles.length; at++) {
      const circle = heap.circles[at]
      for (const other of heap.near(circle, circle.radius + to * 2)) {
        if (other === circle) continue
        for (const side of [1, -1]) {
          const wanted = from + (to - from) * noise(heap.circles.length)
          const next = between(circle, other, side, wanted)
          if (next) heap.add(next)
        }
      }
    }
  }

  const beginAt = (place: Point) => {
    const radius = room(place, (from + to) / 2)
    if (radius < smallest || !contours.contains(place)) return
    heap.add({ ...place, radius })
    growFrom(heap.circles.length - 1)
  }

  // The heap grows from the middle. Wherever there is room left, another one begins.
  const box = regionBox(region, 0)
  const middle = boxCentre(box)
  const step = smallest / 2.5
  const across = Math.ceil(boxWidth(box) / 2 / step)
  const down = Math.ceil(boxHeight(box) / 2 / step)
  beginAt(middle)
  for (let row = -down; row <= down; row++) {
    for (let column = -across; column <= across; column++)
      beginAt({ x: middle.x + column * step, y: middle.y + row * step })
  }
  return heap.circles
}

/** Narrow parts are looked for in steps of this length. */
const SEARCH = 3
/** So often a place is moved to the middle between two edges. */
const TO_MIDDLE = 2

/**
 * A chain of small circles along the middle of each part that is too narrow for others.
 * @param apart from a part that lies further than this from every circle, and between the circles of a chain
 */
export function circlesInNarrowParts(
  region: FlatRegion,
  contours: ContourIndex,
  circles: readonly Circle[],
  { smallest, apart }: { smallest: number; apart: number },
): Circle[] {
  const heap = new CircleHeap(circles.reduce((most, { radius }) => Math.max(most, radius), apart))
  for (const circle of circles) heap.add(circle)
  const box = regionBox(region, 0)
  for (let y = box.minY + SEARCH / 2; y < box.maxY; y += SEARCH) {
    for (let x = box.minX + SEARCH / 2; x < box.maxX; x += SEARCH) {
      if (heap.room({ x, y }, apart) < apart || !contours.contains({ x, y })) continue
      const { place, room } = middleOfPart({ x, y }, contours, heap.largest)
      const radius = Math.min(room - BESIDE_OUTLINE, heap.largest)
      if (radius >= smallest && heap.room(place, apart) > apart / 2) heap.add({ ...place, radius })
    }
  }
  return heap.circles
}

/** The place halfway from the nearest edge of a part to the one across, and how far from the edges it is. */
function middleOfPart(from: Point, contours: ContourIndex, most: number): { place: Point; room: number } {
  let place = from
  for (let i = 0; i < TO_MIDDLE; i++) {
    const edge = contours.nearest(place)!.point
    const room = pointDistance(edge, place)
    if (room < 1e-6 || room > most) break
    const far = pointBetween(edge, place, (4 * most) / room)
    const across = contours.crossings(place, far)[0]
    if (across) place = pointMiddle(edge, across.point)
  }
  return { place, room: pointDistance(contours.nearest(place)!.point, place) }
}

function touchingBoth(a: Circle, b: Circle, side: number, radius: number): Circle | null {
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

const cellKey = (column: number, row: number): number => row * 0x100000 + column

/** Circles by their place. */
export class CircleHeap {
  readonly circles: Circle[] = []
  readonly #cells = new Map<number, Circle[]>()
  readonly #cell: number

  constructor(readonly largest: number) {
    this.#cell = 2 * largest
  }

  add(circle: Circle): void {
    this.circles.push(circle)
    const key = cellKey(Math.floor(circle.x / this.#cell), Math.floor(circle.y / this.#cell))
    const members = this.#cells.get(key)
    if (members) members.push(circle)
    else this.#cells.set(key, [circle])
  }

  /** Those whose edge lies within a distance of a place. */
  near(place: Point, within: number): Circle[] {
    const found: Circle[] = []
    this.#eachNear(place, within, (circle) => found.push(circle))
    return found
  }

  /** How far a place lies from the nearest circle, up to a distance. */
  room(place: Point, most: number): number {
    let least = most
    this.#eachNear(place, most, (_, gap) => {
      least = Math.min(least, gap)
    })
    return least
  }

  #eachNear({ x, y }: Point, within: number, tell: (circle: Circle, gap: number) => void): void {
    const reach = within + this.largest
    const lastRow = Math.floor((y + reach) / this.#cell)
    const lastColumn = Math.floor((x + reach) / this.#cell)
    for (let row = Math.floor((y - reach) / this.#cell); row <= lastRow; row++) {
      for (let column = Math.floor((x - reach) / this.#cell); column <= lastColumn; column++) {
        const members = this.#cells.get(cellKey(column, row))
        if (!members) continue
        for (const circle of members) {
          const square = (circle.x - x) ** 2 + (circle.y - y) ** 2
          if (square < (within + circle.radius) ** 2) tell(circle, Math.sqrt(square) - circle.radius)
        }
      }
    }
  }
}
