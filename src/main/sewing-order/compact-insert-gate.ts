// Decides by real stitches: whether the search for the fewest thread colours is worth its trims, and whether small
// satins that a digitizer has put in sew better than what they replace.
import type { SewEndpoints } from '../../shared/document/commands/document-payloads'
import type { DesignDocument } from '../../shared/document/design-document'
import type { SewAttributes } from '../../shared/document/settings/sew-attributes'
import { flatPointAt } from '../../shared/geometry/flat-points'
import type { CompactInsert } from '../../shared/tracing/digitize-traced-image'
import { stitchObjects } from '../stitches/stitched-objects'
import { ordersToCompare, predictedOrder } from './background-order'
import { countsNoWorse, countsOf, type OrderCounts } from './order-counts'

/** The first and the last stitch of each object's body; absent when nothing sews. */
export async function endpointsOf(design: DesignDocument): Promise<SewEndpoints | undefined> {
  const { objects } = await stitchObjects(design, { byEffect: true })
  const ends = objects.flatMap(({ shape, stitches: { stitches } }) =>
    stitches.length > 0
      ? [
          [
            shape.id,
            { entry: flatPointAt(stitches, 0), exit: flatPointAt(stitches, stitches.length / 2 - 1) },
          ],
        ]
      : [],
  )
  return ends.length > 0 ? Object.fromEntries(ends) : undefined
}

export interface SewOrderChoice {
  readonly fewestColours: boolean
  /** Of the chosen order; null when there was nothing to choose. */
  readonly counts: OrderCounts | null
  readonly endpoints: SewEndpoints | undefined
}

/** Sews a design in memory in both orders and takes the better; of equals the one with fewer colours. */
export async function chooseSewOrder(design: DesignDocument, known?: SewEndpoints): Promise<SewOrderChoice> {
  const endpoints = known ?? (await endpointsOf(design))
  const { searched, greedy } = await ordersToCompare(design, endpoints)
  if (searched.every((shape, i) => shape === greedy[i]))
    return { fewestColours: true, counts: null, endpoints }
  const withSearch = await countsOf(design, searched)
  const without = await countsOf(design, greedy)
  return countsNoWorse(withSearch, without)
    ? { fewestColours: true, counts: withSearch, endpoints }
    : { fewestColours: false, counts: without, endpoints }
}

export interface CompactInsertVerdict {
  readonly keep: boolean
  readonly satin: OrderCounts
  readonly without: OrderCounts
  /** What brings the objects back when the satins don't stay. */
  readonly revertUpdates: { shapeId: string; sewAttributes: SewAttributes }[]
  /** Of the design that stays. */
  readonly endpoints: SewEndpoints | undefined
  readonly fewestColours: boolean
}

export async function settleCompactInserts(
  design: DesignDocument,
  inserts: readonly CompactInsert[],
): Promise<CompactInsertVerdict> {
  const attributes = new Map(inserts.map(({ shapeId, without }) => [shapeId, without]))
  const plain = {
    ...design,
    shapes: design.shapes.map((shape) => {
      const sewAttributes = attributes.get(shape.id)
      return sewAttributes ? { ...shape, sewAttributes } : shape
    }),
  }
  const [satin, without] = [await measureOrdered(design), await measureOrdered(plain)]
  const keep = countsNoWorse(satin.counts, without.counts)
  const { endpoints, fewestColours } = keep ? satin : without
  return {
    keep,
    satin: satin.counts,
    without: without.counts,
    revertUpdates: keep ? [] : inserts.map(({ shapeId, without }) => ({ shapeId, sewAttributes: without })),
    endpoints,
    fewestColours,
  }
}

/** How a design sews in the order that it would be given. */
async function measureOrdered(design: DesignDocument) {
  const choice = await chooseSewOrder(design)
  const counts = choice.counts ?? (await countsOf(design, await predictedOrder(design, choice)))
  return { ...choice, counts }
}
