// How large the figures of an open pattern are. The density sets it, for all objects alike; only where they would have no room
// they are smaller.
import { COMMERCIAL_DENSITY } from '../../../src/shared/document/settings/densities'
import type { Body } from '../body'
import { flatRegionArea, regionMeanWidth } from '../flat-region'

/** A lighter pattern has larger figures. Needle points lie too close together in smaller ones than these. */
const [SMALLEST, LARGEST] = [0.4, 4]

/** They get smaller by such steps, so that neighbours of nearly one width match. */
const STEP = 0.8

/** Between edges that lie nearer to each other nothing would be seen of a pattern, in document units. */
const NARROWEST = 15
/** In a dot of 3 mm a lone figure would look like a mistake. */
const LEAST_AREA = 800

/** How much larger than usual the figures of a pattern are. */
export const patternScale = (density: number): number =>
  Math.min(LARGEST, Math.max(SMALLEST, COMMERCIAL_DENSITY.FILL / density))

/**
 * The same for a region: as large as the density asks, or smaller where that is too wide for it. Null where only the outline
 * is to be sewn: in what is so small that nobody misses the pattern, or parts of one drawing would be full and empty.
 * @param room how wide a region is that has room for figures of the usual size, in document units
 * @param smallest as a share of the usual size
 */
export function areaFigureScale(
  { region, settings }: Body,
  room: number,
  smallest = SMALLEST,
): number | null {
  const width = regionMeanWidth(region)
  if (width < NARROWEST || flatRegionArea(region) < LEAST_AREA) return null
  const wanted = patternScale(settings.density)
  const steps = Math.max(0, Math.round(Math.log(width / (room * wanted)) / Math.log(STEP)))
  return Math.max(smallest, wanted * STEP ** steps)
}
