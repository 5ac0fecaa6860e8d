// Rough fonts are full of specks and pinholes that no thread can show. Taking them along would cost minutes.
import type { Point } from '../../../src/shared/geometry/point'
import { ringSimplified } from '../../../src/shared/geometry/polyline-simplified'
import { type Region, regionArea, regionRings } from '../../../src/shared/geometry/regions/region'
import { ringArea } from '../../../src/shared/geometry/ring'
import { ringBends } from './bends'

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

/** How often a rough edge turns to and fro, in full turns, seen over so many units. The roughest plain letters have 3. */
const ROUGH = 4.2
const ROUGH_REACH = 8
/** A rough edge is evened out by so much, in stroke widths: what lies beneath is a plain one. */
const EVENED = 0.055

/** The ring without the jags of a brush, a marker or worn type, which have nothing to do with its strokes. */
export function withoutJags(ring: readonly Point[], width: number): Point[] {
  const turned = ringBends(ring, ROUGH_REACH).reduce((sum, { turn }) => sum + Math.abs(turn), 0)
  return turned > ROUGH * 2 * Math.PI ? ringSimplified(ring, EVENED * width) : [...ring]
}
