import { getUiZoom } from '../../theme/ui-zoom'
import type { Insets } from './transforms'

const SIDES_PX = 28
/** A line of words that lies over the foot of the stage, with what is free round it. It grows with the interface. */
const READOUT_PX = 42

/** Margins for a view whose content such a line must not cover. */
export const aboveReadout = (): Insets => ({
  top: SIDES_PX,
  right: SIDES_PX,
  bottom: Math.round(READOUT_PX * getUiZoom()),
  left: SIDES_PX,
})
