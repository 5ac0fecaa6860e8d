import type { Point } from '../../../src/shared/geometry/point'
import { regionsGrown } from '../../../src/shared/geometry/regions/offset'
import type { Region } from '../../../src/shared/geometry/regions/region'
import { regionsUnion, ringRegions } from '../../../src/shared/geometry/regions/region-operations'

/** The areas that rings run round together. Gaps up to twice this wide between them are closed. */
export function coveredAreas(rings: readonly (readonly Point[])[], gap: number): Region[] {
  // One by one first: rings that cross themselves or run the other way must not take each other away.
  const covered = regionsUnion(rings.flatMap((ring) => ringRegions(ring)))
  return regionsGrown(regionsGrown(covered, gap, 'pointed'), -gap, 'pointed')
}
