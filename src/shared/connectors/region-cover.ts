// The cover of a design's outlines: what its stitches will cover in any order that they may be sewn in.
import { pointsBox } from '../geometry/box'
import { type Point, pointIsFinite } from '../geometry/point'
import { CoverFrame } from './cover-frame'
import type { CoverOwner } from './cover-grid'
import { type CoverQuery, NO_COVER } from './cover-query'
import { type CoverStamp, NO_STAMP, StampPen } from './cover-stamp'
import { coversInOrder } from './covers-in-order'

export interface CoverRegion {
  /** Taken as closed. */
  readonly outer: readonly Point[]
  readonly holes?: readonly (readonly Point[])[]
  /** The whole area is stitched, not only its outline. */
  readonly area: boolean
}

/** Travels can't be costed near the outermost stitches without a little cloth round them. */
const MARGIN_CELLS = 5

/** Draws every region once. The answer lays them in the order of their owners, one for each region. */
export function regionCovers(
  regions: readonly CoverRegion[],
  allowedBareUnits: number,
): (owners: readonly CoverOwner[]) => CoverQuery {
  const outlines = regions.flatMap(({ outer }) => outer)
  const box = outlines.every(pointIsFinite) ? pointsBox(outlines) : null
  const frame = box && CoverFrame.over(box, MARGIN_CELLS)
  if (!frame) return () => NO_COVER
  const stamps = regions.map((region) => regionStamp(frame, region))
  return coversInOrder(frame, stamps, allowedBareUnits)
}

function regionStamp(frame: CoverFrame, { outer, holes = [], area }: CoverRegion): CoverStamp {
  const box = pointsBox(outer)
  if (!box || outer.length < 2) return NO_STAMP
  const pen = new StampPen(frame, box)
  if (area) pen.area([outer, ...holes].filter((ring) => ring.length >= 3))
  else {
    outer.forEach((point, i) => {
      const next = outer[(i + 1) % outer.length]
      pen.line(point.x, point.y, next.x, next.y)
    })
  }
  return pen.stamp(area)
}
