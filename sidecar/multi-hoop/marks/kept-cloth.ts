// Cloth that is kept bare for planned crosses until the hooping that lines up by them.
import type { SplitMark } from '../../../src/shared/multi-hoop/split'
import { placesWithin, type ThreadRaster } from '../thread-raster'
import { crossBox } from './pairs'

/** How far a stitch that is sewn too early keeps from a cross. */
const CLEARANCE = 10

/** For each place of the raster the hooping before which it should not be sewn. */
export function keptCloth(raster: ThreadRaster, planned: readonly SplitMark[], size: number): Int32Array {
  const kept = new Int32Array(raster.columns * raster.rows)
  for (const mark of planned) {
    placesWithin(raster, crossBox(mark, size / 2 + CLEARANCE), (place) => {
      kept[place] = Math.max(kept[place], mark.aligns)
    })
  }
  return kept
}
