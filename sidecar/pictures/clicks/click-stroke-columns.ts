// The engine method "clickStrokeColumns": the strokes of a clicked area as satin columns.
import { ringRegions } from '../../../src/shared/geometry/regions/region-operations'
import { sewnHoles, sewnOutline } from '../../../src/shared/outlines/shape-outline'
import { MAX_UNSUPPORTED_SATIN_MM } from '../../../src/shared/preflight/limits'
import type { ClickedMask, StrokeAnswer } from '../../../src/shared/tracing/clicked-area'
import { regionStrokes } from '../strokes/region-strokes'
import { traceArea } from './traced-area'

export function clickStrokeColumns(params: ClickedMask): StrokeAnswer {
  const area = traceArea(params)
  if (!area.ok) return area
  const curve = { ...area, type: 'curvedBlock', cornersExplicit: true } as const
  const pieces = regionStrokes(ringRegions(sewnOutline(curve), sewnHoles(curve)))
  if (pieces.columns.length > 0) return { ok: true, ...pieces }
  const reason = pieces.regions.length > 0 ? `wider than ${MAX_UNSUPPORTED_SATIN_MM} mm` : 'no stroke found'
  return { ok: false, reason }
}
