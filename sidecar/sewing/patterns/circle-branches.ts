// Circles that lie near each other, joined by straight branches to trees.
import { pointBetween, pointDistance, pointMiddle } from '../../../src/shared/geometry/point'
import { JoinedSets } from '../joined-sets'
import { seededNoise } from '../seeded-noise'
import { type Circle, CircleHeap } from './circle-heap'
import type { ContourIndex } from './contour-index'

/** How far a curve keeps from a branch, as a share of the smaller circle's radius: there is room for it. */
export const BESIDE = 0.4

/** For each circle those to which a branch leads. Together the branches hold all circles that lie near each other. */
export function branches(circles: readonly Circle[], contours: ContourIndex, within: number): number[][] {
  const noise = seededNoise(2)
  const heap = new CircleHeap(Math.max(1, ...circles.map(({ radius }) => radius)))
  for (const circle of circles) heap.add(circle)
  const number = new Map(circles.map((circle, i) => [circle, i]))
  const choices: { a: number; b: number; order: number }[] = []
  circles.forEach((circle, a) => {
    for (const other of heap.near(circle, circle.radius + within)) {
      const b = number.get(other)!
      if (b <= a) continue
      const gap = pointDistance(circle, other) - circle.radius - other.radius
      const beside = BESIDE * Math.min(circle.radius, other.radius)
      const free =
        gap < 1 ||
        (contours.crossings(circle, other).length === 0 &&
          [0.25, 0.5, 0.75].every(
            (share) => !contours.isNear(pointBetween(circle, other, share), beside + 1),
          ) &&
          heap.near(pointMiddle(circle, other), gap).every((one) => one === circle || one === other))
      // Circles that touch come first, in any order.
      if (free) choices.push({ a, b, order: gap < 1 ? noise(circle.name ^ other.name) : 1 + gap })
    }
  })
  choices.sort((one, other) => one.order - other.order)

  const joined = new JoinedSets(circles.length)
  const tree: number[][] = circles.map(() => [])
  for (const { a, b } of choices) {
    if (!joined.join(a, b)) continue
    tree[a].push(b)
    tree[b].push(a)
  }
  return tree
}
