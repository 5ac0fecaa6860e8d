// A branch of laurel along a circle, in millimetres.
import { angleVector, degrees, radians } from '../../geometry/angle'
import type { Point } from '../../geometry/point'
import { arcPoints } from './outline-points'

/** A pointed leaf between two equal arcs, from its base in the direction of `angle`, in degrees. */
export function leafRing(base: Point, angle: number, length: number, width: number): Point[] {
  const half = width / 2
  const radius = (length ** 2 / 4 + half ** 2) / width
  const span = degrees(Math.asin(Math.min(1, length / 2 / radius)))
  const side = arcPoints({ x: length / 2, y: radius - half }, radius, -90 - span, -90 + span, 0.6)
  const otherSide = side.slice(1, -1).reverse()
  const [cos, sin] = [Math.cos(radians(angle)), Math.sin(radians(angle))]
  return [...side, ...otherSide.map(({ x, y }) => ({ x, y: -y }))].map(({ x, y }) => ({
    x: base.x + x * cos - y * sin,
    y: base.y + x * sin + y * cos,
  }))
}

/** How far the leaves of a pair lean to either side of the stem. */
const LEAN_DEG = degrees(0.62)
const LEAF_WIDTH = 0.42

interface Branch {
  readonly radius: number
  /** In degrees clockwise from the right-hand side. */
  readonly from: number
  readonly to: number
  readonly pairs: number
  readonly leafLength: number
}

/** Its leaves grow smaller towards the tip, where a single one stands. */
export function laurelBranch({ radius, from, to, pairs, leafLength }: Branch): {
  stem: Point[]
  leaves: Point[][]
} {
  const stem = arcPoints({ x: 0, y: 0 }, radius, from, to)
  const forward = to < from ? -90 : 90
  const leaf = (at: number, lean: number, length: number) =>
    leafRing(angleVector(at, radius), at + forward + lean, length, LEAF_WIDTH * length)
  const leaves = Array.from({ length: pairs }, (_, i) => {
    const share = (i + 0.6) / (pairs + 0.4)
    const at = from + (to - from) * share
    return [-LEAN_DEG, LEAN_DEG].map((lean) => leaf(at, lean, leafLength * (1 - 0.45 * share)))
  }).flat()
  return { stem, leaves: [...leaves, leaf(to, 0, leafLength / 2)] }
}
