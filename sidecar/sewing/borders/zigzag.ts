import { BAND_CROSSINGS } from '../../../src/shared/document/settings/densities'
import type { Line } from '../body'
import type { LineSettings } from '../body-settings'
import { sewBandBorder } from '../columns/sew-band'
import { sewPattern } from '../lines/repeats'

/** From one crossing to the next, in document units. */
const WIDE_APART = 4

const crossingOf = ({ pitch }: Pick<LineSettings, 'pitch'>): number => pitch / BAND_CROSSINGS

/** Whether the cloth shows between the stitches of a band. */
export const isOpenBand = (settings: Pick<LineSettings, 'pitch'>): boolean =>
  crossingOf(settings) >= WIDE_APART

/** A zigzag so wide apart that its stitches can lean towards corners one by one. A closer one turns them like a satin. */
export function sewZigzagBorder(line: Line): void {
  const { width, pull, jagged } = line.settings
  if (!isOpenBand(line.settings) || jagged || line.corners.some(({ settings }) => settings.style)) {
    sewBandBorder(line)
    return
  }
  const half = (width + pull) / 2
  sewPattern(line, {
    reach: half,
    mitred: true,
    drawings: [
      {
        length: 2 * crossingOf(line.settings),
        seam: 0.25,
        needles: () => [
          [0, half],
          [0.5, -half],
        ],
      },
    ],
  })
}
