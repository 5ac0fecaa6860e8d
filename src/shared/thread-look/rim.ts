// What has nearly the colour of its ground can't be seen. A rim that lies beneath it sets it off.
import { contrast, hexToRgb, luminance } from '../threads/colour'
import { threadRgb } from './shade'

const LEAST_CONTRAST = 2
/** As bright as the middle between black and white looks. */
const MID_GREY = 0.18
const ON_DARK = 'rgba(255,255,255,0.55)'
const ON_LIGHT = 'rgba(24,24,32,0.5)'

/** Whether light things are seen on a ground, and dark ones lost. */
export const isDarkGround = (ground: string): boolean => luminance(hexToRgb(ground)) < MID_GREY

/** The colour of the rim that something needs on a ground; none where one of its own colours is seen without. */
export function rimColour(
  colours: readonly string[],
  ground: string,
  least = LEAST_CONTRAST,
): string | undefined {
  const groundRgb = hexToRgb(ground)
  if (colours.some((colour) => contrast(threadRgb(colour), groundRgb) >= least)) return undefined
  return isDarkGround(ground) ? ON_DARK : ON_LIGHT
}
