// Satin bands as they are sewn: satin and zigzag borders, and lines of the type "steil".
import { BAND_CROSSINGS } from '../../../src/shared/document/settings/densities'
import { pointDistance } from '../../../src/shared/geometry/point'
import type { Line } from '../body'
import type { Ladder } from '../rows/ladder'
import { bandLadders } from './band'
import { sewUnderLadders } from './column-under-sew'
import { sewLadders } from './sew-ladders'

/** In document units. */
const SAME_PLACE = 0.5

export function sewBandBorder(line: Line): void {
  sewBand(line, bandLadders(line, line.settings.width / 2, line.settings.width / 2))
}

export function sewSteil(drawn: Line): void {
  const line = joinedEnds(drawn)
  const ladders = bandLadders(line, line.settings.width / 2, line.settings.width / 2)
  if (line.settings.underSew) sewUnderLadders(line.thread, ladders, line.settings.underSew, true, true)
  sewBand(line, ladders)
}

/** A line that comes back to where it began has no ends to be seen. */
function joinedEnds(line: Line): Line {
  const { points } = line
  const last = points.length - 1
  const isRing = last > 2 && pointDistance(points[0], points[last]) < SAME_PLACE
  return isRing ? { ...line, points: points.slice(0, last), closed: true } : line
}

function sewBand({ thread, settings }: Line, ladders: readonly Ladder[]): void {
  const last = ladders[ladders.length - 1]
  sewLadders(
    thread,
    ladders,
    { ladder: 0, v: 0 },
    { ladder: ladders.length - 1, v: last.length },
    {
      pitch: settings.pitch / BAND_CROSSINGS,
      pull: settings.pull,
      shortStitches: false,
      jagged: settings.jagged,
    },
  )
}
