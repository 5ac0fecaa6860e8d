// How well a design sews in a certain order: what the design checks say of its real stitches.
import type { DesignDocument } from '../../shared/document/design-document'
import type { Shape } from '../../shared/document/shape'
import type { Severity } from '../../shared/preflight/findings'
import { colourChangeCount } from '../../shared/sewing-order/colour-runs'
import { checkDesign } from '../preflight/check-design'
import { readiedDesign } from '../stitches/readied-design'

export interface OrderCounts {
  /** What the design checks call an error, and a warning. */
  readonly errors: number
  readonly warnings: number
  readonly colourChanges: number
  readonly trims: number
  /** Stitches shorter than half a millimetre. */
  readonly subHalfMm: number
}

export async function countsOf(design: DesignDocument, shapes: readonly Shape[]): Promise<OrderCounts> {
  const { findings, metrics } = await checkDesign(await readiedDesign({ ...design, shapes }), {
    byEffect: true,
  })
  const countOf = (severity: Severity) => findings.filter((finding) => finding.severity === severity).length
  return {
    errors: countOf('error'),
    warnings: countOf('warning'),
    colourChanges: colourChangeCount(shapes.filter(({ closed }) => closed)),
    trims: metrics.trims,
    subHalfMm: metrics.subHalfMmCount,
  }
}

/** The first count that differs decides; equal counts are no worse. */
export function countsNoWorse(a: OrderCounts, b: OrderCounts): boolean {
  const ranks = ['errors', 'warnings', 'colourChanges', 'trims', 'subHalfMm'] as const
  const rank = ranks.find((rank) => a[rank] !== b[rank])
  return !rank || a[rank] < b[rank]
}
