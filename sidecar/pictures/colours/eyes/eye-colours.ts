// What the white, the iris and the pupil of an eye are told apart by.
import type { Raster } from '../../picture-file'
import { type Channels, lightOf } from '../pixels/colour-distance'

/** In levels of light. A pupil is darker than the first, and the white of an eye lighter than the last. */
export const PUPIL = 48
export const WHITE = 170
/** In levels between the colours: white has less. */
const WHITE_HUE = 45

/** In levels: grey has none. */
export const hueOf = ([red, green, blue]: Channels): number =>
  Math.max(red, green, blue) - Math.min(red, green, blue)
export const isWhite = (colour: Channels): boolean => lightOf(colour) > WHITE && hueOf(colour) < WHITE_HUE

/** How much a colour has of another one's hue: less than nothing if it has the opposite. */
export function hueAlong(colour: Channels, other: Channels): number {
  const light = lightOf(colour)
  const otherLight = lightOf(other)
  let [along, length] = [0, 0]
  for (let i = 0; i < 3; i++) {
    along += (colour[i] - light) * (other[i] - otherLight)
    length += (other[i] - otherLight) ** 2
  }
  return length > 0 ? (along / length) * hueOf(other) : 0
}

export const colourAt = ({ pixels }: Raster, pixel: number): Channels => [
  pixels[pixel * 4],
  pixels[pixel * 4 + 1],
  pixels[pixel * 4 + 2],
]

export function meanColour(colours: readonly Channels[]): Channels {
  const mean = (channel: number) => colours.reduce((sum, colour) => sum + colour[channel], 0) / colours.length
  return [mean(0), mean(1), mean(2)]
}
