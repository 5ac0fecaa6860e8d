// Blocks that were made of clicked areas are a little larger than these, so that neighbours overlap. Where areas are put
// together or cut from one another, that leaves rims and slivers that nobody wants as pieces.
import { regionsGrown } from '../../../src/shared/geometry/regions/offset'
import { type Region, regionArea } from '../../../src/shared/geometry/regions/region'
import {
  regionsDifference,
  regionsIntersection,
} from '../../../src/shared/geometry/regions/region-operations'
import { UNITS_PER_MM } from '../../../src/shared/geometry/units'

/** A little less than a thread. */
const THINNEST = 0.3 * UNITS_PER_MM
/** Smaller ones are only the corners of what is left, in square units. */
const SMALLEST_RIM = 4
/** What is shrunk and grown again is off by less than this. */
const ROUNDING = 0.2
/** Rims overlap what they are cut from a little, so that nothing of them stays. */
const BESIDE_RIM = 0.05

/** The rims along the edge of a block that a cut leaves hanging on to the rest. */
export function rimsLeft(block: readonly Region[], cut: readonly Region[]): Region[] {
  const left = regionsDifference(block, cut)
  const broad = regionsGrown(regionsGrown(left, -THINNEST / 2), THINNEST / 2 + ROUNDING, 'pointed')
  const beside = regionsGrown(cut, BESIDE_RIM)
  const rims = regionsDifference(left, broad).filter(
    (rim) => regionArea(rim) >= SMALLEST_RIM && regionsIntersection([rim], beside).length > 0,
  )
  return regionsGrown(rims, BESIDE_RIM, 'pointed')
}

/** What is worth sewing of regions: nothing of what is thinner than thread. */
export const solidParts = (regions: readonly Region[]): Region[] =>
  regionsGrown(regions, -THINNEST / 2).filter((region) => regionArea(region) > 0.01)
