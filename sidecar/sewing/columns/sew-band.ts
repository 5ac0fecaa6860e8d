// Satin bands as they are sewn: satin and zigzag borders, and lines of the type "steil".
import { BAND_CROSSINGS } from '../../../src/shared/document/settings/densities'
import type { Line } from '../body'
import type { Ladder } from '../rows/ladder'
import { bandLadders } from './band'
import { sewUnderLadders } from './column-under-sew'
import { sewLadders } from './sew-ladders'

export function sewBandBorder(line: Line): void {
  sewBand(line, bandLadders(line, line.settings.width / 2, line.settings.width / 2))
}

export function sewSteil(line: Line): void {
  const ladders = bandLadders(line, line.settings.width / 2, line.settings.width / 2)
  if (line.settings.underSew) sewUnderLadders(line.thread, ladders, line.settings.underSew, true, true)
  sewBand(line, ladders)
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
