// What has nearly the colour of its ground can't be seen. A rim that lies beneath it sets it off.
import { contrast, hexToRgb, luminance } from '../threads/colour'
import { threadRgb } from './shade'

const LEAST_CONTRAST = 2
/** As bright as the middle between black and white looks. */
const MID_GREY = 0.18
const ON_DARK = 'rgba(255,255,255,0.55)'
const ON_LIGHT = 'rgba(24,24,32,0.5)'

/** The colour of the rim that something needs on a ground; none where one of its own colours is seen without. */
export function rimColour(colours: readonly string[], ground: string): string | undefined {
  const groundRgb = hexToRgb(ground)
  if (colours.some((colour) => contrast(threadRgb(colour), groundRgb) >= LEAST_CONTRAST)) return undefined
  return luminance(groundRgb) < MID_GREY ? ON_DARK : ON_LIGHT
}
