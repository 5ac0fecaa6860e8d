// The arms of a region that an open pattern leaves out: its legs, horns and stems.
import { regionsGrown } from '../../../src/shared/geometry/regions/offset'
import { type Region, regionArea, regionIsSliver } from '../../../src/shared/geometry/regions/region'
import {
  regionsDifference,
  regionsIntersection,
} from '../../../src/shared/geometry/regions/region-operations'

/** Nobody misses a smaller tip: a share of the whole region, and in square document units. */
const [LEAST_SHARE, LEAST_AREA] = [0.0075, 200]
/** So that what is cut off beside the pattern meets it again. */
const SEAM = 0.5

/** @param near what lies no farther from the pattern belongs to it */
export function armsLeftOut(parts: readonly Region[], pattern: readonly Region[], near: number): Region[] {
  const whole = parts.reduce((sum, part) => sum + regionArea(part), 0)
  const least = Math.min(LEAST_SHARE * whole, LEAST_AREA)
  const tips = regionsDifference(parts, regionsGrown(pattern, near)).filter((tip) => regionArea(tip) >= least)
  if (tips.length === 0) return []
  const arms = regionsIntersection(regionsGrown(tips, near + SEAM), parts)
  return regionsDifference(arms, pattern).filter((arm) => !regionIsSliver(arm))
}
