// All areas that a drawing has painted so far. Faint colours are shadows and lights on them, and threads only beside them.
import { type Box, boxesMeet, boxUnion, pointsBox } from '../../../src/shared/geometry/box'
import type { Region } from '../../../src/shared/geometry/regions/region'
import { regionsDifference } from '../../../src/shared/geometry/regions/region-operations'

/** So many areas are looked at below a faint one, and below all of them. */
const MOST_BELOW = 1000
const MOST_BELOW_ALL = 50_000

export class PaintedAreas {
  private readonly areas: { region: Region; box: Box }[] = []
  private looked = 0

  add(regions: readonly Region[]) {
    for (const region of regions) {
      const box = pointsBox(region.points)
      if (box) this.areas.push({ region, box })
    }
  }

  /** What of the regions lies on bare cloth. */
  beside(regions: readonly Region[]): Region[] {
    const box = boxUnion(regions.map(({ points }) => pointsBox(points)))
    if (!box) return []
    const below = this.areas.filter((area) => boxesMeet(area.box, box))
    this.looked += below.length
    if (below.length > MOST_BELOW || this.looked > MOST_BELOW_ALL) return []
    return regionsDifference(
      regions,
      below.map(({ region }) => region),
    )
  }
}
