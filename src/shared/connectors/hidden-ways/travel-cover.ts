// The cover of a design's stitches, as the connector planner asks it.
import { type FlatPoints, flatPointsBox } from '../../geometry/flat-points'
import { type CoverQuery, NO_COVER } from '../cover-query'
import { CoverGrid, type CoverOwner } from './cover-grid'
import { type CoverStamp, NO_STAMP, StampPen } from './cover-stamp'
import { DesignRaster } from './design-raster'
import { GridCover } from './grid-cover'

/** What one object sews: runs of stitches, with nothing sewn between one and the next. */
export interface CoverRuns {
  readonly owner: CoverOwner
  readonly runs: readonly FlatPoints[]
}

/** The objects stand in sewing order. */
export function travelCover(objects: readonly CoverRuns[]): CoverQuery {
  const box = flatPointsBox(objects.flatMap(({ runs }) => runs))
  const raster = box && DesignRaster.over(box, 1)
  if (!raster) return NO_COVER
  const grid = new CoverGrid(raster)
  for (const { owner, runs } of objects) grid.lay(stitchStamp(grid, runs, owner.lane), owner)
  return new GridCover(grid)
}

/** The cells under the stitches of an object. */
export function stitchStamp(raster: DesignRaster, runs: readonly FlatPoints[], lane: boolean): CoverStamp {
  const box = flatPointsBox(runs)
  if (!box) return NO_STAMP
  const pen = new StampPen(raster, box)
  for (const run of runs) {
    const last = run.length - 2
    for (let i = 0; i <= last; i += 2) {
      const next = Math.min(i + 2, last)
      pen.line(run[i], run[i + 1], run[next], run[next + 1])
    }
  }
  return pen.stamp(lane)
}
