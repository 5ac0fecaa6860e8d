// How well one colour stands for another where there are only a few to choose from. Somebody reads it as a name on the
// machine: navy is better shown as a brighter blue than as a dark grey, and silver as a darker grey than as beige. In CIE Lab
// it would be the other way round.
import { hexToLab, hexToRgb, rgbToOklab } from '../../src/shared/threads/colour'

/** The lightness from 0 to 1, and a hue whose length tells how plainly it is seen: soon whole, however strong the colour. */
interface NamedColour {
  readonly lightness: number
  readonly a: number
  readonly b: number
}

/** How strong a colour is when its hue is half as plain as it can be. */
const HALF_PLAIN = 0.105

export function namedColour(hex: string): NamedColour {
  const { a, b } = rgbToOklab(hexToRgb(hex))
  const plain = 1 / (Math.hypot(a, b) + HALF_PLAIN)
  return { lightness: hexToLab(hex).L / 100, a: a * plain, b: b * plain }
}

/** 0 for the same colour. */
export const unlikeness = (one: NamedColour, other: NamedColour): number =>
  Math.hypot(one.lightness - other.lightness, one.a - other.a, one.b - other.b)
