import type { FreshArtwork } from '../../bridge/sew-path'
import type { CommandBus } from '../document/command-bus'
import { inOneStep, type WorkedDesign } from '../document/one-step'
import { orderMeanwhile } from '../sewing-order/order-meanwhile'
import { optimizeWithCompactInserts } from '../sewing-order/requests'
import { withoutCrowdedPlaces } from './crowded-places'
import { withFewerChanges } from './fewer-changes'
import { withFewerTrims } from './fewer-trims'
import { withLettersLed } from './letters-led'

/** What new artwork still needs once its objects are in order. */
export async function finishArtwork(bus: WorkedDesign): Promise<void> {
  await withFewerTrims(bus)
  await withFewerChanges(bus)
  await withLettersLed(bus)
  await withoutCrowdedPlaces(bus)
}

/** Artwork sews as well beside other objects as alone, and they stay as their maker left them. */
export async function orderAndFinish(
  bus: CommandBus,
  { earlierIds, compactInserts = [] }: FreshArtwork,
): Promise<void> {
  if (!earlierIds.length) {
    const ids = new Set(bus.getState().shapes.map(({ id }) => id))
    const ordered = await optimizeWithCompactInserts(bus, compactInserts)
    if (!ordered.ok) throw new Error(ordered.error)
    // Who has called off the import may have begun something else by now.
    if (!bus.getState().shapes.some(({ id }) => ids.has(id))) return
    return finishArtwork(inOneStep(bus, `path:${Date.now()}`))
  }
  const earlier = new Set(earlierIds)
  const isNew = ({ id }: { readonly id: string }) => !earlier.has(id)
  await orderMeanwhile(bus, isNew, async (copy) => {
    await optimizeWithCompactInserts(copy, compactInserts)
    await finishArtwork(copy)
  })
}
