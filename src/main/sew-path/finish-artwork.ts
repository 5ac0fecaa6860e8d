import type { CommandBus } from '../document/command-bus'
import { withoutCrowdedPlaces } from './crowded-places'
import { withFewerTrims } from './fewer-trims'

/** What new artwork still needs once its objects are in order. Without an undo group, each change is a step of its own. */
export async function finishArtwork(bus: CommandBus, undoGroup?: string): Promise<void> {
  await withFewerTrims(bus, undoGroup)
  await withoutCrowdedPlaces(bus, undoGroup)
}
