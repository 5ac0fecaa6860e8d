// How well a design sews in a certain order, by its real stitches.
import type { DesignDocument } from '../../shared/document/design-document'
import type { Shape } from '../../shared/document/shape'
import type { FlatPoints } from '../../shared/geometry/flat-points'
import { sewDesign } from '../stitches/sewn-design'
import type { StitchedObject } from '../stitches/stitched-objects'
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

export async function countsOf(design: DesignDocument, shapes: readonly Shape[]): Promise<OrderCounts> {
  const { objects, failed, planned } = await sewDesign({ ...design, shapes }, { byEffect: true })
  return {
    errors: failed.length,
    colourChanges: colourChangeCount(shapes.filter(({ closed }) => closed)),
    trims: planned.plan.summary.trimCount,
    subHalfMm: shortStitchCount(objects),
  }
}

/** Stitches shorter than half a millimetre. */
export const shortStitchCount = (objects: readonly StitchedObject[]): number =>
  objects.reduce(
    (sum, { stitches }) => sum + shortStitches(stitches.stitches) + shortStitches(stitches.borderStitches),
    0,
  )

function shortStitches(needles: FlatPoints): number {
  let count = 0
  for (let i = 2; i < needles.length; i += 2) {
    if (Math.hypot(needles[i] - needles[i - 2], needles[i + 1] - needles[i - 1]) < HALF_MM) count++
  }
  return count
}

/** The first count that differs decides; equal counts are no worse. */
export function countsNoWorse(a: OrderCounts, b: OrderCounts): boolean {
  const ranks = ['errors', 'colourChanges', 'trims', 'subHalfMm'] as const
  const rank = ranks.find((rank) => a[rank] !== b[rank])
  return !rank || a[rank] < b[rank]
}
