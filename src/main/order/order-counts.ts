// How well a design sews in a certain order, by its real stitches.
import type { DesignDocument } from '../../shared/document/design-document'
import type { Shape } from '../../shared/document/shape'
import { type Point, pointDistance } from '../../shared/geometry/point'
import { buildExportPlan } from '../export-plan/export-plan'
import type { EngineCall } from '../export-plan/stitch-memo'
import { colourChangeCount } from './colour-runs'

export interface OrderCounts {
  /** Objects that can't be sewn. */
  readonly errors: number
  readonly colourChanges: number
  readonly trims: number
  /** Stitches shorter than half a millimetre. */
  readonly subHalfMm: number
}

const HALF_MM = 5

export async function countsOf(
  design: DesignDocument,
  shapes: readonly Shape[],
  call: EngineCall,
): Promise<OrderCounts> {
  const { generated, failed, summary } = await buildExportPlan({ ...design, shapes }, call)
  const short = (stitches: readonly Point[] = []) =>
    stitches.filter((point, i) => i > 0 && pointDistance(stitches[i - 1], point) < HALF_MM).length
  return {
    errors: failed.length,
    colourChanges: colourChangeCount(shapes.filter(({ closed }) => closed)),
    trims: summary.trimCount,
    subHalfMm: generated.reduce(
      (sum, { result }) => sum + short(result.stitches) + short(result.border_stitches),
      0,
    ),
  }
}

/** The first count that differs decides; equal counts are no worse. */
export function countsNoWorse(a: OrderCounts, b: OrderCounts): boolean {
  const ranks = ['errors', 'colourChanges', 'trims', 'subHalfMm'] as const
  const rank = ranks.find((rank) => a[rank] !== b[rank])
  return !rank || a[rank] < b[rank]
}
