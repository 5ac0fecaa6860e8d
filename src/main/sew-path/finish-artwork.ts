import type { WorkedDesign } from '../document/one-step'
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
