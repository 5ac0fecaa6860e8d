// A serif belongs to the stroke that it ends: the stroke's stitches grow long there. Cuts that would take it off are none.
import { pointDistance, pointMiddle } from '../../src/shared/geometry/point'
import { ringArea } from '../../src/shared/geometry/ring'
import { type Vector, vectorBetween, vectorCross, vectorDot } from '../../src/shared/geometry/vector'
import type { Corner, NodePlace, Rings } from './corners'
import type { Node } from './nodes'

/** Half a serif is so short, in stroke widths, has so little area, and no corner where another stroke would leave it. */
const LONGEST_HALF = 1.1
const LARGEST_HALF = 0.6

/** Whether the shortest cut from a corner would take off half a serif. */
export function isHalfSerif(
  rings: Rings,
  from: Corner,
  to: NodePlace,
  corners: readonly Corner[],
  width: number,
): boolean {
  if (from.ring !== to.ring) return false
  const ring = rings[from.ring]
  const part = smallerPart(ring, from.node, to.node)
  if (ringArea(part) > LARGEST_HALF * width * width) return false
  const mouth = pointMiddle(ring[from.node], ring[to.node])
  if (part.some((point) => pointDistance(mouth, point) > LONGEST_HALF * width)) return false
  return !corners.some(({ point }) => point !== from.point && part.includes(point as Node))
}

/** What a cut across a stroke takes off is a serif when it is so shallow and broad, in widths of the stroke there. */
const SHALLOW = 0.7
const BROAD = 1.3
/** With less area, in squares of the stroke width, it is a mere corner. */
const CRUMB = 0.12

export function isEndOfStroke(rings: Rings, from: NodePlace, to: NodePlace, width: number): boolean {
  if (from.ring !== to.ring) return false
  const part = smallerPart(rings[from.ring], from.node, to.node)
  if (ringArea(part) < CRUMB * width * width) return true
  const mouth = vectorBetween(part[0], part[part.length - 1])
  const chord = Math.max(1e-6, Math.hypot(mouth.x, mouth.y))
  const way: Vector = { x: mouth.x / chord, y: mouth.y / chord }
  let depth = 0
  let least = 0
  let most = chord
  for (const point of part) {
    const off = vectorBetween(part[0], point)
    depth = Math.max(depth, Math.abs(vectorCross(way, off)))
    least = Math.min(least, vectorDot(way, off))
    most = Math.max(most, vectorDot(way, off))
  }
  return depth < SHALLOW * Math.max(chord, 0.8 * width) && most - least > BROAD * chord
}

function smallerPart(ring: readonly Node[], from: number, to: number): readonly Node[] {
  const [a, b] = from < to ? [from, to] : [to, from]
  const parts = [ring.slice(a, b + 1), [...ring.slice(b), ...ring.slice(0, a + 1)]]
  return ringArea(parts[0]) < ringArea(parts[1]) ? parts[0] : parts[1]
}
