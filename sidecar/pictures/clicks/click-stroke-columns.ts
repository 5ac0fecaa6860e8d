// The engine method "clickStrokeColumns": the strokes of a clicked area as satin columns.
import type { Point } from '../../../src/shared/geometry/point'
import { ringRegions } from '../../../src/shared/geometry/regions/region-operations'
import { ringArea } from '../../../src/shared/geometry/ring'
import { sewnHoles, sewnOutline } from '../../../src/shared/outlines/shape-outline'
import type { ClickedMask, StrokeAnswer } from '../../../src/shared/tracing/traced/clicked-area'
import { regionStrokes } from '../strokes/region-strokes'
import { traceArea } from './traced-area'

export function clickStrokeColumns(params: ClickedMask): StrokeAnswer {
  const area = traceArea(params)
  if (!area.ok) return area
  const curve = { ...area, type: 'curvedBlock', cornersExplicit: true } as const
  const pieces = regionStrokes(ringRegions(sewnOutline(curve), sewnHoles(curve)))
  const { columns, regions } = pieces
  // The page between the figures has narrow parts, too, and is no stroke.
  const sewn = areaOf(columns.map(({ railA, railB }) => [...railA, ...railB.toReversed()]))
  const left = areaOf(regions.map(({ points }) => points))
  if (columns.length > 0 && sewn > left) return { ok: true, ...pieces }
  return { ok: false, reason: regions.length > 0 ? 'too wide' : 'no stroke' }
}

const areaOf = (rings: readonly (readonly Point[])[]): number =>
  rings.reduce((sum, ring) => sum + ringArea(ring), 0)
