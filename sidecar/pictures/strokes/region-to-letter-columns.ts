// The engine method "regionToLetterColumns": an area that is made of strokes, as satin columns and what is left over.
import type { Point } from '../../../src/shared/geometry/point'
import { ringRegions } from '../../../src/shared/geometry/regions/region-operations'
import type { LetterColumnsAnswer } from '../../../src/shared/tracing/clicked-area'
import { TRAP_OVERLAP_MM } from '../../../src/shared/tracing/trapping'
import { NARROWEST } from '../../lettering/plan/sewn-column'
import { listParam } from '../../protocol/params'
import { regionStrokes } from './region-strokes'

/** The columns are widened like other traced areas: thin ones need not hold thread by themselves. */
export function regionToLetterColumns(params: Readonly<Record<string, unknown>>): LetterColumnsAnswer {
  const points = listParam<Point>(params, 'points')
  const area = ringRegions(points, listParam<Point[]>(params, 'holes', []))
  const pieces = regionStrokes(area, NARROWEST - TRAP_OVERLAP_MM)
  return pieces.columns.length > 0 ? { ok: true, ...pieces } : { ok: false }
}
