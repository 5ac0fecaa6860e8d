import type { Channels } from '../pixels/colour-distance'

const RED = 0.6
/** The eye sees the least of blue. */
const BLUE = 0.3

/** A colour as its light and two hues, each as strong as it is seen. */
export function seenLevels(red: number, green: number, blue: number): Channels {
  const light = 0.299 * red + 0.587 * green + 0.114 * blue
  return [light, BLUE * (blue - light), RED * (red - light)]
}

export function shownColour([light, blueHue, redHue]: Channels): Channels {
  const [red, blue] = [light + redHue / RED, light + blueHue / BLUE]
  const held = (level: number) => Math.round(Math.max(0, Math.min(255, level)))
  return [held(red), held((light - 0.299 * red - 0.114 * blue) / 0.587), held(blue)]
}
