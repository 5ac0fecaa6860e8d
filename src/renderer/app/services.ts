// What works for the editor without being drawn: each listens to the main process or to a store, and answers the
// function that ends it.
import { followDesignsHold } from '../document/designs-hold'
import { followDesigns } from '../document/open-designs'
import { followPreferences } from '../preferences/preferences'
import { followStitches } from '../stitches/stitch-requests'

const SERVICES = [followPreferences, followDesigns, followDesignsHold, followStitches]

export function startServices(): () => void {
  const stops = SERVICES.map((start) => start())
  return () => {
    for (const stop of stops.reverse()) stop()
  }
}
