import { type Box, boxCentre } from '../../../src/shared/geometry/box'
import type { FlatRegion } from '../flat-region'
import { type RowPlace, StraightRows } from '../rows/row-space'
import { regionInRows } from '../rows/rows'

/** The box of a region in straight rows: x runs along them. */
export function regionBox(region: FlatRegion, direction: number): Box {
  const { outlines, lowest, highest } = regionInRows(region, new StraightRows(direction))
  let minX = Infinity
  let maxX = -Infinity
  for (const ring of outlines) {
    for (let i = 0; i < ring.length; i += 2) {
      minX = Math.min(minX, ring[i])
      maxX = Math.max(maxX, ring[i])
    }
  }
  return { minX, minY: lowest, maxX, maxY: highest }
}

/** Patterns lie centred in their region. */
export function patternMiddle(region: FlatRegion, direction: number): RowPlace {
  const { x, y } = boxCentre(regionBox(region, direction))
  return { u: x, v: y }
}
