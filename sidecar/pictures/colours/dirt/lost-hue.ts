// Compression keeps the light of a small area, but not all of its hue. So a place between pale areas, where a bright red one is narrow,
// seems to have been drawn in a dark red.
import { type Channels, colourBetween, lightOf } from '../pixels/colour-distance'

/** How much of its hue is left at least, and how far from that the colour may be, in levels. */
const LEFT = 0.5
const OFF = 8
/** In a narrow place less is left of it, and hue runs in from beside it. That place is hardly lighter for it, as a share of the way to the other area. */
const NARROW = { left: 0.2, off: 32, lighter: 0.2 }

/** Whether a colour may be what is left of a fuller one. */
export function hasLostHue(fuller: Channels, colour: Channels): boolean {
  const light = lightOf(fuller)
  const { share, off } = colourBetween([light, light, light], fuller, colour)
  return share > LEFT && share < 1 && off < OFF
}

/** Whether a colour may be what is left of an area's in a narrow place of that beside another one. */
export function isNarrowed(own: Channels, other: Channels, colour: Channels): boolean {
  const lighter = (lightOf(colour) - lightOf(own)) / (lightOf(other) - lightOf(own))
  const { share, off } = colourBetween(hueAlone(other), hueAlone(own), hueAlone(colour))
  return lighter > 0 && lighter < NARROW.lighter && share > NARROW.left && off < NARROW.off
}

export function hueAlone(colour: Channels): Channels {
  const light = lightOf(colour)
  return [colour[0] - light, colour[1] - light, colour[2] - light]
}
