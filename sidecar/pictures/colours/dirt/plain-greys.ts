// Compression lends greys a faint hue, which the thread then shows: a warm grey for a plain one.
import { type Channels, hueOffset, lightOf } from '../pixels/colour-distance'

/** In the levels in which a JPEG keeps hues. What was drawn warm differs by more from a grey, but for outlines; many cool greys don't. */
const LENT_HUE = 2.5
const DARK = 100

/** The colours, those that are nearly grey without any hue, unless two would be one then. */
export function plainGreys(colours: readonly Channels[]): Channels[] {
  const shown = colours.map((colour) => colour.map(Math.round).join())
  return colours.map((colour) => {
    const light = Math.round(lightOf(colour))
    const grey: Channels = [light, light, light]
    const isCool = colour[2] > light + 1
    if (light < DARK || isCool || hueOffset(colour, grey) > LENT_HUE || shown.includes(grey.join()))
      return colour
    shown.push(grey.join())
    return grey
  })
}
