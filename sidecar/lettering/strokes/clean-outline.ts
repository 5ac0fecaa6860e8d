// Rough fonts are full of specks and pinholes that no thread can show. Taking them along would cost minutes.
import { type Region, regionArea, regionRings } from '../../../src/shared/geometry/regions/region'
import { ringArea } from '../../../src/shared/geometry/ring'

/** In square units: a third of a millimetre across, at letters two centimetres high. */
const SPECK = 250
/** Glyphs with more points or holes than this are pictures rather than letters. */
const MOST_POINTS = 2000
const MOST_HOLES = 16

export const withoutSpecks = (outline: readonly Region[]): Region[] =>
  outline
    .filter((region) => regionArea(region) >= SPECK)
    .map(({ points, holes }) => ({ points, holes: holes.filter((hole) => ringArea(hole) >= SPECK) }))

export const isPicture = (outline: readonly Region[]): boolean =>
  outline.flatMap(regionRings).reduce((count, ring) => count + ring.length, 0) > MOST_POINTS ||
  outline.some(({ holes }) => holes.length > MOST_HOLES)
