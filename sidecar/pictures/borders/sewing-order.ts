// The order of traced areas: what is sewn later lies on top where thread spreads.
import { ringArea, ringLength } from '../../../src/shared/geometry/ring'
import type { TracedRegion } from '../../../src/shared/tracing/traced/traced-picture'

/** The lines of a drawing surround more than they cover: so much narrower shades in them come first. */
const OUTLINE = 3

/** Of others either may come first, so that fewer threads are changed: what isn't narrower than this share of all that it overtakes. */
const OVERTAKES = 0.4

/** Areas before lines: broad ones first and thin strokes last, so that an outline covers the seams beside it. */
export function inSewingOrder(shapes: readonly TracedRegion[]): TracedRegion[] {
  const breadths = new Map(shapes.map((shape) => [shape, breadthOf(shape)]))
  const broadFirst = (a: TracedRegion, b: TracedRegion) =>
    Number(a.role === 'outline') - Number(b.role === 'outline') || breadths.get(b)! - breadths.get(a)!
  const ordered: TracedRegion[] = []
  let left = shapes.toSorted(broadFirst)
  while (left.length) {
    const [{ hex, role }] = left
    const later: TracedRegion[] = []
    for (const shape of left) {
      const broadest = later.length ? breadths.get(later[0])! : 0
      const isOfRun = shape.hex === hex && shape.role === role && breadths.get(shape)! >= OVERTAKES * broadest
      if (isOfRun) ordered.push(shape)
      else later.push(shape)
    }
    left = later
  }
  return ordered
}

function breadthOf({ points, holes = [], area = 0 }: TracedRegion): number {
  const border = [points, ...holes].reduce((sum, ring) => sum + ringLength(ring), 0)
  const surrounded = holes.reduce((sum, hole) => sum + ringArea(hole), 0)
  return area / border / (surrounded > area ? OUTLINE : 1)
}
