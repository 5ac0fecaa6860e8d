// Circles for the parts of a region that are too narrow for others.
import { type Point, pointBetween, pointDistance, pointMiddle } from '../../../src/shared/geometry/point'
import { type Circle, CircleHeap } from './circle-heap'
import { BESIDE_OUTLINE } from './circle-packing'
import type { ContourIndex } from './contour-index'

/** They are looked for along the contours, in steps of this length. */
const SEARCH = 4
/** So often a place is moved to the middle between two edges. */
const TO_MIDDLE = 2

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
        if (all.room(edge, apart) < apart) continue
        const inside = { x: edge.x - (to.y - from.y) / length, y: edge.y + (to.x - from.x) / length }
        if (!contours.contains(inside)) continue
        const { place, room } = middleOfPart(inside, contours, largest)
        const radius = Math.min(room - BESIDE_OUTLINE, largest)
        if (radius < smallest || all.room(place, apart) <= apart / 2) continue
        const circle = { ...place, radius, name: all.circles.length }
        all.add(circle)
        added.add(circle)
      }
    })
  })
  return [...circles, ...added.groups(2 * apart).flatMap((chain) => (chain.length < shortest ? [] : chain))]
}

/** The place halfway from the nearest edge of a part to the one across, and how far from the edges it is. */
function middleOfPart(from: Point, contours: ContourIndex, most: number): { place: Point; room: number } {
  let place = from
  for (let i = 0; i < TO_MIDDLE; i++) {
    const edge = contours.nearest(place, most)?.point
    if (!edge) break
    const room = pointDistance(edge, place)
    if (room < 1e-6 || room > most) break
    const far = pointBetween(edge, place, (4 * most) / room)
    const across = contours.crossings(place, far)[0]
    if (across) place = pointMiddle(edge, across.point)
  }
  const edge = contours.nearest(place, most)?.point
  return { place, room: edge ? pointDistance(edge, place) : most }
}
