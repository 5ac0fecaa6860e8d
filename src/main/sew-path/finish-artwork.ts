import type { DispatchResult } from '../../shared/document/commands'
import type { CompactInsert } from '../../shared/tracing/digitize-traced-image'
import type { WorkedDesign } from '../document/one-step'
import { optimizeWithCompactInserts } from '../sewing-order/requests'
import { withoutCrowdedPlaces } from './crowded-places'
import { withFewerChanges } from './fewer-changes'
import { withFewerTrims } from './fewer-trims'
import { withLettersLed } from './letters-led'

/** Nobody draws more: programs do that trace a photo, or a picture with the dirt of compression. */
export const MOST_DRAWN = 500

/** Beyond so many objects the order of the artwork is as good as any: each of them has its thread cut. */
const MOST_ORDERED = 1000

export const orderArtwork = async (
  bus: WorkedDesign,
  inserts: readonly CompactInsert[],
): Promise<DispatchResult> =>
  bus.getState().shapes.length > MOST_ORDERED
    ? { ok: true, state: bus.getState() }
    : optimizeWithCompactInserts(bus, inserts)

/** What new artwork still needs once its objects are in order. Of more than anybody draws it would take minutes, and mend little. */
export async function finishArtwork(bus: WorkedDesign): Promise<void> {
  if (bus.getState().shapes.length > MOST_DRAWN) return
  await withFewerTrims(bus)
  await withFewerChanges(bus)
  await withLettersLed(bus)
  await withoutCrowdedPlaces(bus)
}
