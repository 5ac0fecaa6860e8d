// How large the figures of an open pattern are. The density sets it, for all objects alike; only where they would have no room
// they are smaller.
import { COMMERCIAL_DENSITY } from '../../../src/shared/document/settings/densities'
import type { Body } from '../body'
import { regionMeanWidth } from '../flat-region'

/** A lighter pattern has larger figures. Needle points lie too close together in smaller ones than these. */
const [SMALLEST, LARGEST] = [0.4, 4]
/** A pattern shows where so many figures lie side by side. */
const BESIDE = 1.75

/** They get smaller by such steps, so that neighbours of nearly one width match. */
const STEP = 0.8

/** How much larger than usual the figures of a pattern are. */
const patternScale = (density: number): number =>
  Math.min(LARGEST, Math.max(SMALLEST, COMMERCIAL_DENSITY.FILL / density))

/**
 * The same for a region: as large as the density asks, or as lets some lie side by side. Null where they would have to be too
 * small: there a pattern would only disturb the outline.
 * @param figure its usual size, in document units
 * @param smallest as a share of the usual size
 */
export function figureScale({ region, settings }: Body, figure: number, smallest = SMALLEST): number | null {
  const wanted = patternScale(settings.density)
  const room = regionMeanWidth(region) / (BESIDE * figure)
  const steps = Math.max(0, Math.round(Math.log(room / wanted) / Math.log(STEP)))
  const scale = wanted * STEP ** steps
  return scale < smallest ? null : scale
}
