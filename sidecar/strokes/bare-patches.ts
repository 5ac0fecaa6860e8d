// What the strokes of a letter leave bare is sewn as areas of their own, so that nothing of a letter is lost.
import { regionsGrown } from '../../src/shared/geometry/regions/offset'
import { type Region, regionArea, regionRings } from '../../src/shared/geometry/regions/region'
import {
  regionsDifference,
  regionsIntersection,
  regionsUnion,
  ringRegions,
} from '../../src/shared/geometry/regions/region-operations'
import { ringLength } from '../../src/shared/geometry/ring'
import type { LetterPatch, Stroke } from './stroke'
import { strokeRing } from './writing-order'

/** Thread is thicker than this, in units at the smallest sizes: narrower gaps close by themselves. */
const NARROWEST = 22
const SMALLEST = 700

export function barePatches(outline: readonly Region[], strokes: readonly Stroke[]): LetterPatch[] {
  const sewn = regionsUnion(strokes.flatMap((stroke) => ringRegions(strokeRing(stroke))))
  const bare = regionsDifference(outline, sewn).filter(isWorthSewing)
  if (bare.length === 0) return []
  // a little larger, so that no cloth shows between them and the strokes
  const grown = regionsIntersection(regionsGrown(bare, NARROWEST / 4), outline)
  return grown.filter(isWorthSewing).map((region) => ({ ...region, after: 0 }))
}

function isWorthSewing(region: Region): boolean {
  const area = regionArea(region)
  const edge = regionRings(region).reduce((length, ring) => length + ringLength(ring), 0)
  return area >= SMALLEST && (2 * area) / edge >= NARROWEST / 2
}
