// The engine method "regionToLetterColumns": an area that is made of strokes, as satin columns and what is left over.
import { polylineLength } from '../../../src/shared/geometry/polyline'
import { regionRings } from '../../../src/shared/geometry/regions/region'
import { ringRegions } from '../../../src/shared/geometry/regions/region-operations'
import { UNITS_PER_MM } from '../../../src/shared/geometry/units'
import { MIN_SATIN_WIDTH_MM, railWidthEnvelope } from '../../../src/shared/sewing/sewing-widths'
import type {
  LetterColumnsAnswer,
  LetterColumnsRequest,
  PairedRails,
} from '../../../src/shared/tracing/traced/region-columns'
import { TRAP_OVERLAP_MM } from '../../../src/shared/tracing/traced/trapping'
import { listParam } from '../../protocol/params'
import { onDrawnEdges } from './drawn-edges'
import { regionStrokes } from './region-strokes'

/** The columns are widened like other traced areas: thin ones need not hold thread by themselves. */
export function regionToLetterColumns(params: LetterColumnsRequest): LetterColumnsAnswer {
  const points = listParam(params, 'points')
  const area = ringRegions(points, listParam(params, 'holes', []))
  const pieces = regionStrokes(area, MIN_SATIN_WIDTH_MM - TRAP_OVERLAP_MM, isLong)
  if (!pieces.columns.length) return { ok: false }
  const edges = area.flatMap(regionRings)
  return { ok: true, ...pieces, columns: pieces.columns.map((column) => onDrawnEdges(column, edges)) }
}

/** Dots, drops and leaves keep their outline: a column cuts their ends off straight. */
const LEAST_ASPECT = 2

function isLong({ railA, railB }: PairedRails): boolean {
  const length = (polylineLength(railA) + polylineLength(railB)) / 2
  return length >= LEAST_ASPECT * railWidthEnvelope(railA, railB).widestMm * UNITS_PER_MM
}
