// Areas that are made of strokes, like letters and twigs, as the satin columns in which they are sewn.
import type { Point } from '../../../src/shared/geometry/point'
import type { Region } from '../../../src/shared/geometry/regions/region'
import { UNITS_PER_MM } from '../../../src/shared/geometry/units'
import type { StrokePieces } from '../../../src/shared/tracing/clicked-area'
import { sewnColumn } from '../../lettering/plan/sewn-column'
import { letterOfOutline } from '../../lettering/strokes/letter-of-outline'

/** Strokes are found in the units of letters: a letter of two centimetres has a thousand. */
const LETTER_UNITS_PER_MM = 50
const TO_LETTER = LETTER_UNITS_PER_MM / UNITS_PER_MM
const LETTER_SIZE = { x: 1 / LETTER_UNITS_PER_MM, y: 1 / LETTER_UNITS_PER_MM }

/** The strokes in sewing order, and what is left beside them. Without any stroke there is nothing at all. */
export function regionStrokes(regions: readonly Region[]): StrokePieces {
  const letter = letterOfOutline(regions.map((region) => regionScaled(region, TO_LETTER)))
  const sewn = letter.strokes.map((stroke) => sewnColumn(stroke, letter.outline, LETTER_SIZE))
  const columns = sewn.filter(({ isWide }) => !isWide)
  if (columns.length === 0) return { columns: [], regions: [] }
  const wide = sewn
    .filter(({ isWide }) => isWide)
    .map(({ railA, railB }) => ({ points: scaled([...railA, ...railB.toReversed()], UNITS_PER_MM) }))
  return {
    columns: columns.map(({ railA, railB }) => ({
      railA: scaled(railA, UNITS_PER_MM),
      railB: scaled(railB, UNITS_PER_MM),
    })),
    regions: [...wide, ...letter.patches.map((patch) => regionScaled(patch, 1 / TO_LETTER))],
  }
}

const scaled = (points: readonly Point[], by: number): Point[] =>
  points.map(({ x, y }) => ({ x: x * by, y: y * by }))

const regionScaled = ({ points, holes }: Region, by: number): Region => ({
  points: scaled(points, by),
  holes: holes.map((hole) => scaled(hole, by)),
})
