// What lies under the band of a border: it keeps the band on top of a deep pile and its edges firm. It goes round once and ends
// where the band begins.
import { BAND_CROSSINGS } from '../../../src/shared/document/settings/densities'
import type { Line } from '../body'
import { isOpenBand, sewZigzagBorder } from '../borders/zigzag'
import { runningPoints } from '../lines/running'
import { UNDER_SEW_INSET } from '../run-stitches'

/** In document units. Narrower bands have no room for anything beneath them … */
const NARROWEST = 10
/** … and those up to here for a run along their middle. */
const NARROW = 25
/** The run's stitches. They are shorter on bends. */
const STITCH = 30
/** How far apart the legs of a zigzag are, and how long the stitches of these may be. */
const LEGS_APART = 25
const LONGEST = 50

export function sewUnderBand({ settings: band, ...line }: Line): void {
  if (band.width < NARROWEST || isOpenBand(band)) return
  const { thread } = line
  if (band.width < NARROW) {
    // The band begins and ends where the run would: the needle comes down there often enough.
    for (const { x, y } of runningPoints(line.points, true, STITCH).slice(0, -1)) thread.to(x, y)
    return
  }
  const { longest } = thread
  thread.longest = Math.min(longest, LONGEST)
  const pitch = LEGS_APART * BAND_CROSSINGS
  const width = band.width - 2 * UNDER_SEW_INSET
  sewZigzagBorder({ ...line, settings: { ...band, pull: 0, jagged: null, pitch, width } })
  thread.longest = longest
}
