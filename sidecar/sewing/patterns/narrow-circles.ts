// Circles for the parts of a region that are too narrow for others.
import { pointBetween } from '../../../src/shared/geometry/point'
import { type Circle, CircleHeap } from './circle-heap'
import { BESIDE_OUTLINE } from './circle-packing'
import type { ContourIndex } from './contour-index'
import { middleOfPart } from './middle-of-part'

/** They are looked for along the contours, in steps of this length. */
const SEARCH = 4
/**
 * A chain of small circles along the middle of each narrow part.
 * @param apart from a part that lies further than this from every circle, and between the circles of a chain
 * @param shortest chains of fewer circles are corners, not parts
 */
export function circlesInNarrowParts(
  contours: ContourIndex,
  circles: readonly Circle[],
  { smallest, apart, shortest }: { smallest: number; apart: number; shortest: number },
): Circle[] {
  const largest = circles.reduce((most, { radius }) => Math.max(most, radius), apart)
  const all = new CircleHeap(largest)
  for (const circle of circles) all.add(circle)
  const added = new CircleHeap(largest)
  contours.contours.forEach((ring, contour) => {
    ring.forEach((from, i) => {
      const to = ring[(i + 1) % ring.length]
      const length = contours.stations[contour][i + 1] - contours.stations[contour][i]
      const steps = Math.ceil(length / SEARCH)
      for (let step = 0; step < steps; step++) {
        const edge = pointBetween(from, to, (step + 0.5) / steps)
        if (all.room(edge.x, edge.y, apart, apart) < apart) continue
        const inside = { x: edge.x - (to.y - from.y) / length, y: edge.y + (to.x - from.x) / length }
        if (!contours.contains(inside)) continue
        const { place, room } = middleOfPart(inside, contours, largest)
        const radius = Math.min(room - BESIDE_OUTLINE, largest)
        if (radius < smallest || all.room(place.x, place.y, apart) <= apart / 2) continue
        const circle = { ...place, radius, name: all.circles.length }
        all.add(circle)
        added.add(circle)
      }
    })
  })
  return [...circles, ...added.groups(2 * apart).flatMap((chain) => (chain.length < shortest ? [] : chain))]
}
