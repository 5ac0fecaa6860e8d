// Circles that touch each other: each lies in the corner between two others.
import { type Point, pointDistance } from '../../../src/shared/geometry/point'
import { seededNoise } from '../seeded-noise'
import type { Circle, CircleHeap } from './circle-heap'

/** Radii in document units: circles are between `from` and `to`, or where these have no room down to `smallest`. */
export interface CircleSizes {
  smallest: number
  from: number
  to: number
}

type Fits = (circle: Point & { radius: number }) => boolean

/** Circles that touch may overlap by as much as calculation is inexact. */
export const TOLERANCE = 0.01

const noise = seededNoise(1)

/**
 * Lays circles between those that are given and their neighbours, then between these, until there is no room left.
 * @param fits whether the heap, and what lies round it, has room for a circle
 */
export function growHeap(
  heap: CircleHeap,
  begun: readonly Circle[],
  { smallest, from, to }: CircleSizes,
  fits: Fits,
): void {
  const queue = [...begun]
  for (const circle of queue) {
    for (const other of heap.near(circle, circle.radius + to * 2)) {
      if (other === circle) continue
      for (const side of [1, -1]) {
        const name = pairName(circle.name * 2 + (side > 0 ? 1 : 0), other.name)
        const wanted = from + (to - from) * noise(name)
        const next = largestBetween(circle, other, side, smallest, wanted, fits)
        if (!next) continue
        const added = { ...next, name }
        heap.add(added)
        queue.push(added)
      }
    }
  }
}

/** The name of what lies between two things. */
export const pairName = (a: number, b: number): number =>
  (Math.imul(a, 0x9e3779b1) ^ Math.imul(b, 0x85ebca6b) ^ (a >>> 15)) | 0

/** The largest circle up to a size that touches two others, on one side of them. */
function largestBetween(
  a: Circle,
  b: Circle,
  side: number,
  smallest: number,
  wanted: number,
  fits: Fits,
): Omit<Circle, 'name'> | null {
  const whole = touchingBoth(a, b, side, wanted)
  if (whole && fits(whole)) return whole
  let low = smallest
  let high = wanted
  let best = touchingBoth(a, b, side, low)
  if (!best || !fits(best)) return null
  for (let i = 0; i < 6; i++) {
    const radius = (low + high) / 2
    const circle = touchingBoth(a, b, side, radius)
    if (circle && fits(circle)) {
      best = circle
      low = radius
    } else high = radius
  }
  return best
}

function touchingBoth(a: Circle, b: Circle, side: number, radius: number): Omit<Circle, 'name'> | null {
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
