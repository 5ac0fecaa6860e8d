// Rings without what they do far from a place: there is less to be laid over others.
import { type Box, boxExpanded, pointsBox } from '../box'
import type { Point } from '../point'

/** Edges that run by this near, in document units, stay as they are, so that no place moves by a hair. */
const MARGIN = 1

/**
 * Rings that run round each spot near some others as often as before, on the very same edges. Elsewhere they take short cuts
 * past them.
 */
export function ringsNear(
  rings: readonly (readonly Point[])[],
  others: readonly (readonly Point[])[],
): readonly (readonly Point[])[] {
  const box = pointsBox(others.flat())
  if (!box) return []
  const near = boxExpanded(box, MARGIN)
  return rings.map((ring) => ringNear(ring, near)).filter((ring) => ring.length >= 3)
}

function ringNear(ring: readonly Point[], box: Box): readonly Point[] {
  const sides = ring.map((point) => sidesOf(point, box))
  if (!sides.some((side) => side)) return ring
  const kept: Point[] = []
  // What is left out since the last point that stays lies all on one side of the box, and so does the short cut.
  let common = 0
  for (let i = 0; i < ring.length; i++) {
    const next = sides[(i + 1) % ring.length]
    if (i > 0 && common & next) {
      common &= next
      continue
    }
    kept.push(ring[i])
    common = sides[i] & next
  }
  return kept
}

/** On which sides of a box a point lies, a bit for each: none inside. */
const sidesOf = ({ x, y }: Point, { minX, minY, maxX, maxY }: Box): number =>
  (x < minX ? 1 : 0) | (x > maxX ? 2 : 0) | (y < minY ? 4 : 0) | (y > maxY ? 8 : 0)
