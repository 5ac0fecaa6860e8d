// The strokes of an area on the cloth, which are found in the units of letters: a letter of two centimetres has a thousand.
import type { Point } from '../../src/shared/geometry/point'
import type { Region } from '../../src/shared/geometry/regions/region'
import { UNITS_PER_MM } from '../../src/shared/geometry/units'
import type { PairedRails } from '../../src/shared/tracing/traced/region-columns'
import { sewnColumn } from './sewn-column'
import type { Stroke } from './stroke'

export const LETTER_UNITS_PER_MM = 50
const TO_LETTER = LETTER_UNITS_PER_MM / UNITS_PER_MM
const LETTER_SIZE = { x: 1 / LETTER_UNITS_PER_MM, y: 1 / LETTER_UNITS_PER_MM }

export const toLetter = (region: Region): Region => regionScaled(region, TO_LETTER)
export const fromLetter = (region: Region): Region => regionScaled(region, 1 / TO_LETTER)

export function strokeOnCloth(stroke: Stroke, outline: readonly Region[], narrowestMm: number): PairedRails {
  const { railA, railB } = sewnColumn(stroke, outline, LETTER_SIZE, narrowestMm)
  return { railA: scaled(railA, UNITS_PER_MM), railB: scaled(railB, UNITS_PER_MM) }
}

const scaled = (points: readonly Point[], by: number): Point[] =>
  points.map(({ x, y }) => ({ x: x * by, y: y * by }))

const regionScaled = ({ points, holes }: Region, by: number): Region => ({
  points: scaled(points, by),
  holes: holes.map((hole) => scaled(hole, by)),
})
