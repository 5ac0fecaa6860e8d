// Lettering that was traced from a picture, as the columns of satin that it is sewn in.
import type { Point } from '../../shared/geometry/point'
import { vectorBetween, vectorScaled, vectorSum, vectorUnit } from '../../shared/geometry/vector'
import type { PairedRails, StrokePieces } from '../../shared/tracing/region-columns'
import { TRAP_GROW_UNITS } from '../../shared/tracing/trapping'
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

/** As much wider as a trapped area. */
export function widened({ railA, railB }: PairedRails): PairedRails {
  const moves = railA.map((a, i) => vectorScaled(vectorUnit(vectorBetween(railB[i], a)), TRAP_GROW_UNITS))
  return {
    railA: railA.map((a, i) => vectorSum(a, moves[i])),
    railB: railB.map((b, i) => vectorSum(b, vectorScaled(moves[i], -1))),
  }
}
