// Rough fonts are full of specks and pinholes that no thread can show. Taking them along would cost minutes.
import { turnAngle } from '../../src/shared/geometry/angle'
import type { Point } from '../../src/shared/geometry/point'
import { ringSimplified } from '../../src/shared/geometry/polyline-simplified'
import { type Region, regionArea, regionRings } from '../../src/shared/geometry/regions/region'
import { ringArea } from '../../src/shared/geometry/ring'

/** In square units: a third of a millimetre across, at letters two centimetres high. */
const SPECK = 250
/** Glyphs with more points or holes than this are pictures rather than letters. */
const MOST_POINTS = 2000
const MOST_HOLES = 16

export const outlineWithoutSpecks = (outline: readonly Region[]): Region[] =>
  outline
    .filter((region) => regionArea(region) >= SPECK)
    .map(({ points, holes }) => ({ points, holes: holes.filter((hole) => ringArea(hole) >= SPECK) }))

export const isPicture = (outline: readonly Region[]): boolean =>
  outline.flatMap(regionRings).reduce((count, ring) => count + ring.length, 0) > MOST_POINTS ||
  outline.some(({ holes }) => holes.length > MOST_HOLES)

/** A rough edge is evened out by so much, in stroke widths: what lies beneath is a plain one. */
const EVENED = 0.055
/** Even then a plain edge turns nearly as much as before; a rough one has turned so many times more, to and fro. */
const ROUGH = 1.5
/** In units: where areas were joined, two nodes may lie side by side. Between them an edge turns to and fro, but has no jag. */
const NO_JAG = 1

/** The ring without the jags of a brush, a marker or worn type, which have nothing to do with its strokes. */
export function withoutJags(ring: readonly Point[], width: number): readonly Point[] {
  const even = ringSimplified(ring, EVENED * width)
  return turnsOf(ringSimplified(ring, NO_JAG)) > ROUGH * turnsOf(even) ? even : ring
}

const turnsOf = (ring: readonly Point[]): number =>
  ring.reduce(
    (sum, point, i) => sum + Math.abs(turnAngle(ring.at(i - 1)!, point, ring[(i + 1) % ring.length])),
    0,
  )
