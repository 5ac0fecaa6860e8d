// Lettering that was traced from a picture, as the columns of satin that it is sewn in.
import { type Point, pointDistance } from '../../shared/geometry/point'
import { UNITS_PER_MM } from '../../shared/geometry/units'
import { vectorBetween, vectorScaled, vectorSum, vectorUnit } from '../../shared/geometry/vector'
import { MIN_SATIN_WIDTH_MM } from '../../shared/sewing/sewing-widths'
import { SATIN_SEWING } from '../../shared/tracing/regions/suggested-sewing'
import type { PairedRails, StrokePieces } from '../../shared/tracing/traced/region-columns'
import { TRAP_GROW_UNITS } from '../../shared/tracing/traced/trapping'
import { callSidecar } from '../engine'

/** Set to 0, traced lettering stays in whole areas. */
export const letterColumnsEnabled = (): boolean => process.env.QUENDLE_LETTER_COLUMNS !== '0'

/** Null for an area that is no lettering. */
export async function letterColumns(
  points: readonly Point[],
  holes: readonly (readonly Point[])[],
): Promise<StrokePieces | null> {
  const answer = await callSidecar('regionToLetterColumns', { points, holes })
  if (!answer.ok) return null
  const columns = answer.columns.filter(
    ({ railA, railB }) => railA.length >= 2 && railA.length === railB.length,
  )
  if (!columns.length) return null
  return {
    columns: columns.map(widened),
    regions: answer.regions
      .filter(({ points }) => points.length >= 3)
      .map(({ points, holes }) => ({ points, holes: holes.filter((hole) => hole.length >= 3) })),
  }
}

/** The least width that a column gets, in document units: sewn against its pull, it holds its thread. */
const LEAST_WIDTH = (MIN_SATIN_WIDTH_MM - SATIN_SEWING.pullCompensation) * UNITS_PER_MM + 0.5

/** Thin strokes grow by as much as a trapped area. Others stay as they are, or the insides of small letters would close up. */
export function widened({ railA, railB }: PairedRails): PairedRails {
  const moves = railA.map((a, i) => {
    const missing = (LEAST_WIDTH - pointDistance(a, railB[i])) / 2
    return vectorScaled(
      vectorUnit(vectorBetween(railB[i], a)),
      Math.max(0, Math.min(TRAP_GROW_UNITS, missing)),
    )
  })
  return {
    railA: railA.map((a, i) => vectorSum(a, moves[i])),
    railB: railB.map((b, i) => vectorSum(b, vectorScaled(moves[i], -1))),
  }
}
