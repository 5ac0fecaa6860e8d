import { pointsBox } from '../../geometry/box'
import type { Point } from '../../geometry/point'
import { type CoverStamp, NO_STAMP, StampPen } from './cover-stamp'
import type { DesignRaster } from './design-raster'

export interface CoverRegion {
  /** Taken as closed. */
  readonly outer: readonly Point[]
  readonly holes?: readonly (readonly Point[])[]
  /** The whole area is stitched, not only its outline. */
  readonly area: boolean
}

/** The cells that the stitches of an outline will cover. */
export function regionStamp(raster: DesignRaster, { outer, holes = [], area }: CoverRegion): CoverStamp {
  const box = pointsBox(outer)
  if (!box || outer.length < 2) return NO_STAMP
  const pen = new StampPen(raster, box)
  if (area) pen.area([outer, ...holes].filter((ring) => ring.length >= 3))
  else {
    outer.forEach((point, i) => {
      const next = outer[(i + 1) % outer.length]
      pen.line(point.x, point.y, next.x, next.y)
    })
  }
  return pen.stamp(area)
}
