// Which hooping sews what of a design. A letter that stands on a ground across a join can't always go to one hooping without
// breaking the layering: then an island of that ground goes with it, and everything is shared out anew.
import { type Box, boxExpanded } from '../../../src/shared/geometry/box'
import { boxShared } from '../box-shared'
import type { Joins } from '../joins/join'
import type { ObjectToDivide } from '../split-objects'
import type { HoopingBorders, Island } from '../territories'
import type { ThreadRaster } from '../thread-raster'
import { designParts, type Parts } from './parts'
import { SewnBy } from './sewn-by'
import { type Refusals, shareOut } from './share-out'

/** How far an island reaches past the stitches of its letter: hoopings never meet quite exactly. */
const AROUND_LETTER = 15

export interface LayeredDesign extends Refusals {
  borders: HoopingBorders
  /** The hooping of each territory. */
  homes: Int32Array
  parts: Parts
  sewnBy: SewnBy
}

/** @param cellHomes the hooping of each cell between the joins */
export function layeredDesign(
  objects: readonly ObjectToDivide[],
  raster: ThreadRaster,
  joins: Joins,
  cellHomes: Int32Array,
  usable: readonly Box[],
  kept: Int32Array,
): LayeredDesign {
  const letters = new Set<number>()
  const islands: Island[] = []
  for (;;) {
    const borders = { ...joins, islands }
    const homes = Int32Array.from([...cellHomes, ...islands.map(({ hooping }) => hooping)])
    const parts = designParts(raster, borders, kept)
    const sewnBy = new SewnBy(parts, objects, usable, homes)
    const refusals = shareOut(objects, sewnBy, usable.length)
    for (const object of refusals.refused) {
      const { together, box } = objects[object]
      const [hooping] = sewnBy.hoopingsOf(object)
      if (letters.has(together[0]) || !sewnBy.fits(object, hooping)) continue
      letters.add(together[0])
      islands.push({ box: boxShared(boxExpanded(box, AROUND_LETTER), usable[hooping]), hooping })
    }
    if (islands.length === homes.length - cellHomes.length)
      return { ...refusals, borders, homes, parts, sewnBy }
    // where two meet, the letter of the later hooping may stand on the ground of the earlier one
    islands.sort((a, b) => a.hooping - b.hooping)
  }
}
