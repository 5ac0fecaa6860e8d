// Two people beside each other are each drawn like one alone: together they have many parts, but none lies on those of the other.
import { pointsBox } from '../../geometry/box'
import { BoxGrid } from '../../geometry/box-grid'
import type { TracedRegion } from '../traced/traced-picture'

/** The shapes of each figure that lies apart from all others, in their order. */
export function figuresApart(shapes: readonly TracedRegion[]): readonly (readonly TracedRegion[])[] {
  const boxes = shapes.map(({ points }) => pointsBox(points)!)
  const grid = BoxGrid.of(boxes)
  const figureOf = new Map<number, number>()
  let figures = 0
  for (const first of shapes.keys()) {
    if (figureOf.has(first)) continue
    const found = [first]
    figureOf.set(first, figures)
    for (const at of found) {
      for (const other of grid.meeting(boxes[at])) {
        if (figureOf.has(other)) continue
        figureOf.set(other, figures)
        found.push(other)
      }
    }
    figures++
  }
  return Array.from({ length: figures }, (_, figure) => shapes.filter((_, at) => figureOf.get(at) === figure))
}
