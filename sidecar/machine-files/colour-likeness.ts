// How well one colour stands for another where there are only a few to choose from. Somebody reads it as a name on the
// machine: navy is better shown as a brighter blue than as a dark grey, and silver as a darker grey than as beige. In CIE Lab
// it would be the other way round.
import { hexToLab, hexToRgb, srgbChannelToLinear } from '../../src/shared/threads/colour'

/** The lightness from 0 to 1, and a hue whose length tells how plainly it is seen: soon whole, however strong the colour. */
interface NamedColour {
  readonly lightness: number
  readonly a: number
  readonly b: number
}

/** How strong a colour is when its hue is half as plain as it can be. */
const HALF_PLAIN = 0.105

export function namedColour(hex: string): NamedColour {
  const { r, g, b } = hexToRgb(hex)
  const [red, green, blue] = [r, g, b].map(srgbChannelToLinear)
  // Björn Ottosson's Oklab: in CIE Lab, dark blues have the hue of violet.
  const long = Math.cbrt(0.4122214708 * red + 0.5363325363 * green + 0.0514459929 * blue)
  const medium = Math.cbrt(0.2119034982 * red + 0.6806995451 * green + 0.1073969566 * blue)
  const short = Math.cbrt(0.0883024619 * red + 0.2817188376 * green + 0.6299787005 * blue)
  const hueA = 1.9779984951 * long - 2.428592205 * medium + 0.4505937099 * short
  const hueB = 0.0259040371 * long + 0.7827717662 * medium - 0.808675766 * short
  const plain = 1 / (Math.hypot(hueA, hueB) + HALF_PLAIN)
  return { lightness: hexToLab(hex).L / 100, a: hueA * plain, b: hueB * plain }
}

/** 0 for the same colour; from about 0.2 on one would call them differently. */
export const unlikeness = (one: NamedColour, other: NamedColour): number =>
  Math.hypot(one.lightness - other.lightness, one.a - other.a, one.b - other.b)
