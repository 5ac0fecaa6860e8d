// For structured caps: from the centre outward and from the bottom up, so that the fabric is pushed away from the middle.
import type { Shape } from '../document/shape'
import { boxCentre, boxUnion, pointsBox } from '../geometry/box'
import { pointDistance } from '../geometry/point'
import { UNITS_PER_MM } from '../geometry/units'
import { runsOf } from '../runs'
import { colourKey } from '../threads/colour'
import { colourChangeCount } from './colour-runs'
import { coverageConstraints } from './coverage'

const CAP_RING_MM = 5

/** Never changes the thread more often than the order that the objects have. */
export function centreOutOrder(shapes: readonly Shape[]): readonly Shape[] {
  const covers = coverageConstraints(shapes)
  const keys = shapes.map(({ color }) => colourKey(color))
  const rank = centreOutRanks(shapes)

  /** Some of the objects, one colour after another where their covers allow it. */
  const ordered = (members: readonly number[]): number[] => {
    const left = new Set(members)
    const order: number[] = []
    while (left.size > 0) {
      const blocked = new Set(covers.filter(({ lower }) => left.has(lower)).map(({ upper }) => upper))
      const free = [...left].filter((object) => !blocked.has(object))
      const inColour = free.filter((object) => keys[object] === keys[order[order.length - 1]])
      const next = (inColour.length > 0 ? inColour : free).reduce((a, b) => (rank[b] < rank[a] ? b : a))
      left.delete(next)
      order.push(next)
    }
    return order
  }

  const all = shapes.map((_, object) => object)
  const inOrder = (order: readonly number[]) => order.map((object) => shapes[object])
  const outward = inOrder(ordered(all))
  if (colourChangeCount(outward) <= colourChangeCount(shapes)) return outward
  return inOrder(runsOf(all, (a, b) => keys[a] === keys[b]).flatMap(ordered))
}

/** The place of each object by its ring round the design's centre, then from the bottom up and from the left. */
function centreOutRanks(shapes: readonly Shape[]): number[] {
  const boxes = shapes.map(({ points }) => pointsBox(points))
  const all = boxUnion(boxes)
  const centre = all ? boxCentre(all) : { x: 0, y: 0 }
  const places = boxes.map((box, object) => {
    const middle = box ? boxCentre(box) : centre
    const ring = Math.floor(pointDistance(middle, centre) / (CAP_RING_MM * UNITS_PER_MM))
    return { object, ring, middle }
  })
  places.sort((a, b) => a.ring - b.ring || b.middle.y - a.middle.y || a.middle.x - b.middle.x)
  const ranks: number[] = []
  places.forEach(({ object }, rank) => {
    ranks[object] = rank
  })
  return ranks
}
