// What must not be in a drawing: it would not sew, or sew something else than it shows.

import type { LibraryShapeDef, LibraryShapePart, Ring } from '../../src/shape-library/model'
import { smoothCurvedOutline } from '../../src/shared/geometry/curved-outline'
import { pointIsFinite } from '../../src/shared/geometry/point'
import { ringContains } from '../../src/shared/geometry/ring'
import { ringCrossesItself } from '../../src/shared/geometry/ring-repair'

/** Half the size, in document units, at which drawings are looked at: 40 mm. */
const HALF_SIZE = 200
const FRAME = 1 + 1e-6

export function drawingFaults(shape: LibraryShapeDef): string[] {
  let parts: readonly LibraryShapePart[]
  try {
    parts = shape.parts
  } catch (error) {
    return [(error as Error).message]
  }
  if (parts.length === 0) return ['has no part']
  return parts.flatMap((part, i) => partFaults(part, !!shape.open).map((fault) => `part ${i + 1} ${fault}`))
}

function partFaults(
  { outline, holes = [], curved, corners, holeCorners }: LibraryShapePart,
  open: boolean,
): string[] {
  const rings = [outline, ...holes]
  const points = rings.flat()
  if (rings.some((ring) => ring.length < (open ? 2 : 3)) || !points.every(pointIsFinite)) {
    return ['has a ring without area']
  }
  const marked = [corners ?? [], ...holes.map((_, i) => holeCorners?.[i] ?? [])]
  if (
    marked.some((nodes, i) =>
      nodes.some((node, at) => !(node < rings[i].length) || node <= (nodes[at - 1] ?? -1)),
    )
  ) {
    return ['has corners that are none of its nodes']
  }
  const isInFrame = points.every(({ x, y }) => Math.max(Math.abs(x), Math.abs(y)) <= FRAME)
  if (open) return isInFrame ? [] : ['leaves the frame']

  const placed = rings.map((ring) => ring.map(({ x, y }) => ({ x: x * HALF_SIZE, y: y * HALF_SIZE })))
  const drawn = placed.map((ring, i) => (curved ? smoothCurvedOutline(ring, true, marked[i], true) : ring))
  const isInside = (ring: Ring, around: Ring) => ring.every((point) => ringContains(around, point))
  const meets = (a: Ring, b: Ring) =>
    a.some((point) => ringContains(b, point)) || b.some((point) => ringContains(a, point))
  const cuts = drawn.slice(1)
  return [
    ...(isInFrame ? [] : ['leaves the frame']),
    ...(ringCrossesItself(drawn[0]) ? ['crosses itself'] : []),
    ...(cuts.some(ringCrossesItself) ? ['has a hole that crosses itself'] : []),
    ...(cuts.every((hole) => isInside(hole, drawn[0])) ? [] : ['has a hole that leaves it']),
    ...(cuts.some((hole, i) => cuts.slice(i + 1).some((other) => meets(hole, other)))
      ? ['has holes that meet']
      : []),
  ]
}
