// The engine method "regionToLetterColumns": an area that is made of strokes, as satin columns and what is left over.
import type { Point } from '../../../src/shared/geometry/point'
import { ringRegions } from '../../../src/shared/geometry/regions/region-operations'
import type { LetterColumnsAnswer } from '../../../src/shared/tracing/clicked-area'
import { listParam } from '../../protocol/params'
import { regionStrokes } from './region-strokes'

export function regionToLetterColumns(params: Readonly<Record<string, unknown>>): LetterColumnsAnswer {
  const points = listParam<Point>(params, 'points')
  const pieces = regionStrokes(ringRegions(points, listParam<Point[]>(params, 'holes', [])))
  return pieces.columns.length > 0 ? { ok: true, ...pieces } : { ok: false }
}
