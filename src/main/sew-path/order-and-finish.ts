import type { FreshArtwork } from '../../bridge/sew-path'
import type { Shape } from '../../shared/document/shape'
import type { CompactInsert } from '../../shared/tracing/digitize-traced-image'
import type { CommandBus } from '../document/command-bus'
import { inOneStep } from '../document/one-step'
import { orderMeanwhile } from '../sewing-order/order-meanwhile'
import { finishArtwork, orderArtwork } from './finish-artwork'

/** Artwork sews as well beside other objects as alone, and they stay as their maker left them. */
export async function orderAndFinish(
  bus: CommandBus,
  { earlierIds, compactInserts = [] }: FreshArtwork,
): Promise<void> {
  if (!earlierIds.length) {
    const ids = new Set(bus.getState().shapes.map(({ id }) => id))
    const ordered = await orderArtwork(bus, compactInserts)
    if (!ordered.ok) throw new Error(ordered.error)
    // Who has called off the import may have begun something else by now.
    if (!bus.getState().shapes.some(({ id }) => ids.has(id))) return
    return finishArtwork(inOneStep(bus, `path:${Date.now()}`))
  }
  const earlier = new Set(earlierIds)
  await finishMeanwhile(bus, ({ id }) => !earlier.has(id), compactInserts)
}

/** Orders and finishes new objects, while the user can work on. */
export const finishMeanwhile = (
  bus: CommandBus,
  isNew: (shape: Shape) => boolean,
  compactInserts: readonly CompactInsert[],
  stop?: AbortSignal,
): Promise<void> =>
  orderMeanwhile(bus, isNew, async (copy) => {
    const design = inOneStep(copy, 'artwork', stop)
    await orderArtwork(design, compactInserts)
    await finishArtwork(design)
  })
